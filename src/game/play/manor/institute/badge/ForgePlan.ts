import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { BadgeForgingRow } from '#game/base/data/bag/badgeRows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { Giveable } from '../../../bag/badge/BadgeMaterialCell'

/** Badges in a full set, and at most. */
const SET = 703
const MOST = 704
/** From this template on badges are no material. */
const BEST_MATERIAL = 4

export const Refusal = { Enough: '选中数量已足够', OtherKind: '只能选择同一种徽章' } as const

/** Which badges are to be merged, and where each lies on the table. */
export class ForgePlan {
  /** The plainest first. */
  readonly candidates: Giveable[]
  readonly slots: (BadgeData | null)[]
  private readonly set = Number(Game.tpl.getGlobal(SET))
  private readonly most = Number(Game.tpl.getGlobal(MOST))

  constructor(badges: readonly BadgeData[], slots: number) {
    this.slots = Array.from({ length: slots }, () => null)
    this.candidates = badges
      .filter(({ lock, tid }) => !lock && tid <= BEST_MATERIAL)
      .sort((a, b) => a.tid - b.tid)
      .map(badgeData => ({ badgeData, select: false }))
  }

  get chosen(): BadgeData[] {
    return this.candidates.filter(({ select }) => select).map(({ badgeData }) => badgeData)
  }

  get complete(): boolean {
    return this.chosen.length >= this.set
  }

  /** What the chosen badges make; nothing for a number that makes nothing. */
  get forging(): BadgeForgingRow | undefined {
    const { chosen } = this
    const [first] = chosen
    return first && Game.tpl.getInfo(TplType.BadgeForging, null, { otherid: first.tid, number: chosen.length })[0]
  }

  /** Takes a badge or puts it back; answers why it can't be taken. */
  toggle(material: Giveable): string | null {
    const { badgeData, select } = material
    const { chosen, slots } = this
    if (!select && chosen.length >= this.most) return Refusal.Enough
    if (!select && chosen.length && chosen[0]!.tid !== badgeData.tid) return Refusal.OtherKind
    material.select = !select
    const at = slots.indexOf(select ? badgeData : null)
    if (at >= 0) slots[at] = select ? null : badgeData
    return null
  }

  /** Puts back what lies in a slot. */
  release(slot: number): void {
    const badge = this.slots[slot]
    const material = badge && this.candidates.find(({ badgeData }) => badgeData === badge)
    if (material) this.toggle(material)
  }

  clear(): void {
    for (const material of this.candidates) material.select = false
    this.slots.fill(null)
  }

  /** Takes the plainest kind of which there is a full set; answers whether there is one. */
  fill(): boolean {
    this.clear()
    for (let tid = 1; tid < this.most; tid++) {
      const same = this.candidates.filter(({ badgeData }) => badgeData.tid === tid)
      if (same.length < this.set) continue
      for (const material of same.slice(0, this.most)) this.toggle(material)
      return true
    }
    return false
  }
}
