import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { ZhuXianRow } from '#game/base/data/zhuXian/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { passedStage } from './stages'

/** What so many minutes of waiting bring at a stage, with all that raises it. */
export function idleIncome(hangRwd: ItemsCell, minutes = 1): ItemRecord[] {
  const bonus = Game.data.zhuXian.getHangBonus()
  return ItemTool.splitStr2Arr(hangRwd).map(item => ({
    ...item,
    num: Math.floor((item.num! * minutes * (bonus[item.tid] ?? 10000)) / 10000),
  }))
}

/** Where the player earns while it waits; the first stage before any is passed. */
export const earningStage = () => Game.tpl.getInfo(TplType.ZhuXian, passedStage() || 1)!

/** Something that waiting may bring. */
export interface ChanceDrop {
  item: ItemRecord
  isNew: boolean
}

export function chanceDrops({ newdropRwd, dropRwd }: Pick<ZhuXianRow, 'newdropRwd' | 'dropRwd'>): ChanceDrop[] {
  const drops = (text: ItemsCell | undefined, isNew: boolean) =>
    ItemTool.splitStr2Arr(text).map(item => ({ item, isNew }))
  return [...drops(newdropRwd, true), ...drops(dropRwd, false)]
}

/** The teahouse warns first when its news would overflow by what was earned since then. */
export function unlessTeaOverflows(since: number, collect: () => void): void {
  const { ManorTeahouseData } = Game.data.manorData
  if (ManorTeahouseData) ManorTeahouseData.getRewards(since, new Handler(collect))
  else collect()
}
