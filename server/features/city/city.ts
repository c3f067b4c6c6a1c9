import type { HeroCoverGirlRow } from '#game/base/data/coverGirl/rows'
import { MsgSrvCommon, MsgSrvCoverGirl } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import '../../../content/tables/heroes'
import { refusals } from '../../../content/tables/texts'
import { byTid } from '../../battle/fighter'
import type { Feature, Role } from '../../feature'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'
import type {} from '../hero/heroes'

declare module '../../feature' {
  interface Role {
    /** The spirit that greets the player in the city, by its row. */
    cover: number
  }
}

/** Some greet everybody, the others those whom they work for. */
const mayGreet = ({ heroes }: Role, { noCheck, skinId, protoId }: HeroCoverGirlRow): boolean =>
  !!noCheck || (!skinId && heroes.some(({ tid }) => byTid.get(tid)?.member.protoId === protoId))

/** Who greets the player in the city. */
export const city: Feature = {
  newRole: role => {
    role.cover = 1
  },
  enter: player => {
    player.send(MsgSrvCoverGirl.DataRes, { boardId: player.role.cover })
  },
  handlers: {
    [MsgSrvCommon.HeartbeatReq]: player => player.send(MsgSrvCommon.HeartbeatRec),
    [MsgSrvCoverGirl.SetReq]: (player, { boardId }) => {
      const look = findRow(TplType.HeroCoverGirl, boardId)
      if (!look || !mayGreet(player.role, look)) return void refuse(player, refusals.neverMet)
      player.role.cover = boardId
      player.send(MsgSrvCoverGirl.DataRes, { boardId })
    },
  },
}
