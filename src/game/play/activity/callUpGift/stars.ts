import { BuyState } from '#game/base/data/activity/heroGifts'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { PayOffer } from '#game/play/store/STOPayBtn'

/** One thing in a gift pack. */
export interface PackItem {
  /** Null: the player hasn't chosen yet. */
  item: ItemData | null
  /** For what the player chooses. */
  choose?: () => void
}

/** A star of a hero, and what reaching it brings. */
export interface StarStep {
  star: number
  isTop: boolean
  isBottom: boolean
  isSelfComplete: boolean
  isNextComplete: boolean
  freeItem: ItemData
  /** A member of `FreeState`. */
  freeItemState: number
  claim: () => void
  giftItem: PackItem[]
  giftItemBuyTime: number
  /** 0: without a limit. */
  giftItemBuyTimeMax: number
  giftItemBuyCost: PayOffer
}

interface StarRow {
  /** The hero at that star. */
  id: number
  free: ItemsCell
  count?: number | null
  type: number
  pay?: number | null
  cost?: ItemsCell
}

/** Where the states of the stars are kept, and how the server is asked. */
export interface StarStore<Row> {
  isComplete(tid: number): boolean
  getFreeState(tid: number): number
  getGiftBuyTime(tid: number): number
  getGiftBuyState(tid: number): number
  items(row: Row): PackItem[]
  claim(tid: number): void
  buy(tid: number): void
}

const toast = (text: string) => Game.play.notice.showToast({ text })

/** The rows of a hero's stars as the windows show them. */
export const starSteps = <Row extends StarRow>(rows: readonly Row[], store: StarStore<Row>): StarStep[] =>
  rows.map((row, index) => {
    const { id, free, count, type, pay, cost } = row
    const next = rows[index + 1]
    const state = store.getGiftBuyState(id)
    return {
      star: Game.tpl.getInfo(TplType.Hero, id)?.star ?? 0,
      isTop: index === 0,
      isBottom: !next,
      isSelfComplete: store.isComplete(id),
      isNextComplete: !!next && store.isComplete(next.id),
      freeItem: ItemTool.toDatas(free)[0]!,
      freeItemState: store.getFreeState(id),
      claim: () => store.claim(id),
      giftItem: store.items(row),
      giftItemBuyTime: store.getGiftBuyTime(id),
      giftItemBuyTimeMax: count ?? 0,
      giftItemBuyCost: {
        buyType: type,
        canBuy: state === BuyState.Open,
        payID: pay,
        cost: cost ? ItemTool.toData(String(cost)) : null,
        msgBoxOpts: { notAgain: '英雄上新.购买提示' },
        beGray: true,
        onItemBuy: () => store.buy(id),
        onCantBuy: () => toast(state === BuyState.Locked ? '英雄星级未达到条件' : '已售罄'),
      },
    }
  })
