import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { TrialAllBout } from './TrialAllView'

/** A bout for teams; a touch shows what it brings. */
export class TrialAllLevelCell extends ListCell<TrialAllBout> {
  cnum!: Label
  portrait!: NativeImg
  /** Around the bout whose rewards are shown. */
  faguang!: Node
  btnFighting!: Node
  over!: Node
  suo!: Node
  tip!: Node
  bnum!: Node
  sy!: Label
  /** A reward waits. */
  dot!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => this.data.cell.run(this.data.tpl.session))
    this.btnFighting.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      this.data.fight.run()
    })
  }

  override updateData(): void {
    const { comp, session, proid } = this.data.tpl
    const { wildTrialData } = Game.data
    const { roundPass, roundInfos } = wildTrialData.getCopyData()
    const record = roundInfos[session]
    this.cnum.string = `第${StrTool.getChineseNum(session)}场`
    this.portrait.url = `img/hero/${Game.tpl.getInfo(TplType.Hero, null, { protoId: proid })[0]?.portrait}`
    this.btnFighting.active = session === roundPass + 1
    this.over.active = session <= roundPass
    this.suo.active = this.tip.active = session > roundPass + 1
    this.bnum.active = !!record
    this.sy.string = String(record?.levelPassMax ?? 0)
    this.dot.active = wildTrialData.hasReward(wildTrialData.getTeamWaves(comp, session))
  }

  override updateSelect(): void {
    this.faguang.active = this.select
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
