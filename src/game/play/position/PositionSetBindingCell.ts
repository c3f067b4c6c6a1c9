/*
 * Turns camp counts into leaf pictures and, where the strip has effects, into a glow for the
 * activated binding. Leaves and effects share one index, so the camp at a place decides both.
 */
import { Component } from '#engine'
import type { PositionBindingRow } from '#game/base/data/position/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Game } from '#game/Game'
import { type CampCounts, PositionTool } from './PositionTool'

const ONE_CAMP = 2

/** Draws the camps of a team as six leaves, the most numerous camp first, and the glow of its binding. */
export class PositionSetBindingCell extends Component {
  leaves: NativeImg[] = []
  /** One for each leaf; a strip may have none. */
  effects: SpineEffect[] = []

  updateBind(counts: CampCounts | null = {}): void {
    const order = Object.entries(counts ?? {})
      .map(([camp, number]) => ({ camp: Number(camp), number }))
      .sort((a, b) => b.number - a.number || a.camp - b.camp)
    // Counts of 3 for camp 1, 2 for camp 3 and 1 for camp 5 give 1, 1, 1, 3, 3, 5. Equal counts
    // are ordered by camp number.
    const camps = order.flatMap(({ camp, number }) => Array<number>(number).fill(camp))
    for (const [index, leaf] of this.leaves.entries())
      leaf.url = camps[index] ? `img/position/set/atlas/piece${camps[index]}` : ''
    const row = this.effects.length ? glowing(counts ?? {}) : undefined
    // Under rule 2 only the most numerous camp glows, along with camps above 4; other rules light
    // every filled leaf. `order[0]` exists here because `camp` is checked first.
    const glows = (camp: number) => row?.rule !== ONE_CAMP || camp === order[0]!.camp || camp > 4
    for (const [index, effect] of this.effects.entries()) {
      const camp = camps[index]
      effect.url = row?.leafEffect && camp && glows(camp) ? `ui/buzhen/${row.leafEffect}` : ''
      effect.node.active = !!effect.url
    }
  }
}

function glowing(counts: CampCounts): PositionBindingRow | undefined {
  const rows = PositionTool.checkBindingsActivated(counts).flatMap(
    id => Game.tpl.getInfo(TplType.PositionBinding, id) ?? [],
  )
  // A row with rule 1 wins; otherwise the last activated one does.
  return rows.find(({ rule }) => rule === 1) ?? rows.at(-1)
}
