/*
 * Lists the player's heroes through a filter, shows how full the bag is and offers to expand it.
 * Changes to heroes arrive as client messages and rebuild the list from the bag, so the view keeps
 * no copy of its own beyond what the list displays. A click leads to the screen where the heroes
 * can be developed.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliHero, MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HeroFilter } from './filter/HeroFilter'
import type { HeroBagItem } from './HeroBagCell'
import { HeroDevelopMan } from './HeroDevelopMan'
import { byTeamThenStar, passesFilter } from './heroOrder'

/** What more room costs: the first price, its rise, expansions at one price, places in each. */
const Param = { price: 421, rise: 422, steps: 424, places: 425 } as const
/**
 * Global values are looked up at each use and turned into numbers here.
 */
const param = (id: number) => Number(Game.tpl.getGlobal(id))

/** Every hero that the player owns. */
export class HeroBagView extends TabPanelView {
  labCount!: Label
  btnExpand!: Node
  list!: List<HeroBagItem>
  empty!: Node
  filter!: HeroFilter

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return {
      [MsgCliBag.ItemInit]: refresh,
      [MsgCliBag.ItemAddNew]: refresh,
      [MsgCliBag.ItemDel]: refresh,
      // More room changes no hero, so the list isn't rebuilt.
      [MsgCliBag.KuoRong]: () => this.showCount(),
      [MsgCliHero.BaseChange]: refresh,
      [MsgCliHero.Transfer]: refresh,
      [MsgCliHero.TalentGridUnlock]: refresh,
      [MsgCliHero.TalentUpdate]: refresh,
      [MsgCliHero.FamilyCrestChange]: refresh,
    }
  }

  override getActions(): ClickActions {
    return [[this.btnExpand, () => this.askExpand()]]
  }

  override onInit(): void {
    this.filter.selectHandler = new Handler(() => this.refresh())
    this.list.node.on(UIEventType.UICellClick, this.onHeroClick, this)
  }

  override onOpen(): void {
    this.showCount()
    this.filter.reset()
    this.list.scrollTo(0)
    this.list.appearCell(0.02)
  }

  private refresh(): void {
    const { job, damage, camp } = this.filter
    const items = Game.data.bag.hero.list
      .filter(hero => passesFilter(hero, job, damage, camp))
      .map(hero => ({ team: Game.data.position.getHeroPosNum(hero.uid!, FuncId.ZhuXian), hero }))
    // Judged after filtering, so the sign also appears when the player has heroes but none fits
    // the filter.
    this.empty.active = !items.length
    // Sorting works in place, but on the new array that `filter` and `map` made, so the bag's own
    // order stays untouched.
    this.list.datas = items.sort(byTeamThenStar)
  }

  private showCount(): void {
    const { list, capacity } = Game.data.bag.hero
    this.labCount.string = `${list.length}/${capacity}`
  }

  private onHeroClick(_index: number, { hero }: HeroBagItem): void {
    // Hands over the uids as they are listed now, so stepping left and right follows the filtered
    // and sorted order that the player sees.
    HeroDevelopMan.getIns().open({ openUid: hero.uid!, uids: this.list.datas.map(item => item.hero.uid!) })
  }

  private askExpand(): void {
    const times = Game.data.bag.hero.expandTimes ?? 0
    // The price rises in stages. With a first price of 100, a rise of 50 and 5 expansions to a
    // stage, the first five cost 100 each, the sixth to tenth 150 each, and the eleventh 200.
    const num = param(Param.price) + Math.floor(times / param(Param.steps)) * param(Param.rise)
    // The text receives the literal `param0` in place of the price; the price itself travels as an
    // item in `params`.
    Game.play.notice.showMsgBox({
      text: LangTool.getStr('是否花费{s0}扩充{s1}个食灵数量上限？', ['param0', param(Param.places)]),
      params: [{ type: 0, data: { type: ItemType.Wealth, tid: WealthType.W1, num } }],
      yesDelay: 10,
      notAgain: '英雄背包扩容',
      // Only asks the server. The count is redrawn when the `KuoRong` client message arrives.
      yesCallback: () => Game.msg.sendSrv(MsgSrvBag.KuoRongReq, { type: ItemType.Hero }),
    })
  }
}
