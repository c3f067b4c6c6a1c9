/*
 * Shows a victory: headline, title, rewards, the best fighter, and a button that may lead on to
 * the next fight. next decides whether there is one; setTitle takes the button's caption from it
 * and sureBtnClick its action. Story stages go on by way of their spoken lines and larder towers
 * by a challenge for the floor above, while after other fights the button just closes the window.
 */
import { type Label, type Node, tween } from '#engine'
import { MsgSrvWild, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { resultModeOf } from '../over/modes'
import { type BattleResultArgs, ResultView } from '../over/ResultView'
import { larderTower } from '../stage'

/** Global parameters: from where on victory leads straight to the next fight. */
const STORY_FROM = 14002
const LARDER_FROM = 471
/** When the lines of a stage are said. */
const Timing = { Before: 1, After: 2 } as const

/** Fights that nobody has to win: damage is what counts, and the boss is left standing. */
const endless = new Set<number>([FuncId.GuildBoss, FuncId.WorldBoss])

/** Around the list of rewards. */
const REWARD_FRAME = 100

/**
 * The caption goes on the confirming button, and go runs when it is pressed.
 */
interface Next {
  caption: string
  go(): void
}

/** Tells of a victory: who did most, and what it brought. */
export class BattleWinView<Args extends BattleResultArgs = BattleResultArgs> extends ResultView<Args> {
  labHeadline!: Label
  labSure!: Label
  rewardBox!: Node
  listReard!: List<CellItem | null>
  rewardCenter!: ListAutoCenter
  labTip!: Label

  override onOpen(args: Args): void {
    super.onOpen(args)
    const { funcId, play, reports, tip } = args
    const ended = endless.has(funcId)
    this.labHeadline.string = ended ? '挑战结束' : '挑战成功'
    this.setTitle()
    this.showReward()
    // Side 2 is shown only when it won a fight that can be won. In an endless one a winner of 2
    // still shows side 1, and so does a missing play.
    this.showBest(play?.winner === 2 && !ended ? 2 : 1)
    this.labTip.node.active = !!tip
    this.labTip.string = tip ?? ''
    this.statistics.active = !!(play || reports)
    this.celebrate()
  }

  /**
   * Says the closing lines of a story stage, whichever way the window is closed. If the button led
   * on, nextStage has already called for them, and the test of opening and opened keeps them from
   * being started twice.
   */
  override onClose(): void {
    const { scenario } = Game.play
    if (this.args?.funcId === FuncId.ZhuXian && !scenario.opening && !scenario.opened)
      scenario.open({ task: this.args.combatId, timing: Timing.After })
    super.onClose()
  }

  protected setTitle(): void {
    const { funcId } = this.args!
    const title = resultModeOf(funcId)?.title()
    // Without a title from the mode the label keeps the text it has.
    if (title !== undefined) this.labTitle.string = title
    this.labSure.string = this.next()?.caption ?? '确定'
  }

  private showReward(): void {
    const items = this.args!.reward?.items
    this.rewardBox.active = !!items?.length
    this.listReard.node.active = false
    if (!items?.length) return
    this.rewardCenter.updateLength(items.length)
    this.rewardBox.height = this.listReard.node.height + REWARD_FRAME
    // The list stays hidden until the delay of 0.9 seconds is over; its box already has its full
    // height by then, so the layout doesn't jump.
    const fill = () => {
      this.listReard.node.active = true
      this.listReard.datas = items
      this.listReard.appearCell(0.1)
    }
    tween<BattleWinView<Args>>(this).delay(0.9).call(fill).start()
  }

  // ---- on to the next fight ------------------------------------------------------------------------

  private next(): Next | null {
    // A missing combatId counts as 0.
    const { funcId, combatId = 0 } = this.args!
    // Needs a stage that is far enough on and a row for the one after it: with a threshold of 10,
    // stage 12 leads on only if there is a row 13.
    const leadsOn =
      combatId >= Number(Game.tpl.getGlobal(STORY_FROM)) && Game.tpl.getInfo(TplType.ZhuXian, combatId + 1)
    if (funcId === FuncId.ZhuXian && leadsOn) return { caption: '下一关', go: () => this.nextStage(combatId) }
    const tower = larderTower(funcId)
    return tower ? this.nextFloor(tower) : null
  }

  /** What is still to be said comes first. */
  private nextStage(combatId: number): void {
    // Reads from the bottom up: the closing lines of the stage just won, then the opening lines of
    // the next one, then the request to fight. Each step starts from the callback of the one
    // before.
    const { scenario } = Game.play
    const fight = () => Game.msg.sendSrv(MsgSrvZhuXian.BattleReq)
    const before = () => scenario.open({ task: combatId + 1, timing: Timing.Before, callback: new Handler(fight) })
    scenario.open({ task: combatId, timing: Timing.After, callback: new Handler(before) })
  }

  /**
   * With a threshold of 10 and a top of 50, a passedFloor of 12 leads to floor 13, while 9 and 50
   * both give null. A tower without a config row has a top of 0 and so never leads on.
   */
  private nextFloor(tower: number): Next | null {
    const record = Game.data.wildLarderData.getWower(tower)
    const top = Number(Game.tpl.getInfo(TplType.LarderConfig, tower)?.maxLayer ?? 0)
    if (!record || record.passedFloor >= top || record.passedFloor < Number(Game.tpl.getGlobal(LARDER_FROM)))
      return null
    const { type, passedFloor } = record
    return {
      caption: '下一层',
      go: () =>
        Game.msg.sendSrv(MsgSrvWild.LarderChallengeReq, { type, floor: passedFloor + 1, mop: false, auto: false }),
    }
  }

  protected override back(): void {
    const { funcId, play } = this.args!
    resultModeOf(funcId)?.back?.(play)
  }

  override getActions(): ClickActions {
    return [...super.getActions(), [this.sure, () => this.confirm()]]
  }

  private confirm(): void {
    // Has to come before the closing, because onClose checks whether the scenario is already under
    // way.
    this.sureBtnClick()
    this.emitClose()
  }

  protected sureBtnClick(): void {
    // Worked out anew on the press, so the floor follows the data of that moment and not of when
    // the caption was set.
    this.next()?.go()
  }
}
