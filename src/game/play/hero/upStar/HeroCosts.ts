import type { HeroData } from '#game/base/data/bag/HeroData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { fittingHeroes, fittingProps, isHero, type Payer, pieces } from './candidates'
import type { HeroCostCell } from './HeroCostCell'
import { HeroUpStarCostMan } from './HeroUpStarCostMan'
import type { HeroPayment } from './messages'

/** Kind and tid as an entry of a price writes them, before virtual kinds become props. */
export const written = (entry: string) => {
  const [type, tid] = entry.split(':')
  return { type: Number.parseInt(type, 10), tid: Number.parseInt(tid, 10) }
}

/** Heroes by their uids, props one by one. */
export const payments = (picked: readonly Payer[]): { uidList: string[]; items: ItemRecord[] } => ({
  uidList: picked.filter(isHero).map(({ uid }) => uid!),
  items: picked.filter(payer => !isHero(payer)).map(({ tid }) => ({ type: ItemType.Prop, tid, num: 1 })),
})

/** Lets the player pick who pays for a hero's next step, one place for each entry of the price. */
export class HeroCosts {
  /** By the place of the entry. */
  selectCostHero: Record<number, Payer[]> = {}
  private hero: HeroData | null = null
  private entries: readonly string[] = []

  /** `splitProps`: one pile of props may pay in several places. */
  constructor(
    private readonly cells: readonly HeroCostCell[],
    private readonly changed: () => void,
    private readonly splitProps = true,
  ) {
    cells.forEach((cell, index) => {
      cell.clickHandler = new Handler(() => this.heroCostCellClick(index))
    })
  }

  /** Begins anew: heroes that the price names are picked, the weakest first, as long as nothing holds them. */
  setDefaultUpStarHero(hero: HeroData | null, entries: readonly string[]): void {
    this.hero = hero
    this.entries = entries
    this.selectCostHero = {}
    for (const [index, entry] of entries.entries()) {
      const cost = ItemTool.parseItemStr(entry)
      if (cost.type !== ItemType.Hero) continue
      const free = this.getCanSelectItem(index, cost)
        .filter(isHero)
        .filter(each => !HeroTool.checkLock(each))
      this.selectCostHero[index] = free.sort((a, b) => a.showLevel - b.showLevel).slice(0, cost.num)
    }
  }

  /** Another hero is to rise: it pays nowhere. */
  riseInstead(hero: HeroData | null): void {
    this.hero = hero
    for (const picked of Object.values(this.selectCostHero)) {
      const index = picked.findIndex(({ uid }) => uid === hero?.uid)
      if (index >= 0) picked.splice(index, 1)
    }
  }

  /** Who may pay in a place: never the hero itself, and nobody who pays elsewhere. */
  getCanSelectItem(index: number, cost: ItemRecord): Payer[] {
    const others = Object.entries(this.selectCostHero).filter(([slot]) => Number(slot) !== index)
    const busy = others.flatMap(([, picked]) => picked)
    const takenOf = (payer: Payer) => busy.filter(({ uid }) => uid === payer.uid).length
    const heroes = fittingHeroes(cost).filter(each => each.uid !== this.hero?.uid && !takenOf(each))
    const props = fittingProps(cost).flatMap(prop => {
      const taken = takenOf(prop)
      return taken && !this.splitProps ? [] : pieces(prop, (prop.num ?? 1) - taken)
    })
    return [...heroes, ...props]
  }

  heroCostCellClick(index: number): void {
    const entry = this.entries[index]
    if (!entry) return
    const costItem = ItemTool.parseItemStr(entry)
    HeroUpStarCostMan.getIns().open({
      canSelectList: this.getCanSelectItem(index, costItem),
      selectedList: this.selectCostHero[index],
      costItem,
      selectHandler: new Handler(picked => this.HeroSelectHandler(index, picked)),
    })
  }

  HeroSelectHandler(index: number, picked: Payer[]): void {
    this.selectCostHero[index] = picked
    this.changed()
  }

  /** Entries beyond the last place are neither shown nor paid. */
  draw(): void {
    this.cells.forEach((cell, index) => {
      const costStr = this.entries[index]
      cell.data = costStr
        ? { costStr, costItem: ItemTool.parseItemStr(costStr), selectedNum: this.selectCostHero[index]?.length ?? 0 }
        : {}
    })
  }

  /** Whether every place has as many as it asks for. */
  get complete(): boolean {
    return this.entries
      .slice(0, this.cells.length)
      .every((entry, index) => (this.selectCostHero[index]?.length ?? 0) >= (ItemTool.parseItemStr(entry).num ?? 1))
  }

  /** What the server is asked to take. */
  payment(): HeroPayment {
    const options = this.entries.slice(0, this.cells.length).map((entry, index) => ({
      ...written(entry),
      uidList: payments(this.selectCostHero[index] ?? []).uidList,
    }))
    return { cs: { options }, dogCost: { items: payments(Object.values(this.selectCostHero).flat()).items } }
  }
}
