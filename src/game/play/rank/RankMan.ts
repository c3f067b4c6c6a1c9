import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { StandIn } from '#game/play/StandIn'

/** The hall isn't built yet. Its manager knows which lists have a reward to claim. */
export class RankMan extends StandIn {
  declare private rankDotData?: readonly number[]

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankRedDotDataRec]: ({ data }) => {
        this.rankDotData = data
      },
    }
  }

  getRankDot(rankId: number): boolean {
    return !!this.rankDotData?.includes(rankId)
  }
}
