import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { Role } from '../../feature'
import type { World } from '../../world'

/** Talents that heroes wear leave their slots while the player is in no guild, and come back with the next one. */
export function noteTalents(world: World, role: Role): void {
  const inGuild = !!role.guildLevel
  for (const { uid, talentOn } of role.heroes) {
    const leaving = Object.entries((inGuild ? talentOn?.asleep : talentOn?.map) ?? {})
    if (!talentOn || !leaving.length) continue
    const worn = Object.fromEntries(leaving)
    Object.assign(talentOn, inGuild ? { map: worn, asleep: {} } : { map: {}, asleep: worn })
    for (const [pos, tid] of leaving)
      world.playerOf(role)?.send(MsgSrvGuild.HeroTalentUpdateRes, { uid, pos: Number(pos), tid: inGuild ? tid : 0 })
    world.changed(role)
  }
}
