import type { HeroCoverGirlRow } from '#game/base/data/rows/shell'
import { MsgSrvCommon, MsgSrvCoverGirl } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/common/CommonMan'
import '../../content/tables/heroes'
import { byTid } from '../battle/fighter'
import type { Feature, Player, Role } from '../feature'
import { findRow } from '../rows'
import type {} from './heroes'

declare module '../feature' {
  interface Role {
    /** The spirit that greets the player in the city, by its row. */
    cover: number
    /** The calendar day, in the servers' time zone, that the player was last told of. */
    day: number
  }
}

const HOUR = 3600000
const DAY = 24 * HOUR
/** The game servers live in UTC+8. */
const dayOf = (time: number) => Math.floor((time + 8 * HOUR) / DAY)

/** A day that began on a Monday or on the first of a month begins a week or a month, too. */
function tellNewDay(player: Player): void {
  const time = player.now()
  const today = dayOf(time)
  if (today === player.role.day) return
  player.role.day = today
  const date = new Date(today * DAY)
  const types = [1, ...(date.getUTCDay() === 1 ? [2] : []), ...(date.getUTCDate() === 1 ? [3] : [])]
  for (const type of types) player.send(MsgSrvCommon.CrossRec, { time, type })
}

/** Some greet everybody, the others those whom they work for. */
const mayGreet = ({ heroes }: Role, { noCheck, skinId, protoId }: HeroCoverGirlRow): boolean =>
  !!noCheck || (!skinId && heroes.some(({ tid }) => byTid.get(tid)?.member.protoId === protoId))

/** Who greets the player in the city, and the city's calendar. */
export const city: Feature = {
  newRole: role => {
    role.cover = 1
    role.day = dayOf(role.createTime)
  },
  enter: player => {
    player.role.day = dayOf(player.now())
    player.send(MsgSrvCoverGirl.DataRes, { boardId: player.role.cover })
  },
  handlers: {
    [MsgSrvCommon.HeartbeatReq]: player => {
      player.send(MsgSrvCommon.HeartbeatRec)
      tellNewDay(player)
    },
    [MsgSrvCoverGirl.SetReq]: (player, { boardId }) => {
      const look = findRow(TplType.HeroCoverGirl, boardId)
      if (!look || !mayGreet(player.role, look)) return
      player.role.cover = boardId
      player.send(MsgSrvCoverGirl.DataRes, { boardId })
    },
  },
}
