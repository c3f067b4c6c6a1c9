/*
 * Checks how `BattlePlay` reads a record and what it answers about teams, rounds and effects,
 * without any view. `record` builds a fight around the given rounds, `parse` reads it, and the
 * small tables from `startState` supply the characters, buffs and skills. `getStartTeamData` takes
 * a round index and gives the teams as they stand before that round, so a test that wants to see
 * the outcome of round 0 asks for 1. The last tests turn to the check for whole records and to the
 * play speed, which lives in the shared state.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { BattlePlay } from '#game/play/battle/BattlePlay'
import { grantPlayRate } from '#game/play/battle/playRate'
import {
  type ActionRecord,
  ActionType,
  type BattleRecord,
  isBattleRecord,
  type ResultRecord,
  ResultType,
  type SideRecord,
} from '#game/play/battle/record'
import { startState } from '../data/state'

const { AIM, HP_CHANGE, HP_MAX_CHANGE, SHIELD_CHANGE, RESURRECT, DEAD, BUFF_ADD, BUFF_ADD_FAIL, BUFF_UPDATE, BUFF_REMOVE, MOVE } = ResultType // biome-ignore format: one glance
const KNOWN_BUFF = 7
/**
 * Stands in neither the hero nor the buff table. It also serves as the pid of somebody who is in
 * no team.
 */
const UNKNOWN = 999

let state: ReturnType<typeof startState>
beforeAll(() => {
  // Some gaps matter below: skill 5 names an effect 9 that has no row, and hero 12 has no model.
  state = startState({
    [TplType.Hero]: [
      { id: 11, camp: 3, modelConfig: 1 },
      { id: 12, camp: 5, modelConfig: null },
    ],
    [TplType.HeroModelConfig]: [{ id: 1, hpHeight: 200 }],
    [TplType.Buff]: [{ id: KNOWN_BUFF, name: 'x', icon: 'i', desc: 0 }],
    [TplType.Skill]: [
      { id: 5, startEffect: '1#2', flyEffect: 2, castSingleEffect: null, castRangeEffect: 9, settleEffect: '3#1' },
    ],
    [TplType.SkillEffect]: [1, 2, 3].map(id => ({ id, url: `e${id}` })),
    [TplType.Global]: [
      { id: 1701, param: '40' },
      { id: 1702, param: 5 },
    ],
    [TplType.skin]: [
      { id: 1, gender: 1, default: 0, model: 'late' },
      { id: 2, gender: 1, default: 1, model: 'own' },
    ],
    [TplType.Hallow]: [{ id: 3, model: 'pot' }],
    [TplType.Halo]: [{ id: 1 }],
    [TplType.LangText]: [{ id: 700444, text: 'locked' }],
  })
})

const side = (name: string, tids: number[]): SideRecord => ({
  snapshot: { base: { name, sex: 1, power: 10, level: 1 } },
  hs: tids.map(tid => ({ hero: { uid: `h${tid}`, tid, level: 1, grade: 0 } })),
  hallow: { type: 3 },
})

/**
 * Fighter 1 stands on the left in slot 2, fighters 2 and 3 on the right in slots 3 and 4.
 * Character 3 is in no table, and only the left side has a leader, with pid 9.
 */
function record(...rounds: ActionRecord[][]): BattleRecord {
  const fighter = (pid: number, tid: number, pos: number) => ({
    pid,
    uid: `h${tid}`,
    tid,
    level: 1,
    pos,
    hp: 100,
    hpm: 100,
  })
  return {
    uid: 'r', story: { funcId: 1 }, startTime: 0, endTime: 0, roundMax: 15, winner: 1,
    teamBegin: { 1: { team: 1, heros: [fighter(1, 11, 2)], leader: { pid: 9 } }, 2: { team: 2, heros: [fighter(2, 12, 3), fighter(3, UNKNOWN, 4)] } },
    side1: side('left', [11]), side2: side('right', [12, UNKNOWN]),
    rounds: rounds.map(actions => ({ actions })),
    stat: { 1: { fighters: [] }, 2: { fighters: [] } },
  } // biome-ignore format: one glance
}

