import type { Label, Node, Toggle } from '#engine'
import { EquipData } from '#game/base/data/bag/items'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { feedEquip } from '#game/base/rules/strengthen'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemType, QualityType, WealthType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DoubleTap } from '../DoubleTap'
import { showIcon } from '../ItemTipView'
import { leftOf, pickedProps, pickWorth } from '../materials'
import { type EquipArgs, refTo } from './args'
import type { EquipLevelCell } from './EquipLevelCell'
import { type EquipMaterial, isEternal, materialsFor } from './materials'

const FULL = '已达到最高等级'

export class EquipLevelView extends UIView<EquipArgs> {
  close!: Node
  labName!: Label
  ctn!: Node
  labLevel!: SweepLight
  /** The level to come, with its arrow. */
  next!: Node
  labNext!: Label
  attrs!: AttrCell[]
  progress!: ProgressBar
  labProgress!: Label
  nodeMax!: Node
  nodeUnMax!: Node
  check!: Toggle
  list!: List<EquipMaterial>
  no!: Node
  cost!: CostCell
  quickSelect!: ScaleBtn
  quickCancel!: ScaleBtn
  sure!: ScaleBtn
  /** Where the picked materials lead. */
  tempLevel = 0
  tempExp = 0
  private args!: EquipArgs
  /** The experience of all that is picked. */
  private added = 0
  private readonly taps = new DoubleTap()

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.EquipLevelUp]: ({ equipUid }) => {
        if (equipUid === this.args?.equipData.uid) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.quickSelect, () => this.selectLevel()],
      [this.quickCancel, () => this.clear()],
      [this.sure, () => this.confirm()],
    ]
  }

  override onOpen(args: EquipArgs): void {
    this.args = args
    this.labName.string = `【${LangTool.getStr(args.equipData.tpl.name)}】`
    this.check.isChecked = true
    this.refresh()
    this.list.appearCell()
  }

  private refresh(): void {
    this.taps.answered()
    const { equipData } = this.args
    showIcon(equipData, this.ctn)
    this.labLevel.string = String(equipData.level ?? 0)
    const isMax = !HeroTool.getEquipLevelTpl(equipData.tid, (equipData.level ?? 0) + 1)
    this.nodeMax.active = isMax
    this.nodeUnMax.active = !isMax
    this.list.datas = materialsFor(equipData, {
      plusHandler: cell => this.plus(cell),
      minusHandler: cell => this.minus(cell),
    })
    this.no.active = !this.list.datas.length
    this.list.scrollTo(0)
    this.added = 0
    this.preview()
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  private preview(): void {
    const { added } = this
    const { equipData } = this.args
    const { level, exp, gold } = feedEquip(Game.tpl, equipData, added)
    this.tempLevel = level
    this.tempExp = exp
    const needed = HeroTool.getEquipLevelTpl(equipData.tid, level + 1)?.exp
    this.progress.progress = needed ? exp / needed : 1
    this.labProgress.string = needed ? `${exp}/${needed}` : 'max'
    this.cost.node.active = gold !== 0
    if (gold) this.cost.data = { type: ItemType.Wealth, tid: WealthType.W0, num: gold }
    this.quickCancel.node.active = this.next.active = added > 0
    this.labNext.string = `+${level}`
    this.showAttrs()
  }

  private showAttrs(): void {
    const { tid, level = 0, tpl } = this.args.equipData
    const [now, then] = [level, this.tempLevel].map(step =>
      AttrTool.splitStr2Dic(step ? HeroTool.getEquipLevelTpl(tid, step)?.attr : null),
    )
    const attrs = AttrTool.splitStr2Arr(tpl.attr)
    this.attrs.forEach((cell, index) => {
      const attr = attrs[index]
      cell.node.active = !!attr
      if (!attr) return
      const { type, value } = attr
      const next = this.added > 0 ? value + (then![type] ?? 0) : null
      cell.data = { type, value: value + (now![type] ?? 0), next }
    })
  }

  // ---- picking -------------------------------------------------------------------------------------

  private plus(cell: EquipLevelCell): void {
    const material = cell.data
    if (this.check.isChecked && isEternal(material)) this.say('[永恒]装备无法被选中消耗')
    else if (leftOf(material)) {
      if (this.nextLevel) this.pick(cell, 1)
      else this.say(FULL)
    }
  }

  private minus(cell: EquipLevelCell): void {
    if (cell.data.selectNum > 0) this.pick(cell, -1)
  }

  private pick(cell: EquipLevelCell, by: number): void {
    cell.data.selectNum += by
    this.added += by * cell.data.worth
    cell.updateNum()
    this.preview()
  }

  /** After the picked materials; null at the top. */
  private get nextLevel() {
    return HeroTool.getEquipLevelTpl(this.args.equipData.tid, this.tempLevel + 1)
  }

  /** Adds what one more level takes. */
  private selectLevel(): void {
    const { nextLevel: next } = this
    if (!next) {
      this.say(FULL)
      return
    }
    this.added += pickWorth(
      this.list.datas,
      (next.exp ?? 0) - this.tempExp,
      material => this.check.isChecked && isEternal(material),
    )
    this.showPicked()
  }

  private clear(): void {
    for (const material of this.list.datas) material.selectNum = 0
    this.added = 0
    this.showPicked()
  }

  private showPicked(): void {
    this.list.map(cell => (cell as EquipLevelCell).updateNum())
    this.preview()
  }

  private confirm(): void {
    const picked = this.list.datas.filter(({ selectNum }) => selectNum > 0)
    if (!picked.length) {
      this.say('请先选择强化材料')
      return
    }
    const equips = picked.flatMap(({ itemData }) => (itemData instanceof EquipData ? itemData : []))
    const items = pickedProps(picked)
    const send = () => {
      if (!this.taps.counts()) return
      Game.msg.sendSrv(MsgSrvHero.EquipLevelUpReq, {
        ...refTo(this.args),
        ...(equips.length && { equipCost: equips.map(({ uid }) => uid!) }),
        ...(items.length && { dogCost: { items } }),
      })
    }
    const precious = equips.some(({ tpl }) => tpl.quality >= QualityType.Q5)
    if (!precious) send()
    else
      Game.play.notice.showMsgBox({
        text: '当前选中材料有神话装备，是否确认？',
        notAgain: '装备强化-[神话]材料提醒',
        yesCallback: send,
      })
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
