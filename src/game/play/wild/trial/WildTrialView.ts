import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'

/** Global parameter: bouts that a hero has to pass alone before teams may try. */
const TEAMS_FROM = 40002
const [ONE, ALL] = [0, 1]

/** Trials for one hero, and for teams. */
export class WildTrialView extends UIView<number | null> {
  close!: Node
  tab!: Tab

  override onInit(): void {
    this.tab.checkHandler = new Handler(index => index !== ALL || this.mayTryTeams())
  }

  private mayTryTeams(): boolean {
    const from = Number(Game.tpl.getGlobal(TEAMS_FROM))
    if (Game.data.wildTrialData.oneData.roundPass >= from) return Game.play.func.checkOpen(FuncId.WildTrialAll)
    Game.play.notice.showToast({ text: `完成单人模式第${from}场开启` })
    return false
  }

  override onOpen(index: number | null): void {
    this.setSelectIdex(index ?? ONE)
  }

  /** Opens a page anew, also when it is shown already; who may not see it gets the first one. */
  setSelectIdex(index: number): void {
    this.tab.selectAnew(index)
    if (this.tab.selectIndex !== index) this.tab.selectIndex = ONE
  }

  /** A page that the player looks at opens anew. */
  reopen(index: number): void {
    if (this.tab.selectIndex === index) this.setSelectIdex(index)
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }
}