function parse(...rounds: ActionRecord[][]): BattlePlay {
  const play = new BattlePlay()
  play.parse(record(...rounds))
  return play
}

/**
 * `more` is spread last, so it can replace the type as well as add children.
 */
const act = (results: ResultRecord[], more: Partial<ActionRecord> = {}): ActionRecord => ({
  actorPid: 1,
  type: ActionType.BUFF,
  results,
  ...more,
})
const hurt = (pid: number, val: number, hp: number): ResultRecord => ({ type: HP_CHANGE, pid, val, hp, reason: 1 })
/**
 * `pid` names the single instance here and `tid` its kind, so two buffs of one kind differ in
 * `pid`.
 */
const buffOf = (pid: number, tid = KNOWN_BUFF, rr = 3) => ({ pid, tid, casterPid: 1, ra: 1, rr })

/** The second side's first fighter after one round with these results. */
function after(...results: ResultRecord[]) {
  // The empty second round is there so that index 1 exists and shows what the first round has
  // left. The inner index 1 is side 2.
  return parse([act(results)], []).getStartTeamData(1)[1]!.heros[0]!
}

test('an active skill gives each target what follows its name, and keeps what comes before', () => {
  const results: ResultRecord[] = [
    hurt(1, -1, 99), { type: BUFF_ADD_FAIL, pid: 1 }, { type: AIM, pid: 2 }, hurt(2, -5, 95), { type: BUFF_ADD, pid: 2, buff: buffOf(1) },
    { type: AIM, pid: 3 }, { type: DEAD, pid: 3 }, { type: 77, pid: 3 } as never,
  ] // biome-ignore format: one glance
  const [active, passive] = parse([act(results, { type: ActionType.SKILL_ACTIVE, tid: 5 }), act(results)]).getRound(
    0,
  )!.actions
  // The failed buff before the first target is gone, and only the change of health is left.
  expect(active!.noneTargetResults!.map(r => r.type)).toEqual([HP_CHANGE])
  expect(active!.targets!.map(t => [t.pid, ...t.results.map(r => r.type)])).toEqual([
    [2, HP_CHANGE, BUFF_ADD],
    [3, DEAD],
  ])
  // Eight results went in. The failed buff and the unknown type 77 are dropped, while both `AIM`
  // entries stay in this list, though not in those of the targets.
  expect(active!.results!.length).toBe(6)
  expect([active!.tpl?.id, passive!.tpl, passive!.targets, passive!.results!.length]).toEqual([5, null, [], 6])
})

// The rounds last 5000, 7000 and 6000 ms, so they begin at 0, 5000 and 12000. A time beyond the
// end at 18000 still gives the last one.
test.each([
  [0, 0],
  [4999, 0],
  [5000, 1],
  [11999, 1],
  [12000, 2],
  [99999, 2],
])('after %i ms round %i plays', (elapsed, index) => {
  const lasting = (playTime: number): ActionRecord => ({
    actorPid: 1,
    type: ActionType.BACK,
    playTime,
    children: [{ actorPid: 1, type: ActionType.BACK, playTime: 9999 }],
  })
  expect(
    parse(
      [lasting(5000)],
      [lasting(3000), { actorPid: 1, type: ActionType.BACK }, lasting(4000)],
      [lasting(6000)],
    ).getStartRoundIndex(elapsed),
  ).toBe(index)
})

test('a fight without rounds begins at 0', () => expect(parse().getStartRoundIndex(500)).toBe(0))

test('damage adds up, healing and nothing do not', () => {
  // Only the losses go into `hpc`: 30 + 5 = 35. `hp` is simply what the last result states.
  expect(after(hurt(2, -30, 70), hurt(2, 20, 90), hurt(2, 0, 90), hurt(2, -5, 85))).toMatchObject({ hp: 85, hpc: 35 })
})

