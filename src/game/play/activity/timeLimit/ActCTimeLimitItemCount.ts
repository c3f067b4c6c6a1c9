/*
 * Shows the player's amount of the event's material, with a touch on the icon for details and a
 * button to the gifts. The amount follows each TimeLimitBaseRec message from load to destruction.
 * The icon and its item are set only by init, which the page has to call.
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { ActCTimeLimitGiftMan } from '../timeLimitGift/ActCTimeLimitGiftMan'

/** How much of the event's material the player has. */
export class ActCTimeLimitItemCount extends Component {
  icon!: NativeImg
  lab!: Label
  btnAdd!: Node
  /** Kept, as the page can outlive its activity. */
  private item: ItemData | null = null

  onLoad(): void {
    // Until init has run there is no item, and a touch does nothing.
    this.icon.node.on(TouchType.End, () => this.item && ItemTool.itemClick(this.item), this)
    this.btnAdd.on(TouchType.End, () => ActCTimeLimitGiftMan.getIns().open(), this)
    Game.msg.regMsg(MsgSrvActivity.TimeLimitBaseRec, this, this.refCount)
    this.refCount()
  }

  /**
   * Uses the same message, owner and method as the registration in onLoad, so that no call reaches
   * a destroyed label.
   */
  onDestroy(): void {
    Game.msg.unregMsg(MsgSrvActivity.TimeLimitBaseRec, this, this.refCount)
  }

  /** The material of this edition. */
  init(): void {
    this.item = ItemTool.getData({ type: ItemType.Prop, tid: Game.data.activity.timeLimit.row.item, num: 1 })
    this.icon.url = `img/icon/item${this.item.tpl.icon}S`
    this.refCount()
  }

  refCount(): void {
    // Without activity data the label shows the text for 0.
    this.lab.string = StrTool.num2Str(Game.data.activity.timeLimit.data?.materialsNum ?? 0)
  }
}
