/*
 * Shows the collection level with its damage bonus, the bonus of the next level, the progress
 * towards it, and the vehicles from collection(). Everything is read once on opening; no message
 * refreshes it.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { collection, type QualityEntry } from './collection'

const HELP = 750033

/**
 * The value counts hundredths of a percent: 250 gives 2.5%, and a missing one 0%.
 */
const percent = (up = 0) => `${up / 100}%`

/** All vehicles that there are, and what collecting them brings. */
export class MasterVehicleYokeView extends UIView {
  lvL!: Label
  progressBar!: ProgressBar
  progressLab!: Label
  curUpL!: Label
  nextUpL!: Label
  /** Gone at the top level. */
  nextNode!: Node
  list!: List<QualityEntry>
  tipBtn!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.tipBtn, () => Game.play.notice.showTip({ text: HELP })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    const { wikiLevel = 0, wikiExp = 0 } = Game.data.player.vehicleForgeData.data ?? {}
    const [now, next] = [wikiLevel, wikiLevel + 1].map(level => Game.tpl.getInfo(TplType.VehicleYoke, level))
    // At the top level the goal is the experience itself, so 500 reads 500/500.
    const goal = next?.needExp ?? wikiExp
    this.lvL.string = LangTool.getStr('等级{s0}', [wikiLevel])
    this.curUpL.string = LangTool.getStr('当前全体载具伤害加成：{s0}', [percent(now?.up)])
    this.nextNode.active = !!next
    this.nextUpL.string = LangTool.getStr('下级全体载具伤害加成：{s0}', [percent(next?.up)])
    this.progressLab.string = `${wikiExp}/${goal}`
    // The full bar is set directly at the top level, where zero experience would divide 0 by 0.
    this.progressBar.progress = next ? wikiExp / goal : 1
    this.list.datas = collection()
  }
}
