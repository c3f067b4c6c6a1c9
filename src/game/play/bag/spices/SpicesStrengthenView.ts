import type { Label, Node } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { SpicesData } from '#game/base/data/bag/SpicesData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { feedSpice, spiceWorth } from '#game/base/rules/spices'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../ItemTipView'
import { MaterialCell } from '../MaterialCell'
import { leftOf, type Material, pickedProps, pickWorth } from '../materials'
import { refTo, type SpiceArgs } from './args'
import { baseAttrs } from './attributes'
import type { SpicesAttrLine } from './SpicesAttrLine'
import { SpicesReturnMan } from './SpicesReturnMan'

const HELP = 750123
const FULL = '已满级，不可添加，再加就浪费了'
/** The player is asked before a spice of that quality is eaten. */
const PRECIOUS = 3

export interface SpiceMaterial extends Material {
  itemData: PropData | SpicesData
  more(cell: SpicesStrengthenCell): void
  less(cell: SpicesStrengthenCell): void
}

export class SpicesStrengthenCell extends MaterialCell<SpiceMaterial> {
  protected more(): void {
    this.data.more(this)
  }

  protected putBack(): void {
    this.data.less(this)
  }
}

export class SpicesStrengthenView extends UIView<SpiceArgs> {
  close!: Node
  tip!: Node
  ctn!: Node
  labName!: Label
  lv!: Label
  numbers!: Label
  pre!: ProgressBar
  old!: SpicesAttrLine[]
  new!: SpicesAttrLine[]
  /** All that is gone at the top level. */
  growing!: Node
  /** Says so. */
  grown!: Node
  list!: List<SpiceMaterial>
  no!: Node
  btnCancel!: Node
  btnAKey!: Node
  btnUp!: Node
  private args!: SpiceArgs
  /** The experience of all that is picked, and where it leads. */
  private added = 0
  private fed!: ReturnType<typeof feedSpice>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.SpicesLvUp]: ({ spicesData }) => {
        if (spicesData.uid === this.args?.spicesData.uid) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnCancel, () => this.clear()],
      [this.btnAKey, () => this.pickLevel()],
      [this.btnUp, () => this.confirm()],
    ]
  }

  override onOpen(args: SpiceArgs): void {
    this.args = args
    this.labName.string = LangTool.getStr(args.spicesData.name)
    this.refresh()
  }

  private refresh(): void {
    showIcon(this.args.spicesData, this.ctn)
    this.added = 0
    this.preview()
    this.growing.active = !this.fed.top
    this.grown.active = this.fed.top
    this.list.datas = this.fed.top ? [] : this.materials()
    this.list.scrollTo(0)
    this.no.active = !this.list.datas.length
  }

  /** Props, then spices from the smallest meal on. */
  private materials(): SpiceMaterial[] {
    const { prop, spices } = Game.data.bag
    const entry = (itemData: SpiceMaterial['itemData'], worth: number): SpiceMaterial => ({
      itemData,
      worth,
      selectNum: 0,
      more: cell => this.more(cell),
      less: cell => this.pick(cell, -1),
    })
    const props = prop.list.flatMap(item => {
      const row = Game.tpl.getInfo(TplType.SpicesLevelProp, item.tid)
      return row ? entry(item, row.exp) : []
    })
    const others = spices.list
      .filter(({ uid }) => uid !== this.args.spicesData.uid)
      .sort((a, b) => (a.tpl.exp ?? 0) - (b.tpl.exp ?? 0))
    return [...props, ...others.map(spice => entry(spice, spiceWorth(Game.tpl, spice)))]
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  private preview(): void {
    const { spicesData } = this.args
    const { level, rest, needed } = (this.fed = feedSpice(Game.tpl, spicesData, this.added))
    this.lv.string = `LV.${level}`
    this.numbers.string = needed === undefined ? 'Max' : `${rest}/${needed}`
    this.pre.progress = needed === undefined ? 1 : rest / needed
    this.btnCancel.active = this.added > 0
    this.showAttrs(this.old, spicesData.level ?? 0, false)
    this.showAttrs(this.new, level, level > (spicesData.level ?? 0))
  }

  private showAttrs(lines: readonly SpicesAttrLine[], level: number, raised: boolean): void {
    const attrs = baseAttrs(this.args.spicesData.tid, level)
    lines.forEach((line, index) => {
      const attr = attrs[index]
      line.node.active = !!attr
      if (attr) line.data = { attr, raised }
    })
  }

  // ---- picking -------------------------------------------------------------------------------------

  private more(cell: SpicesStrengthenCell): void {
    if (this.fed.top) this.say(FULL)
    else if (leftOf(cell.data)) this.pick(cell, 1)
  }

  private pick(cell: SpicesStrengthenCell, by: number): void {
    cell.data.selectNum += by
    this.added += by * cell.data.worth
    cell.updateNum()
    this.preview()
  }

  /** Adds what one more level takes. */
  private pickLevel(): void {
    const { needed, rest } = this.fed
    if (!this.list.datas.length) this.say('背包为空')
    else if (needed === undefined) this.say(FULL)
    else {
      this.added += pickWorth(this.list.datas, needed - rest)
      this.showPicked()
    }
  }

  private clear(): void {
    for (const material of this.list.datas) material.selectNum = 0
    this.added = 0
    this.showPicked()
  }

  private showPicked(): void {
    this.list.map(cell => (cell as SpicesStrengthenCell).updateNum())
    this.preview()
  }

  private confirm(): void {
    const data = this.list.datas.filter(({ selectNum }) => selectNum > 0)
    const spices = data.flatMap(({ itemData }) => (itemData instanceof SpicesData ? itemData : []))
    const { top, rest } = this.fed
    const send = () => this.devour(data, spices)
    if (!data.length) this.say('未选中任何升级材料')
    else if (top && rest > 0)
      SpicesReturnMan.getIns().open({ exp: rest, spicesData: this.args.spicesData, data, cell: send })
    else if (spices.some(({ tpl }) => tpl.quality >= PRECIOUS))
      Game.play.notice.showMsgBox({
        text: '吞噬的材料中包含幽级及以上品质的香料，是否继续？',
        yesText: '继续',
        yesDelay: 3,
        notAgain: '香料升级',
        yesCallback: send,
      })
    else send()
  }

  private devour(data: readonly SpiceMaterial[], spices: readonly SpicesData[]): void {
    Game.msg.sendSrv(MsgSrvHero.SpicesLevelUpReq, {
      costUids: spices.map(({ uid }) => uid!),
      consume: { items: pickedProps(data) },
      ...refTo(this.args),
    })
    // A second tap doesn't feed the same again.
    this.clear()
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
