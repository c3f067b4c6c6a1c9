import type { AssetRef } from '#engine'
import { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { OfferMan } from '../store/OfferMan'
import type { FgParam, FgView } from './FgView'

/** When a gift opens its window by itself. */
const Pop = { Open: 1, Close: 2 } as const

/** Gifts that are there for a short time. New ones show themselves. */
export class FgMan extends OfferMan<FgView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'flashGift/flashGift', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  /** A gift that is over by now opens nothing. */
  override checkOpen(_param?: FgParam): boolean {
    return Game.data.flashGift.getOpenedGiftIds().length > 0
  }

  override getHandlers(): MsgHandlers {
    const { flashGift } = Game.data
    return {
      [MsgSrvFlashGift.FlashGiftInfoRec]: body => flashGift.init(body),
      [MsgSrvFlashGift.FlashGiftAddRec]: ({ tid }) => flashGift.addPop(tid),
      [UIEventType.UIManOpen]: () => this.offerWhenFree(() => this.popNext(Pop.Open)),
      [UIEventType.UIManClose]: () => this.offerWhenFree(() => this.popNext(Pop.Close)),
    }
  }

  /** What the gifts hold. */
  override getNeeds(): AssetRef[] {
    const { flashGift } = Game.data
    const items = flashGift.getOpenedGiftIds().flatMap(tid => ItemTool.toDatas(flashGift.getGiftTpl(tid)?.reward))
    return items.flatMap(({ tpl }) => NativeImg.needs({ url: `img/icon/item${tpl.icon}` }))
  }

  private popNext(when: number): void {
    const { flashGift } = Game.data
    const tid = flashGift.getPop()
    if (tid === null) return
    const row = Game.tpl.getInfo(TplType.flashGift, tid)
    if (!row) flashGift.removePop(tid)
    else if (row.pop === when) this.popGift(tid)
  }

  /** The others that wait stand beside it in the window, and needn't open it again. */
  private popGift(tid: number): void {
    const { flashGift } = Game.data
    flashGift.removePop(tid)
    const there = flashGift.getOpenedGiftIds()
    if (!there.includes(tid)) return
    for (const id of there) flashGift.removePop(id)
    this.open({ tid })
  }
}
