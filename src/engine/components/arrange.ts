import { director } from '../core/director'
import type { Node } from '../core/node'
import { Layout } from './layout'
import { type Placer, placers } from './placers'
import { Widget } from './widget'

function depth(node: Node): number {
  let d = 0
  for (let n = node.parent; n; n = n.parent) d++
  return d
}

/** Containers that depend on each other settle within two or three rounds; those that never agree wait for the next frame. */
const ROUNDS = 8

/** Places everything that changed, outermost first. */
function arrange(): void {
  for (let round = 0; round < ROUNDS; round++) {
    let stale: Placer[] | null = null
    for (const p of placers) if (p.stale) (stale ??= []).push(p)
    if (!stale) return
    const order = stale.map(placer => ({ placer, depth: depth(placer.node) })).sort((a, b) => a.depth - b.depth)
    for (const { placer } of order) if (placer.stale) placer.place()
  }
}

/** Aligns every widget and container of a subtree now, parents first. */
export function alignTree(node: Node): void {
  node.walk(n => {
    for (const c of n.components) if (c.enabled && (c instanceof Widget || c instanceof Layout)) c.place()
  })
  arrange()
}

director.arrange = arrange
