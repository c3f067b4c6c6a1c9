/*
 * Lists the milestones of one rank list and keeps their claimed state up to date while the window
 * is open. Opening sends a request, the reply is kept and drawn, and a confirmed claim is written
 * into that reply before it is drawn again. Closing drops the reply.
 */
import type { Node } from '#engine'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { milestonesOf } from '#game/base/rules/milestones'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { Milestone } from './RankPrizeCell'

export class RankPrizeView extends UIView<{ rankId: number }> {
  list!: List<Milestone>
  noneImg!: Node
  btnClose!: Node
  private rankId = 0
  private reply: MsgBody<typeof MsgSrvRank.RankRewardDataRec> | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankRewardDataRec]: reply => {
        // An answer for a list asked for earlier, or one that comes after closing, is ignored.
        if (!this.opened || reply.rankId !== this.rankId) return
        this.reply = reply
        this.draw()
        this.list.scrollTo(0)
      },
      [MsgSrvRank.RankRewardReceiveRec]: ({ rankId, rewardId }) => {
        if (!this.reply || rankId !== this.rankId) return
        // The mark goes into the kept reply, so drawing again needs no second request.
        this.reply.rewardMap[rewardId] = true
        this.draw()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen({ rankId }: { rankId: number }): void {
    this.rankId = rankId
    // The rows of the list shown before must not stand there while the answer is on its way.
    this.list.datas = []
    this.noneImg.active = !milestonesOf(rankId)
    Game.msg.sendSrv(MsgSrvRank.RankRewardDataReq, { rankId })
  }

  override onClose(): void {
    this.reply = null
  }

  /** What was claimed comes last. */
  private draw(): void {
    const { rankId } = this
    // Both callers make sure that there is a reply before they come here.
    const { rewardMap, recordMap } = this.reply!
    const [table] = milestonesOf(rankId) ?? []
    const rows = (table ? Game.tpl.getInfo(table) : []).map(tpl => ({
      rankId,
      tpl,
      get: !!rewardMap[tpl.id],
      record: recordMap[tpl.id],
    }))
    // Unclaimed rows count as 0 and claimed ones as 1, and equal ones go by id: with 1 claimed and
    // 2 and 3 open, the order is 2, 3, 1.
    this.list.datas = rows.sort((a, b) => Number(a.get) - Number(b.get) || a.tpl.id - b.tpl.id)
    this.noneImg.active = !rows.length
  }
}
