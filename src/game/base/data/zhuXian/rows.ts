import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** A stage of the main story; their ids run from 1 without a gap. */
export interface ZhuXianRow {
  id: number
  chapterId: number
  chapterName: TextCell
  /** "1-1" */
  section: string
  bg: string
  /** Enemy line-ups, "阵法=1&阵容=cell:protoId:level:skin#…" */
  enemy: string
  enemy2?: string | null
  enemy3?: string | null
  recPower: number
  isBoss?: number | null
  bossLh?: string | null
  lhOffset?: string | null
  /** What waiting brings in a minute. */
  hangRwd: ItemsCell
  newdropRwd?: ItemsCell
  dropRwd?: ItemsCell
  /** What may be found meanwhile: a kind and a key of the drops, joined by ":". */
  dropID?: string | null
  extraRwd?: ItemsCell
  sectionRwd: ItemsCell
}

export interface ZhuXianMapRow {
  chapterId: number
  chapterName: TextCell
  desc: TextCell
  camp: number
  chapter: number
  continent: number
  conName: TextCell
  newdropRwd?: ItemsCell
  dropRwd?: ItemsCell
}

/** A line that somebody says around a fight. */
export interface ScenarioRow {
  id: number
  section: number
  /** 1 before, 2 after. */
  timing: number
  speakerName?: TextCell | null
  content: TextCell
  /** The leader speaks. */
  main?: number | null
  speakerImg?: string | null
  speakerModel?: string | null
  /** 1 left, 2 right. */
  direct?: number | null
  fullImg?: number | null
  /** Nobody speaks: the story itself. */
  aside?: number | null
  scale?: TextCell | null
  flip?: TextCell | null
  offset?: string | null
}

/** Who sits around the pot while the player waits. */
export interface HangModelRow {
  id: number
  /** Below "spine/ui/zhuxian/". */
  model: string
  /** The stage that brings it along. */
  task: number
  /** Whoever has this character finds it here at once. */
  heroId?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ZhuXian]: ZhuXianRow
    [TplType.ZhuXianMap]: ZhuXianMapRow
    [TplType.ZhuXianHangModel]: HangModelRow
    [TplType.ZhuXianScenario]: ScenarioRow
    [TplType.ZhuXianBGM]: { id: number; task: number; timing: number; bgm: string }
  }
}
