/*
 * Checks the server's rules for stars, crests, talents and bonds, and that each of them really
 * adds strength. Requests that must fail are sent before the one that works, and the state read
 * afterwards shows that the failures changed nothing. Each test has a new player with its first
 * hero. A few call the rules directly with tables, where a sum is easier to see than through
 * messages.
 */
import { beforeEach, expect, it } from 'vitest'
import { MsgSrvFamilyCrest, MsgSrvGuild, MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { crestAttrs, crestHeld, crestStep } from '#game/base/rules/crest'
import { TplType } from '#game/base/tpl/TplType'
import { heroes as cast } from '../../content/cast'
import { heroTid } from '../../content/stars'
import { worldTables } from '../../content/table'
import { refusals } from '../../content/tables/texts'
import { sideOf } from '../../server/battle/sides'
import { give } from '../../server/goods/bag'
import type { OwnedHero } from '../../server/goods/owned'
import { powerOfHero } from '../../server/strength'
import { TestPlayer } from '../server/player'

let game: TestPlayer
let hero: OwnedHero

beforeEach(() => {
  game = new TestPlayer()
  hero = game.role.heroes[0]!
})

const RICE_BALL = 101330
/**
 * One entry for each ball, the way the client sends them.
 */
const riceBalls = (num: number) => ({ items: Array.from({ length: num }, () => ({ type: 3, tid: RICE_BALL, num: 1 })) })
const wealth = (tid: number) => game.role.items.find(item => item.type === 0 && item.tid === tid)!.num
const tidAt = (star: number, protoId = 40070) => heroTid(cast.find(member => member.protoId === protoId)!, star)

it('gives a hero its next star for all of its price, and the player what the eaten had cost', () => {
  const ask = (uidList: string[], dogCost = riceBalls(0)) =>
    game.ask(MsgSrvHero.StarUpReq, {
      list: [{ uid: hero.uid, cs: { options: [{ type: 12, tid: 34, uidList }] }, dogCost }],
    })
  const before = powerOfHero(game.role, hero).cp
  give(game.player, `0:0:2000#3:${RICE_BALL}:1#1:${tidAt(3)}:1`)
  const food = game.role.heroes.at(-1)!
  // This lock lacks manual, and it does not keep the hero from being eaten below.
  food.lock = { ownerUid: food.uid }
  Object.assign(food, { level: 3 })
  game.role.selfArranged = true
  game.role.formations = {}
  // The star costs two in all. The first request brings one, the second counts the hero itself as
  // food, and the third brings one too many. None of them may take anything.
  ask([food.uid])
  ask([hero.uid, food.uid])
  ask([food.uid], riceBalls(2))
  expect([hero.tid, game.told(MsgSrvHero.StarUpRec), wealth(0)]).toEqual([tidAt(3), [], 2000])
  // The copy and one ball make the two that are needed.
  ask([food.uid], riceBalls(1))
  const [answer] = game.told(MsgSrvHero.StarUpRec)
  expect([hero.tid, answer?.list]).toEqual([tidAt(4), [{ uid: hero.uid, tidOld: tidAt(3) }]])
  const paid = [2, 3].map(level => worldTables.getInfo(TplType.HeroLevel, level)!.m0).reduce((a, b) => a + b)
  // All 2000 are spent, so the purse holds exactly what the copy's levels 2 and 3 had cost, and
  // the reward names the same sum.
  expect([wealth(0), answer?.reward.tplRwd?.items?.find(({ type, tid }) => !type && !tid)?.num]).toEqual([paid, paid])
  expect(game.role.heroes).not.toContain(food)
  expect(powerOfHero(game.role, hero).cp).toBeGreaterThan(before)
})

it('charges a crest, lets a hero lend a hand at every third level, and strengthens its camp alone', () => {
  const attack = (camp: number) => {
    // A copy with another tid, so each camp is measured without touching the hero in the role.
    const one = { ...hero, tid: tidAt(3, camp === 4 ? 40070 : 10100) }
    return powerOfHero(game.role, one).attr[1]!
  }
  const [own, other] = [attack(4), attack(1)]
  const charge = () => game.ask(MsgSrvFamilyCrest.FamilyCrestNoteToReq, { type: 4 })
  const rise = (dogCost = riceBalls(0)) =>
    game.ask(MsgSrvFamilyCrest.FamilyCrestUpLvReq, { type: 4, cs: { options: [] }, dogCost })
  give(game.player, '0:0:1000000#3:100050:500#3:101344:3')
  // Too early at the starting level; from 26 on, charges count.
  charge()
  expect(game.told(MsgSrvFamilyCrest.FamilyCrestNAndURec)).toEqual([])
  game.role.player.level = 26
  rise()
  // Ten charges lead through two levels to level 3. The eleventh brings nothing, as the last
  // answer still has times at 0.
  for (let i = 0; i < 11; i++) charge()
  expect(game.told(MsgSrvFamilyCrest.FamilyCrestNAndURec).at(-1)).toEqual({
    type: 4,
    oldLevel: 2,
    newLevel: 3,
    times: 0,
  })
  // Five charges of 5 and five of 7 add 60 attack to the crest's own camp and nothing to the
  // other.
  expect([attack(4) - own, attack(1) - other]).toEqual([5 * 5 + 5 * 7, 0])
  const soil = { items: [{ type: 3, tid: 101344, num: 1 }] }
  // At 26 the player's level is too low even with the item, and at 35 the item is missing. Only
  // both together lift the crest to 4.
  rise(soil)
  game.role.player.level = 35
  rise()
  // Crests are kept by type minus one, so type 4 is at index 3.
  expect(game.role.crests[3]).toMatchObject({ level: 3 })
  rise(soil)
  expect([game.role.crests[3]?.level, crestHeld(worldTables, { level: 4 }, 26)]).toEqual([4, { cutLv: 2, nextLv: 35 }])
})

it('sums what every charge of a crest gave, and names what is still to come', () => {
  const row = (lv: number, upAtt: string) => ({ type: 1, lv, upAtt, ntMax: 50, noteTo: 20 })
  const rows = [row(1, '1:5'), row(2, '1:6'), row(3, '2:9')]
  // Returns the same three rows whatever is asked; the cast lets it stand in for the full tables.
  const tables = { getInfo: () => rows } as never
  // Level 1 is complete and counts 50 / 20 = 2.5 charges of 5, and level 2 has had two charges of
  // 6, together 24.5. Attribute 2 belongs to level 3 and is listed with 0.
  expect(crestAttrs(tables, { type: 1, level: 2, times: 2 })).toEqual([
    { type: 1, value: 5 * 2.5 + 6 * 2 },
    { type: 2, value: 0 },
  ])
  expect(crestStep(worldTables, { type: 1, level: 99 })).toBeUndefined()
})

it('opens a talent slot for copies of the hero, and lets it wear what guilds taught, once', () => {
  const unlock = (uidList: string[]) =>
    game.ask(MsgSrvGuild.TalentGridUnlockReq, {
      uid: hero.uid,
      pos: 1,
      cs: { options: [{ type: 1, tid: tidAt(5), uidList }] },
      dogCost: { items: [] },
    })
  const wear = (pos: number, tid: number) => game.ask(MsgSrvGuild.TalentOnReq, { uid: hero.uid, pos, tid })
  give(game.player, `0:0:1000000#3:100050:500#1:${tidAt(5)}:9`)
  const copy = game.role.heroes.at(-1)!
  // Refused while the hero has three stars. At six it is refused again when the hero offers
  // itself, and works with a copy.
  unlock([copy.uid])
  hero.tid = tidAt(6)
  unlock([hero.uid])
  expect(hero.talentOn).toBeUndefined()
  unlock([copy.uid])
  expect([hero.talentOn?.mapPos, game.told(MsgSrvGuild.TalentGridUnlockRes).length]).toEqual([{ 1: true }, 1])

  const before = powerOfHero(game.role, hero).cp
  // Empties the toasts of the refusals above, so the next check sees its own alone.
  game.told(MsgSrvNotice.ToastRec)
  wear(1, 2400)
  expect(game.told(MsgSrvNotice.ToastRec)).toEqual([{ contentId: refusals.notLearned }])
  game.role.learnedTalents = { 2400: 2401, 2100: 2101 }
  game.role.guildLevel = 1
  // 2100 is learned but not for this hero, and position 2 is still closed, so neither is put on.
  wear(1, 2100)
  wear(2, 2400)
  expect(game.told(MsgSrvGuild.HeroTalentUpdateRes)).toEqual([])
  wear(1, 2400)
  hero.talentOn!.mapPos[2] = true
  wear(2, 2400)
  expect([hero.talentOn?.map, game.told(MsgSrvGuild.HeroTalentUpdateRes).length]).toEqual([{ 2: 2401 }, 3])
  expect(powerOfHero(game.role, hero).cp).toBeGreaterThan(before)
  game.ask(MsgSrvGuild.TalentOffReq, { uid: hero.uid, pos: 2 })
  expect(hero.talentOn?.map).toEqual({})
})

it('lets bonds strengthen everybody in fights', () => {
  // Read from the side built for a fight, where the bond has to show up.
  const attack = () => sideOf(game.role).fighters[0]!.attrs![1]!
  const activate = () => game.ask(MsgSrvHero.TujianYokeActiveReq, { tid: 1, protoId: '40070' })
  const before = attack()
  activate()
  game.role.player.level = 12
  activate()
  // The earlier tries failed for the level and then for the character not being met. The key alone
  // counts here, even with the value false.
  game.role.met[40070] = false
  expect(attack()).toBe(before)
  activate()
  // Asking again gives neither a second answer nor another 6 attack.
  activate()
  expect(game.told(MsgSrvHero.TujianYokeActiveRec)).toHaveLength(1)
  expect(attack()).toBe(before + 6)
})
