/*
 * Lets the player browse the leader's looks, without changing the one that is worn. onOpen fills
 * the list for the leader's gender and selects the first entry. A change of selection arrives in
 * show, which marks the entry and draws its model, name and bonus; the arrows only move the list's
 * index.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { skinInUse, skinModel } from '../skins'
import type { SkinEntry } from './MasterAttrRoleCell'

/** All looks of the leader, and what each brings. */
export class MasterAttrRoleView extends UIView {
  list!: List<SkinEntry>
  model!: SpineEffect
  labName!: Label
  attrNode!: Node
  labAttr!: Label
  btnLeft!: Node
  btnRight!: Node
  btnClose!: Node

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.show, this)
  }

  override getActions(): ClickActions {
    return [
      [this.btnLeft, () => this.step(-1)],
      [this.btnRight, () => this.step(1)],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    // Sex 1 becomes gender 1, and any other value becomes 0.
    const gender = Game.data.player.sex === 1 ? 1 : 0
    // Undefined when no skin is in use.
    const used = skinInUse()?.id
    const skins = Game.tpl.getInfo(TplType.skin, null, { gender })
    this.list.datas = skins.map(it => ({ it, select: false, inUse: it.id === used }))
    this.list.selectAnew(0)
  }

  private step(by: number): void {
    const { selectIndex, datas } = this.list
    const next = selectIndex + by
    // The arrows don't wrap: with five looks they stop at 0 and 4. While nothing is selected, and
    // the index is negative, they do nothing.
    if (selectIndex >= 0 && next >= 0 && next < datas.length) this.list.selectIndex = next
  }

  private show(index: number): void {
    const chosen = this.list.datas[index]
    // An index without an entry is ignored, and so is the look already on show, which needs no
    // redrawing.
    if (!chosen || chosen.select) return
    // The marks are kept in the entries and not in the cells, so the list has to be refreshed
    // afterwards.
    for (const entry of this.list.datas) entry.select = entry === chosen
    this.list.refresh()
    const { it } = chosen
    this.model.url = skinModel(it)
    this.labName.string = LangTool.getStr(it.name)
    const attrs = AttrTool.splitStr2Arr(it.attr)
    // A look without a bonus hides this part.
    this.attrNode.active = attrs.length > 0
    this.labAttr.string = LangTool.getStr('皮肤加成：{s0}', [AttrTool.toNameValueStrsArr(attrs, ' ', '+')])
  }
}
