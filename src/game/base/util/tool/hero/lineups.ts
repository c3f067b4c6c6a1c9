/*
 * Turns compact texts and template rows into line-ups and records that the rest of the game can
 * read like a player's own. parseEnemyInstanceStr is the entry for a whole enemy side: it hands
 * over to getIns for a ready-made line-up or gathers master, layout and heroes from separate
 * pairs. Heroes become HeroData made on the spot. parseEquips and parseExtra do the same for gear,
 * looking up the row for each kind and quality, and getOBAddArr lists the player-wide bonuses for
 * display.
 */
import { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipRecord, SpicesRecord } from '#game/base/data/bag/records'
import type { MasterSnapRow } from '#game/base/data/rows/lineups'
import { rowsBy } from '#game/base/tpl/groups'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'

const levelBands = rowsBy(TplType.DynamicHeroLevelStar)
/**
 * The order of the keys here is the order of the arguments in parseEquips.
 */
const equipsOf = rowsBy(TplType.Equip, 'job', 'type', 'quality', 'elite')
const spicesOf = rowsBy(TplType.Spices, 'pos', 'protoId', 'quality')

export interface LineUpHero {
  /** The cell, 1 to 9. */
  pos: number
  hero: HeroData
}

/** Who stands on the other side. */
export interface LineUp {
  grids: LineUpHero[]
  master: MasterSnapRow
  /** The layout. */
  positionId: number
}

/**
 * With the default separators "1:20#2:30" gives [[1, 20], [2, 30]], and an empty text gives no
 * entries. A part that an entry leaves out is undefined when it is unpacked.
 */
function numbersOf(text: string, sep1 = '#', sep2 = ':'): number[][] {
  return text ? text.split(sep1).map(entry => entry.split(sep2).map(part => Number.parseInt(part, 10))) : []
}

/** Reads "key=value&key=value"; nothing for a static line-up that doesn't exist. */
export function parseEnemyInstanceStr(text: string): LineUp | undefined {
  // Keys that the text lacks keep these defaults: no heroes, an empty master and layout 1.
  const lineUp: LineUp = { grids: [], master: {}, positionId: 1 }
  for (const pair of text.split('&')) {
    const [key, value] = pair.split('=')
    // A static line-up is complete in itself, so it is returned at once and the other pairs,
    // before or after it, don't count.
    if (key === '静态实例') return getIns(Number(value))
    if (key === '主角实例') lineUp.master = Game.tpl.getInfo(TplType.MasterSnap, value) ?? {}
    if (key === '阵法') lineUp.positionId = Number.parseInt(value, 10)
    if (key === '阵容') lineUp.grids = parseDynamicGrids(value)
  }
  return lineUp
}

export function getIns(id: number): LineUp | undefined {
  const row = Game.tpl.getInfo(TplType.StaticInstance, id)
  if (!row) return undefined
  const grids = numbersOf(row.positions).flatMap(([heroInstance, pos]) => {
    const instance = Game.tpl.getInfo(TplType.HeroInstance, heroInstance)
    // An entry whose hero instance has no row is dropped. The others keep their cells, since the
    // cell comes from the entry and not from its place in the list.
    if (!instance) return []
    return { pos, hero: new HeroData({ tid: instance.heroId, level: instance.level, type: ItemType.Hero }) }
  })
  const master = row.masterId ? Game.tpl.getInfo(TplType.MasterSnap, row.masterId) : null
  return { grids, master: master ?? {}, positionId: row.positionId }
}

export function parseDynamicGrids(text: string): LineUpHero[] {
  const rows = levelBands()
  return numbersOf(text).map(([pos, protoId, level, skin]) => {
    // The text names a character, while HeroData needs the row of one star, which depends on the
    // level.
    const tid = getHeroInsTid(protoId, level, rows) as number
    return { pos, hero: new HeroData({ tid, skin, level, num: 1, type: ItemType.Hero }) }
  })
}

/** The star that a character has at a level. */
export function getHeroInsTid(
  protoId: number,
  level: number,
  rows: readonly TplRow<typeof TplType.DynamicHeroLevelStar>[],
): number | undefined {
  // Both ends belong to the band, and the first match wins. For a band from 100 to 200 with offset
  // 3, character 5000 at level 200 gives 5003.
  const band = rows.find(({ startLevel, endLevel }) => startLevel <= level && level <= endLevel)
  return band && protoId + band.offset
}

/** Equipment by slot, from entries of slot, quality, level, grade and elite mark. */
export function parseEquips(text: string, job: number, sep1 = '#', sep2 = ':') {
  const equips: Record<number, EquipRecord & { itemType: number }> = {}
  for (const [type, quality, level, grade, elite] of numbersOf(text, sep1, sep2)) {
    const [row] = equipsOf(job, type, quality, elite)
    // A combination without a row leaves the slot out. When two entries name the same slot, the
    // later one stays.
    if (!row) continue
    const kind = { type: ItemType.Equip, itemType: ItemType.Equip }
    equips[type] = { campMark: 0, exp: 0, grade, gradeHeroTid: 0, level, num: 1, tid: row.id, ...kind }
  }
  return equips
}

/** Puts compact spices (position, kind and quality) into the form of a hero record. */
export function parseExtra(
  extra: { spice?: string } | null | undefined,
  target: { spicesOn?: { spiceMap?: Record<string, SpicesRecord> } },
): void {
  // Without extra the target keeps what it has. With extra, even one that has no spice text, its
  // spicesOn is replaced, possibly by an empty map.
  if (!extra) return
  const spiceMap: Record<string, SpicesRecord & { itemType: number }> = {}
  for (const [pos, protoId, quality] of numbersOf(extra.spice ?? '')) {
    const [row] = spicesOf(pos, protoId, quality)
    if (!row) continue
    const kind = { type: ItemType.Spices, itemType: ItemType.Spices }
    const attrs = { randomAttrs: {}, randomAttrsTemp: {}, randomNum: 0 }
    spiceMap[pos] = { exp: 0, level: 0, num: 1, tid: row.id, ...attrs, ...kind }
  }
  target.spicesOn = { spiceMap }
}

/**
 * Levels that belong to the other player, not to a hero, so they come with the snapshot and can't
 * be read from Game.data.
 */
export interface SnapshotBackground {
  worldTreeLevel: number
  worldTreeJobLevel: number
  talentLevel: number
  guildLevel: number
}

/** What else makes another player's hero strong. */
export function getOBAddArr(background: SnapshotBackground, job: number) {
  // Only the two tree maxima come from here; they don't depend on whose hero is shown.
  const { resonateTreeData } = Game.data
  return [
    { name: 910037, level: background.worldTreeLevel, maxLevel: resonateTreeData.getMainLvMax(), actionId: 2702 },
    {
      name: 910038,
      level: background.worldTreeJobLevel,
      maxLevel: resonateTreeData.getJobLvMax(),
      actionId: 2702,
      value: JobType.getName(job),
      openParam: job,
    },
    { name: 910039, level: background.guildLevel, maxLevel: 30, actionId: 502 },
    { name: 910040, level: background.talentLevel, maxLevel: 96, actionId: 506 },
  ]
}
