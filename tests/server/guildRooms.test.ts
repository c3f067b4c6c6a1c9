/*
 * Tests what a guild offers its members: shop, talents, boss and red packets. Most tests start
 * from house, which raises a guild to a level and fills its president's purse; the member beside
 * the president can take over or act as a second player. Several tests leave a guild and join
 * another, since limits and learned talents belong to the player, while the boss and the packets
 * are kept on the guild. Days pass by adding to game.now.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvChat, MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { noteLevel } from '../../server/features/guild/news'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { rowOf, rowsOf } from '../../server/rows'
import { powerOfHero } from '../../server/strength'
import { withMember } from './members'

// Timers started by the code under test stand still, as no test here advances them.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/**
 * Only the beginning of an item; the number is appended where it is used.
 */
const honour = '0:6:'
const SKILL_BOOK = 100045

/** A guild of that level, whose president has some honour to spend. */
function house(level: number) {
  const { game, guild } = withMember()
  // The level is set through the experience of its row, and noteLevel must run after that.
  guild.exp = rowOf(TplType.GuildLevel, level).exp
  noteLevel(game.world, game.role)
  give(game.player, `${honour}5000#0:0:1000000`)
  const of = (type: number, tid: number) => countOf(game.role, type, tid)
  // Functions, not numbers, so that each call reads the present count.
  return { game, guild, honour: () => of(0, 6), books: () => of(ItemType.Prop, SKILL_BOOK) }
}

/**
 * The shop expects the uid as text, and callers may pass a number.
 */
const buy = (game: ReturnType<typeof house>['game'], mallId: number, uid: number | string, count = 1) =>
  game.ask(MsgSrvGuild.ShopBuyReq, { mallId, uid: `${uid}`, count })

test('the treasury sells within its limits, which another guild does not lift', () => {
  const { game, honour, books } = house(2)
  buy(game, 2, 201, 4)
  // Four purchases bring 2 books apiece and cost 60 honour apiece: 5000 - 240 = 4760.
  expect([books(), honour(), game.told(MsgSrvGuild.ShopOneRes).at(-1)?.mallDetail.itemList[0]?.purchaseNum]).toEqual([
    8, 4760, 4,
  ])
  // Too many, too few, of another shop, for a greater guild.
  buy(game, 2, 201, 7)
  buy(game, 2, 201, -1)
  buy(game, 1, 201)
  buy(game, 2, 203)
  // A name that plain objects inherit must not pass for an article.
  buy(game, 2, '__proto__')
  expect([books(), honour()]).toEqual([8, 4760])

  // The presidency goes to the other member before the player quits.
  game.ask(MsgSrvGuild.AbdicatePresidentReq, {
    uid: Object.keys(game.world.shared.guilds.at(-1)!.members).find(id => id !== game.role.id)!,
  })
  game.ask(MsgSrvGuild.QuitGuildReq, null)
  // Without a guild nothing is sold; the books still number 8 further down.
  buy(game, 2, 201)
  game.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-3' })
  // The 4 bought in the old guild are counted in the new one, so 7 more go beyond the limit.
  expect(game.told(MsgSrvGuild.MyGuildDataRes).at(-1)?.data.mall?.list[1]?.itemList[0]?.purchaseNum).toBe(4)
  buy(game, 2, 201, 7)
  expect(books()).toBe(8)
  // A day later the count starts anew, and 7 purchases add 14 books: 8 + 14 = 22.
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
  // There are no books yet, so nothing may be learned.
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  expect(game.role.learnedTalents).toEqual({})
  give(game.player, `3:${SKILL_BOOK}:6`)
  // Refused, since a talent must be unlocked before it is upgraded; so is the unknown talent after
  // it.
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid: 1 })
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  // Unlocking a second time must neither cost books nor raise the level.
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid })
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  game.ask(MsgSrvGuild.TalentUpgradeReq, { tid })
  // Unlocking gives tid + 1 and the first upgrade tid + 2. These use up the six books, so the last
  // upgrade fails.
  expect([game.role.learnedTalents, books()]).toEqual([{ [tid]: tid + 2 }, 0])
  expect(game.told(MsgSrvGuild.TalentUpdateResp)).toEqual([
    { tid, curTid: tid + 1 },
    { tid, curTid: tid + 2 },
  ])
  expect(attack()).toBeGreaterThan(before)
})

test('worn talents sleep while there is no guild, and wake up in the next', () => {
  const { game } = house(2)
  const [hero] = game.role.heroes
  // The talent must fit the hero's job to be worn.
  const talent = rowsOf(TplType.Talent).find(({ job }) => job === rowOf(TplType.Hero, hero!.tid).job)!
  // Learned directly, without the price, as only wearing matters here.
  game.role.learnedTalents = { [talent.protoId]: talent.id }
  hero!.talentOn = { map: {}, mapPos: { 1: true } }
  const wear = () => game.ask(MsgSrvGuild.TalentOnReq, { uid: hero!.uid, pos: 1, tid: talent.protoId })
  const told = () => game.told(MsgSrvGuild.HeroTalentUpdateRes).map(({ tid }) => tid)
  wear()
  const other = Object.keys(game.world.shared.guilds.at(-1)!.members).find(id => id !== game.role.id)!
  game.ask(MsgSrvGuild.AbdicatePresidentReq, { uid: other })
  game.ask(MsgSrvGuild.QuitGuildReq, null)
  wear()
  // Quitting empties the map and tells 0; wearing without a guild then does nothing and sends no
  // message.
  expect([hero!.talentOn.map, told()]).toEqual([{}, [talent.id, 0]])
  game.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-3' })
  // Joining puts the talent back by itself, with no new request to wear it.
  expect([hero!.talentOn.map, told()]).toEqual([{ 1: talent.id }, [talent.id]])
})

