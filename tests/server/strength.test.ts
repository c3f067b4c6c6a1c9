/*
 * Compares the strength that the client shows with the one that the server counts. The role gets
 * 150 heroes with rolled stars, levels and gear before the client connects, so both sides work
 * from the same data. The second test changes one hero directly in the server's role and watches
 * two numbers: the attack taken into fights and the power on the client.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/modules'
import { heroes as cast } from '../../content/cast'
import { heroTid, topStar } from '../../content/stars'
import { Dice } from '../../server/battle/dice'
import { sideOf } from '../../server/battle/sides'
import type { Role } from '../../server/feature'
import { teamOf } from '../../server/features/position/formations'
import { wornBy } from '../../server/goods/owned'
import { rowsOf } from '../../server/rows'
import { powerOfHero, powerOfTeam } from '../../server/strength'
import { startClient, type TestClient } from '../client'

let client: TestClient
let role: Role

/** A hero of any star, level and grade, with gear of every kind that it may or may not be able to wear. */
function anyHero(dice: Dice, index: number): Role['heroes'][number] {
  // Whole numbers from 0 to `most`, both included, as long as `dice.roll()` stays below 1: 0.99
  // with a most of 5 gives floor(5.94) = 5.
  const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
  const [member] = dice.pick(cast, 1)
  // The star lies between the born one and the top one: born with 3 and a top of 5, it is 3 +
  // roll(2), so 3 to 5.
  const tid = heroTid(member!, member!.bornStar + roll(topStar(member!) - member!.bornStar))
  const hero = { type: ItemType.Hero, uid: `h${index}`, tid, level: 1 + roll(250), grade: roll(5) }
  const wear = (type: number, slot: number, piece: object) => {
    // The piece is written straight into what wornBy returns, so that has to be the hero's own
    // record and not a copy. Fields of `piece` come last and win over the defaults.
    wornBy(hero, type)[slot] = { type, num: 1, uid: `h${index}-${type}-${slot}`, ...piece } as never
  }
  // Rolled once outside the loop, so all equipment of a hero shares one quality. The row's type
  // serves as the slot.
  const quality = roll(6)
  for (const { id, type } of rowsOf(TplType.Equip).filter(row => row.job === member!.job && row.quality === quality)) {
    const gradeHeroTid = dice.chance(30) ? tid : 0
    if (dice.chance(80))
      wear(ItemType.Equip, type, { tid: id, level: roll(10), grade: roll(3), campMark: roll(6), gradeHeroTid })
  }
  const badgeAttrs = rowsOf(TplType.BadgeAtt).map(({ id }) => id)
  const badgeSkills = rowsOf(TplType.BadgeSkillScore).map(({ id }) => id)
  // A roll of 0 fills both slots, 1 leaves just slot 2, and 2 leaves none.
  for (const slot of [1, 2].slice(roll(2)))
    wear(ItemType.Badge, slot, { tid: 10001, attrIds: dice.pick(badgeAttrs, 2), skillIds: dice.pick(badgeSkills, 2) })
  const [spiceQuality, spiceLevel] = [2 + roll(3), roll(10)]
  // The loop ends at the first miss, so the positions are filled from 1 without a gap. Quality 3
  // at position 4 gives the tid 1000 + 300 + 4 = 1304.
  for (let pos = 1; pos <= 8 && dice.chance(95); pos++) {
    const randomAttrs = { 1: { type: 1 + roll(5), level: roll(9) } }
    wear(ItemType.Spices, pos, { tid: 1000 + spiceQuality * 100 + pos, level: spiceLevel, randomAttrs })
  }
  // Object.assign ignores `false`, so a hero that misses the chance gets no shared fields at all.
  return Object.assign(hero, dice.chance(30) && { shareLevel: 100, shareGrade: 3 })
}

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  const dice = new Dice(5)
  role.heroes = Array.from({ length: 150 }, (_, index) => anyHero(dice, index))
  role.player.level = 77
  role.player.grade = 5
  await client.connect()
})
afterAll(() => client.stop())

test('the client and the server count the same power, for any hero and for the player', () => {
  const { hero, player, position } = { ...Game.data.bag, ...Game.data }
  const powers = hero.list.map(each => HeroTool.getAttrCP(each).cp)
  expect(powers).toEqual(role.heroes.map(each => powerOfHero(role, each).cp))
  // Guards the comparison above against passing on numbers that are all alike, such as zeros.
  expect(new Set(powers).size).toBeGreaterThan(140)

  const team = position.getHerosInPosition(1000, 1)
  // Each hero is rounded down before the sum, and the order matters: 10.6 and 10.6 make 20 this
  // way, but 21 if the sum were rounded.
  const worth = team.map(each => Math.floor(AttrTool.attrDic2CP(HeroTool.getAttrCP(each).attr)))
  expect(team).toHaveLength(6)
  expect(player.cp).toBe(worth.reduce((sum, power) => sum + power, player.masterCp))
})

test('whatever makes a hero stronger makes it stronger in fights, and tells the player so', async () => {
  const { uid } = teamOf(role).grids[0]!
  const hero = role.heroes.find(each => each.uid === uid)!
  const attack = () => sideOf(role).fighters.find(fighter => fighter.hero.uid === uid)!.attrs![1]!
  // Makes the change in the role, then sends a request that has nothing to do with heroes, so that
  // the client has an exchange in which to learn its new power. Returns whether the attack rose
  // and whether the shown power rose.
  const grown = async (change: () => void) => {
    const before = [attack(), Game.data.player.cp]
    change()
    Game.msg.sendSrv(MsgSrvPlayer.NoteBookWriteReq, { key: 'k', value: 1 })
    await client.settle()
    expect(Game.data.player.cp).toBe(powerOfTeam(role, teamOf(role)))
    return [attack() > before[0]!, Game.data.player.cp > before[1]!]
  }
  // The rolled hero may have a shared level, which could hide a change of its own. The first step
  // to 251 isn't judged, because anyHero can roll 251 itself; from that known level, 260 has to be
  // a gain.
  hero.shareLevel = 0
  await grown(() => (hero.level = 251))
  expect(await grown(() => (hero.level = 260))).toEqual([true, true])
  // anyHero fills badge slots 1 and 2 at most, so slot 3 is empty and the badge adds to the hero
  // instead of replacing another.
  expect(await grown(() => (wornBy(hero, ItemType.Badge)[3] = { attrIds: [1101] } as never))).toEqual([true, true])
  // Spirits and treasures work in fights, and no window counts them.
  expect(await grown(() => (wornBy(hero, ItemType.Spirit)[1] = { tid: 5001 } as never))).toEqual([true, false])
})
