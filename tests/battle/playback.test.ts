/*
 * Plays single rounds in the real battle view and checks when results reach the fighters, and how
 * fighters, bullets and the field move. A test first writes the columns of its skills, then hands
 * its actions to `play`, which starts the round and logs each result in `shown`, and then lets
 * time go on with `run`. Rows must be written before `play`, because the round is parsed and begun
 * in there. The table rows are shared by all tests and changed in place.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { movePoint } from '#game/play/battle/action/movePoint'
import type { BattleView } from '#game/play/battle/BattleView'
import { BulletEffect } from '#game/play/battle/effect/BulletEffect'
import { getGridPosition } from '#game/play/battle/field/grid'
import { setPlayRate } from '#game/play/battle/playRate'
import { type ActionRecord, ActionType, ResultType, type Side } from '#game/play/battle/record'
import { aim, Game, hurt, note, open, pass, record, said, skill, startStage } from './stage'

/** Two skills whose rows each test writes anew. */
const BLOW = 20100000
const SECOND = 20200000

let shown: [ms: number, pid: number][]
let clock: number

beforeAll(startStage)
beforeEach(() => {
  // Gives back what a test has spied on, such as `console.error` in the last one.
  vi.restoreAllMocks()
  said.length = 0
})

function write(id: number, columns: Partial<SkillRow>): void {
  const row = Game.tpl.getInfo(TplType.Skill, id)!
  const empty: Partial<SkillRow> = { jnbb: 0, moveType: 0, attackType: 2, actionTime: 0, settleDelay: 0, flyEffect: 0 }
  // The defaults come first and the wanted columns last, so nothing that an earlier test wrote
  // into these columns lives on in the shared row.
  Object.assign(row, empty, { flySpeed: 0, beatenMotion: 0, shake: 0, dark: null, moveOffX: 0, motion: null }, columns)
}

/** Plays one round of actions, at speed 1 and without an opening, and notes when each result is applied. */
async function play(...actions: ActionRecord[]): Promise<BattleView> {
  setPlayRate(1)
  // The view is opened with an empty round first, because its heroes must exist before their
  // handlers can be wrapped. The real actions are parsed into the same play afterwards.
  const view = await open(record([[]], { watchTimes: 1 }))
  const heroes = [...view.heroDic!.values()]
  shown = []
  clock = 0
  for (const hero of heroes) {
    const { resultHandle } = hero
    // Logs first and then applies. The original was taken off its hero, so it has to be called
    // with the hero as `this`.
    hero.resultHandle = result => {
      shown.push([clock, result.pid])
      resultHandle.call(hero, result)
    }
  }
  view.play!.parse(record([actions], { watchTimes: 1 }))
  view.showNextRound(true)
  return view
}

function run(ms: number): void {
  for (const end = clock + ms; clock < end; ) {
    // The clock moves before the frame, so a result applied in the thirtieth frame is logged at
    // 300. What `play` applies at once is logged at 0.
    clock += 10
    pass(10, 10)
  }
}

const at = (side: Side, slot: number) => ({ side, ...getGridPosition(side, slot) })

test.each<[string, number, number, ReturnType<typeof at>[], Side, [number, number]]>([
  ['the middle of two targets', 1, 0, [at(2, 1), at(2, 3)], 1, [160, 0]],
  ['the column nearest the centre', 1, 0, [at(1, 4), at(1, 8)], 2, [-310, 180]],
  ['a step short of the targets', 1, -110, [at(2, 2)], 1, [50, 0]],
  ['the centre line', 2, 100, [at(2, 3), at(2, 1)], 1, [100, -144]],
  ['the middle height', 3, 100, [at(1, 1)], 2, [-260, 0]],
  ['the middle of the field, for side 1', 4, 100, [], 1, [100, 0]],
  ['the middle of the field, for side 2', 4, 100, [], 2, [-100, 0]],
  ['nobody there', 1, 50, [], 1, [0, 0]],
])('attacks from %s', (_what, rule, offset, spots, mover, [x, y]) => {
  // The offset points the way the mover faces: in the middle of the field 100 gives x 100 for side
  // 1 and -100 for side 2. Rule 1 without any target gives the centre and drops the offset.
  expect(movePoint(rule, offset, spots, mover)).toEqual({ x, y })
})

