/*
 * Times the client's game state in this process, without a browser: the combat power of heroes and
 * look-ups in bags. Each benchmark runs inside `quietly`, calls `start` for new modules and fills
 * the bags before `median` begins, so none of the set-up is timed. The modules hang on the shared
 * `Game` and the console is swapped for the whole process, so the two benchmarks must run one
 * after the other.
 */
import { encodeWorld, loadTables } from '../../content/write-tables'
import { DataModule } from '../../src/game/base/data/DataModule'
import { MsgModule } from '../../src/game/base/msg/MsgModule'
import { TplModule } from '../../src/game/base/tpl/TplModule'
import { TplType } from '../../src/game/base/tpl/TplType'
import { HeroTool } from '../../src/game/base/util/tool/HeroTool'
import { Game } from '../../src/game/Game'

const heroCount = 500
const itemCount = 5000

/** The client state alone over the world that ships. */
async function start(): Promise<void> {
  Game.msg = new MsgModule()
  Game.tpl = new TplModule()
  for (const file of Object.values(encodeWorld(await loadTables()))) Game.tpl.parse(file)
  Game.data = new DataModule()
  Game.play = { func: { checkOpen: () => true } } as unknown as typeof Game.play
}

/** Runs without the client's log. */
async function quietly<T>(run: () => Promise<T>): Promise<T> {
  const { log, warn } = console
  console.log = console.warn = () => {}
  try {
    // Without `await` here, `finally` would bring the log back while `run` is still working.
    return await run()
  } finally {
    Object.assign(console, { log, warn })
  }
}

/** The median of some runs: a busy machine disturbs single ones. */
function median(run: () => void): number {
  const times = Array.from({ length: 9 }, () => {
    const begun = performance.now()
    run()
    return performance.now() - begun
  })
  // Of nine sorted times, index 4 is the middle one.
  return times.sort((a, b) => a - b)[4]
}

/**
 * An object with keys from 1 on: `slots(2, make)` gives `{ 1: make(1), 2: make(2) }`.
 */
const slots = <T>(count: number, make: (slot: number) => T) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, make(i + 1)]))

/** Milliseconds for the combat power of 500 heroes in full gear. */
export function benchHeroPower(): Promise<number> {
  return quietly(async () => {
    await start()
    const [heroes, equips, spices, attrIds] = [TplType.Hero, TplType.Equip, TplType.Spices, TplType.BadgeAtt].map(ids)
    // The index wraps round at the end of the table. With four slots, hero 0 asks for indexes 1 to
    // 4 and hero 1 for 5 to 8.
    const gear = (all: number[], i: number) => ({ tid: all[i % all.length], level: 5, uid: `${i}` })
    const list = Array.from({ length: heroCount }, (_, i) => ({
      uid: `hero${i}`,
      tid: heroes[i % heroes.length],
      num: 1,
      level: 100,
      grade: 4,
      equipsOn: { equipMap: slots(4, slot => gear(equips, 4 * i + slot)) },
      runesOn: { runeMap: slots(2, slot => ({ tid: slot, uid: `${slot}`, attrIds: attrIds.slice(0, 4) })) },
      spicesOn: { spiceMap: slots(8, slot => gear(spices, 8 * i + slot)) },
    }))
    Game.data.bag.hero.init({ list })
    return median(() => {
      for (const hero of Game.data.bag.hero.list) HeroTool.getAttrCP(hero)
    })
  })
}

/** Milliseconds for 10,000 counts and 1,000 equipment lists from bags of 5,000 items. */
export function benchBag(): Promise<number> {
  return quietly(async () => {
    await start()
    const { prop, equip } = Game.data.bag
    const tids = ids(TplType.Equip)
    // Every `uid` is unique, but only 500 values of `tid` occur, so each is shared by ten items:
    // 0, 500, 1000 and so on up to 4500.
    const list = Array.from({ length: itemCount }, (_, i) => ({ uid: `${i}`, tid: i % 500, num: 1 }))
    prop.init({ list })
    equip.init({ list: list.map((item, i) => ({ ...item, tid: tids[i % tids.length] })) })
    return median(() => {
      for (let i = 0; i < 10_000; i++) prop.getNum(i % 500)
      // Types run from 1 to 4 and jobs from 1 to 6; the same pairs come round again after 12
      // calls.
      for (let i = 0; i < 1000; i++) equip.getEquipByTypeAndJob((i % 4) + 1, (i % 6) + 1)
    })
  })
}

function ids(table: (typeof TplType)['Hero' | 'Equip' | 'Spices' | 'BadgeAtt']): number[] {
  return Game.tpl.getInfo(table).map(({ id }) => id)
}