test('a guild that is too small neither sells nor teaches', () => {
  const { game, honour } = house(1)
  give(game.player, `3:${SKILL_BOOK}:6`)
  // The same purchase succeeds in a guild of level 2, and here the honour stays at 5000.
  buy(game, 2, 201)
  game.ask(MsgSrvGuild.TalentUnlockReq, { tid: 2100 })
  expect([honour(), game.role.learnedTalents]).toEqual([5000, {}])
})

test('the boss pays for its harm once an attempt, and a sweep repeats the best fight of the day', () => {
  const { game, guild, honour } = house(3)
  game.role.player.vip = 2
  const { maxHp } = rowOf(TplType.GuildBoss, 1)
  const fight = (mop: boolean) => {
    const before = honour()
    game.ask(MsgSrvGuild.BossFightReq, { mop })
    // The reward is counted after the result is asked for, so gained covers both requests.
    game.ask(MsgSrvBattle.ResultReq, { funcId: FuncId.GuildBoss, skip: false })
    return { gained: honour() - before, result: game.told(MsgSrvGuild.BossFightRes)[0] }
  }
  // There is no fight of the day to repeat yet.
  expect(fight(true)).toEqual({ gained: 0, result: undefined })
  const first = fight(false)
  const { damage, win } = first.result!
  // Honour follows the share of health taken, rounded down: half of maxHp would give 100 of 200.
  expect([win, damage > 0, damage < maxHp, first.gained]).toEqual([
    false,
    true,
    true,
    Math.floor((200 * damage) / maxHp),
  ])
  expect(game.told(MsgSrvBattle.PlayRec)[0]!.play.teamBegin[2]?.heros?.[0]?.hp).toBe(maxHp)
  expect(fight(true)).toMatchObject({ gained: first.gained, result: { mop: true, damage } })
  // The fight and the sweep have used up the attempts, so neither way brings more.
  expect([fight(true).gained, fight(false).gained]).toEqual([0, 0])
  game.ask(MsgSrvGuild.BossRankReq, null)
  // Two attempts of equal harm are ranked with the harm of one: the best counts, not the sum.
  expect(game.told(MsgSrvGuild.BossRankRes)[0]).toMatchObject({ myRank: 1, my: { value: damage } })

  // Marks the boss as beaten, so that the next day brings level 2 with no harm done. Yesterday's
  // fight cannot be swept any more.
  guild.boss!.felled = true
  game.now += 86400000
  expect(fight(true)).toEqual({ gained: 0, result: undefined })
  expect(game.world.shared.guilds.at(-1)!.boss).toEqual({ level: 2, harm: {} })
})

test('calls to the boss reach the guild, with a pause between them', () => {
  const { game } = house(3)
  // The clock does not move between the calls, so the second falls into the pause.
  for (let time = 0; time < 2; time++) game.ask(MsgSrvGuild.BossJiJieReq, null)
  expect(game.told(MsgSrvChat.ChatPublicItemResp)).toHaveLength(1)
  expect(game.told(MsgSrvGuild.BossMyDataRes).at(-1)?.data.lastHornTime).toBe(game.now)
})

test('everybody takes one share of a red packet, and newcomers none of those given before', () => {
  const { game, guild, ask, member } = withMember()
  // The second request is refused: one packet exists, and its giver gets 20 honour once.
  for (let time = 0; time < 2; time++) ask(MsgSrvGuild.EnvelopeFuliReq, { tid: 2 })
  const given = game.told(MsgSrvGuild.EnvelopeDataRes).at(-1)!.list
  expect([given.length, given[0]!.sender.name, countOf(member, ItemType.Wealth, 6)]).toEqual([1, '小满', 20])
  const { uid } = given[0]!
  for (let time = 0; time < 2; time++) game.ask(MsgSrvGuild.EnvelopeGetReq, { uid })
  // Asking twice pays one share of 10 and leaves one entry among the takers.
  expect([countOf(game.role, ItemType.Wealth, 6), guild.packets![0]!.takers]).toEqual([
    10,
    [{ uid: game.role.id, name: game.role.name }],
  ])

  ask(MsgSrvGuild.QuitGuildReq, null)
  // The clock moves on so that the new membership begins later than the packet was given.
  game.now += 1000
  ask(MsgSrvGuild.MyJoinApplyReq, { guildId: guild.uid })
  game.ask(MsgSrvGuild.HandleGuildApplyReq, { uid: member.id, agree: true })
  ask(MsgSrvGuild.EnvelopeGetReq, { uid })
  ask(MsgSrvGuild.EnvelopeFuliReq, { tid: 2 })
  // After coming back the member gets no share of the old packet and cannot give a second one, so
  // the honour stays at 20.
  expect([guild.packets!.length, countOf(member, ItemType.Wealth, 6)]).toEqual([1, 20])
})
