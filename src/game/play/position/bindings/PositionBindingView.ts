/*
 * Lists the binding groups and one extra binding, and marks the active ones. The sections are
 * built once on initialisation, as they don't depend on a team; each opening just colours them and
 * the skill panel by the ids passed in, and null counts as none.
 */
import type { PositionBindingRow } from '#game/base/data/position/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { BindingSection, PositionBindingCell } from './PositionBindingCell'
import type { PositionBindingSkillPanel } from './PositionBindingSkillPanel'

/** Every binding that camps can earn. Those of the team that is asked about stand out. */
export class PositionBindingView extends UIView<readonly number[] | null> {
  sections!: FullList<BindingSection>
  skillPanel!: PositionBindingSkillPanel

  override onInit(): void {
    const groupOf = (id: number) => Game.tpl.getInfo(TplType.PositionBindingGroup, id)
    const rows = Game.tpl.getInfo(TplType.PositionBinding) as PositionBindingRow[]
    // Ids without a group row drop out. The flatMap also makes a new array, so sorting leaves the
    // position data's own list alone.
    const groups: BindingSection[] = Game.data.position
      .getBaseBindings()
      .flatMap(id => groupOf(id) ?? [])
      .sort((a, b) => a.sort - b.sort)
      .filter(({ show }) => show)
      .map(group => ({ group, rows: rows.filter(row => row.group === group.id) }))
    // At most one such row is kept. It becomes a section without a group, which makes the cell
    // show its skill.
    const extra = rows.filter(({ extraTitle }) => extraTitle === 1).slice(0, 1)
    this.sections.datas = [...groups, ...extra.map(row => ({ rows: [row] }))]
  }

  override onOpen(active: readonly number[] | null): void {
    for (const cell of this.sections.cells) (cell as PositionBindingCell).updateBindings(active ?? [])
    this.skillPanel.updateBindings(active ?? [])
  }
}
