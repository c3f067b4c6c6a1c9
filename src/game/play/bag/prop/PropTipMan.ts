/*
 * Decides which window or request a prop leads to. Opening picks one of three tips; using goes
 * through useProp, which chooses by template and type between a choice window, a count window and
 * direct use. Direct use passes usePropCheck, which may ask about a decoration first, and ends in
 * usePropReq, where the use message is built. Badge boxes that need no choice send a request of
 * their own.
 */
import type { PropData } from '#game/base/data/bag/items'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { SERIAL_PACK } from '#game/base/rules/packs'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { ItemType, PropType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { GameAction } from '#game/play/common/GameAction'
import { GetWayMan } from '../getWay/GetWayMan'
import { decorationOf } from './decorations'
import { PropBadgeZxMan } from './PropBadgeZxMan'
import { PropBatchUseMan } from './PropBatchUseMan'
import { PropEquiptZxMan } from './PropEquiptZxMan'
import { PropGiftZxMan } from './PropGiftZxMan'
import { PropTip100063Man } from './PropTip100063Man'
import { PropTip103411Man } from './PropTip103411Man'
import type { PropTipView } from './PropTipView'

export interface PropTipParam {
  propData: PropData
  /** 1: opened from the bag, where the prop can be used and sold. */
  from?: number
}

/** What the player chose from a pack. */
export interface Choice {
  /** Places in the pack's list; for a fragment, the chosen hero's template. */
  indexes: number[]
}

/** Tells about props, and knows what using one means. */
export class PropTipMan extends SingleUIMan<PropTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/PropTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  /** Some props have a tip of their own. */
  override open(param: PropTipParam): void {
    const { tid } = param.propData
    if (tid === SERIAL_PACK) PropTip103411Man.getIns().open(param)
    else if (Game.tpl.getInfo(TplType.PropHaloTip, tid)) PropTip100063Man.getIns().open(param)
    else super.open(param)
  }

  /**
   * The type tests come before the batch test, so a stack of chosen gifts opens the choice window
   * and not the count window. A batch prop with num 5 opens the count window; with num 1, or no
   * num, one is used directly.
   */
  useProp(prop: PropData): void {
    const { canUse, type, batchUse, useWay, getWay } = prop.tpl
    // A prop that can't be used leads elsewhere, and useWay wins over getWay. With several ways in
    // useWay nothing opens, and getWay isn't tried either.
    if (!canUse) {
      if (isSet(useWay)) this.goWhereUsed(String(useWay))
      else if (isSet(getWay)) GetWayMan.getIns().open(prop)
    } else if (type === PropType.ChosenGift) PropGiftZxMan.getIns().open({ propData: prop })
    else if (type === PropType.EquipBox) PropEquiptZxMan.getIns().open({ propData: prop })
    else if (type === PropType.BadgeBox) this.openBadgeBox(prop)
    else if (batchUse && (prop.num ?? 0) > 1) PropBatchUseMan.getIns().open({ propData: prop })
    else this.usePropCheck(prop, 1)
  }

  /** Several ways leave the choice to the player. */
  private goWhereUsed(useWay: string): void {
    if (!useWay.includes('#')) GameAction.do(Game.tpl.getInfo(TplType.UseWay, useWay)?.actId)
  }

  /**
   * A box marked random needs no choice from the player, so its request goes out at once; a box
   * without a row opens the window.
   */
  private openBadgeBox(prop: PropData): void {
    const box = Game.tpl.getInfo(TplType.BadgeCustom, prop.tid)
    if (box?.random) this.sendSrv(MsgSrvBag.PropBadgeZxReq, { tid: prop.tid })
    else PropBadgeZxMan.getIns().open({ propData: prop })
  }

  /** Asks first when the player has for good what the prop would give. */
  usePropCheck(prop: PropData, num: number, extra: Choice | null = null): void {
    if (prop.tpl.type !== PropType.Decoration) {
      this.usePropReq(prop, num, extra)
      return
    }
    const decoration = decorationOf(prop)
    // Without a known decoration nothing is sent, so the prop isn't used up.
    if (!decoration) return
    if (!decoration.owned) this.usePropReq(prop, num)
    else
      Game.play.notice.showMsgBox({
        text: decoration.question,
        params: [{ type: 0, data: decoration.returned }],
        type: 1,
        // The request waits for the player's yes and uses the num given when the question was
        // asked.
        yesCallback: () => this.usePropReq(prop, num),
      })
  }

  /**
   * The message depends on the type: a chosen gift sends its tid with the chosen indexes, an empty
   * list if there was no choice; a decoration is named by uid, any other prop by tid.
   */
  usePropReq({ tpl, uid, tid }: PropData, num: number, extra: Choice | null = null): void {
    if (tpl.type === PropType.ChosenGift)
      this.sendSrv(MsgSrvBag.ItemZXUseReq, { tid, indexes: extra?.indexes ?? [], num })
    else if (tpl.type === PropType.Decoration) this.sendSrv(MsgSrvBag.ItemUseReq, { type: ItemType.Prop, uid, num })
    else this.sendSrv(MsgSrvBag.ItemUseReq, { type: ItemType.Prop, tid, num })
  }
}
