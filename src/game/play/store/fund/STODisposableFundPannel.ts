/*
 * Shows one disposable fund: its words, its ladder of rewards and the line drawn behind the rows.
 * Whoever creates the page sets id, and the getters look up the fund's row and its record anew by
 * that id, so there is no copy to keep in step. Opening the page and the refresh message both lead
 * to refreshAll(), which rebuilds the rows; onOpen() then scrolls, which needs the rows to be
 * there already.
 */
import type { Node } from '#engine'
import type { DisposableFundRewardRow } from '#game/base/data/store/rows'
import { CheckType, FundKind } from '#game/base/data/store/StoreFundData'
import { MsgCliStore, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FundPage } from './FundPage'
import type { LadderStep } from './STODisposableFundCell'

/** Stages of the main story that count as one in what a target says. */
const STAGES = 40
/** Of the line behind the rows; it reaches beyond the last one. */
const [LINE, PAST] = [1161, 87]

/** A fund that pays for levels or stages, once each. */
export class STODisposableFundPannel extends FundPage<LadderStep> {
  /** The fund's row. */
  id = 1
  line!: Node

  protected get row() {
    return Game.tpl.getInfo(TplType.StoreDisposableFund, this.id)
  }

  protected get standing() {
    const { fundData } = Game.data.store
    return {
      active: !!fundData.disposableFundData[this.id]?.active,
      waiting: fundData.isHaveAnyThingToGet(this.id),
    }
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshDisposableFund]: () => this.refreshAll() }
  }

  override onOpen(): void {
    this.refreshAll()
    this.list.appearCell()
    this.list.scrollTo(Game.data.store.fundData.getDisposableNextGot(this.id))
  }

  private refreshAll(): void {
    const { row } = this
    if (!row) return
    this.showWords(row)
    this.refreshBtnShow()
    const { fundData } = Game.data.store
    const rewards = Game.tpl.getInfo(TplType.StoreDisposableFundReward, null, { type: row.type })
    // Each step carries two states, as the normal and the advanced reward are asked for apart.
    this.list.datas = rewards.map(reward => ({
      tid: reward.id,
      title: LangTool.getStr(row.child, [this.getTargetStr(reward)]),
      reward: ItemTool.toData(String(reward.reward)),
      specialReward: ItemTool.toDatas(reward.specialReward),
      stateReward: fundData.getDisposableState(this.id, reward.id, FundKind.Normal),
      stateAdvanceReward: fundData.getDisposableState(this.id, reward.id, FundKind.Advanced),
      isPass: fundData.isPass(reward.id),
    }))
    // The sum takes in both kinds of reward of every step, whether collected or not.
    this.showSum(this.list.datas.flatMap(({ reward, specialReward }) => [reward, ...specialReward]))
  }

  /**
   * A stage target of 120 reads as 3, a level target of 120 stays 120. Nothing is rounded, so a
   * stage target that isn't a multiple of 40 shows a fraction.
   */
  private getTargetStr({ checkType, target }: DisposableFundRewardRow): number {
    return checkType === CheckType.Stage ? target / STAGES : target
  }

  /** The line grows and moves with the rows. */
  update(): void {
    // Checked in each frame, since the content's height follows the rows. At 1161 or less the line
    // keeps 1161; a content of 1200 makes it 1287.
    const content = this.list.node.getChildByName('content')!
    this.line.height = content.height > LINE ? content.height + PAST : LINE
  }

  protected override claimAll(): void {
    Game.msg.sendSrv(MsgSrvStore.DisposableFundGotAdvanceAwardAllReq, { tid: this.id })
  }
}
