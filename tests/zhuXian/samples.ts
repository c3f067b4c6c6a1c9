/*
 * Supplies data for opening the ZhuXian windows one by one, keyed by the path of the window. Each
 * entry is a function, so the tables are read when a sample is asked for and not on import.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const items = [
  { type: 0, tid: 0, num: 18000 },
  { type: 0, tid: 3, num: 900 },
  { type: 0, tid: 4, num: 9600 },
  { type: 3, tid: 100020, num: 2 },
  { type: 3, tid: 100021, num: 2 },
]

const roleBase = { uid: 'town-9', name: '隔壁真香', level: 21, sex: 0, power: 21806, headIcon: { tid: 1001 } }
const pass = { roleBase, replayUids: ['x'], costTime: 75500, power: 21806, passTime: Date.UTC(2024, 0, 2, 4) }
/**
 * The entry for the lowest power is left out, while the other two share one pass.
 */
const record = { fast: pass, early: pass }

export default {
  'zhuxian/ZhuXianChapter': () => ({ chapterId: 1 }),
  'zhuxian/ZhuXianMissionInfo': () => ({ tpl: Game.tpl.getInfo(TplType.ZhuXian, 40)!, data: { record } }),
  'zhuxian/ZhuXianPassRecord': () => ({ data: record, title: '1-40' }),
  'zhuxian/Scenario': () => ({ task: 1, timing: 2 }),
  'zhuxian/ZhuXianHangRwd': () => ({ data: { reward: { items }, exp: 1200, level: 60, times: 130 } }),
}
