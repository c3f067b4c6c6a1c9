/*
 * Supplies sample arguments for opening the battle windows, keyed by the path of the window. The
 * entries are functions, so a fight is computed when a sample is asked for and no two calls share
 * a record. Windows that take the raw record get `record()`, the others data from a `BattlePlay`
 * that has parsed one.
 */
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { BattlePlay } from '#game/play/battle/BattlePlay'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'

function record() {
  const [one, two] = [1, 2].map(id => ({ ...nobody(`第${id}桌`, fixedTeam(id)), leader: true }))
  return fight({ uid: '1', story: { funcId: FuncId.BattleTest }, sides: [one!, two!], seed: 1, now: Date.now() })
}

function parsed(): BattlePlay {
  const play = new BattlePlay()
  play.parse(record())
  return play
}

/** As everybody stands after some rounds. */
const heroes = (play: BattlePlay) => play.getStartTeamData(3).flatMap(({ heros }) => heros)

/** Whoever has most on them. */
const buffed = () => {
  // Sorts by the number of buffs, largest first; `heroes` builds a new array, so the play keeps
  // its order.
  const [first] = heroes(parsed()).sort((a, b) => b.buffDic.size - a.buffDic.size)
  return [...first!.buffDic.values()]
}

const result = () => ({
  funcId: FuncId.ZhuXian,
  play: record(),
  reward: { items: [{ type: ItemType.Wealth, tid: 0, num: 300 }] },
  combatId: 3,
})

export default {
  'battle/Battle': () => ({ play: record(), funcId: FuncId.BattleTest, videoType: 1, endClose: false }),
  'battle/BattleBuff': () => {
    const play = parsed()
    // The view gets a map from pid to an object with nothing but `data`.
    return { play, heroDic: new Map(heroes(play).map(data => [data.pid, { data }])) }
  },
  'battle/BattleBuffOne': () => ({ arr: buffed() }),
  'battle/BattleDebug': () => ({ play: parsed() }),
  'battle/BattlePvp': () => ({ data: { play: record() }, complete: null }),
  'battle/lose/BattleLose': result,
  'battle/lose/QiecuoLose': () => ({ funcId: FuncId.QieCuo, play: record() }),
  'battle/stat/BattleStat': () => ({ play: record() }),
  'battle/win/BattleWin': result,
  'battle/win/QiecuoWin': () => ({ funcId: FuncId.QieCuo, play: record() }),
  'battle/win/FindSweetMapWin': () => {
    const story = { funcId: FuncId.FindSweetMap, level: 1 }
    // The later spread wins: `story` replaces the `funcId` of `result()` and is put into the
    // record too, so both name the same mode.
    return { ...result(), ...story, play: { ...record(), story }, challenge: [7, 4] }
  },
}
