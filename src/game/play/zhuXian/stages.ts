import type { ZhuXianRow } from '#game/base/data/rows/story'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** The highest stage that the player passed; 0 before the first. */
export const passedStage = (): number => Game.data.zhuXian.id ?? 0

/** The stage to be fought next; the last one once all are passed. */
export function nextStage(): ZhuXianRow {
  const passed = passedStage()
  return (Game.tpl.getInfo(TplType.ZhuXian, passed + 1) ?? Game.tpl.getInfo(TplType.ZhuXian, passed))!
}

const STEPS = 5

export interface StageStep {
  row: ZhuXianRow
  state: 'passed' | 'next' | 'ahead'
}

/** The road around the next stage: one step behind it, those ahead, and the boss that waits at the end of it. */
export function roadAhead(): StageStep[] {
  const { id, chapterId } = nextStage()
  const passed = passedStage()
  const chapter = Game.tpl.getInfo(TplType.ZhuXian, null, { chapterId })
  const place = chapter.findIndex(row => row.id === id)
  const from = Math.max(0, Math.min(place - 1, chapter.length - STEPS))
  const road = chapter.slice(from, from + STEPS)
  const boss = chapter.find(row => row.id >= id && row.isBoss === 1)
  if (boss && !road.includes(boss)) road[STEPS - 1] = boss
  return road.map(row => ({ row, state: row.id <= passed ? 'passed' : row.id === id ? 'next' : 'ahead' }))
}
