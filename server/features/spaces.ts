/*
 * Answers requests to look at another player's page and to spar with that player. The page joins a
 * snapshot, heroes, guild, skins and two figures worked out here: the share of bonds joined and
 * the number of characters met. Both requests turn down the player's own uid, and sparring also
 * needs the feature to be open and an opponent with fighters.
 */
import { MsgSrvDecorate, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/space/messages'
import '../../content/tables/atlas'
import { refusals } from '../../content/tables/texts'
import { sideOf } from '../battle/sides'
import { showFight } from '../battle/watched'
import type { Feature, Player, Role } from '../feature'
import { guildOf } from '../guild/guilds'
import { isOpen } from '../opened'
import { showHeroes, snapshotOf } from '../people'
import { refuse } from '../refuse'
import { rowOf, rowsOf } from '../rows'
import { countDeed } from '../tasks/groups'
import { skinsOf } from './decorations'

const funcId = FuncId.QieCuo

/** The share of all bonds between characters that somebody has joined. */
function bondRate({ bonds }: Role): number {
  // `heroIds` joins its ids with "#", so "11#12#13" counts as 3 places, and a plain number, made a
  // string first, as 1.
  const members = rowsOf(TplType.TujianYoke).reduce((sum, { heroIds }) => sum + String(heroIds).split('#').length, 0)
  // Sums the `actives` of the role's bonds. With 2 of 5 places joined the share is 0.4; without
  // any places it is 0 rather than a division by zero.
  const joined = Object.values(bonds).reduce((sum, { actives }) => sum + actives.length, 0)
  return members ? joined / members : 0
}

/** Townsfolk never looked into their atlas. */
const metBy = ({ met, heroes }: Role): number =>
  new Set([...Object.keys(met), ...heroes.map(({ tid }) => String(rowOf(TplType.Hero, tid).protoId))]).size

/** Nobody visits or fights themselves. */
function otherOf({ role, world }: Player, uid: unknown): Role | null {
  const other = typeof uid === 'string' ? world.people.find(uid) : null
  // Compares the role objects themselves, so the player's own uid ends as null, just like an
  // unknown one.
  return other === role ? null : other
}

function spar(player: Player, other: Role): void {
  const { role } = player
  if (!isOpen(player, funcId)) return void refuse(player, refusals.notYet)
  const sides = [sideOf(role), sideOf(other)] as const
  if (!sides[1].fighters.length) return void refuse(player, refusals.noOpponent)
  showFight(player, { story: { funcId }, sides: [...sides] }, (watcher, { winner }) => {
    // Counts for the player who asked, win or lose; the other role gets no deed.
    countDeed(role, 'sparring')
    watcher.send(MsgSrvQiecuo.QiecuoResultRec, { win: winner === 1 })
  })
}

/** What players show to others, who may fight them for fun. */
export const spaces: Feature = {
  handlers: {
    [MsgSrvDecorate.PlayerSpaceReq]: (player, { roleUid }) => {
      const other = otherOf(player, roleUid)
      if (!other) return void refuse(player)
      player.send(MsgSrvDecorate.PlayerSpaceRec, {
        ...snapshotOf(other),
        ...showHeroes(other),
        guildName: guildOf(player.world, other)?.name ?? '',
        introductionRate: bondRate(other),
        heroNum: metBy(other),
        skinNum: skinsOf(other),
      })
    },
    [MsgSrvQiecuo.StartQiecuoReq]: (player, { roleUid }) => {
      const other = otherOf(player, roleUid)
      if (other) spar(player, other)
      else refuse(player)
    },
  },
}