test('results come at their delay, within the action, and never before those of the action above', async () => {
  write(BLOW, { settleDelay: 300, actionTime: 600 })
  write(SECOND, { settleDelay: 100, actionTime: 9999 })
  // The inner skill would settle after 100 ms but waits for the 300 of the outer one. Its own time
  // of 9999 holds nothing up: the next action starts at 600, when the outer one ends.
  await play(skill(101, BLOW, [aim(201), hurt(201)], [skill(101, SECOND, [aim(202), hurt(202)])]), note(hurt(203)))
  expect(shown).toEqual([])
  run(650)
  expect(shown).toEqual([
    [300, 201],
    [300, 202],
    [600, 203],
  ])
})

// The delay can't outlast the action: 900 is cut to 600, and to 0 where the action has no time at
// all.
test.each([
  ['a delay beyond the action', { settleDelay: 900, actionTime: 600 }, 600],
  ['an action without a time', { settleDelay: 900, actionTime: null }, 0],
])('%s settles at its end', async (_what, columns, ms) => {
  write(BLOW, columns)
  await play(skill(101, BLOW, [aim(201), hurt(201)]))
  run(1000)
  expect(shown).toEqual([[ms, 201]])
})

test('each bullet brings its own results; what befalls others comes with the first one', async () => {
  // The first effect row serves as the bullet. Its delay and offsets are set to 0 so that the
  // flight doesn't depend on the table.
  const arrow = Game.tpl.getInfo(TplType.SkillEffect)[0]!
  Object.assign(arrow, { delay: 0, offX: 0, offY: 0 })
  write(BLOW, { attackType: 1, flyEffect: arrow.id, flySpeed: 1000, actionTime: 200 })
  // The result for 102 stands before any target and comes with the first bullet. Nobody in the
  // fight is 999, so its result is never applied.
  const near = skill(101, BLOW, [hurt(102), aim(201), hurt(201), aim(202), hurt(202), aim(999), hurt(999)])
  const view = await play(near)
  run(1500)
  const order = shown.map(([, pid]) => pid)
  // Which of 201 and 202 is hit first hangs on their distance, so only the first place is fixed
  // here and the rest is compared sorted.
  expect(order).toEqual([102, ...order.slice(1)])
  expect([...order].sort()).toEqual([102, 201, 202])
  expect(view.node.walk(node => node instanceof BulletEffect)).toBe(false)
})

test('no result is lost for want of a bullet', async () => {
  const arrow = Game.tpl.getInfo(TplType.SkillEffect)[0]!
  Object.assign(arrow, { delay: 0, offX: 0, offY: 0 })
  write(BLOW, { attackType: 1, flyEffect: arrow.id, flySpeed: 1000, actionTime: 200 })
  const away = skill(101, BLOW, [aim(998), hurt(103), aim(201), hurt(201), aim(999), hurt(104)])
  await play(skill(101, BLOW, [hurt(102)]), skill(101, BLOW, [hurt(102), aim(999), hurt(103)]), away)
  run(1500)
  // The first action has no target and gives 102. The second aims only at a stranger and gives 102
  // and 103. The third gives 103, 201 and 104, though two of its three targets are strangers.
  expect(shown.map(([, pid]) => pid)).toEqual([102, 102, 103, 103, 201, 104])
})

test.each([ActionType.BUFF, ActionType.TIME, ActionType.SKILL_POSITIVE])(
  'an action of type %i brings what its children do',
  async type => {
    write(BLOW, {})
    const child = { ...note(hurt(202)), children: [skill(101, BLOW, [aim(203), hurt(203)])] }
    await play({ ...note(hurt(201)), type, children: [child] })
    // Nothing has to run first: without a delay all three are applied before `play` returns, each
    // action before its children.
    expect(shown.map(([, pid]) => pid)).toEqual([201, 202, 203])
  },
)

test('within a bullet attack every action settles once: by its bullets, or by its delay', async () => {
  const arrow = Game.tpl.getInfo(TplType.SkillEffect)[0]!
  write(BLOW, { attackType: 1, settleDelay: 100, actionTime: 500 })
  write(SECOND, { flyEffect: arrow.id, flySpeed: 0 })
  // The outer and the innermost blow name no bullet and settle by their delay of 100. Only the
  // skill between them has one.
  const child = skill(101, SECOND, [aim(202), hurt(202)], [skill(101, BLOW, [aim(203), hurt(203)])])
  await play(skill(101, BLOW, [aim(201), hurt(201)], [child]))
  run(1500)
  // A bullet without a speed is there at once.
  expect(shown).toEqual([
    [0, 202],
    [100, 201],
    [100, 203],
  ])
})

