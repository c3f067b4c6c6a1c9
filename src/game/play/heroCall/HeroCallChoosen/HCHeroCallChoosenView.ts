/*
 * Lists the heroes of the wish shop through a filter and hands the picked one to whoever opened
 * the window. `onOpen` keeps the opener's callback and resets the filter; a new filter choice or a
 * pick runs `build`, which makes the list's data anew with the picked hero marked. Both buttons
 * end in `close`, which answers first and then closes the window.
 */
import type { Node } from '#engine'
import { WISH_MALL } from '#game/base/data/heroCall/HeroCallData'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { passesFilter } from '../../hero/heroOrder'
import type { HeroChoice } from '../HCHeroCallCell'

export interface WishChoice extends HeroChoice {
  /** Row of the goods that bring the hero. */
  uid: number
  cost: NonNullable<HeroChoice['cost']>
}

interface ChoosenParam {
  onConfirmChoosenCb: (choice: WishChoice | null) => void
}

/** Whom souls can call: the heroes of a shop, with their prices. */
export class HCHeroCallChoosenView extends UIView<ChoosenParam> {
  list!: List<WishChoice>
  filter!: HeroFilter
  btnConfirm!: Node
  btnClose!: Node
  private choosenHero: WishChoice | null = null
  private answer: ChoosenParam['onConfirmChoosenCb'] | null = null

  override getActions(): ClickActions {
    return [
      [this.btnConfirm, () => this.close(this.choosenHero)],
      [this.btnClose, () => this.close(null)],
    ]
  }

  private close(choice: WishChoice | null): void {
    // As long as nothing has been picked, the confirm button passes null too, so the callback
    // can't tell it from the close button.
    this.answer?.(choice)
    this.emitClose()
  }

  override onInit(): void {
    this.filter.selectHandler = new Handler(() => {
      this.build()
      this.list.scrollTo(0)
    })
  }

  override onOpen({ onConfirmChoosenCb }: ChoosenParam): void {
    this.answer = onConfirmChoosenCb
    this.filter.reset()
    this.list.appearCell(0.03, 1)
  }

  private build(): void {
    const { job, damage, camp } = this.filter
    const goods = Game.tpl.getInfo(TplType.ShopGoods, null, { shopId: WISH_MALL })
    this.list.datas = goods
      .sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))
      .flatMap(({ id: uid, goods, cost }) => {
        // The goods name a fragment, and the fragment names the hero that it merges into. Goods
        // that lead to no hero, or to one that the filter rejects, return an empty array and so
        // vanish from the list.
        const fragment = Game.tpl.getInfo(TplType.Fragment, ItemTool.parseItemStr(String(goods)).tid)
        const hero = Game.tpl.getInfo(TplType.Hero, fragment?.mergeHeroId ?? 0)
        if (!hero || !passesFilter({ tpl: hero }, job, damage, camp)) return []
        // A price written without a count means one piece.
        const { type: itemType, tid: itemID, num: itemCount = 1 } = ItemTool.parseItemStr(String(cost))
        const choice: WishChoice = {
          uid,
          itemData: { type: ItemType.Hero, tid: hero.id },
          isChoosen: hero.id === this.choosenHero?.itemData.tid,
          isRealized: false,
          cost: { itemType, itemID, itemCount },
          onClick: () => this.choose(choice),
        }
        return [choice]
      })
  }

  /**
   * Each build makes new choice objects, so the mark compares hero ids; comparing the objects
   * themselves would never match after a rebuild.
   */
  private choose(choice: WishChoice): null {
    this.choosenHero = choice
    this.build()
    return null
  }
}
