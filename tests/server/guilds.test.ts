import { afterEach, expect, test, vi } from 'vitest'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { guildOf } from '../../server/guild/guilds'
import { TestPlayer } from './player'

afterEach(() => vi.useRealTimers())

const look = { name: '深夜食堂', declaration: '灯亮着，就是有饭。', backgroundId: 1, patternId: 2 }

/** Old enough for guilds, with all that founding one takes. */
function grown(): TestPlayer {
  const game = new TestPlayer()
  Object.assign(game.role.player, { level: 60, vip: 5 })
  game.world.joined(game.player, game.role, () => {})
  give(game.player, '0:1:1000')
  return game
}

const shardsOf = ({ role }: TestPlayer) => countOf(role, ItemType.Wealth, 1)

test('founds a guild once, at its price, under a name of its own', () => {
  vi.useFakeTimers()
  const game = grown()
  const before = shardsOf(game)
  for (const wrong of [{ name: '柴米油盐' }, { name: '<b>香</b>' }, { patternId: 7 }, { declaration: '' }])
    game.ask(MsgSrvGuild.CreateGuildReq, { ...look, ...wrong })
  expect([guildOf(game.world, game.role), shardsOf(game)]).toEqual([null, before])

  game.ask(MsgSrvGuild.CreateGuildReq, look)
  game.ask(MsgSrvGuild.CreateGuildReq, { ...look, name: '又一家' })
  expect([guildOf(game.world, game.role)?.name, shardsOf(game)]).toEqual(['深夜食堂', before - 300])
  expect(game.told(MsgSrvGuild.MyGuildDataRes).at(-1)?.data).toMatchObject({
    guildName: '深夜食堂',
    performance: { position: 3 },
    talent: { talentMap: { 2100: -1 } },
  })

  // Somebody of the town hears of it.
  vi.runAllTimers()
  expect(game.told(MsgSrvGuild.GuildApplyRes).at(-1)?.applyList).toHaveLength(1)
})

test('joins a guild that asks nobody, and waits for the answer of one that does', () => {
  vi.useFakeTimers()
  const game = grown()
  game.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-2' })
  expect(game.told(MsgSrvGuild.MyApplyRes)).toEqual([{ apply: { list: [{ guildIdHex: 'town-2' }] } }])
  expect(guildOf(game.world, game.role)).toBeNull()
  vi.runAllTimers()
  expect(guildOf(game.world, game.role)?.uid).toBe('town-2')
  expect(game.role.guildLevel).toBe(3)

  const other = grown()
  other.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-5' })
  expect(guildOf(other.world, other.role)).toBeNull()
  other.ask(MsgSrvGuild.QuickJoinReq, null)
  expect(guildOf(other.world, other.role)).not.toBeNull()
})
