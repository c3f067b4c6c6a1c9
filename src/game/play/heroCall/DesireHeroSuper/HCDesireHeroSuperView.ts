/*
 * Lets the player pick one hero for the blessing. `choose` keeps the pick in the view, announces
 * it so that the cell on top redraws, and rebuilds the list to move the mark; `onClose` hands the
 * pick to the saved data. Once no blessing is left this month, the pick is locked.
 */
import type { Label, Node } from '#engine'
import { MsgCliHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { type HeroFilterChoice, wishCandidates, wishesClosed } from '../candidates'
import { showWish } from '../DesireHero/HCDesireBtn'
import type { HeroChoice } from '../HCHeroCallCell'
import type { HCWishHeroCall } from '../WishHeroCall/HCWishHeroCall'

const everybody: HeroFilterChoice = { job: 0, damage: 0, camp: 0 }

/**
 * Fixed text: its numbers are not read from any table, so a change to the rules must be made here
 * as well.
 */
const RULES = [
  '1、当心愿食灵<color=#F38730>选满3个</color>时，每次高级召唤祝福值<color=#F38730>+1</color>，当<color=#F38730>祝福值满</color>时，触发心愿祝福，下一次高级召唤<color=#F38730>必出</color>所选<color=#F38730>祝福食灵</color>',
  '2、每月可触发<color=#F38730>2次</color>心愿祝福，生命之树250级时祝福次数<color=#F38730>+ 1</color>，祝福值满值分别是<color=#F38730>150、200、200</color>',
  '3、当触发心愿祝福时，高级召唤必出5星次数将被<color=#F38730>重置</color>',
  '4、当心愿祝福次数为0时，本月祝福值不再累计',
  '5、祝福食灵可以更换，但<color=#F38730>无法卸下</color>',
].join('\n')

/** Chooses the hero that a full blessing brings. The choice is saved however the window closes. */
export class HCDesireHeroSuperView extends UIView {
  btnConfirm!: Node
  btnRule!: Node
  btnClose!: Node
  cell!: HCWishHeroCall
  list!: List<HeroChoice>
  filter!: HeroFilter
  labLasttime!: Label
  private superWishHero: number | null = null
  /**
   * The filter's handler replaces this object as a whole instead of writing into it, so the shared
   * constant keeps its zeros.
   */
  private choice = everybody

  override getHandlers(): MsgHandlers {
    // New base data sends this, too; the cell then shows the local pick with the new count of
    // blessings left.
    return { [MsgCliHeroCall.RefreshSuperWish]: () => this.showChosen() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnConfirm, () => this.emitClose()],
      [this.btnClose, () => this.emitClose()],
      [this.btnRule, event => Game.play.notice.showTip({ text: RULES, event })],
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
    this.labLasttime.string = LangTool.getStr('本月累计祝福剩余次数：{s0}', [Game.data.heroCallData.superWishLastTime])
    this.superWishHero = Game.data.heroCallData.superWishHero
    // The opening calls no `build` itself; that is left to the filter's handler, set in `onInit`,
    // and to `choose`.
    this.filter.reset()
    this.list.appearCell(0.03, 1)
    this.showChosen()
  }

  override onClose(): void {
    // Also runs when nothing was picked, and then hands back the value that `onOpen` read, which
    // may be null.
    Game.data.heroCallData.saveSuperWishHero(this.superWishHero)
  }

  /** None is left this month. */
  private get over(): boolean {
    return Game.data.heroCallData.superWishLastTime <= 0
  }

  private build(): void {
    this.list.datas = wishCandidates('superwish', this.choice).map(({ id: tid }) => ({
      itemData: { type: ItemType.Hero, tid },
      isChoosen: tid === this.superWishHero,
      isRealized: tid === this.superWishHero && this.over,
      onClick: () => this.choose(tid),
    }))
  }

  private choose(tid: number): string | null {
    // Comes first, so with no blessing left a touch does nothing at all: null brings no toast.
    if (this.over) return null
    if (!Game.data.heroCallData.isOpenWishList) return wishesClosed()
    // A new pick replaces the old one, and a touch on the chosen hero keeps it. No path here sets
    // null, so a hero can be exchanged but not removed.
    this.superWishHero = tid
    Game.msg.sendCli(MsgCliHeroCall.RefreshSuperWish)
    this.build()
    return null
  }

  private showChosen(): void {
    showWish(this.cell, this.superWishHero, this.over)
  }
}
