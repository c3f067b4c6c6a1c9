import type { Children, LayoutNode } from './layout'

type Element = LayoutNode

/** Elements are plain functions that answer layout data, called at once. */
export function jsx<P>(type: (props: P) => Element, props: P): Element {
  return type(props)
}
export const jsxs = jsx
export const jsxDEV = jsx

export function Fragment({ children }: { children?: Children }): Element[] {
  return [children].flat(9).filter(c => !!c) as Element[]
}

export declare namespace JSX {
  type Element = LayoutNode
  type ElementType = (props: never) => LayoutNode | LayoutNode[]
  interface ElementChildrenAttribute {
    children: unknown
  }
  // biome-ignore lint/complexity/noBannedTypes: there are no lower-case elements
  type IntrinsicElements = {}
}