test('maximum health, shield, death and rising again are rebuilt; a change of slot is not', () => {
  const hero = after(
    { type: HP_MAX_CHANGE, pid: 2, hp: 1, hpm: 120 },
    { type: SHIELD_CHANGE, pid: 2, val: 9, hp: 40, reason: 1 },
    { type: MOVE, pid: 2, pos: 9 },
    { type: DEAD, pid: 2 },
  )
  // `startHpm` keeps the maximum from the beginning, death brings health to 0, and the slot stays
  // 3 in spite of the move to 9.
  expect(hero).toMatchObject({ hpm: 120, startHpm: 100, hdHp: 40, pos: 3, dead: true, hp: 0 })
  expect(after({ type: DEAD, pid: 2 }, { type: RESURRECT, pid: 2, hp: 35, val: 35 })).toMatchObject({
    dead: false,
    hp: 35,
  })
})

test('buffs of one kind stand together; instances that a fighter does not hold change nothing', () => {
  const add = (pid: number, tid?: number): ResultRecord => ({ type: BUFF_ADD, pid: 2, buff: buffOf(pid, tid) })
  // The buff of an unknown kind leaves no entry. Updating or removing instance 50, which nobody
  // put on, neither adds nor takes anything, while the update of instance 2 shows in both
  // collections.
  const hero = after(
    add(1),
    add(2),
    add(3, UNKNOWN),
    { type: BUFF_UPDATE, pid: 2, buff: buffOf(2, KNOWN_BUFF, 8) },
    { type: BUFF_UPDATE, pid: 2, buff: buffOf(50) },
    { type: BUFF_REMOVE, pid: 2, buffPid: 50, buffTid: KNOWN_BUFF },
  )
  const rounds = (buffs: { pid: number; roundRemove: number }[]) => buffs.map(b => [b.pid, b.roundRemove])
  expect([rounds(hero.buffs), [...hero.buffDic].map(([tid, { buffs }]) => [tid, rounds(buffs)])]).toEqual([
    [
      [1, 3],
      [2, 8],
    ],
    [
      [
        KNOWN_BUFF,
        [
          [1, 3],
          [2, 8],
        ],
      ],
    ],
  ])
  // Gives back the instance it removed, and `undefined` when that is already gone. With its last
  // instance the kind leaves `buffDic` too.
  expect(hero.buffRemove({ buffPid: 1, buffTid: KNOWN_BUFF } as never)?.pid).toBe(1)
  expect(hero.buffRemove({ buffPid: 1, buffTid: KNOWN_BUFF } as never)).toBeUndefined()
  hero.buffRemove({ buffPid: 2, buffTid: KNOWN_BUFF } as never)
  expect([hero.buffs.length, hero.buffDic.size]).toEqual([0, 0])
})

test('children count, leaders and strangers are passed over, and the record stays as it was', () => {
  const play = parse(
    [
      act([hurt(9, -1, 1), hurt(UNKNOWN, -1, 1)], {
        children: [
          act([hurt(2, -10, 90)]),
          { actorPid: 1, type: ActionType.BUFF, children: [act([hurt(2, -20, 70)])] },
        ],
      }),
    ],
    [],
  )
  // Taken after parsing, so the comparison below covers what the two questions about the teams
  // might write into the record.
  const before = JSON.stringify(play.origin)
  // The child takes 10 and the one two levels down 20. The action between them has no results of
  // its own and must still be passed through.
  expect(play.getStartTeamData(1)[1]!.heros[0]).toMatchObject({ hp: 70, hpc: 30 })
  // Asking for an earlier round after a later one gives the untouched start again, so the order of
  // the questions doesn't matter.
  expect(play.getStartTeamData(0)[1]!.heros[0]).toMatchObject({ hp: 100, hpc: 0, dead: false })
  expect(JSON.stringify(play.origin)).toBe(before)
})

