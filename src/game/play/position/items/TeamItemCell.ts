import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { lend, lendFrom, teamText } from './wear'

/** Something that a leader lends to teams. Subclasses say what it is. */
export abstract class TeamItemCell<Item extends { team: number }> extends ListCell<Item> {
  labName!: Label
  labTeam!: Label
  btnOn!: Node
  btnOff!: Node
  /** To where it can be won. */
  btnGo: Node | null = null
  /** A value of `MasterFucEnum`. */
  protected abstract readonly kind: number
  protected abstract get id(): string | number

  onLoad(): void {
    const onTap = (node: Node | null, act: () => void) => node?.on(TouchType.End, act)
    onTap(this.btnOn, () => lendFrom(this.kind, this.id, this.data.team))
    onTap(this.btnOff, () => lend(this.kind, typeof this.id === 'string' ? '' : 0))
    onTap(this.btnGo, () => this.goUnlock())
  }

  protected goUnlock(): void {}

  /** `inUse`: the edited team has it. */
  protected showButtons(inUse: boolean, owned: boolean): void {
    this.btnOff.active = inUse
    this.btnOn.active = owned && !inUse
    if (this.btnGo) this.btnGo.active = !owned && !inUse
    this.labTeam.string = teamText(this.data.team)
  }
}
