import type { Component, ComponentClass } from './component'
import { Node } from './node'

const NODE_KEYS = [
  'x', 'y', 'width', 'height', 'anchorX', 'anchorY', 'scaleX', 'scaleY', 'angle', 'skewX', 'opacity', 'color', 'zIndex',
  'active',
] as const // biome-ignore format: one glance

/**
 * Copies a live node with its subtree. Components get the current values of their designed fields;
 * references to nodes and components inside the subtree point into the copy. Listeners are not copied. Children of a node
 * class of their own, an item's icon for example, stay out: code made them from data, and does so for the copy.
 */
export function cloneNode(source: Node): Node {
  const twins = new Map<unknown, unknown>()
  const copy = copyTree(source, twins)
  source.walk(node => {
    for (const from of node.components) {
      const to = twins.get(from) as Component | undefined
      if (!to) continue
      to.enabled = from.enabled
      for (const key of from.designedKeys()) {
        const value = (from as unknown as Record<string, unknown>)[key]
        ;(to as unknown as Record<string, unknown>)[key] = Array.isArray(value)
          ? value.map(v => twins.get(v) ?? v)
          : (twins.get(value) ?? value)
      }
      to.designed = from.designed
      // On the way some fields gave the node a size of their own.
      to.node.setSize(node.width, node.height)
      // Some components work out what they show as soon as they stand on their node; do that again with the copied values.
      to.attached?.()
    }
  })
  return copy
}

function copyTree(source: Node, twins: Map<unknown, unknown>): Node {
  const copy = new (source.constructor as new (name: string) => Node)(source.name)
  copy.destroyAllChildren()
  for (const component of [...copy.components]) copy.removeComponent(component)
  for (const key of NODE_KEYS) (copy as unknown as Record<string, unknown>)[key] = source[key]
  copy.hitTest = source.hitTest
  twins.set(source, copy)
  for (const child of source.children) if (child.constructor === Node) copy.addChild(copyTree(child, twins))
  for (const component of source.components)
    twins.set(component, copy.addComponent(component.constructor as ComponentClass))
  copy.setSize(source.width, source.height)
  return copy
}