test('each effect of the top active skills is named once, and only those that exist', () => {
  const skill = (type: ActionType) => act([], { type, tid: 5 })
  // The skill is used twice and still names each effect once. Effect 9 has no row and is left out,
  // and a passive skill adds nothing.
  expect(
    parse([
      skill(ActionType.SKILL_POSITIVE),
      skill(ActionType.SKILL_ACTIVE),
      skill(ActionType.SKILL_ACTIVE),
    ]).getEffectArr(),
  ).toEqual(['spine/e1', 'spine/e2', 'spine/e3'])
  expect(parse([skill(ActionType.SKILL_POSITIVE)]).getEffectArr()).toEqual([])
})

test('a side answers who stands behind it and who fights for it', () => {
  const play = parse()
  expect([play.getTeamName(2), play.getTeamSex(1), play.getCP(1), play.getTeamCamps(1)]).toEqual(['right', 1, 10, [3]])
  // A character that no table knows has no camp.
  expect(play.getTeamCamps(2)).toEqual([5])
  expect(play.getTeamHeroData(1).map(hero => hero.uid)).toEqual(['h11'])
  const { leader } = play.getStartTeamData(0)[0]!
  const { sex, hallow, halo } = play.getLeaderData(1)
  // The leader's looks are not there after parsing alone but have to be handed over. The skin with
  // `default` 1 is taken although another one of the same gender stands before it, and a side
  // without a halo gets `null`.
  leader!.updateSideData(sex, hallow, halo)
  expect([leader!.tpl?.model, leader!.hallowTpl?.model, leader!.haloTpl]).toEqual(['own', 'pot', null])
})

test.each<[string, (broken: Record<string, unknown>) => void]>([
  ['no rounds', r => delete r.rounds],
  ['a round without actions', r => void (r.rounds = [{}])],
  ['a buff that says nothing', r => void (r.rounds = [{ actions: [{ results: [{ type: BUFF_ADD, pid: 1 }] }] }])],
  ['a broken child', r => void (r.rounds = [{ actions: [{ children: [{ results: 5 }] }] }])],
  ['no second side', r => delete r.side2],
  ['no teams', r => void (r.teamBegin = { 1: {} })],
])('a record with %s is told from a whole one', (_, damage) => {
  const whole = JSON.parse(JSON.stringify(record([act([hurt(2, -1, 99)])])))
  // The copy has to pass while it is whole, so that the refusal below can only come from the
  // damage.
  expect(isBattleRecord(whole)).toBe(true)
  damage(whole)
  expect(isBattleRecord(whole)).toBe(false)
})

// Empties the list in place, as `state` goes on using the same one. Though it stands down here, it
// runs before every test in the file.
beforeEach(() => void state.toasts.splice(0))

// Speed 2 is granted from stage 5 and speed 3 from stage 40, or earlier with the privilege. A
// refusal gives speed 1, and of the two refusals here only the one for speed 3 shows a toast.
test.each([
  [2, 4, 0, 1, 0], [2, 5, 0, 2, 0],
  [3, 39, 0, 1, 1], [3, 39, 1, 3, 0], [3, 40, 0, 3, 0], [1, 0, 0, 1, 0],
])('speed %i after stage %i with privilege %i becomes %i', (wanted, stage, battlePlayRate3, granted, toasts) => {
  state.data.zhuXian.id = stage
  state.data.player.vipTpl = { battlePlayRate3 } as never
  expect([grantPlayRate(wanted), state.toasts.length]).toEqual([granted, toasts])
}) // biome-ignore format: one glance

test('only another speed is told to others', () => {
  const { battle } = state.data
  state.raised.length = 0
  // Four settings raise two events: the first 1 is already the speed, and the second 2 changes
  // nothing.
  for (const step of [1, 2, 2, 3]) battle.playRate = step
  expect([state.raised, battle.realPlayRate]).toEqual([[['battle.playRateChange'], ['battle.playRateChange']], 3])
})
