/*
 * Lets the server's rules fight whole battles and checks the records they leave. Eight fixed teams
 * meet in 64 fights, which are played once when the module loads and then shared by several tests
 * that only read them. Helpers flatten each record from rounds to actions to results, so that
 * health, buffs and damage can be followed in order. The later tests set up stages, single
 * fighters or skills, and compare what the rules do with what the texts tell the player.
 */
import { expect, test } from 'vitest'
import { bindingSupport } from '#game/base/rules/bindings'
import { TplType } from '#game/base/tpl/TplType'
import { type ActionRecord, ActionType, isBattleRecord, type ResultRecord, ResultType } from '#game/play/battle/record'
import { heroes } from '../../content/cast'
import { kitOf } from '../../content/moves'
import { buffs } from '../../content/moves/buffs'
import { moveAt } from '../../content/moves/move'
import { tellDeed } from '../../content/moves/tell'
import { heroTid, topStar } from '../../content/stars'
import { worldTables } from '../../content/table'
import { Dice } from '../../server/battle/dice'
import { fight } from '../../server/battle/fight'
import { Attr, Fighter } from '../../server/battle/fighter'
import { Harm, Outcome } from '../../server/battle/harm'
import { fixedTeam, nobody, stageFight, stageTeam } from '../../server/battle/teams'
import { rowOf, textOf } from '../../server/rows'

/**
 * The index runs through all pairs and is the seed as well: 10 gives 10 % 8 + 1 = team 3 on the
 * left against floor(10 / 8) + 1 = team 2 on the right. Each team also meets itself.
 */
const TEAMS = 8
const play = (left: number, right: number, seed: number) =>
  fight({
    uid: 'x', story: { funcId: 1100 }, seed, now: 0,
    sides: [{ ...nobody('', fixedTeam(left)), leader: true }, nobody('', fixedTeam(right))],
  }) // biome-ignore format: one glance
const all = Array.from({ length: TEAMS * TEAMS }, (_, n) => play((n % TEAMS) + 1, Math.floor(n / TEAMS) + 1, n))

/**
 * An action stands before its children, and these before the next action. The health check below
 * depends on this order.
 */
const flat = (actions: ActionRecord[]): ActionRecord[] => actions.flatMap(a => [a, ...flat(a.children ?? [])])
const actionsOf = (record: (typeof all)[number]) => flat(record.rounds.flatMap(({ actions }) => actions))
const resultsOf = (record: (typeof all)[number]) => actionsOf(record).flatMap(({ results = [] }) => results)

test('one seed fights one fight', () => {
  expect(play(1, 2, 5)).toEqual(play(1, 2, 5))
  expect(play(1, 2, 5).rounds).not.toEqual(play(1, 2, 6).rounds)
})

test('every number follows from the one before, nobody acts or suffers after falling, and the last one standing wins', () => {
  for (const record of all) {
    expect(isBattleRecord(record)).toBe(true)
    const sides = [1, 2] as const
    const health = new Map(
      sides.flatMap(s => record.teamBegin[s]!.heros.map(({ pid, hp }) => [pid, { s, hp, hpm: hp }])),
    )
    const apply = (result: ResultRecord) => {
      const own = health.get(result.pid)!
      if (result.type === ResultType.HP_CHANGE) {
        // `hp` is the health after the change: from 100 a `val` of -30 must state 70. The fighter
        // must still have been standing before it.
        expect([own.hp > 0, result.hp]).toEqual([true, own.hp + result.val])
        own.hp = result.hp
      } else if (result.type === ResultType.DEAD) expect(own.hp).toBe(0)
      else if (result.type === ResultType.RESURRECT) own.hp = result.hp
      else if (result.type === ResultType.HP_MAX_CHANGE) Object.assign(own, { hp: result.hp, hpm: result.hpm })
      // Checked after every result. A change of the maximum sets both numbers together, so health
      // is measured against the new maximum.
      expect(own.hp).toBeLessThanOrEqual(own.hpm)
    }
    for (const action of actionsOf(record)) {
      // The actor is checked before the results of its action are applied, as these may bring it
      // down. Actors that are not in the map, which holds only the `heros` of both teams, are left
      // out.
      if (action.type === ActionType.SKILL_ACTIVE && health.has(action.actorPid))
        expect(health.get(action.actorPid)!.hp).toBeGreaterThan(0)
      action.results?.forEach(apply)
    }
    const standing = sides.filter(s => [...health.values()].some(own => own.s === s && own.hp > 0))
    // When both sides still stand at the end, or neither does, the win goes to side 2.
    expect(record.winner).toBe(standing.length === 1 ? standing[0] : 2)
    expect(record.rounds.length).toBeLessThanOrEqual(record.roundMax)
  }
})

test('everything that a playback can show happens somewhere', () => {
  const results = all.flatMap(resultsOf)
  const kinds = new Set(results.map(r => r.type))
  // Comparing what is left over with an empty list makes a failure name the missing kinds.
  expect(Object.entries(ResultType).filter(([, type]) => !kinds.has(type))).toEqual([])
  const put = new Set(results.flatMap(r => (r.type === ResultType.BUFF_ADD ? [r.buff.tid] : [])))
  expect(Object.values(buffs).filter(({ id }) => !put.has(id))).toEqual([])
  const actions = new Set(all.flatMap(actionsOf).map(a => a.type))
  // A plain `sort` compares the values as text, so this list has to keep that order.
  expect([...actions].sort()).toEqual([
    ActionType.BACK,
    ActionType.SKILL_ACTIVE,
    ActionType.SKILL_POSITIVE,
    ActionType.BUFF,
    ActionType.TIME,
  ])
})

