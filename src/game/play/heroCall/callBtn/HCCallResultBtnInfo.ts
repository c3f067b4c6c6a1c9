/*
 * Repeats the saved call: `show` takes row, type and function id from `callReqSave` and ignores
 * the arguments that the base class passes. The pool is known only then, so offers, free calls and
 * permission are worked out from these values, where the other buttons have them fixed by their
 * class. A press runs `beforeCall` before anything else, even while the lock holds.
 */
import type { RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { CallPrice } from '#game/base/data/heroCall/rows'
import { SHORT_ON_DARK } from '#game/base/util/cell/costs'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { HCBaseCallBtnInfo } from './HCBaseCallBtnInfo'
import { diamondsLeft } from './pools'
import { isUpCall, type Offers, offersOf } from './prices'

/** Makes the last call once more, whatever it was. */
export class HCCallResultBtnInfo extends HCBaseCallBtnInfo {
  /** "owned/needed". */
  costR!: RichText
  /** Runs at each press, also when no call follows. */
  beforeCall: (() => void) | null = null

  override heroCall(): void {
    this.beforeCall?.()
    super.heroCall()
  }

  override show(): void {
    const { callReqSave } = Game.data.heroCallData
    super.show(callReqSave?.callbase, callReqSave?.callType, callReqSave?.funcId)
  }

  /**
   * Looks up the pool at each use, because `funcId` and the type are still null when the button is
   * constructed.
   */
  protected override readonly offers: Offers = (row: CallPrice) => offersOf(this.funcId!, this.heroCallType!)(row)

  private get isUp(): boolean {
    return isUpCall(this.funcId)
  }

  protected override isFree(): boolean {
    const { heroUp } = Game.data.heroCallData
    if (!this.isUp) return super.isFree()
    return !!heroUp.getActivity(this.funcId!) && heroUp.getFreeTimes(this.funcId!, this.heroCallType!) > 0
  }

  protected override mayCall(): boolean {
    if (!this.isUp) return true
    if (!Game.data.heroCallData.heroUp.getActivity(this.funcId!)) return false
    return !this.isCostWithDia || diamondsLeft(this.funcId!, this.heroCallBase!)
  }

  protected override showCostInfo(price: ItemRecord, have: number): void {
    super.showCostInfo(price, have)
    const color = have >= price.num! ? '#FFFFFF' : SHORT_ON_DARK
    // Replaces the bare price that the base class has just written. With 3 owned and 10 needed it
    // reads 3/10, with the 3 in the colour for too little.
    this.writeCost(`<color=${color}>${StrTool.num2Str(have)}</c>/${price.num}`)
  }

  protected override writeCost(text: string): void {
    this.costR.string = text
  }
}
