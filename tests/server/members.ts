/*
 * Builds the starting points of the guild tests: `grown` gives a player able to found a guild, and
 * `withMember` founds one and takes a second player in by way of application and consent.
 */
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { answer } from '../../server/answer'
import type { Player } from '../../server/feature'
import { guildOf } from '../../server/features/guild/membership'
import { give } from '../../server/goods/bag'
import { TestPlayer } from './player'

/**
 * A body that founding accepts; tests spread it and replace single fields.
 */
export const look = { name: '深夜食堂', declaration: '灯亮着，就是有饭。', backgroundId: 1, patternId: 2 }

/** Old enough for guilds, with all that founding one takes. */
export function grown(saves: string | null = null): TestPlayer {
  const game = new TestPlayer(undefined, saves)
  Object.assign(game.role.player, { level: 60, vip: 5 })
  game.world.joined(game.player, game.role, () => {})
  give(game.player, '0:1:1000')
  return game
}

/** A guild whose president is `game`, with another player as a member. */
export function withMember() {
  const game = grown()
  game.ask(MsgSrvGuild.CreateGuildReq, look)
  const guild = guildOf(game.world, game.role)!
  const { role } = game.world.enrol('小满')
  // Shares world and clock with the president but discards what is sent to it, so `told` shows the
  // president's messages only.
  const member: Player = { ...game.player, role, send: () => {} }
  game.world.joined(member, role, () => {})
  // Has to be raised before the application below.
  role.player.level = 60
  const ask = <K extends MsgId>(msg: K, body: MsgBody<K>) => answer(member, msg, body)
  ask(MsgSrvGuild.MyJoinApplyReq, { guildId: guild.uid })
  game.ask(MsgSrvGuild.HandleGuildApplyReq, { uid: role.id, agree: true })
  // `member` is the role, not the Player. `postOf` reads the live guild and gives undefined for
  // whoever is not in it.
  return { game, guild, member: role, ask, postOf: (uid: string) => guild.members[uid]?.position }
}
