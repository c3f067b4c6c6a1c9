/*
 * Describes for each item type what the mass sale window offers, what the picked things give and
 * which request gets rid of them. The window calls candidates on opening, gains for each picked
 * entry whenever the picks change, and send at the end. Props, fragments and badges come from a
 * fixed table, while a vehicle batch is built for its operation.
 */
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvBag, MsgSrvHero } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import { ItemType, QualityType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { vehicleBatch } from './vehicles'

/** Something that can be sold, and how much of it the player picked. */
export interface SellEntry {
  itemData: ItemData
  /**
   * From 0 up to the item's num, or 1 without one; the cell and the view both keep to this.
   */
  selectNum: number
}

/** One way to get rid of many things. */
export interface Batch {
  title: string
  verb: '出售' | '分解'
  /** Said when nothing was picked. */
  none: string
  /**
   * The window finds its entries again by these objects, so one call must serve for the whole time
   * it is open.
   */
  candidates(): ItemData[]
  gains(entry: SellEntry): ItemRecord[]
  send(picked: SellEntry[]): void
}

/**
 * Multiplies a price by a count: 5 of something with factor 3 gives 15. An unset cell gives an
 * empty list.
 */
function timesOf(items: ItemsCell | undefined, factor: number): ItemRecord[] {
  const records = isSet(items) ? ItemTool.splitStr2Arr(items) : []
  ItemTool.numItems(records, factor)
  return records
}

/**
 * Not every template type declares sell, so it is read as optional and timesOf deals with a
 * missing one.
 */
const sellOf = ({ tpl }: ItemData) => (tpl as { sell?: ItemsCell }).sell
const gains = ({ itemData, selectNum }: SellEntry) => timesOf(sellOf(itemData), selectNum)
const counted = (picked: SellEntry[]) => ({
  items: picked.map(({ itemData, selectNum }) => ({ tid: itemData.tid, num: selectNum })),
})

const batches: Readonly<Record<number, Batch>> = {
  [ItemType.Prop]: {
    title: '道具出售',
    verb: '出售',
    none: '没有选中可出售的道具',
    candidates: () => Game.data.bag.prop.list.filter((prop: PropData) => isSet(prop.tpl.sell)),
    gains,
    send: picked => Game.msg.sendSrv(MsgSrvBag.PropSellReq, counted(picked)),
  },
  [ItemType.Frag]: {
    title: '碎片分解',
    verb: '分解',
    none: '没有选中可出售的碎片',
    // The array is copied so that the caller doesn't hold the bag's own; the fragments in it are
    // still the bag's objects. No price is required here, unlike for props and badges.
    candidates: () => [...Game.data.bag.frag.list],
    gains,
    send: picked => Game.msg.sendSrv(MsgSrvBag.FragFenJieReq, counted(picked)),
  },
  [ItemType.Badge]: {
    title: '徽章分解',
    verb: '分解',
    none: '没有选中可分解的徽章',
    // A badge must have a price, be below Q6 and be unlocked to be offered.
    candidates: () =>
      Game.data.bag.badge.list.filter(
        ({ tpl, lock }: BadgeData) => isSet(tpl.sell) && tpl.quality < QualityType.Q6 && !lock,
      ),
    gains,
    // Badges are sent by uid alone; the picked count isn't part of the message.
    send: picked =>
      Game.msg.sendSrv(MsgSrvHero.BadgeDecompositionReq, { runeUids: picked.map(({ itemData }) => itemData.uid!) }),
  },
}

/** `operateType`, for vehicles: 1 takes them apart, 2 takes them back to their beginning. */
export const batchOf = (type: number, operateType?: number): Batch =>
  type === ItemType.Vehicle ? vehicleBatch(operateType ?? 0) : batches[type]!
