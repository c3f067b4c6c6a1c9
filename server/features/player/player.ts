/*
 * Keeps the player's base data and settings, and runs the entry into the game. A new role gets
 * fixed starting values, which `grow` varies with dice. When the client asks for its role data,
 * the features' `enter` hooks run in turn, this one's among them, and a closing message follows.
 * Other features change `role.player` and call `tellPlayer` to send it again.
 */
import type {} from '#game/base/data/messages'
import type { PlayerRecord, SysSetting } from '#game/base/data/player/PlayerData'
import { MsgSrvLogin, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ActiveType } from '#game/base/util/def/Type'
import { arrive, dayOf } from '../../calendar'
import '../../../content/tables/decorations'
import '../../../content/tables/leader'
import '../../../content/tables/space'
import type { Feature, Player, Role } from '../../feature'
import { features } from '../../registry'
import { rowsOf } from '../../rows'
import { powerOfTeam } from '../../strength'
import { teamOf } from '../position/formations'

declare module '../../feature' {
  interface Role {
    /**
     * The omitted fields live on the role itself, and `record` joins both for the client.
     */
    player: Omit<PlayerRecord, 'accountId' | 'srvId' | 'srvIdOrigin' | 'uid' | 'name' | 'sex'>
    system: SysSetting
  }
}

const record = ({ account, srvId, id, name, sex, player }: Role): PlayerRecord => ({
  accountId: account,
  srvId,
  srvIdOrigin: srvId,
  uid: id,
  name,
  sex,
  ...player,
})

export const tellPlayer = ({ role, send }: Player) => send(MsgSrvPlayer.BaseDataRec, { data: record(role) })

/** Who the player is. */
export const player: Feature = {
  newRole: role => {
    role.day = dayOf(role.createTime)
    role.system = { blogConfig: { music: true, soundEffects: true, voice: true }, playRate: 1 }
    role.player = {
      grade: 1,
      // The first heads are those of the two leaders.
      headIcon: { tid: role.sex === 1 ? 1002 : 1001 },
      headFrame: { tid: 1001 },
      title: { tid: 0 },
      avatar: { tid: role.sex === 1 ? 1002 : 1001 },
      province: 1,
      city: 101,
      pendants: {},
      leaderSkin: 0,
      exp: 0,
      level: 1,
      power: 0,
      vip: 0,
      vipPoint: 0,
    }
  },
  grow: ({ player }, dice) => {
    // At level 45 a roll of 0.5 gives 0.5 * (1 + 3) = 2.
    player.vip = Math.floor(dice.roll() * (1 + player.level / 15))
    // Takes the first grade whose `nextLV` reaches the level, so the table must be in ascending
    // order and cover the highest level.
    player.grade = rowsOf(TplType.MasterGrade).find(({ nextLV }) => nextLV >= player.level)!.id
    const heads = rowsOf(TplType.Head).filter(({ id }) => id > 1002)
    if (dice.chance(70)) player.headIcon = { tid: dice.pick(heads, 1)[0]!.id }
    const figures = rowsOf(TplType.Avatar).filter(({ needType }) => needType === ActiveType.Hero)
    if (dice.chance(60)) player.avatar = { tid: dice.pick(figures, 1)[0]!.id }
    const [home] = dice.pick(rowsOf(TplType.City), 1)
    // The province is the parent of the city drawn, so the two belong together.
    Object.assign(player, { province: home!.father, city: home!.id })
  },
  enter: player => {
    // Comes before `tellPlayer`, so that the record carries the present power.
    player.role.player.power = powerOfTeam(player.role, teamOf(player.role))
    tellPlayer(player)
    player.send(MsgSrvPlayer.SysSetting, { system: player.role.system })
    player.send(MsgSrvPlayer.StatusDataRec, { status: { createTime: player.role.createTime } })
  },
  handlers: {
    [MsgSrvLogin.RoleDataInitReq]: player => {
      // The order counts: `arrive` runs before the hooks, the closing message follows what they
      // send directly, and only then is the player marked as playing.
      arrive(player)
      for (const feature of features) feature.enter?.(player)
      player.send(MsgSrvLogin.RoleDataInitRec)
      player.playing = true
    },
  },
}
