import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { noteLevel } from '../../server/guild/news'
import { rowOf, rowsOf } from '../../server/rows'
import { powerOfHero } from '../../server/strength'
import { withMember } from './members'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const honour = '0:6:'
const SKILL_BOOK = 100045

/** A guild of that level, whose president has some honour to spend. */
function house(level: number) {
  const { game, guild } = withMember()
  guild.exp = rowOf(TplType.GuildLevel, level).exp
  noteLevel(game.world, game.role)
  give(game.player, `${honour}5000#0:0:1000000`)
  const of = (type: number, tid: number) => countOf(game.role, type, tid)
  return { game, guild, honour: () => of(0, 6), books: () => of(ItemType.Prop, SKILL_BOOK) }
}

const buy = (game: ReturnType<typeof house>['game'], mallId: number, uid: number | string, count = 1) =>
  game.ask(MsgSrvGuild.ShopBuyReq, { mallId, uid: `${uid}`, count })

test('the treasury sells within its limits, which another guild does not lift', () => {
  const { game, honour, books } = house(2)
  buy(game, 2, 201, 4)
  expect([books(), honour(), game.told(MsgSrvGuild.ShopOneRes).at(-1)?.mallDetail.itemList[0]?.purchaseNum]).toEqual([
    8, 4760, 4,
  ])
  // Too many, too few, of another shop, for a greater guild.
  buy(game, 2, 201, 7)
  buy(game, 2, 201, -1)
  buy(game, 1, 201)
  buy(game, 2, 203)
  buy(game, 2, '__proto__')
  expect([books(), honour()]).toEqual([8, 4760])

  game.ask(MsgSrvGuild.AbdicatePresidentReq, {
    uid: Object.keys(game.world.shared.guilds.at(-1)!.members).find(id => id !== game.role.id)!,
  })
  game.ask(MsgSrvGuild.QuitGuildReq, null)
  buy(game, 2, 201)
  game.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-3' })
  expect(game.told(MsgSrvGuild.MyGuildDataRes).at(-1)?.data.mall?.list[1]?.itemList[0]?.purchaseNum).toBe(4)
  buy(game, 2, 201, 7)
  expect(books()).toBe(8)
  game.now += 86400000
  buy(game, 2, 201, 7)
  expect(books()).toBe(22)
})

test('talents are learned level by level, for their price, and strengthen all heroes while there is a guild', () => {
  const { game, books } = house(2)
  const attack = () => powerOfHero(game.role, game.role.heroes[0]!).cp
  const [line] = rowsOf(TplType.Talent).map(({ protoId }) => protoId)
  const tid = line!
  const before = attack()
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  expect(game.role.learnedTalents).toEqual({})
  give(game.player, `3:${SKILL_BOOK}:6`)
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid: 1 })
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  expect([game.role.learnedTalents, books()]).toEqual([{ [tid]: tid + 2 }, 0])
  expect(game.told(MsgSrvGuild.TalentUpdateResp)).toEqual([
    { tid, curTid: tid + 1 },
    { tid, curTid: tid + 2 },
  ])
  expect(attack()).toBeGreaterThan(before)
})

test('a guild that is too small neither sells nor teaches', () => {
  const { game, honour } = house(1)
  give(game.player, `3:${SKILL_BOOK}:6`)
  buy(game, 2, 201)
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid: 2100 })
  expect([honour(), game.role.learnedTalents]).toEqual([5000, {}])
})
