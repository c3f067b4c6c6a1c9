/*
 * Shows one camp's crest and sends the requests to charge it or raise its level. `updateAll` is
 * the centre: it reads the crest and the row of its next step, and the other update methods draw
 * from these two. A row with `logo` is a level-up paid partly with heroes, one without is a
 * charge. Picks for a level-up are shared with the choosing window through `selectedData`. Nothing
 * changes on a click; the server's answer arrives through `celebrate`, which redraws everything.
 */
import type { Label, Node } from '#engine'
import type { FamilyCrest } from '#game/base/data/familyCrest/FamilyCrestData'
import type { FamilyCrestRow } from '#game/base/data/familyCrest/rows'
import { MsgSrvFamilyCrest } from '#game/base/msg/MsgDef'
import { crestHeld, crestStep } from '#game/base/rules/crest'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { Handler } from '#game/base/util/Handler'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { AttrAddMan } from '../../attr/AttrAddMan'
import { fittingHeroes, fittingProps, type Payer, pieces } from '../upStar/candidates'
import type { HeroCostCell } from '../upStar/HeroCostCell'
import { payments, written } from '../upStar/HeroCosts'
import { crestPrice, getNameAndColor } from './crestLook'
import { FamilyCrestChooseMan } from './FamilyCrestChooseMan'
import { FamilyCrestUpLvMan } from './FamilyCrestUpLvMan'
import type { CrestStep } from './messages'

const RULES = 750149

