import { type Label, Sprite } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'

/** One entry of a cost: "kind:tid:count", or the same as a record. */
export type Cost = string | ItemRecord

export const ENOUGH = '#504D46'
export const SHORT = '#A23948'
/** The same on dark ground. */
export const SHORT_ON_DARK = '#FF9C86'

export const costRecord = (cost: Cost): ItemRecord => (typeof cost === 'string' ? ItemTool.parseItemStr(cost) : cost)

export const ownedOf = ({ type, tid }: ItemRecord): number => ItemTool.getNumByType(type, tid)

/** "80/120", shortened where the numbers are long. */
export const share = (owned: number, needed: number): string => `${StrTool.num2Str(owned)}/${StrTool.num2Str(needed)}`

export function colorBy(label: Label, enough: boolean, enoughColor = ENOUGH, lackColor = SHORT): void {
  label.node.color = enough ? enoughColor : lackColor
}

const iconFolders: Readonly<Record<number, string>> = {
  [ItemType.Wealth]: 'img/icon/item',
  [ItemType.Prop]: 'img/icon/item',
  [ItemType.Spirit]: 'img/icon/head',
}

/** The small picture beside an amount; nothing for kinds that need their whole grid to be told apart. */
export function costIcon({ type, tpl }: ItemData): string {
  const folder = iconFolders[type]
  return folder ? ItemTool.autoSmallItemIcon(`${folder}${tpl.icon}`) : ''
}

/** Whatever its picture's size, the icon is as high as the amount beside it. */
export function fitIcon(icon: NativeImg | null): void {
  const sprite = icon?.getComponent(Sprite)
  if (!sprite) return
  sprite.sizeMode = 'custom'
  sprite.node.setSize(50, 50)
}

/** A tap on a currency or prop tells more about it. */
export function tapCost(item: ItemData | null, opens = true): void {
  MusicTool.playSound('btn_coin')
  if (opens && (item?.type === ItemType.Wealth || item?.type === ItemType.Prop)) ItemTool.itemClick(item)
}
