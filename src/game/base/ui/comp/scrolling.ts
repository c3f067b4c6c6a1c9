import { type Component, ScrollView } from '#engine'

/** The scroll view of a list's node; its content is measured from the top left corner and begins as large as the list. */
export function takeScrollView({ node }: Component): ScrollView {
  const scroll = node.getComponent(ScrollView)
  if (!scroll) throw new Error(`list '${node.name}' has no scroll view`)
  const { content } = scroll
  content.setAnchor(0, 1)
  content.setSize(node.width, node.height)
  content.setPosition(-node.width * node.anchorX, node.height * (1 - node.anchorY))
  return scroll
}

/** How far the content was scrolled, without what it was pulled beyond its ends. */
export function scrolledWay({ offset, maxOffset, vertical }: ScrollView): number {
  return vertical ? clamp(offset.y, maxOffset.y) : clamp(offset.x, maxOffset.x)
}

const clamp = (way: number, max: number) => Math.max(0, Math.min(max, way))
