import { Component, Layout, type Node, ScrollView, screen, Widget } from '#engine'

/** Of the design: a higher screen has room to spare. */
const DESIGNED = 1920
/** Lower lists show a few things at a glance, and stay as they are. */
const LONG = 300

/**
 * Lets the long lists of a window show more where a tall screen has room to spare; the window grows with them. Pages
 * come late and lists fill when answers do, so it looks again before each frame.
 */
export class TallLists extends Component {
  private given = 0

  update(): void {
    const spare = Math.max(0, screen.height - DESIGNED)
    if (spare === this.given) return
    const hidden = longLists(this.node, true).map(({ content, node }) => content.height - node.height)
    // Takes no room back but with the screen's own: windows would jump from page to page.
    const room = Math.min(Math.max(0, ...hidden), spare - this.given)
    if (Math.abs(room) < 1) return
    this.given += room
    grow(this.node, room)
  }
}

/** What is held at a point without height lies over its neighbours, and takes no room from them. */
const floats = (node: Node): boolean => !node.height && !node.getComponent(Layout) && !node.getComponent(Widget)

function longLists(node: Node, shown = false): ScrollView[] {
  if ((shown && !node.active) || floats(node)) return []
  const scroll = node.getComponent(ScrollView)
  if (scroll) return scroll.vertical && node.height >= LONG ? [scroll] : []
  return node.children.flatMap(child => longLists(child, shown))
}

const isLong = (node: Node): boolean => longLists(node).length > 0

function grow(node: Node, by: number): void {
  const layout = node.getComponent(Layout)
  const widget = node.getComponent(Widget)
  if (!node.getComponent(ScrollView)) {
    const long = node.children.filter(isLong)
    // One below the other, they share the room; elsewhere they are pages in one place.
    const share = layout?.type === 'column' ? by / long.length : by
    for (const child of long) grow(child, share)
  }
  const stretched = !!widget && widget.top !== null && widget.bottom !== null
  const hugs = layout && (layout.type === 'row' ? layout.hugAcross : layout.resize === 'container')
  if (!stretched && !hugs) node.height += by
}
