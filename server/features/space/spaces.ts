/*
 * Shows one player's page to another and lets the two fight for fun. Both requests find the other
 * role through `otherOf`, which gives null for an unknown uid or for the player's own. The page is
 * put together on request from the other role and nothing is stored; a fight goes from `spar` to
 * `showFight`, whose callback counts the deed and sends the result.
 */
import { MsgSrvDecorate, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import { bondRate } from '#game/base/rules/bonds'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/space/messages'
import '../../../content/tables/atlas'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { sideOf } from '../../battle/sides'
import { showFight } from '../../battle/watched'
import type { Feature, Player, Role } from '../../feature'
import { isOpen } from '../../opened'
import { showHeroes, snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { guildOf } from '../guild/membership'
import { skinsOf } from './decorations'

const funcId = FuncId.QieCuo

/** Townsfolk never looked into their atlas. */
const metBy = ({ met, heroes }: Role): number =>
  new Set([...Object.keys(met), ...heroes.map(({ tid }) => String(rowOf(TplType.Hero, tid).protoId))]).size

/** Nobody visits or fights themselves. */
function otherOf({ role, world }: Player, uid: unknown): Role | null {
  // The uid comes from the client, so it is looked up only if it is a string.
  const other = typeof uid === 'string' ? world.people.find(uid) : null
  return other === role ? null : other
}

function spar(player: Player, other: Role): void {
  const { role } = player
  if (!isOpen(player, funcId)) return void refuse(player, refusals.notYet)
  // The player's side comes first: the result below reads winner 1 as a win.
  const sides = [sideOf(role), sideOf(other)] as const
  // A side without fighters is refused before any fight begins, so no deed is counted for it.
  if (!sides[1].fighters.length) return void refuse(player, refusals.noOpponent)
  showFight(player, { story: { funcId }, sides: [...sides] }, (watcher, { winner }) => {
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
        introductionRate: bondRate(worldTables, other.bonds),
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
