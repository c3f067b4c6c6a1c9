import type { Template } from '#engine'
import { TabPanel, type TabPanelView } from './TabPanel'

/** Pages of the same kind, as many as the data ask for. */
export class GrowingPages extends TabPanel {
  pageTemplate!: Template

  /** Adds a page for the next tab, and answers its view. */
  addPage<Page extends TabPanelView>(type: new () => Page): Page {
    const node = this.pageTemplate.create()
    node.active = false
    const page = this.node.addChild(node).getComponent(type)!
    this.panels.push(page)
    return page
  }
}
