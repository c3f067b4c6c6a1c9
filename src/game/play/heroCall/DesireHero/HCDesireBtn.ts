/*
 * Draws one saved wish and opens the wish window at a touch. `show` remembers its index, so a
 * later call without one redraws the same slot.
 */
import { Component, TouchType } from '#engine'
import { Game } from '#game/Game'
import type { HCWishHeroCall } from '../WishHeroCall/HCWishHeroCall'
import { HCDesireHeroMan } from './HCDesireHeroMan'

/** One of the player's wishes, as it is saved. */
export class HCDesireBtn extends Component {
  cell!: HCWishHeroCall
  private index = 0

  onLoad(): void {
    this.node.on(TouchType.End, () => HCDesireHeroMan.getIns().open())
  }

  show(index = this.index): void {
    this.index = index
    const { wishList, wishListState } = Game.data.heroCallData
    showWish(this.cell, wishList[index], wishListState[index])
  }
}

/**
 * Null, undefined and 0 all clear the cell, and a slot without a state counts as not realized.
 */
export function showWish(cell: HCWishHeroCall, tid: number | null | undefined, realized = false): void {
  if (tid) cell.init(tid, Game.data.heroCallData.getBagOwnedState(tid), realized)
  else cell.clear()
}
