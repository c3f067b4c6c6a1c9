/*
 * Checks how the server raises, dresses, copies and locks heroes, by sending a test player's
 * requests and reading the answers together with the role's own data. Every test starts with a new
 * player, and hero is the first one in its role. Tests often set level, grade or tid directly to
 * reach a limit without paying the way there. Messages read with told are handed out once, so a
 * second call for the same kind shows what came since.
 */
import { beforeEach, expect, it } from 'vitest'
import { MsgSrvBag, MsgSrvHero, MsgSrvHeroOB, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { payableLevels } from '#game/base/rules/growth'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import { worldTables } from '../../content/table'
import { refusals } from '../../content/tables/texts'
import { give } from '../../server/goods/bag'
import { countOf, type OwnedHero } from '../../server/goods/owned'
import { powerOfHero } from '../../server/strength'
import { TestPlayer } from '../server/player'

let game: TestPlayer
let hero: OwnedHero

beforeEach(() => {
  game = new TestPlayer()
  hero = game.role.heroes[0]!
})

const levelUp = () => game.ask(MsgSrvHero.LevelUpReq, { uid: hero.uid })
const purse = () => [0, 4].map(tid => countOf(game.role, ItemType.Wealth, tid))

/**
 * A HeroLevel row holds the price of reaching its level, so going from 1 to 3 costs cost(2) +
 * cost(3).
 */
const cost = (level: number) => worldTables.getInfo(TplType.HeroLevel, level)!.m0

// Each row gives the hero, the two purses, the tree's level and the levels one press should buy.
// With the tree at 100 a hero of 138 stops at 140, and with the tree at 0 one of 98 still gets to
// 100, so the last two rows bring 2 although cap and purse allow more.
it.each([
  ['five at most', { level: 1, cap: 20 }, [1e6, 1e6], 0, 5],
  ['up to the cap', { level: 18, cap: 20 }, [1e6, 1e6], 0, 2],
  ['as many as the poorer purse pays', { level: 1, cap: 20 }, [cost(2) + cost(3), 1e6], 0, 2],
  ['none for an empty purse', { level: 1, cap: 20 }, [0, 0], 0, 0],
  ['no further ahead of the tree than it lets', { level: 138, cap: 200 }, [1e9, 1e9], 100, 2],
  ['however low the tree, up to its own beginning', { level: 98, cap: 200 }, [1e9, 1e9], 0, 2],
])('a press brings %s', (_, hero, [money, heroExp], tree, levels) => {
  expect(payableLevels(worldTables, hero, { money: money!, heroExp: heroExp! }, tree).levels).toBe(levels)
})

it('levels for its price, or says what is missing', () => {
  levelUp()
  // With empty purses the level stays and the client gets a shortage message instead of an update.
  expect([hero.level, game.told(MsgSrvNotice.ShortageRec).length]).toEqual([1, 1])
  give(game.player, '0:0:5000#0:4:5000')
  const before = powerOfHero(game.role, hero).cp
  levelUp()
  const [answer] = game.told(MsgSrvHero.UpdateBaseRec)
  // One press buys five levels, from 1 to 6, and the deed counts levels, not presses.
  expect([answer?.level, hero.level, game.role.deeds.heroLevelUp]).toEqual([6, 6, 5])
  expect(powerOfHero(game.role, hero).cp).toBeGreaterThan(before * 1.3)
  // Both purses must have paid, and neither may be drained.
  expect(purse().every(num => num > 0 && num < 5000)).toBe(true)
})

it('says whether the grade or the tree holds a hero back', () => {
  const asked = (star: number, level: number, grade: number) => {
    // The hero is turned into another character in place, so its uid stays valid for the request.
    Object.assign(hero, { tid: heroTid(cast.find(({ protoId }) => protoId === 20300)!, star), level, grade })
    levelUp()
    return game.told(MsgSrvNotice.ToastRec)
  }
  // At level 20 without a grade the cap refuses. With seven stars, grade 5 and level 100 the cap
  // leaves room, and the tree is what refuses.
  expect(asked(3, 20, 0)).toEqual([{ contentId: refusals.levelCapped }])
  expect(asked(7, 100, 5)).toEqual([{ contentId: refusals.treeTooLow }])
})

it('grades up only a hero that has eaten its fill', () => {
  const gradeUp = () => game.ask(MsgSrvHero.GradeUpReq, { uid: hero.uid })
  give(game.player, '0:0:5000#3:100001:20')
  gradeUp()
  expect(hero.grade).toBe(0)
  hero.level = 20
  // The second currency was never given, yet this ends in a toast and not a shortage: the cap is
  // checked before the price. The other toast is from grading up at level 1.
  levelUp()
  expect(game.told(MsgSrvNotice.ToastRec)).toHaveLength(2)
  gradeUp()
  // The second try changes nothing, as level 20 is full for grade 0 but not for grade 1.
  gradeUp()
  expect([hero.grade, game.told(MsgSrvHero.UpdateBaseRec).length]).toEqual([1, 1])
})

it('hands level and grade over, and pays back what the target had', () => {
  const [source, target] = game.role.heroes as [OwnedHero, OwnedHero]
  const ask = () => game.ask(MsgSrvHero.TransferReq, { sourceUid: source.uid, targetUid: target.uid })
  // Level 29 is one too few to hand over; at 30 the same request goes through.
  Object.assign(source, { level: 29, grade: 1 })
  ask()
  expect(source.level).toBe(29)
  Object.assign(source, { level: 30 })
  target.level = 3
  ask()
  expect([source, target].map(({ level, grade }) => [level, grade])).toEqual([
    [1, 0],
    [30, 1],
  ])
  // The purse was empty before, so it now holds exactly what the target's levels 2 and 3 had cost.
  expect(purse()[0]).toBe(cost(2) + cost(3))
})

it('dresses a hero in what fits, and puts back what it wore', () => {
  // A tank's shields of two qualities, and a mage's spoon.
  give(game.player, '2:141:1#2:241:1#2:121:1')
  const uids = game.role.items.filter(({ type }) => type === ItemType.Equip).map(({ uid }) => uid)
  const wear = (...equipUidList: string[]) => game.ask(MsgSrvHero.EquipOnReq, { heroUid: hero.uid, equipUidList })
  // At level 1 the hero may not wear any of these, so no answer comes. At level 10 it may.
  wear(...uids)
  expect(game.told(MsgSrvHero.EquipOnRec)).toEqual([])
  hero.level = 10
  wear(uids[0]!)
  // Of everything offered the better shield wins and the worn one returns to the bag. The spoon
  // stays there, and an unknown uid does not spoil the rest of the request.
  wear(...uids, 'nobody has this')
  const worn = () => Object.values(hero.equipsOn?.equipMap ?? {}).map(({ tid }) => tid)
  const kept = () => game.role.items.filter(({ type }) => type === ItemType.Equip).map(({ tid }) => tid)
  expect([worn(), kept().sort()]).toEqual([[241], [121, 141]])
  expect(game.told(MsgSrvBag.EquipNewRec).length).toBeGreaterThan(0)
  // The answer names only places that were really emptied: the repeated 1 counts once and the bare
  // 3 is left out.
  game.ask(MsgSrvHero.EquipOffReq, { heroUid: hero.uid, posList: [1, 1, 3] })
  expect([worn(), kept().length, game.told(MsgSrvHero.EquipOffRec)]).toEqual([
    [],
    3,
    [{ heroUid: hero.uid, posList: [1] }],
  ])
})

it('shows others a hero as it was, and locks one against being eaten', () => {
  game.role.treeBlessings.main = 3
  game.ask(MsgSrvHeroOB.HeroSnapCreateReq, { heroUid: hero.uid })
  const [{ displayUid } = { displayUid: '' }] = game.told(MsgSrvHeroOB.HeroSnapCreateRec)
  // Raised after the copy was made, so the copy must still show level 1. An unknown displayUid is
  // answered with null rather than with silence.
  hero.level = 9
  game.ask(MsgSrvHeroOB.HeroSnapReq, { displayUid })
  game.ask(MsgSrvHeroOB.HeroSnapReq, { displayUid: 'gone' })
  const [shown, gone] = game.told(MsgSrvHeroOB.HeroSnapRec)
  expect([shown?.display?.hero.level, shown?.display?.bg.worldTreeLevel, gone?.display]).toEqual([1, 3, null])
  // The same request sent twice switches the lock on and then off; the lock entry stays and only
  // manual turns false.
  for (const manual of [true, false]) {
    game.ask(MsgSrvHero.LockChangeReq, { uid: hero.uid })
    expect(game.told(MsgSrvHero.LockChangeRec)[0]?.lock).toMatchObject({ ownerUid: hero.uid, manual })
  }
})
