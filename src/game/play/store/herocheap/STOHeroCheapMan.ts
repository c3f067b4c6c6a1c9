/*
 * Keeps the discount's data in step with the server and passes each change on to the store's
 * entrance. Each handler updates the data first, because showState() reads it right after.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { STOStoreMan } from '../STOStoreMan'

/** Hears when the heroes' discount begins and ends, also while the store is closed. */
export class STOHeroCheapMan extends MsgProxy {
  constructor(readonly mainMan: STOStoreMan) {
    super()
  }

  override getHandlers(): MsgHandlers {
    const { heroCheap } = Game.data.store
    return {
      [MsgSrvStore.HeroCheapRec]: body => {
        heroCheap.init(body)
        this.showState()
      },
      [MsgSrvStore.ActivityClose]: body => {
        heroCheap.onClose(body)
        this.showState()
      },
    }
  }

  private showState(): void {
    // An open store checks its own page; otherwise the state is worked out only for its effect on
    // the red dot, and the result is dropped.
    const { ui } = this.mainMan
    if (ui) ui.checkHeroCheapPannel()
    else this.getHeroCheapState()
  }

  /** Whether it runs for the player; its red dot follows. */
  getHeroCheapState(): boolean {
    const { heroCheap } = Game.data.store
    // The dot depends on runs too, so it goes out when the discount ends even if the free gift was
    // never taken.
    const runs = Game.play.func.checkOpen(FuncId.HeroCheap, false) && !!heroCheap.getActivity()
    DotTool.setDot(DotType.StoreHeroCheapEnter, 'got', runs && !!heroCheap.getFree()?.receivable)
    return runs
  }
}