test('a fighter goes to its target, strikes above all others, and comes back', async () => {
  write(BLOW, { moveType: 1, attackType: 0, actionTime: 300 })
  const view = await play(skill(101, BLOW, [aim(201), hurt(201)]), { actorPid: 101, type: ActionType.BACK })
  const hero = view.heroDic!.get(101)!
  const target = view.heroDic!.get(201)!
  run(120)
  // The blow is still going on at 120 ms. With no offset and a single target, the fighter stands
  // exactly on that target's place.
  expect([hero.x, hero.y, hero.zIndex]).toEqual([target.originX, target.originY, 999])
  run(420)
  // The way back begins when the blow ends at 300 and is over by 540.
  expect([hero.x, hero.y]).toEqual([hero.originX, hero.originY])
  expect(hero.zIndex).toBeLessThan(10)
})

test('the lights go out for all but the actor and its targets', async () => {
  write(BLOW, { dark: '2#500', actionTime: 2000 })
  const view = await play(skill(101, BLOW, [aim(201), hurt(201)]))
  const dark = () => [...view.heroDic!.values()].filter(hero => hero['dark']).map(({ data }) => data.pid)
  expect(view.nodeDark.active).toBe(true)
  expect(dark()).not.toContain(101)
  expect(dark()).not.toContain(201)
  expect(dark()).toContain(102)
  // The light comes back long before the action ends at 2000: the layer is still at 200 after 690
  // ms and gone after 820.
  run(690)
  expect(view.nodeDark.opacity).toBe(200)
  run(130)
  expect(view.nodeDark.active).toBe(false)
  expect(dark()).toEqual([])
})

test('a thrown fighter lands on its new slot and belongs there', async () => {
  write(BLOW, { actionTime: 2000 })
  const row = Game.tpl.getInfo(TplType.Skill, BLOW)!
  const { protoId } = row
  // `write` doesn't reset this column, so the old value is kept and put back by hand. Otherwise
  // every later test would play the blow with the borrowed one.
  row.protoId = 40070100
  const view = await play(skill(101, BLOW, [aim(201), { type: ResultType.MOVE, pid: 201, pos: 7 }]))
  row.protoId = protoId
  const hero = view.heroDic!.get(201)!
  run(500)
  expect(hero.active).toBe(false)
  run(420)
  // `originY` must change along with `y`. A fighter that only looked moved would later go back to
  // its old slot.
  expect([hero.active, hero.x, hero.y, hero.originY]).toEqual([true, 310, -216, -216])
})

test('a shake ends where the field rests, also when another one cuts it short', async () => {
  write(BLOW, { shake: 1, actionTime: 100 })
  write(SECOND, { shake: 1, actionTime: 1000 })
  const view = await play(skill(101, BLOW, [aim(201), hurt(201)]), skill(101, SECOND, [aim(201), hurt(201)]))
  const { fightLayer } = view
  const heights = new Set<number>()
  for (let i = 0; i < 40; i++) {
    run(10)
    // Notes only whether the field is above, below or at its resting height of 120. A set stores
    // -0 as 0, so a tiny dip adds no fourth value.
    heights.add(Math.sign(Math.round(fightLayer.y - 120)))
  }
  expect([...heights].sort()).toEqual([-1, 0, 1])
  // The second shake starts at 100 ms, perhaps in the middle of the first. Taking that height for
  // the resting one would leave the field displaced.
  expect(fightLayer.y).toBe(120)
})

test('what no table and no team knows is passed over, and a fault spoils one action alone', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  write(BLOW, { actionTime: 100, moveType: 77 })
  const view = await play(
    skill(9999, BLOW, [aim(201), hurt(201)]),
    skill(101, 123456789, [aim(8888), hurt(8888), aim(202), hurt(202)]),
    { actorPid: 5, type: ActionType.SKILL_CHAOS, results: [hurt(201)] },
    { actorPid: 7777, type: ActionType.BACK },
    note(hurt(201), { type: ResultType.BUFF_ADD, pid: 201, buff: { pid: 1, tid: 424242, casterPid: 1, ra: 1, rr: 2 } }),
    skill(101, BLOW, [aim(201), hurt(201)]),
    note(hurt(204)),
  )
  const broken = view.heroDic!.get(201)!
  // The round is already under way, and 202 was logged at 0 within `play`. This replaces the
  // logging wrapper too, so nothing about 201 is logged from here on, while 204 shows that the
  // actions after the fault still play.
  broken.resultHandle = () => {
    throw new Error('broken')
  }
  run(2000)
  expect(shown).toEqual([
    [0, 202],
    [900, 204],
  ])
  expect(said.some(([id]) => id === 'battle.battleEnd')).toBe(true)
})
