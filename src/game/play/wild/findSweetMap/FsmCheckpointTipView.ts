/*
 * Fills the window before a checkpoint's fight and leads on to the line-up. `onOpen` keeps its
 * arguments, because the button needs them later. The star conditions are worked out once, and
 * whether all are met decides three things: the masks on the rewards, the button and the mark for
 * a perfect result. The request to the server is sent by the callback given to the line-up window,
 * not by the button itself.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { SweetCheckpointRow } from '#game/base/data/wild/sweetMapRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { chapterOf, type SweetCheckpoint } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { FsmCheckpointTipCell } from './FsmCheckpointTipCell'
import { type StarCondition, starConditions } from './stars'

export interface CheckpointArgs {
  tpl: SweetCheckpointRow
  /** Within the chapter. */
  levelNum: number
  /** Absent while it isn't passed. */
  levelMap?: SweetCheckpoint
}

/** What a checkpoint asks for and brings, and who waits there. */
export class FsmCheckpointTipView extends UIView<CheckpointArgs> {
  labTitle!: Label
  labPower!: Label
  place!: NativeImg
  conditions!: StarCondition[]
  rewards!: FsmCheckpointTipCell[]
  enemy!: SpineEffect
  btnChallenge!: Node
  perfect!: Node
  private args!: CheckpointArgs

  override onOpen(args: CheckpointArgs): void {
    this.args = args
    const { tpl, levelNum, levelMap } = args
    this.labTitle.string = `${chapterOf(tpl.id)}-${levelNum}`
    this.labPower.string = `推荐战力：${tpl.power}`
    this.place.url = `img/battle/bg/${tpl.bg}`
    const met = starConditions(tpl.challengeID, levelMap?.challenge ?? [])
    // Needs at least as many conditions in `met` as the window has lines.
    for (const [index, line] of this.conditions.entries()) line.show(met[index]!)
    const perfect = met.every(condition => condition.met)
    this.showRewards(ItemTool.splitStr2Arr(tpl.reward), perfect)
    // A checkpoint that was passed with a star missing can be fought again; the button goes only
    // when every condition is met.
    this.btnChallenge.active = !perfect
    this.perfect.active = perfect
    const model = Game.tpl.getInfo(TplType.Hero, firstEnemy(tpl.monster))?.model
    this.enemy.url = model ? `${model}/battle` : ''
  }

  private showRewards(items: readonly ItemRecord[], got: boolean): void {
    for (const [index, cell] of this.rewards.entries()) {
      const item = items[index]
      // Cells without an item are hidden and keep their old data; items beyond the last cell
      // aren't shown.
      cell.node.active = !!item
      if (item) cell.data = { item, got }
    }
  }

  override getActions(): ClickActions {
    return [[this.btnChallenge, () => this.challenge()]]
  }

  private challenge(): void {
    const { tpl, levelMap } = this.args
    Game.play.positionSet.open({
      funcId: FuncId.FindSweetMap,
      callback: new Handler(() => Game.msg.sendSrv(MsgSrvWild.FsmLevelsChallengeReq, { combatNum: tpl.id })),
      challenge: { ids: tpl.challengeID, activate: levelMap?.challenge },
      bg: tpl.bg,
    })
    // Closes at once, without waiting for the line-up. The callback holds `tpl` itself and doesn't
    // need this window any more.
    this.emitClose()
  }
}

/** A character's first row follows its own number. */
function firstEnemy(monster: string): number {
  // The fourth part between '=' is the line-up. From `a=b=c=1:30010#2:30020` it takes `1:30010`,
  // then 30010, and returns 30011. If that part is missing the result is NaN.
  const lineUp = monster.split('=')[3] ?? ''
  return Number(lineUp.split('#')[0]!.split(':')[1]) + 1
}
