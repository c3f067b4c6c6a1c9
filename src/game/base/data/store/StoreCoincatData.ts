import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { CoincatRecord } from '#game/play/store/messages'

/** A box that can't be opened yet, that can, and that was. */
const BoxState = { Closed: 0, Ready: 1, Opened: 2 } as const

const nothing = (): CoincatRecord => ({ items: {}, todayNum: 0, times: 0, turn: 0, gotMap: {} })

/** The fortune cat: what it still gives today, and how far its bar is. */
export class StoreCoincatData {
  /** Draws that fill the bar once. */
  readonly MAX_PROGRESS_COUNT = 24
  data = nothing()

  init({ data }: MsgBody<typeof MsgSrvStore.CoincatBaseInfoRec>): void {
    this.data = data ?? nothing()
  }

  /** Draws since the bar was last empty. */
  private get drawn(): number {
    return this.data.times - this.data.turn * this.MAX_PROGRESS_COUNT
  }

  getProgress(): number {
    return Math.min(1, this.drawn / this.MAX_PROGRESS_COUNT)
  }

  getGotState(boxId: number): number {
    const row = Game.tpl.getInfo(TplType.coincatAward, boxId)
    if (!row || this.drawn < row.count) return BoxState.Closed
    return this.data.gotMap[boxId] ? BoxState.Opened : BoxState.Ready
  }

  isAnyThingCanGet(): boolean {
    return (
      Object.values(this.data.items).some(kind => (kind?.freeTimes ?? 0) > 0) ||
      Game.tpl.getInfo(TplType.coincatAward).some(({ id }) => this.getGotState(id) === BoxState.Ready)
    )
  }
}
