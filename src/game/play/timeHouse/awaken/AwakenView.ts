/*
 * Lists the awakenings and carries out the chosen one. Opening turns the hero rows marked for
 * awakening into entries, and showList filters and sorts them. Choosing an entry finds its riser
 * and default payers, which the player may then replace through the cost cells. The awaken button
 * sends a request once riser and payers are complete, while the one-key button hands ready plans
 * to a separate window. Hero changes reported by messages call renew.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { MsgCliBag, MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { entriesOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { fittingHeroes, isHero, type Payer } from '../../hero/upStar/candidates'
import type { HeroCostCell } from '../../hero/upStar/HeroCostCell'
import { HeroCosts } from '../../hero/upStar/HeroCosts'
import { HeroUpStarCostMan } from '../../hero/upStar/HeroUpStarCostMan'
import { markCamps } from '../campDots'
import type { HeroDetails } from '../HeroDetails'
import { TimeHousePanel } from '../TimeHousePanel'
import { TimeHouseTool } from '../TimeHouseTool'
import type { AwakenEntry } from './AwakenCell'
import { QuickAwakenMan } from './QuickAwakenMan'

const VISIT = 2

const toast = (text: string) => Game.play.notice.showToast({ text })

/** Every awakening there is, and how far the player is from it. */
export class AwakenView extends TimeHousePanel<AwakenEntry> {
  awakenPanel!: HeroDetails
  /** Who rises, and who pays for it. */
  costs!: Node
  awakenBtn!: Node
  oneKeyAwaken!: Node
  quxiao!: Node
  /** The first is the one who rises. */
  heroCostCells!: HeroCostCell[]
  protected readonly words = { host: 1, help: 750012 }
  private entries: AwakenEntry[] = []
  private riser: HeroData | null = null
  private payers!: HeroCosts

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.TidChange]: () => this.renew(),
      // Other item types do not change who can rise or pay, so they cause no renewal.
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Hero) this.renew()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.awakenBtn, () => this.awaken()],
      [this.oneKeyAwaken, () => this.awakenAll()],
      [this.quxiao, () => this.choose(undefined)],
    ]
  }

  override onInit(): void {
    super.onInit()
    // The first cell belongs to the riser and is driven from here. The remaining ones go to
    // HeroCosts, which gets showCosts as its callback.
    this.payers = new HeroCosts(this.heroCostCells.slice(1), () => this.showCosts())
    this.heroCostCells[0]!.clickHandler = new Handler(() => this.pickRiser())
  }

  override onOpen(): void {
    Game.data.task.recordTask(VISIT)
    this.entries = Game.tpl.getInfo(TplType.Hero, null, { awaken: 1 }).map(tpl => {
      const count = TimeHouseTool.getHeroValue(tpl)
      // The counts are a snapshot taken at opening. Having 3 where 2 are needed makes card true,
      // having 1 makes it false.
      return { ...count, card: count.haveNum >= count.needNum, tpl, select: false }
    })
    this.beginList()
    TimeHouseTool.panelTW(this.oneKeyAwaken)
  }

  /**
   * At most one entry is found, because choose rewrites the flag of every entry.
   */
  private get chosen(): AwakenEntry | undefined {
    return this.entries.find(({ select }) => select)
  }

  /** The form before the awakening. */
  private get source(): HeroRow {
    // Needs a chosen entry and throws without one. It steps back from the awakened row through
    // prevId, since the price is written on the earlier form.
    return Game.tpl.getInfo(TplType.Hero, this.chosen!.tpl.prevId!)!
  }

  protected override showList(): void {
    const shown = this.entries.filter(({ tpl }) => this.passes(tpl))
    // Ready entries come first, then lower camps, then lower stars. A ready hero of camp 3
    // therefore stands before an unready one of camp 1.
    shown.sort((a, b) => Number(b.card) - Number(a.card) || a.tpl.camp - b.tpl.camp || a.tpl.star - b.tpl.star)
    this.list.datas = shown
    this.Nothing.active = !shown.length
    this.showChosen()
  }

  protected override onCellClick(_index: number, entry: AwakenEntry): void {
    this.choose(entry.select ? undefined : entry)
  }

  /**
   * Passing undefined clears every flag, as no entry equals it. The riser and payers of the last
   * choice then stay in place until another entry is chosen.
   */
  private choose(entry: AwakenEntry | undefined): void {
    // The flags are set before the source is read below, because the source is found through the
    // chosen entry.
    for (const other of this.entries) other.select = other === entry
    this.list.map(cell => cell.updateData())
    if (entry) {
      const { costHero, costHero1 } = this.source
      this.riser = entry.ownHero ?? null
      // Both hero prices are joined into one list, costHero first, so the payers are laid out in
      // that order.
      this.payers.setDefaultUpStarHero(this.riser, [...entriesOf(costHero), ...entriesOf(costHero1)])
      this.showCosts()
    }
    this.showChosen()
  }

  private showChosen(): void {
    const { chosen } = this
    // The test runs over all entries and not just the filtered ones, so a camp hidden by the
    // filter still gets its dot. When the panel is not shown, every camp is unmarked.
    markCamps(camp => this.shown && this.entries.some(({ card, tpl }) => card && tpl.camp === camp))
    this.showDetails(this.awakenPanel, chosen?.tpl)
    this.awakenBtn.active = this.quxiao.active = this.costs.active = !!chosen
    this.oneKeyAwaken.active = !chosen
    this.showHost(!chosen)
  }

  // ---- who pays ------------------------------------------------------------------------------------

  private get riserCost() {
    // The riser is treated as a price of one hero in the source form, which lets the same
    // candidate search and cost cell serve for it.
    return { type: ItemType.Hero, tid: this.source.id, num: 1 }
  }

  private showCosts(): void {
    // The page may have begun anew while the player was choosing.
    if (!this.chosen) return
    const costItem = this.riserCost
    const costStr = `${costItem.type}:${costItem.tid}:1`
    this.heroCostCells[0]!.data = { costStr, costItem, selectedNum: this.riser ? 1 : 0 }
    this.payers.draw()
  }

  private pickRiser(): void {
    // Heroes already set to pay are collected by uid and kept out of the choice below, so nobody
    // can rise and pay at once.
    const paying = new Set(
      Object.values(this.payers.selectCostHero)
        .flat()
        .map(({ uid }) => uid),
    )
    HeroUpStarCostMan.getIns().open({
      canSelectList: fittingHeroes(this.riserCost).filter(({ uid }) => !paying.has(uid)),
      selectedList: this.riser ? [this.riser] : [],
      costItem: this.riserCost,
      NoLock: true,
      selectHandler: new Handler(([picked]: Payer[]) => {
        // An empty selection leaves picked undefined, and the riser becomes null. The same happens
        // when the pick is not a hero.
        this.riser = picked && isHero(picked) ? picked : null
        // The payers learn of the new riser before the redraw, so the cells show the adjusted
        // payment.
        this.payers.riseInstead(this.riser)
        this.showCosts()
      }),
    })
  }

  // ---- asking the server ---------------------------------------------------------------------------

  private awaken(): void {
    const { riser } = this
    // Two cases are told apart: fitting heroes exist but none is chosen, or none is owned at all.
    if (!riser) {
      toast(fittingHeroes(this.riserCost).length ? '请选择要觉醒的食灵!' : '未拥有食灵，无法升星!')
      return
    }
    // The request takes a list even for one hero. The riser's uid is merged with what the payers
    // give.
    if (this.payers.complete)
      Game.msg.sendSrv(MsgSrvHero.StarUpReq, { list: [{ uid: riser.uid!, ...this.payers.payment() }] })
    else toast(LangTool.getStr('缺少{s0}星升星材料', [riser.tpl.star]))
  }

  /**
   * Nothing is sent from here. The plans go to the quick window, where the player can still leave
   * some out.
   */
  private awakenAll(): void {
    const plans = TimeHouseTool.getFourHeroList()
    if (plans) QuickAwakenMan.getIns().open(plans)
    else toast('只能将4星升至5星，当前4星材料不足!')
  }
}
