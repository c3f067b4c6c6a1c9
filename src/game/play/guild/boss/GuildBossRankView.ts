/*
 * Shows the damage ranking in the shared ranking view, asking the server for it at each opening.
 */
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { RankListView } from '../../rank/RankListView'

/** Who hurt the boss most today. */
export class GuildBossRankView extends RankListView {
  protected readonly bigRankId = 0

  override getHandlers(): MsgHandlers {
    return { [MsgSrvGuild.BossRankRes]: data => this.showRanking(data, { valStr: '伤害:{s0}' }) }
  }

  override onOpen(): void {
    this.btnRwd.active = this.hongdian.active = false
    // An empty ranking is drawn before the request, so no earlier one stands there until the
    // answer comes.
    this.showRanking({ list: [], myRank: 0, admireTimes: 0 }, {})
    Game.msg.sendSrv(MsgSrvGuild.BossRankReq)
  }
}
