/*
 * Keeps the icons and looping effects of a fighter in step with its buffs, each in a map from id
 * to node. refresh compares these maps with the current data: it destroys what is gone, makes what
 * is new and lets the rest run on.
 */
import type { Node } from '#engine'
import type { BattleEffect } from '../effect/BattleEffect'
import { effectRows } from '../effect/effectRows'
import type { Hero } from '../fighters'
import type { SkillEffectRow } from '../rows'
import { BattleBuffIcon } from './BattleBuffIcon'

const SHOWN = 3

/** The buffs of a fighter, as icons below its health and as effects on its figure. Only what changes is made or ended. */
export class BuffShow {
  private readonly icons = new Map<number, BattleBuffIcon>()
  private readonly effects = new Map<number, BattleEffect>()

  constructor(
    private readonly parent: Node,
    private readonly y: number,
    private readonly addEffect: (row: SkillEffectRow) => BattleEffect,
  ) {}

  refresh({ buffs, buffDic }: Hero): void {
    this.refreshIcons(buffDic)
    // Keyed by effect row, so two buffs with the same effect show it once, until the last of them
    // is gone.
    const rows = new Map(buffs.flatMap(({ tpl }) => effectRows(tpl?.effect).map(row => [row.id, row])))
    keepOnly(this.effects, rows)
    for (const [id, row] of rows) if (!this.effects.has(id)) this.effects.set(id, this.addEffect(row))
  }

  private refreshIcons(kinds: Hero['buffDic']): void {
    keepOnly(this.icons, kinds)
    const sorted = [...kinds].sort(([a], [b]) => a - b)
    for (const [place, [tid, { tpl, buffs }]] of sorted.entries()) {
      let icon = this.icons.get(tid)
      if (!icon) this.icons.set(tid, (icon = this.parent.addChild(new BattleBuffIcon(tpl.icon))))
      icon.updateNum(buffs.length)
      // Kinds past the third keep a hidden icon that moves up when an earlier kind ends.
      icon.active = place < SHOWN
      icon.setPosition(-30 + 34 * place, this.y)
    }
  }
}

function keepOnly(shown: Map<number, Node>, wanted: ReadonlyMap<number, unknown>): void {
  for (const [id, node] of shown) {
    if (wanted.has(id)) continue
    node.destroy()
    shown.delete(id)
  }
}
