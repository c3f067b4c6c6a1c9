/*
 * Edits a copy of the saved wishes and writes it back on confirmation. A touch on a listed hero
 * goes to `addHeroInWishList`, one on a slot to `touchSlot`; both end in `change`, which updates
 * the copy, announces it so that the slots redraw, and rebuilds the list so that its marks agree.
 * The filter changes only which heroes are listed.
 */
import type { Node } from '#engine'
import { MsgCliHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { type HeroFilterChoice, wishCandidates, wishesClosed } from '../candidates'
import type { HeroChoice } from '../HCHeroCallCell'
import type { HCWishHeroCall } from '../WishHeroCall/HCWishHeroCall'
import { showWish } from './HCDesireBtn'

const GRANTED = '已召唤的心愿食灵当日无法更换哦~'

/** The player's wishes: up to three heroes, one of each camp. Nothing is saved before it is confirmed. */
export class HCDesireHeroView extends UIView {
  btnDesires!: Node[]
  cells!: HCWishHeroCall[]
  btnConfirm!: Node
  btnClose!: Node
  list!: List<HeroChoice>
  filter!: HeroFilter
  private wishList: (number | null)[] = []
  private choice: HeroFilterChoice = { job: 0, damage: 0, camp: 0 }

  override getHandlers(): MsgHandlers {
    // `HCHeroCallMan` sends this after new base data, too. The slots are drawn from the local
    // copy, so choices not yet saved survive it.
    return { [MsgCliHeroCall.RefreshWishList]: () => this.showSlots() }
  }

  override getActions(): ClickActions {
    return [
      ...this.btnDesires.map((node, slot) => [node, () => this.touchSlot(slot)] as const),
      [this.btnConfirm, () => this.confirm()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    this.filter.selectHandler = new Handler((job, damage, camp) => {
      this.choice = { job, damage, camp }
      this.build()
      this.list.scrollTo(0)
    })
  }

  override onOpen(): void {
    // Copied because `change` writes into the array; the saved list must stay as it is if the
    // player closes without confirming.
    this.wishList = [...Game.data.heroCallData.wishList]
    this.build()
    this.list.scrollTo(0)
    this.list.appearCell(0.03, 1)
    this.showSlots()
  }

  private build(): void {
    const { isOpenWishList } = Game.data.heroCallData
    this.list.datas = wishCandidates('wish', this.choice).map(({ id: tid }) => ({
      itemData: { type: ItemType.Hero, tid },
      isChoosen: this.wishList.includes(tid),
      isRealized: this.isRealized(tid),
      // The answer goes back to the cell, which shows a text as a toast and takes null as done.
      onClick: () => (isOpenWishList ? this.addHeroInWishList(tid) : wishesClosed()),
    }))
  }

  private isRealized(tid: number): boolean {
    const { wishListState } = Game.data.heroCallData
    // States belong to slots, not to heroes: with wishes [5, 7, null] and only the second state
    // set, 7 is realized and 5 is not. A realized wish can't be taken out, so it keeps the slot
    // that its state belongs to.
    return this.wishList.some((wish, slot) => wish === tid && wishListState[slot])
  }

  private showSlots(): void {
    const { wishListState } = Game.data.heroCallData
    this.cells.forEach((cell, slot) => void showWish(cell, this.wishList[slot], wishListState[slot]))
  }

  /** Puts a hero on the list, or takes it off; answers why that can't be. */
  private addHeroInWishList(tid: number): string | null {
    const { wishList } = this
    const campOf = (id: number) => Game.tpl.getInfo(TplType.Hero, id)!.camp
    if (wishList.includes(tid)) {
      if (this.isRealized(tid)) return GRANTED
      this.change(wishList.indexOf(tid), null)
      return null
    }
    // Asked before the room is looked at, so a full list still names the camp as the reason where
    // it is one. Empty slots are passed over, as they have no camp to look up.
    if (wishList.some(wish => wish && campOf(wish) === campOf(tid))) return '同一系的食灵只可选择1名哦~'
    // Finds the first null, which is also what `change` leaves for a removed wish: in [5, null, 9]
    // the new hero takes slot 1, and a full list gives -1.
    const free = wishList.indexOf(null)
    if (free < 0) return '心愿食灵位置已满，请移除后再添加'
    this.change(free, tid)
    return null
  }

  private touchSlot(slot: number): void {
    const wish = this.wishList[slot]
    if (wish && !this.isRealized(wish)) this.change(slot, null)
    else Game.play.notice.showToast({ text: wish ? GRANTED : '请点击下方食灵设置成为心愿食灵哦' })
  }

  private change(slot: number, tid: number | null): void {
    this.wishList[slot] = tid
    Game.msg.sendCli(MsgCliHeroCall.RefreshWishList)
    this.build()
  }

  private confirm(): void {
    const { heroCallData } = Game.data
    // While wishes are closed, the choices are dropped with a toast; the window closes either way.
    if (heroCallData.isOpenWishList) heroCallData.saveHeroInWishList(this.wishList)
    else Game.play.notice.showToast({ text: '心愿召唤功能未开启哦~' })
    this.emitClose()
  }
}
