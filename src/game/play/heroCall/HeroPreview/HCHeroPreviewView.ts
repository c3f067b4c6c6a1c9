/*
 * Joins each chance of the requested pool to its hero's table row and lists them from few stars to
 * many, then by camp, then with the likelier hero first. The id settles what is still equal.
 */
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { HeroChance } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { Game } from '#game/Game'

export type HeroPreviewItem = HeroChance & { row: HeroRow }

/** Every hero of a pool, with its chance. */
export class HCHeroPreviewView extends UIView<{ heroCallType: number }> {
  list!: List<HeroPreviewItem>

  override onOpen({ heroCallType }: { heroCallType: number }): void {
    const { heroCallData } = Game.data
    // Any type but these two leaves the list's data untouched.
    if (heroCallType === HeroCallType.Super1) this.fill(heroCallData.getSuperCallHeroList())
    else if (heroCallType === HeroCallType.Friendship1) this.fill(heroCallData.getFriendCallHeroList())
    this.list.scrollTo(0)
    this.list.appearCell(0.03, 1)
  }

  private fill(chances: readonly HeroChance[]): void {
    // `map` makes a new array, so the sort doesn't reorder the caller's. Each `tid` must have a
    // row, because the sort reads its fields.
    this.list.datas = chances
      .map(chance => ({ ...chance, row: Game.tpl.getInfo(TplType.Hero, chance.tid)! }))
      .sort(
        (a, b) =>
          a.row.star - b.row.star || a.row.camp - b.row.camp || b.probability - a.probability || a.row.id - b.row.id,
      )
  }
}
