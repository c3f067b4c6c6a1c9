/*
 * Shows the leader's grade, level, power and attributes, and either the price of the next grade
 * with its button or the reason why it must wait. refresh redraws everything from the player data:
 * on opening, when grade or level changes, and when an item of the price does. The upgrade button
 * only sends a request, so the page itself changes when such a message comes in.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliMasterLu, MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { AttrType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { MasterAttrDetailMan } from './MasterAttrDetailMan'
import { MasterAttrRoleMan } from './MasterAttrRoleMan'

const HELP = 750028

/** The leader's grade, level and attributes, and the way to the next grade. */
export class MasterAttrView extends TabPanelView {
  tipBtn!: Node
  showAttrBtn!: Node
  upgradeBtn!: Node
  roleBtn!: Node
  btnMasterLu!: Node
  labTitle!: Label
  labLevel!: Label
  /** The highest level of the grade. */
  labCap!: Label
  labCP!: Label
  cost!: CostCell
  /** Says which level the next grade waits for, or that there is none. */
  labWait!: Label
  attrs!: AttrCell[]
  /** Turns under the leader's next step. */
  wheel!: Node
  /**
   * The cost of the next grade as the table writes it, or empty while the leader can't advance.
   * refresh sets it, and the item handler compares changes with it.
   */
  private price = ''

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.GradeChange]: () => this.refresh(),
      [MsgCliPlayer.LevelChange]: () => this.refresh(),
      [MsgCliBag.ItemChangeNum]: change => {
        // Other items don't affect this page, so their changes cause no redraw.
        if (ItemTool.checkItemChange(this.price, change)) this.refresh()
      },
      // Progress on that road touches nothing but its button, so a full refresh isn't needed.
      [MsgCliMasterLu.DataChange]: () => this.showRoad(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.tipBtn, () => Game.play.notice.showTip({ text: HELP })],
      [this.showAttrBtn, () => MasterAttrDetailMan.getIns().open()],
      [this.upgradeBtn, () => Game.msg.sendSrv(MsgSrvPlayer.UpgradeReq)],
      [this.roleBtn, () => MasterAttrRoleMan.getIns().open()],
      [this.btnMasterLu, () => Game.play.masterLu.open()],
    ]
  }

  override onOpen(): void {
    this.refresh()
  }

  update(): void {
    // One step for each call, so the speed depends on how often update runs.
    this.wheel.angle += 1
  }

  private refresh(): void {
    const { level, grade, masterAttr, masterCp } = Game.data.player
    // At the highest grade `next` is missing, and the checks below rely on that.
    const [now, next] = [grade, grade + 1].map(id => Game.tpl.getInfo(TplType.MasterGrade, id))
    this.labTitle.string = LangTool.getStr(now?.name)
    this.labLevel.string = String(level)
    this.labCap.node.active = !!now
    this.labCap.string = `/${now?.nextLV}`
    // If the next grade needs level 30, level 29 waits and level 30 is ready. A row without
    // `needLv` is ready at any level.
    const ready = !!now && !!next && level >= (next.needLv ?? 0)
    this.upgradeBtn.active = this.cost.node.active = ready
    // The waiting text takes turns with button and price: one of the two is shown, never both.
    this.labWait.node.active = !ready
    this.labWait.string = next ? LangTool.getStr('{s0}级可进阶', [next.needLv]) : '已是最高一阶'
    this.price = ready ? String(next.cost ?? '') : ''
    const [first] = ItemTool.splitStr2Arr(this.price)
    // Only the first item of the price is drawn. While the price is empty the cell keeps its old
    // data, but it is hidden then.
    if (first) this.cost.data = first
    const attrs = AttrTool.attrDic2Arr(masterAttr ?? {})
    // Cells and attributes are matched by position. A cell without an attribute is hidden, and one
    // whose type lies above A4 is filled but hidden too.
    this.attrs.forEach((cell, i) => {
      const attr = attrs[i]
      cell.node.active = !!attr && attr.type <= AttrType.A4
      if (attr) cell.data = attr
    })
    this.labCP.string = String(masterCp)
    // DataChange reports later changes only, so the button needs its first state from here.
    this.showRoad()
  }

  private showRoad(): void {
    this.btnMasterLu.active = !Game.play.masterLu.isOver
  }
}
