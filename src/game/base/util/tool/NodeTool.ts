import { type Component, director, type Node, type Point } from '#engine'

type Kind<T extends Component> = abstract new (...args: never[]) => T

/** Finds nodes by name and path ("a/b/c"), and places in other nodes' terms. */
export class NodeTool {
  /** The first node of that name, the root included, parents before their children. */
  static GetChildByName(name: string, root: Node | null = director.scene.getChildByName('Canvas')): Node | null {
    let found: Node | null = null
    root?.walk(node => {
      if (node.name === name) found = node
      return found !== null
    })
    return found
  }

  /** Fails when a step before the last is missing. */
  static getChildByPath(root: Node | null, path?: string | null): Node | null {
    if (!root?.children.length || path == null) return root
    const steps = path.split('/')
    const last = steps.pop()!
    let node = root
    for (const step of steps) {
      const child = node.getChildByName(step)
      if (!child) throw new Error(`'${root.name}' has no '${step}' on the way to '${path}'`)
      node = child
    }
    return node.getChildByName(last)
  }

  /** The nodes by their names; every path must lead to one. */
  static getChildByPathToList(root: Node, paths: readonly string[]): Record<string, Node> {
    const nodes: Record<string, Node> = {}
    for (const path of paths) {
      const node = NodeTool.getChildByPath(root, path)
      if (!node) throw new Error(`'${root.name}' has no '${path}'`)
      nodes[node.name] = node
    }
    return nodes
  }

  /** The node at the path, or its component of that kind; null when any of it is missing. */
  static getChildByUrl(root: Node, url: string): Node | null
  static getChildByUrl<T extends Component>(root: Node, url: string, componentType: Kind<T>): T | null
  static getChildByUrl<T extends Component>(root: Node, url: string, componentType?: Kind<T>): Node | T | null {
    const node = url ? root.find(url) : root
    return componentType ? (node?.getComponent(componentType) ?? null) : node
  }

  static getChildrenByUrl(root: Node, urls: readonly string[]): (Node | null)[]
  static getChildrenByUrl<T extends Component>(
    root: Node,
    urls: readonly string[],
    componentType: Kind<T>,
  ): (T | null)[]
  static getChildrenByUrl(root: Node, urls: readonly string[], componentType?: Kind<Component>): unknown[] {
    return urls.map(url => NodeTool.getChildByUrl(root, url, componentType!))
  }

  /** Where the node's anchor lies in the world. */
  static getworldPostation2(node: Node): Point {
    return node.worldPosition
  }

  /** A world point in the terms of the node's parent, moved by the node's own anchor. */
  static getNodePostation2(node: Node, worldPos: Point, addAnchor = true): Point {
    if (!node.parent) return worldPos
    const { x, y } = node.parent.toLocal(worldPos)
    return addAnchor ? { x: x + node.width * node.anchorX, y: y + node.height * node.anchorY } : { x, y }
  }
}