/** One crest at a time: what it gives, and what its next step costs. */
export class FamilyCrestView extends UIView<number> {
  close!: Node
  tip!: Node
  left!: Node
  right!: Node
  list!: Tab
  /** On the tabs. */
  dots!: Node[]
  attList!: FullList<Attr>
  icon!: NativeImg
  labName!: Label
  zhuhui!: SpineEffect
  baokai!: Node
  shengjilizi!: Node
  noteTo!: Node
  num!: Label
  pro!: ProgressBar
  noteCost!: FullList<Cost>
  btnNoteTo!: Node
  upLV!: Node
  upCost!: FullList<Cost>
  cost0!: HeroCostCell
  btnUpLV!: Node
  max!: Node
  /** The camp shown. */
  currentID = 1
  private data?: FamilyCrest
  /** Absent at the last level. */
  private tpl?: FamilyCrestRow

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: RULES, event })],
      [this.left, () => this.turn(-1)],
      [this.right, () => this.turn(1)],
      [this.btnNoteTo, () => Game.msg.sendSrv(MsgSrvFamilyCrest.FamilyCrestNoteToReq, { type: this.currentID })],
      [this.btnUpLV, () => this.btnUpLvFun()],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.selectCamp, this)
    this.cost0.clickHandler = new Handler(this.onAddClick, this)
  }

  override onOpen(camp: number | null): void {
    const { length } = this.crests
    // Tabs beyond the crests that the data holds are switched off.
    for (let index = 0; index < this.list.length; index++) this.list.activeCell(index, index < length)
    // Camps count from 1 and tabs from 0. `superSelect` tells no listener, so `selectCamp` is
    // called by hand afterwards.
    this.list.superSelect((camp ?? 1) - 1)
    this.selectCamp(this.list.selectIndex)
  }

  private get crests(): readonly FamilyCrest[] {
    return Game.data.familyCrestData.data.list ?? []
  }

  private selectCamp(index: number): void {
    this.currentID = index + 1
    this.updateAll()
  }

  /** From the last camp on to the first. */
  private turn(by: number): void {
    const { length } = this.crests
    // Adding the length keeps the remainder from going negative: with 6 crests, going left from 0
    // gives (0 - 1 + 6) % 6 = 5. Without crests nothing happens, as a remainder by 0 would be NaN.
    if (length) this.list.selectIndex = (this.list.selectIndex + by + length) % length
  }

  /**
   * Starts the shown crest afresh, so picks for another camp or for an earlier step are dropped.
   * `data` and `tpl` must be set before the methods below, which read them.
   */
  updateAll(): void {
    const { familyCrestData } = Game.data
    familyCrestData.selectedData = []
    this.data = familyCrestData.getItemByType(this.currentID)
    this.tpl = this.data && crestStep(Game.tpl, this.data)
    // A missing crest also has no next step, so it must not pass for one at its last level.
    this.max.active = !!this.data && !this.tpl
    this.updateAtt()
    this.updateIcon()
    this.updateCost()
    this.showDot()
  }

  private updateAtt(): void {
    this.attList.datas = Game.data.familyCrestData.getFamilyCrestAllAtt(this.currentID)
  }

  private updateIcon(): void {
    const { name, color } = getNameAndColor(this.currentID)
    // The level is shown one lower once no step is left: a level 5 with a next step reads 5,
    // without one it reads 4. A crest without data reads 0.
    const level = (this.data?.level ?? 1) - (this.tpl ? 0 : 1)
    this.icon.url = `img/hero/familyCrest/zuhui${this.currentID}`
    this.labName.string = `${name}Lv.${level}`
    this.labName.node.color = color
    this.zhuhui.init({ loop: true, defaultAnimation: `default${this.currentID}` })
    this.zhuhui.url = ''
    this.zhuhui.url = 'ui/hero/crest/zhuhui'
  }

  /**
   * Charge and level-up panels exclude each other, and both are hidden when there is no next step.
   */
  private updateCost(): void {
    const { tpl } = this
    this.noteTo.active = !!tpl && !tpl.logo
    this.upLV.active = !!tpl?.logo
    if (tpl?.logo) this.updateUpLv()
    else if (tpl) this.updateNoteTo(tpl)
  }

  private showDot(): void {
    // Dots go by the place in the list, while the check goes by the crest's own `type`.
    this.crests.forEach(({ type }, index) => {
      const dot = this.dots[index]
      if (dot) dot.active = HeroTool.canFamilyCrestBetter(type)
    })
  }

  private updateNoteTo(tpl: FamilyCrestRow): void {
    // Each charge done counts `noteTo` points. With 3 charges of 10 and an `ntMax` of 100, the
    // label reads 30/100 and the bar stands at 0.3; the fallback to 1 avoids a division by zero.
    const done = (this.data?.times ?? 0) * (tpl.noteTo ?? 0)
    this.pro.progress = done / (tpl.ntMax || 1)
    this.num.string = `${done}/${tpl.ntMax}`
    this.noteCost.datas = crestPrice(tpl).items
  }

  /** Also when the player comes back from choosing heroes. */
  updateUpLv(): void {
    // The choosing window calls this on closing, whatever step is shown by then, so anything but a
    // level-up is passed over.
    if (!this.tpl?.logo) return
    const { items, heroes } = crestPrice(this.tpl)
    const selectedNum = Game.data.familyCrestData.selectedData.length
    this.upCost.datas = items
    // A step that asks for no heroes gets an empty object, which replaces the cost of the crest
    // shown before.
    this.cost0.data = heroes ? { costStr: heroes.entry, costItem: heroes.item, selectedNum } : {}
  }

  private onAddClick(): void {
    const costItem = this.tpl && crestPrice(this.tpl).heroes?.item
    // Opens only if the step asks for heroes. The candidates are gathered at each click, so they
    // match what the player owns at that moment.
    if (costItem) FamilyCrestChooseMan.getIns().open({ data: getHeroDataList(costItem), costItem })
  }

  private btnUpLvFun(): void {
    const { tpl, data } = this
    if (!tpl || !data) return
    // A crest can be held back by the player's own level; then the needed level is shown and no
    // request goes out.
    const limit = crestHeld(Game.tpl, data, Game.data.player.level)
    if (limit) {
      Game.play.notice.showToast({ text: `主角等级等级达到${limit.nextLv}级可继续升级` })
      return
    }
    const picked: Payer[] = Game.data.familyCrestData.selectedData.map(({ heroData }) => heroData)
    const entry = crestPrice(tpl).heroes?.entry
    // The picks are split by how they are paid: heroes go as `uidList` inside the written hero
    // entry, props as `items` under `dogCost`. Without a hero entry, `options` stays empty.
    const { uidList, items } = payments(picked)
    const options = entry ? [{ ...written(entry), uidList }] : []
    Game.msg.sendSrv(MsgSrvFamilyCrest.FamilyCrestUpLvReq, {
      type: this.currentID,
      cs: { options },
      dogCost: { items },
    })
  }

  /** A charge or a level-up came through. */
  celebrate(step: CrestStep): void {
    // The crest has already moved on in the data, so the row of the finished step is found by the
    // old level. Both kinds of step show their gained attributes, but only a level-up opens the
    // larger window at the end.
    const passed = crestStep(Game.tpl, { type: step.type, level: step.oldLevel })
    AttrAddMan.getIns().open({ attrs: AttrTool.splitStr2Arr(passed?.upAtt as string) })
    // Also empties the selection, so heroes just spent are no longer counted as picked.
    this.updateAll()
    this.updateLvUpSp()
    if (passed?.logo) FamilyCrestUpLvMan.getIns().open(step)
  }

  private updateLvUpSp(): void {
    UITool.showSpineEffect(this.baokai, 'ui/hero/crest/baokai', false)
    UITool.showSpineEffect(this.shengjilizi, 'ui/hero/crest/shengjilizi', false)
  }
}

/** Who may help with a step: props first, then heroes that nothing holds. */
function getHeroDataList(cost: Parameters<typeof fittingHeroes>[0]): Payer[] {
  // Locked heroes are left out here, before the choosing window sees them. Each prop is spread
  // into its pieces, so that one tick stands for one piece.
  const heroes = fittingHeroes(cost).filter(hero => !HeroTool.checkLock(hero))
  return [...fittingProps(cost).flatMap(prop => pieces(prop)), ...heroes]
}
