import type { ScenarioRow } from '#game/base/data/zhuXian/rows'
import { TplType } from '#game/base/tpl/TplType'
import { heroes, monsters } from './cast'
import { pictureNames } from './looks'
import { defineTable, text } from './table'
import { voices } from './voices'

/** Who speaks: one of the cast, the leader, or the story itself. */
export type Voice = keyof typeof voices | 'leader' | 'story'
export type Line = [who: Voice, words: string]

const names = new Map([...heroes, ...monsters].map(({ protoId, name }) => [protoId, name]))
const LEFT = 1
const RIGHT = 2
/** Figures stand behind the words, as if at a counter. */
const SCALE = 1.45
const OFFSET = '100:350'

let lines = 0

function looksOf(who: Voice): Partial<ScenarioRow> {
  if (who === 'story') return { aside: 1 }
  const sizes = { scale: SCALE, offset: OFFSET }
  if (who === 'leader')
    return { main: 1, direct: LEFT, scale: `${SCALE}#${SCALE}`, flip: '0#0', offset: `${OFFSET}#${OFFSET}` }
  // The leader's own helper stands on the leader's side.
  const own = who === 'bun'
  return {
    ...sizes,
    speakerName: text(names.get(voices[who])!),
    speakerModel: pictureNames(voices[who]).model,
    direct: own ? LEFT : RIGHT,
    flip: own ? 0 : 1,
  }
}

function tell(section: number, timing: 1 | 2, said: readonly Line[]): void {
  defineTable(
    TplType.ZhuXianScenario,
    said.map(([who, words]) => ({ id: ++lines, section, timing, ...looksOf(who), content: text(words) })),
    { speakerName: 'text', content: 'text', section: TplType.ZhuXian },
  )
}

/** What is said before a fight, and after it is won. */
export const before = (stage: number, ...said: Line[]) => tell(stage, 1, said)
export const after = (stage: number, ...said: Line[]) => tell(stage, 2, said)

let tunes = 0

export const music = (task: number, timing: 1 | 2, bgm: string) =>
  defineTable(TplType.ZhuXianBGM, [{ id: ++tunes, task, timing, bgm }], { task: TplType.ZhuXian })
