/*
 * Tests the resonance tree on the server side, with a TestPlayer instead of a client. The tree's
 * level is that of the sixth strongest hero, and heroes in the seats from 7 on borrow it as their
 * shareLevel. playerWith builds a player with exactly the wanted levels; the tests then send
 * requests with ask and read the answers with told, or look at the role and its heroes directly.
 * Levels written by hand take effect with the next settle or request.
 */
import { expect, test } from 'vitest'
import { MsgSrvHero, MsgSrvResonateTree, MsgSrvWild } from '#game/base/msg/MsgDef'
import { emptyTeam } from '#game/base/rules/formation'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import { sideOf } from '../../server/battle/sides'
import { scoreOf } from '../../server/features/rank/ranks'
import { give } from '../../server/goods/bag'
import { findHero, type OwnedHero } from '../../server/goods/owned'
import { rowOf } from '../../server/rows'
import { progress } from '../../server/tasks/groups'
import { TestPlayer } from '../server/player'

const legend = cast.find(({ bornStar, kind }) => bornStar === 5 && kind !== 'monster')!
/**
 * Items are written as type:tid:num and joined by #. The amounts are large so that no request
 * fails for want of goods.
 */
const rich = '0:0:900000000#0:1:100000#0:4:900000000#0:8:100000#3:100001:90000#3:100007:900'

/** A player with one hero for each level, of that many stars, and with nobody in a team. */
function playerWith(star: number, ...levels: number[]): { game: TestPlayer; heroes: OwnedHero[] } {
  const game = new TestPlayer()
  const { role } = game
  Object.assign(role.player, { level: 60, vip: 10 })
  // Whatever heroes and teams a new player has are cleared first, otherwise they could count among
  // the six and shift the tree's level.
  Object.assign(role, { heroes: [], formations: {}, selfArranged: true })
  give(game.player, rich)
  const heroes = levels.map(level => {
    // The array holds the role's own hero objects, not copies, so tests can change a level through
    // it and see shareLevel follow.
    const [born] = give(game.player, [{ type: ItemType.Hero, tid: heroTid(legend, star), num: 1 }])
    return Object.assign(findHero(role, born!.uid)!, { level, grade: 5 })
  })
  game.settle()
  return { game, heroes }
}

/**
 * Takes the level from the latest tree message. A change the player isn't told of would give
 * undefined or an old number here.
 */
const levelTold = (game: TestPlayer) => game.told(MsgSrvResonateTree.ResonateTreeDataRep).at(-1)?.heroShare?.shareLvl

test('the tree follows its six heroes at once, and so do those who sit below it, in windows and in fights', () => {
  const { game, heroes } = playerWith(6, 90, 80, 70, 60, 50, 40, 30, 5)
  const { role } = game
  const guest = heroes[7]!
  game.ask(MsgSrvResonateTree.HeroPutReq, { heroUid: guest.uid, pos: 7 })
  // The guest stands alone in a team, so the side built for a fight shows whether the borrowed
  // level reaches battles as well.
  role.formations[FuncId.ZhuXian] = {
    funcId: FuncId.ZhuXian,
    positions: [{ ...emptyTeam(1), grids: [{ pos: 1, uid: guest.uid }] }],
  }
  const levels = () => {
    return [levelTold(game), guest.shareLevel, sideOf(role).fighters[0]!.hero.shareLevel]
  }
  // The six strongest are 90 to 40, so the tree stands at 40 and lifts the guest from 5.
  expect(levels()).toEqual([40, 40, 40])
  // One of the six leaves, another one falls.
  game.ask(MsgSrvHero.ExileReq, { uids: [heroes[5]!.uid] })
  expect(levels()).toEqual([30, 30, 30])
  // The hero of level 90 drops out of the six by its rebirth. Left at the top are 80, 70, 60, 50,
  // 30 and the guest with 5, which now sets the level itself.
  game.ask(MsgSrvHero.RebornReq, { uid: heroes[0]!.uid })
  // With seven left, the youngest of the six is the guest's own self: it stands up.
  expect([levelTold(game), guest.shareLevel, guest.lock?.heroShare]).toEqual([5, 0, false])
})

