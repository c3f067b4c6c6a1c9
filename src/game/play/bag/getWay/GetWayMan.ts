import type { ItemData } from '#game/base/data/bag/ItemData'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayFastMan } from './GetWayFastMan'
import type { GetWayView } from './GetWayView'
import { quickRowOf } from './quickSources'

export interface ShortageOptions {
  /** Called when the player goes to the store, so that a window can get out of the way. */
  onClickJump?: () => void
}

/** Diamonds and their shards are sold in the store, each on a page of its own. */
const soldInStore: Readonly<Record<number, { text: string; notAgain: string; toTab: number }>> = {
  [WealthType.W1]: {
    text: '<color=#8B8B8B>碎钻{s0}不足，是否前往兑换</c>',
    notAgain: '来源面板.碎钻不足提示',
    toTab: 3,
  },
  [WealthType.W88]: {
    text: '<color=#8B8B8B>钻石{s0}不足，是否前往充值</c>',
    notAgain: '来源面板.钻石不足提示',
    toTab: 0,
  },
}

/** Where an item comes from. */
export class GetWayMan extends SingleUIMan<GetWayView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/GetWay', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override open(item: ItemData): void {
    if (quickRowOf(item)) GetWayFastMan.getIns().open(item)
    else super.open(item)
  }

  /** For whoever lacks something; `num` is the amount needed. */
  toGetWay(item: ItemData, { onClickJump }: ShortageOptions = {}): void {
    const sold = item.type === ItemType.Wealth ? soldInStore[item.tid] : undefined
    if (!sold) {
      this.open(item)
      return
    }
    const { text, notAgain, toTab } = sold
    Game.play.notice.showMsgBox({
      text: LangTool.getStr(text, ['param0']),
      params: [{ type: 0, data: item }],
      type: 1,
      notAgain,
      yesCallback: () => {
        Game.play.store.open({ toTab })
        onClickJump?.()
      },
    })
  }
}
