/*
 * Sums the atlas attributes and, when opened with a member to activate, shows their values before
 * and after. The member's attrUp is merged into the sum first and then subtracted to get the old
 * value, so attributes that only this member brings are listed as well. Activation goes to the
 * server, and the window closes once TujianYokeActiveRec arrives.
 */
import type { Label, Node } from '#engine'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

/** A member to activate; without one the window only shows the sums. */
export type YokePreview = { tid: number; protoId: string } | null

export interface BondAttr {
  type: number
  /** Before the member joins; absent where nobody is about to. */
  old?: number
  value: number
}

export class TujianAttrShowView extends UIView<YokePreview> {
  title!: Label
  list!: FullList<BondAttr>
  foot!: Node
  btnActive!: Node
  private preview: YokePreview = null

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.TujianYokeActiveRec]: () => this.emitClose() }
  }

  override getActions(): ClickActions {
    return [[this.btnActive, () => this.activate()]]
  }

  override onOpen(args: YokePreview): void {
    // Arguments without a protoId count as no preview, which hides the foot and leaves old
    // undefined.
    this.preview = args?.protoId ? args : null
    this.title.string = this.preview ? '食灵激活' : '图鉴属性'
    this.foot.active = !!this.preview
    const more = this.preview ? String(Game.tpl.getInfo(TplType.TujianYoke, this.preview.tid)?.attrUp) : ''
    const sum: AttrDic = {}
    for (const text of [...Game.data.tujianData.getTujianTotalAttr(), more]) AttrTool.mergeStr2Dic(sum, text)
    const delta = AttrTool.splitStr2Dic(more)
    // If the sum is 120 and the member brings 20 of it, old is 100; for a type that the member
    // doesn't raise, old equals value.
    this.list.datas = AttrTool.attrDic2Arr(sum).map(({ type, value }) => ({
      type,
      value,
      old: this.preview ? value - (delta[type] ?? 0) : undefined,
    }))
  }

  private activate(): void {
    // The preview itself is the request body, so its tid and protoId go out just as the window
    // received them.
    if (this.preview) Game.msg.sendSrv(MsgSrvHero.TujianYokeActiveReq, this.preview)
  }
}

export class TujianAttrCell extends ListCell<BondAttr> {
  icon!: NativeImg
  labName!: Label
  labOld!: Label
  arrow!: Node
  labValue!: Label

  override updateData(): void {
    const { type, old, value } = this.data
    this.icon.url = AttrTool.getTypeSpriteFrame(type)
    this.labName.string = AttrTool.getTypeStr(type)
    // The test is for undefined because an old value of 0 is real: it belongs to an attribute that
    // only the new member brings.
    this.labOld.node.active = this.arrow.active = old !== undefined
    this.labOld.string = String(old ?? '')
    this.labValue.string = String(value)
  }
}