test('nobody offers a level and borrows one; a seat rests for a day, or for a price', () => {
  const { game, heroes } = playerWith(6, 90, 80, 70, 60, 50, 40, 30, 20)
  // Leaves out the first six seats and gives for each later one the index of its hero in the
  // test's list, or -1 when it is empty.
  const seats = () =>
    game.role.treeSeats.seats.slice(6).map(({ heroUid }) => heroes.findIndex(({ uid }) => uid === heroUid))
  const put = (hero: number, pos: number) =>
    game.ask(MsgSrvResonateTree.HeroPutReq, { heroUid: heroes[hero]!.uid, pos })
  // Three refusals: hero 0 is one of the six who set the level, seat 1 belongs to those six, and
  // seat 9 isn't open yet.
  put(0, 7)
  put(6, 1)
  put(6, 9)
  expect(seats()).toEqual([-1, -1])
  put(6, 7)
  // Hero 6 already sits in seat 7 and can't take a second one.
  put(6, 8)
  expect(seats()).toEqual([6, -1])
  game.ask(MsgSrvResonateTree.HeroDelReq, { pos: 7 })
  // Seat 7 was left a moment ago and still rests, so it stays empty until DelCdReq ends the rest.
  put(7, 7)
  expect(seats()).toEqual([-1, -1])
  game.ask(MsgSrvResonateTree.DelCdReq, { type: 1, pos: 7 })
  put(7, 7)
  // Opens a further seat, which is why the next list has three entries instead of two.
  game.ask(MsgSrvResonateTree.HeroFieldReq, { type: 1, pos: 9 })
  expect(seats()).toEqual([7, -1, -1])
})

test('with the tree heroes pass level 100, and six of level 200 let it grow by itself', () => {
  const { game, heroes } = playerWith(13, 100, 59, 59, 59, 59, 59)
  const levelUp = () => {
    game.ask(MsgSrvHero.LevelUpReq, { uid: heroes[0]!.uid })
    return heroes[0]!.level
  }
  // With the other five at 59 the request changes nothing at 100. Once all six have reached 100, a
  // request brings five levels: 105, then 110.
  expect(levelUp()).toBe(100)
  for (const hero of heroes.slice(1)) hero.level = 100
  expect([levelUp(), levelUp()]).toEqual([105, 110])
  for (const hero of heroes) hero.level = 200
  game.settle()
  expect(game.told(MsgSrvResonateTree.SecondReRep)).toEqual([{ heroUids: heroes.map(({ uid }) => uid) }])
  // From here the tree carries the level: the heroes' own falls to 1 and they borrow 200.
  expect(heroes.map(({ level, shareLevel }) => [level, shareLevel])).toEqual(heroes.map(() => [1, 200]))
  // The earlier level-ups were counted too, so just the difference shows that raising the tree
  // counts as one more.
  const fed = game.role.deeds.heroLevelUp!
  game.ask(MsgSrvResonateTree.SecondUpReq, {} as never)
  expect([levelTold(game), game.role.deeds.heroLevelUp! - fed]).toEqual([201, 1])
  // Whatever asks for levels goes on counting the ones that the tree lends.
  const camp = rowOf(TplType.Hero, heroes[0]!.tid).camp
  const goal = { on: 'heroesOfLevel', of: 200 } as const
  // The score is heroes times stars times borrowed level, 6 * 13 * 201 = 15678; with their own
  // level of 1 it would be 78. The goal likewise counts all six as having reached 200.
  expect([scoreOf(game.world, 1010 + camp, game.role)!.value, progress(game.role, goal)]).toEqual([6 * 13 * 201, 6])
  game.role.trials.one.roundPass = 19
  // The hero's own level is 1, so the one answer shows that the trial goes by the borrowed level.
  game.ask(MsgSrvWild.TrialOneChallengeReq, { heroUid: heroes[0]!.uid })
  expect(game.told(MsgSrvWild.TrialOneChallengesSateRec)).toHaveLength(1)
})
