import type { Node } from '#engine'

interface Follow {
  node: Node
  dotTypes: number[]
}

/**
 * Which red dots are on, and the nodes that show them. A feature lights a dot for a reason, named by `key`; the dot is
 * on until every reason is gone. The dot of a tab or an entrance is lit together with the one inside, with that one's
 * id as the key.
 */
export class DotTool {
  /** Dot to the reasons that hold it on. */
  private static readonly _callerDic = new Map<number, Set<string>>()
  /** Dot to its nodes; a node may stand there more than once. */
  private static readonly _dotDic = new Map<number, Node[]>()
  /** Nodes that show while any of several dots is on. */
  private static _dotFollows: Follow[] = []

  static setDot(dotId: number, key: string, on: boolean): void {
    const keys = DotTool._callerDic.get(dotId) ?? new Set()
    DotTool._callerDic.set(dotId, keys)
    if (on === keys.has(key)) return
    if (on) keys.add(key)
    else keys.delete(key)
    DotTool.updateDot(dotId)
    for (const follow of DotTool._dotFollows) if (follow.dotTypes.includes(dotId)) refresh(follow)
  }

  static isShow(dotId: number): boolean {
    return !!DotTool._callerDic.get(dotId)?.size
  }

  private static updateDot(dotId: number): void {
    for (const node of DotTool._dotDic.get(dotId) ?? []) node.active = DotTool.isShow(dotId)
  }

  static regDot(dotId: number, node: Node): void {
    const nodes = DotTool._dotDic.get(dotId)
    if (nodes) nodes.push(node)
    else DotTool._dotDic.set(dotId, [node])
    DotTool.updateDot(dotId)
  }

  /** The node stays as it is. */
  static unRegDot(dotId: number, node: Node): void {
    const nodes = DotTool._dotDic.get(dotId)
    const index = nodes?.indexOf(node) ?? -1
    if (index >= 0) nodes!.splice(index, 1)
  }

  private static followOf(node: Node): Follow | undefined {
    return DotTool._dotFollows.find(follow => follow.node === node)
  }

  static regDotFollow(node: Node, dotIds: readonly number[]): void {
    let follow = DotTool.followOf(node)
    if (!follow) DotTool._dotFollows.push((follow = { node, dotTypes: [] }))
    follow.dotTypes = [...new Set([...follow.dotTypes, ...dotIds])]
    refresh(follow)
  }

  static unRegDotFollow(node: Node, dotIds: readonly number[]): void {
    const follow = DotTool.followOf(node)
    if (!follow) return
    follow.dotTypes = follow.dotTypes.filter(dotId => !dotIds.includes(dotId))
    if (follow.dotTypes.length) refresh(follow)
    else DotTool.clearDotFollow(node)
  }

  static clearDotFollow(node: Node): void {
    if (!DotTool.followOf(node)) return
    DotTool._dotFollows = DotTool._dotFollows.filter(follow => follow.node !== node)
    node.active = false
  }
}

function refresh({ node, dotTypes }: Follow): void {
  node.active = dotTypes.some(DotTool.isShow)
}
