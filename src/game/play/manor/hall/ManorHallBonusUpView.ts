/*
 * Shows for one building what it makes, how high its bonus is and which ways lead to more, with a
 * tab for each building. `id` is the shared state: `onOpen` and a change of tab set it, and
 * `updateAll` paints everything from it. `tabList` translates between a tab's place and a
 * building's id, so it must be filled before a tab is chosen or checked.
 */
import type { Label, Node, RichText } from '#engine'
import { ManorBuildingId, ManorTaskType } from '#game/base/data/manor/ManorEnum'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { getCeilingTime, outputOf, percent } from '../texts'
import { type BonusLine, bonusLines, good } from './bonusLines'

/** Where a building's bonus comes from, and how to raise it. */
export class ManorHallBonusUpView extends UIView<number> {
  /** The shown building. */
  id = 0
  /** The buildings in the order of their tabs: opened ones first. */
  tabList: number[] = []
  tab!: Tab
  /** Those of the unchosen looks, then those of the chosen ones. */
  tabNames!: Label[]
  tabDots!: Node[]
  list!: List<BonusLine>
  output!: RichText
  total!: RichText
  btnGet!: Node
  btnClose!: Node

  /**
   * Runs once for the view, so the listeners look into `tabList` and `id` at the time of the
   * event, not now.
   */
  override onInit(): void {
    this.tab.checkHandler = new Handler((index: number) => this.mayLook(index))
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      this.id = this.tabList[index]!
      this.updateAll()
      this.list.scrollTo(0)
    })
  }

  /**
   * `id` comes first because `mayLook` lets an unbuilt building through only if it is the shown
   * one. The closing `updateAll` paints the window without relying on a change event from the tab.
   */
  override onOpen(id: number): void {
    this.id = id
    this.updateTabs()
    this.tab.superSelect(-1)
    this.tab.selectIndex = this.tabList.indexOf(id)
    this.updateAll()
  }

  /**
   * No record means `No`; a record means `Has` or `NoHas` by its `enabled`. `updateTabs` sorts by
   * these numbers, so the values of the enum decide the order of the tabs.
   */
  private groupOf(id: number): number {
    const record = Game.data.manorData.getDataById(id)
    if (!record) return ManorTaskType.No
    return record.enabled ? ManorTaskType.Has : ManorTaskType.NoHas
  }

  /**
   * Takes `maxType` ids in a row from the Lounge, sorts them by group and, within a group, by id.
   */
  private updateTabs(): void {
    const { maxType } = Game.data.manorData
    const ids = Array.from({ length: maxType }, (_, index) => ManorBuildingId.Lounge + index)
    this.tabList = ids.sort((a, b) => this.groupOf(a) - this.groupOf(b) || a - b)
    // The labels cover the tabs twice, once for each look, and the remainder folds the second half
    // onto the first. With a `maxType` of 10, label 3 and label 13 both name `tabList[3]`.
    for (const [index, label] of this.tabNames.entries())
      label.string = LangTool.getStr(Game.tpl.getInfo(TplType.ManorBuilding, this.tabList[index % maxType]!)!.name)
  }

  /**
   * An opened building may always be looked at. One with a record that isn't enabled is refused
   * even when it is the shown one; each kind of refusal has its own toast.
   */
  private mayLook(index: number): boolean {
    const building = this.tabList[index]!
    const group = this.groupOf(building)
    // Whoever stands in a building may see what raises it, also where nobody can serve.
    if (group === ManorTaskType.Has || (group === ManorTaskType.No && building === this.id)) return true
    Game.play.notice.showToast({ text: group === ManorTaskType.NoHas ? '此功能暂未开启' : '功能正在开发中' })
    return false
  }

  /**
   * Expects `tabList` to be filled, as the dots are placed by tab but looked up by building id.
   */
  updateAll(): void {
    const { id } = this
    const { manorData } = Game.data
    for (const [index, building] of this.tabList.entries())
      this.tabDots[index]!.active = !!manorData.HallDotList?.[building]
    this.list.datas = bonusLines(id)
    const name = LangTool.getStr(ItemTool.getItemName(manorData.getResourcesById(id)))
    const { base, extra } = outputOf(id)
    const place = this.isStored ? '（庄园仓库）收益:' : '（主线关卡挂机）产出:'
    // Without an extra the base itself is highlighted. A base of 100 with an extra of 20 reads
    // 100+20, and only the 20 is highlighted.
    const amount = extra ? `${base}+${good(extra)}` : good(base)
    this.output.string = `${name}${place}${amount}/m<color=#B2A288>${getCeilingTime()}</c>`
    const [bonus, most] = [manorData.getAllBonusById(id), manorData.getMaxBonusById(id)].map(percent)
    this.total.string = `额外${name}产出加成:${good(bonus!)}(Max+${most})`
  }

  /**
   * Decides both the wording in `updateAll` and the target in `goAndGet`, so the text and the
   * button agree on where the output waits.
   */
  private get isStored(): boolean {
    return !!Game.tpl.getInfo(TplType.ManorBuilding, this.id)!.isAcc
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnGet, () => this.goAndGet()],
    ]
  }

  /** The output waits in the warehouse on the map, or with the main story. */
  private goAndGet(): void {
    MusicTool.playSound(soundType.btn_base)
    if (this.isStored) Game.play.manor.open()
    else Game.play.zhuXian.open()
  }
}
