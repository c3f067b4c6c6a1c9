import type { Label, Node, Template } from '#engine'
import { Tab } from './Tab'
import { TabCell1 } from './TabCell'

/** A tab whose name comes from data. */
export class NamedTab extends TabCell1<string> {
  /** One on each look. */
  labels: Label[] = []
  dot: Node | null = null

  override updateData(): void {
    for (const label of this.labels) label.string = this.data
  }
}

/** A tab bar that grows with its names. Tabs without a name stay hidden. */
export class NamedTabs extends Tab {
  tabTemplate!: Template

  set names(names: readonly string[]) {
    while (this.cells.length < names.length) {
      const node = this.node.addChild(this.tabTemplate.create())
      this.pushCell(node.getComponent(NamedTab)!)
    }
    for (const [index, cell] of this.cells.entries()) {
      cell.node.active = index < names.length
      if (cell.node.active) cell.data = names[index]
    }
    this.updateSelect()
  }

  override getCell(index: number): NamedTab | null {
    return super.getCell(index) as NamedTab | null
  }
}
