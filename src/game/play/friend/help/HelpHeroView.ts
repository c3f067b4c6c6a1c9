/*
 * Shows the player's heroes narrowed by job, damage and camp. The filter drives the view: its
 * select handler calls refresh, which fills the list, and its fold handler makes room for the
 * unfolded filter. Both handlers are set in onInit, before onOpen resets the filter.
 */
import type { Node, Widget } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { HeroCardCell } from '../../hero/HeroCardCell'
import { passesFilter } from '../../hero/heroOrder'

/** Below the list, while the filter is folded and unfolded. */
const ROOM = { folded: 120, unfolded: 368 } as const

/**
 * Draws the hero from its template and the level from the player's own data.
 */
export class HelpHeroCell extends HeroCardCell<HeroData> {
  override updateData(): void {
    this.showHero(this.data.tpl)
    this.showLevel(this.data)
  }
}

/** The player's own heroes, by what a friend may need. */
export class HelpHeroView extends TabPanelView {
  filter!: HeroFilter
  list!: List<HeroData>
  /** Holds the list between the edges. */
  place!: Widget
  empty!: Node
  btnTips!: Node
  btnStat!: Node

  override onInit(): void {
    this.filter.selectHandler = new Handler(() => this.refresh())
    // The list's lower edge moves up from 120 to 368 while the filter shows all its choices, so
    // that the two don't overlap.
    this.filter.foldHandler = new Handler(
      () => void (this.place.bottom = this.filter.showAll ? ROOM.unfolded : ROOM.folded),
    )
  }

  override getActions(): ClickActions {
    return [
      [this.btnTips, event => Game.play.notice.showTip({ text: '食灵借出去，力气会随朋友的实力增减。', event })],
      [this.btnStat, () => Game.play.notice.showToast({ text: '此功能即将开放' })],
    ]
  }

  override onOpen(): void {
    // Nothing here calls refresh directly; the list is filled through the filter's select handler.
    this.filter.reset()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { job, damage, camp } = this.filter
    // filter returns a new array, so the bag's own list stays whole for the next choice.
    this.list.datas = Game.data.bag.hero.list.filter(hero => passesFilter(hero, job, damage, camp))
    this.empty.active = !this.list.datas.length
  }
}
