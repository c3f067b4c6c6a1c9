import type { Node } from '#engine'

/** Finds the places that a tutorial points at, by their keys. */
export class GuideTool {
  private static readonly items = new Map<string, Node>()

  /** A later node takes the key over. */
  static regItem(key: string, node: Node): void {
    GuideTool.items.set(key, node)
  }

  static unRegItem(key: string): void {
    GuideTool.items.delete(key)
  }

  static getItem(key: string): Node | null {
    return GuideTool.items.get(key) ?? null
  }
}
