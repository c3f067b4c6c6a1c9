import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DIVISION_RACE } from '../sports/messages'
import type { BattleStory } from './record'

type Row = Readonly<Record<string, unknown>>

/** Where a fight takes place. What is null follows from nothing: the picture stays, and side 2 has its own name. */
export interface Stage {
  background: string | null
  name: string | null
}

/** One kind of fight: the row that describes its stage, and what is read from it. */
interface Mode {
  row(story: BattleStory): Row | null
  column?: string
  name?(row: Row, story: BattleStory): string
}

const TRIAL_ONE = 750138
const TRIAL_ALL = 750139
const LARDER = 904031
const SWEET_MAP = 904032

const rowOf = (table: string, id: unknown) => (id ? (Game.tpl.getInfo(table, id as number) as Row | null) : null)
/** A text, or the id of one. */
const textOf = (row: Row | null, column: string) => LangTool.getStr((row?.[column] ?? '') as string | number)
const byLevel = (table: string) => (story: BattleStory) => rowOf(table, story.level)

const arena: Mode = {
  row: ({ funcId }) => (Game.tpl.getInfo(TplType.sports, null, { funcId })[0] as Row | undefined | null) ?? null,
  column: 'backGround',
}

const modes: Readonly<Record<number, Mode>> = {
  [FuncId.ZhuXian]: {
    row: byLevel(TplType.ZhuXian),
    name: row => `${textOf(row, 'chapterName')} ${row.section}`,
  },
  [FuncId.WorldBoss]: { row: byLevel(TplType.WorldBossID), column: 'map', name: row => textOf(row, 'name') },
  [FuncId.GuildBoss]: { row: byLevel(TplType.GuildBoss), name: row => textOf(row, 'bossName') },
  [FuncId.Integral]: arena,
  [DIVISION_RACE]: arena,
  [FuncId.SportClassic]: arena,
  [FuncId.DailyCopy]: { row: byLevel(TplType.DailyCopy), name: row => textOf(row, 'nodeName') },
  [FuncId.WildTrialOne]: {
    row: byLevel(TplType.TrialOneCheckpoint),
    name: row => LangTool.getStr(TRIAL_ONE, [row.sessionId]),
  },
  [FuncId.WildTrialAll]: {
    row: byLevel(TplType.TrialAllCheckpoint),
    name: (row, { subType }) =>
      LangTool.getStr(TRIAL_ALL, [textOf(rowOf(TplType.TrialAllCopy, subType), 'name'), row.session]),
  },
  [FuncId.FindSweetMap]: {
    row: byLevel(TplType.FindSweetMapChapterCheckpoint),
    name: row => LangTool.getStr(SWEET_MAP) + LangTool.getStr(' {s0}-{s1}', [row.chapter, row.layer]),
  },
  [FuncId.BattleRoyale]: { row: () => rowOf(TplType.BattleRoyale, Game.data.battleRoyale.curBattle?.base.configTid) },
}

function larder(tower: number): Mode {
  return {
    row: ({ level }) => rowOf(Game.data.wildLarderData.getTpl(tower), level),
    name: row => {
      const temple = tower === 1 ? LangTool.getStr(LARDER) : textOf(rowOf(TplType.LarderConfig, tower), 'name')
      return temple + LangTool.getStr(' {s0}层', [row.id])
    },
  }
}

const room = (number: number): Mode => ({
  row: byLevel(TplType.ElementTempleLayer),
  name: row => textOf(rowOf(TplType.ElementTemple, number), 'name') + LangTool.getStr('{s0}关', [row.layer]),
})

/** The tower of the larder temple that a function id means, 1 to 7, or 0. */
export function larderTower(funcId: number): number {
  const tower = funcId - FuncId.LarderOpen
  return tower === 0 ? 1 : tower >= 2 && tower <= 7 ? tower : 0
}

/** The room of the element temple that a function id means, 1 to 6, or 0. */
export function templeRoom(funcId: number): number {
  const number = funcId - FuncId.ElementTemple
  return number >= 1 && number <= 6 ? number : 0
}

function modeOf(funcId: number): Mode | undefined {
  const [tower, door] = [larderTower(funcId), templeRoom(funcId)]
  return tower ? larder(tower) : door ? room(door) : modes[funcId]
}

export function stageOf(story: BattleStory): Stage {
  const mode = modeOf(story.funcId)
  const row = mode?.row(story)
  if (!mode || !row) return { background: null, name: null }
  const picture = row[mode.column ?? 'bg']
  return {
    background: picture ? `img/battle/bg/${picture}` : null,
    name: mode.name?.(row, story) ?? null,
  }
}

/** Fights of players against players have a music of their own. */
export function musicOf({ funcId }: BattleStory): { key: string; name: string } {
  const key = Game.tpl.getInfo(TplType.zhandouCof, funcId)?.isPvp ? 'pvp' : 'pve'
  return { key, name: `bgm_battle_${key}` }
}
