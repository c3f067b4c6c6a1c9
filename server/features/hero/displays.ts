import { randomUUID } from 'node:crypto'
import { MsgSrvHeroOB } from '#game/base/msg/MsgDef'
import type {} from '#game/play/chat/messages'
import type {} from '#game/play/hero/messages'
import type { HeroSnapshot } from '#game/play/video/messages'
import type { Feature, Player, Role } from '../../feature'
import { findHero } from '../../goods/owned'
import { showHeroes } from '../../people'
import { refuse } from '../../refuse'

declare module '../../feature' {
  interface Role {
    /** Pictures of heroes that the player showed to others, the latest last. */
    displays: { uid: string; shown: HeroSnapshot }[]
  }
}

/** Older ones are forgotten. */
const KEPT = 20

/** A hero as others see it: with its strength, and what that comes from. */
function snapshotOf(role: Role, heroUid: string): HeroSnapshot | null {
  const hero = findHero(role, heroUid)
  if (!hero) return null
  const { heros, bgs } = showHeroes(role, [hero])
  const shown = heros[0]!
  return { hero: shown, attr: shown.attr!, power: shown.power!, bg: bgs[0]! }
}

function create(player: Player, heroUid: string): void {
  const { role, send } = player
  const shown = snapshotOf(role, heroUid)
  if (!shown) return void refuse(player)
  const uid = randomUUID()
  role.displays = [...role.displays, { uid, shown }].slice(-KEPT)
  send(MsgSrvHeroOB.HeroSnapCreateRec, { displayUid: uid })
}

/** Heroes that players show each other. */
export const displays: Feature = {
  newRole: role => {
    role.displays = []
  },
  handlers: {
    [MsgSrvHeroOB.HeroSnapCreateReq]: (player, { heroUid }) => create(player, heroUid),
    [MsgSrvHeroOB.HeroSnapReq]: ({ world, send }, { displayUid }) => {
      const found = world.roles.all().flatMap(role => role.displays.find(({ uid }) => uid === displayUid) ?? [])
      send(MsgSrvHeroOB.HeroSnapRec, { display: found[0]?.shown ?? null })
    },
  },
}
