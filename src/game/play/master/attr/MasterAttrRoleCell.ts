/*
 * Draws one look of the leader by its name, with one mark for the look being viewed and another
 * for the look being worn.
 */
import type { Label, Node } from '#engine'
import type { SkinRow } from '#game/base/data/master/rows'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'

/**
 * `select` moves while the player browses; `inUse` is set when the list is filled.
 */
export interface SkinEntry {
  it: SkinRow
  select: boolean
  inUse: boolean
}

/** One look of the leader. */
export class MasterAttrRoleCell extends ListCell<SkinEntry> {
  labName!: Label
  glow!: Node
  used!: Node

  override updateData(): void {
    const { it, select, inUse } = this.data
    this.labName.string = LangTool.getStr(it.name)
    this.glow.active = select
    this.used.active = inUse
  }
}