test('the statistics hold all damage taken', () => {
  for (const record of all) {
    const fighters = [record.stat[1], record.stat[2]].flatMap(s => s.fighters)
    const taken = resultsOf(record).reduce(
      (sum, r) => sum + (r.type === ResultType.HP_CHANGE && r.val < 0 ? -r.val : 0),
      0,
    )
    // Every loss must be found twice, as suffered by one fighter and as dealt by one. A loss
    // credited to nobody would make the second sum too small.
    expect(fighters.reduce((sum, f) => sum + f.hurt, 0)).toBe(taken)
    expect(fighters.reduce((sum, f) => sum + f.damage, 0)).toBe(taken)
  }
})

test('a stage names its enemies by slot, character and level', () => {
  // Enemies are parted by `#`, and each begins with slot, character and level. The character that
  // comes out is not the number written: 90100 becomes 90101 and 40300 becomes 40302.
  expect(stageTeam('阵法=1&阵容=2:90100:1:0#1:40300:35:0').map(({ hero, pos }) => [hero.tid, hero.level, pos])).toEqual(
    [
      [90101, 1, 2],
      [40302, 35, 1],
    ],
  )
})

test('a team of level 60 passes the first stages of the main story but not the last, and one bun alone not the middle', () => {
  const winner = (stage: number, team: number) =>
    fight({ ...stageFight(stage, nobody('', fixedTeam(team))), uid: 'x', seed: stage, now: 0 }).winner
  // Pairs of stage and team. The stage is also the seed, so each try ends the same way on every
  // run.
  const tries = [[1, 7], [40, 7], [80, 7], [1, 9], [240, 7], [60, 9]] as const // biome-ignore format: one glance
  expect(tries.map(([stage, team]) => winner(stage, team))).toEqual([1, 1, 1, 1, 2, 2])
})

test('a block takes 30% off a blow, as often as the attribute says', () => {
  const harm = new Harm(new Dice(1))
  // The huge second attribute is health, so that a target outlives thousands of blows.
  const fighter = (block: number) =>
    new Fighter(1, 1, { hero: { uid: 'x', tid: 10101 }, pos: 1, attrs: { 1: 1000, 2: 1e9, [Attr.Block]: block } })
  const taken = (block: number) => {
    const target = fighter(block)
    // The dice run on from blow to blow, so the share of blocked ones comes near its chance over
    // 4000 of them. All three measures use the same `harm` and go on with its dice.
    for (let n = 0; n < 4000; n++) harm.strike(new Outcome(), fighter(0), target, 100)
    return target.stat.hurt
  }
  const open = taken(0)
  expect(taken(10000) / open).toBeCloseTo(0.7, 1)
  // With half of the blows blocked the mean is (1 + 0.7) / 2 = 0.85. One digit of precision allows
  // a difference of less than 0.05.
  expect(taken(5000) / open).toBeCloseTo(0.85, 1)
})

test('every level of a skill says more than the one before, and fights as it says', () => {
  const skills = heroes.flatMap(({ protoId }) => [kitOf(protoId).dish, ...kitOf(protoId).habits])
  // A set keeps equal texts once, so fewer than three entries mean that two levels read the same.
  const told = skills.map(move => new Set([1, 2, 3].map(level => tellDeed(moveAt(move, level)))))
  expect(skills.filter((_, index) => told[index]!.size < 3).map(({ name }) => name)).toEqual([])

  for (const member of heroes) {
    const { dish, reflexes } = new Fighter(1, 1, {
      hero: { uid: 'x', tid: heroTid(member, topStar(member)), level: 100, grade: 5 },
      pos: 1,
    })
    // The text comes from the table row and the deed from the fighter's own move, so the two can't
    // drift apart unnoticed.
    for (const { tid, move } of [dish, ...reflexes])
      expect(textOf(rowOf(TplType.Skill, tid).desc!)).toContain(tellDeed(move))
  }
})

test('what is used up before it ends grows in worth, not in rounds, and a higher maximum is health at once', () => {
  const usedUp = new Set(['shield', 'rise'])
  const roundsOf = (level: number) =>
    heroes.flatMap(({ protoId }) =>
      kitOf(protoId).habits.flatMap(habit => {
        // A habit may have no deed, and a deed may lack either list; such habits add nothing to
        // the comparison.
        const { own = [], buffs: others = [] } = moveAt(habit, level).deed ?? {}
        return [...own, ...others].flatMap(({ buff, rounds }) =>
          usedUp.has(buffs[buff].kind) ? `${habit.name} ${rounds}` : [],
        )
      }),
    )
  expect(roundsOf(3)).toEqual(roundsOf(1))

  const harm = new Harm(new Dice(1))
  const target = new Fighter(1, 1, { hero: { uid: 'x', tid: 10101 }, pos: 1, attrs: { 1: 1000, 2: 10000 } })
  harm.putOn(new Outcome(), target, target, { buff: 'lid', rounds: 2, value: 150 })
  harm.putOn(new Outcome(), target, target, { buff: 'refill', rounds: 2 })
  // `refill` raises the maximum from 10000 to 12000, and health rises by the same 2000 instead of
  // staying behind.
  expect([target.shield, target.hp, target.hpm]).toEqual([1500, 12000, 12000])
})

test('heroes of one camp fight as their number promises, also those of light and dark', () => {
  const raise = (camp: number, heroes: number) =>
    bindingSupport(
      worldTables,
      Array.from({ length: heroes }, () => camp),
    ).attrs?.[0]?.[Attr.MoreAttack]
  // Two of a camp get nothing yet, and a sixth hero adds nothing to the 5000 of five.
  for (const camp of [1, 2, 3, 4, 5, 6])
    expect([2, 3, 4, 5, 6].map(heroes => raise(camp, heroes))).toEqual([undefined, 800, 1800, 5000, 5000])
})
