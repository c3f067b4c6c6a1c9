import { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRecord } from '#game/base/data/bag/records'
import { ItemType } from '#game/base/util/def/Type'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'

/** A hero as the server shows it to others, with its strength at that time. */
export interface HeroDisplay extends Omit<HeroRecord, 'type'> {
  type?: number
  attr?: { raw?: AttrDic } | null
  power?: number
}

/** What the window shows of it. */
export function readSnapshot(record: HeroDisplay, background: SnapshotBackground) {
  const hero = new HeroData({ ...record, type: ItemType.Hero })
  const addArr = HeroTool.getOBAddArr(background, hero.tpl.job)
  return { hero, attr: record.attr?.raw ?? {}, power: record.power ?? 0, addArr }
}

export type Snapshot = ReturnType<typeof readSnapshot>

/** What a hero wears, from its first slot on, with empty places up to `count`. */
export function packed<T>(worn: Readonly<Record<string, T>>, count: number, none: T): T[] {
  const slots = Object.keys(worn).sort((a, b) => Number(a) - Number(b))
  return Array.from({ length: count }, (_, index) => (slots[index] ? worn[slots[index]]! : none))
}
