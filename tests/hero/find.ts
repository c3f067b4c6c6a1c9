import type { Component, Node } from '#engine'

/** The first component of a class on a node or below it. */
export const find = <C extends Component>(node: Node, type: new () => C): C =>
  (node.getComponent(type) ?? node.children.map(child => find(child, type)).find(found => !!found)) as C
