import type { AssetType } from '../assets/asset'
import type { Component, ComponentClass } from '../core/component'
import { Node } from '../core/node'

declare const sink: unique symbol
declare const source: unique symbol

/** A field that a layout fills: takes a T. */
export interface Sink<in T> {
  readonly [sink]?: (value: T) => void
}
/** A value that exists once the layout stands: answers a T. */
export interface Source<out T> {
  readonly [source]?: () => T
}
/** The name of something in a layout, before any copy of the layout exists. */
export type Ref<T> = Sink<T> & Source<T>
type FieldRef<T> = Ref<T> & (T extends readonly (infer U)[] ? { readonly [index: number]: Ref<U> } : unknown)

/** What a layout sees of its view: each public field, as something it can fill. */
export type Fields<V> = { readonly [K in keyof V]-?: FieldRef<NonNullable<V[K]>> }

/** Fields of a component as a layout gives them: values, or names of things elsewhere in the layout. */
export type Given<C> = { [K in keyof C]?: C[K] | Source<NonNullable<C[K]>> | Source<Elements<C[K]>>[] }
type Elements<T> = NonNullable<T> extends readonly (infer U)[] ? U : never

class RefToken {
  /** `path`: where in the view the value goes; none for a name used only within the layout. */
  constructor(readonly path: readonly string[] | null) {}
}

/** Names a thing that only the layout itself refers to. */
export function local<T>(): Ref<T> {
  return new RefToken(null) as Ref<T>
}

export interface NodeProps {
  name?: string
  active?: boolean
  x?: number
  y?: number
  width?: number
  height?: number
  anchorX?: number
  anchorY?: number
  scaleX?: number
  scaleY?: number
  scale?: number
  angle?: number
  skewX?: number
  opacity?: number
  color?: string
  zIndex?: number
}

const NODE_PROPS = new Set<string>([
  'active', 'x', 'y', 'width', 'height', 'anchorX', 'anchorY', 'scaleX', 'scaleY', 'scale', 'angle', 'skewX', 'opacity',
  'color', 'zIndex',
]) // biome-ignore format: one glance

/** An asset by its place. */
export interface AssetRef {
  bundle: string
  path: string
  type: AssetType
}

/** A component class may tell what its components load when they are shown, from the fields that a layout gives. */
interface Showing {
  needs?(fields: Readonly<Record<string, unknown>>): readonly AssetRef[]
}

export interface Part {
  type: ComponentClass
  values: Record<string, unknown>
  /** Fields filled from names, after all nodes exist. */
  links: [string, RefToken | unknown[]][]
  ref: RefToken | null
  designed: readonly string[]
}

/** A node of a layout, as data. */
export interface LayoutNode {
  name: string
  props: [string, unknown][]
  parts: Part[]
  children: LayoutNode[]
  node: RefToken | null
  /** Another layout that stands here; `props` then change its root. */
  include: PrefabLayout<Component> | null
  ref: RefToken | null
}

const isLink = (v: unknown): v is RefToken | unknown[] =>
  v instanceof RefToken || (Array.isArray(v) && v.some(e => e instanceof RefToken))

/** Puts a component on a layout node. `ref` names it. */
export function use<C extends Component>(type: new () => C, fields: Given<C> = {}, ref?: Sink<C>): Part {
  const entries = Object.entries(fields).filter(([, v]) => v !== undefined)
  return {
    type: type as ComponentClass,
    values: Object.fromEntries(entries.filter(([, v]) => !isLink(v))),
    links: entries.filter((e): e is [string, RefToken | unknown[]] => isLink(e[1])),
    ref: (ref as RefToken | undefined) ?? null,
    designed: entries.map(([k]) => k),
  }
}

export type Children = LayoutNode | readonly Children[] | null | undefined | false | '' | 0

export interface BoxProps extends NodeProps {
  /** Names the node itself. */
  node?: Sink<Node>
  /** Components, in their order on the node. */
  add?: (Part | null | undefined | false)[]
  children?: Children
}

const flatten = (children: Children): LayoutNode[] =>
  Array.isArray(children) ? children.flatMap(flatten) : children ? [children as LayoutNode] : []

/** A plain node; every other element is made from it. */
export function Box({ name = '', node, add = [], children, ...props }: BoxProps): LayoutNode {
  return {
    name,
    node: (node as RefToken | undefined) ?? null,
    props: Object.entries(props).filter(([k, v]) => v !== undefined && NODE_PROPS.has(k)),
    parts: add.filter(p => !!p) as Part[],
    children: flatten(children),
    include: null,
    ref: null,
  }
}

export interface IncludeProps<V extends Component> extends NodeProps {
  prefab: PrefabLayout<V>
  /** Names the included layout's view. */
  ref?: Sink<V>
  node?: Sink<Node>
}

/** Another layout as a part of this one; node properties given here replace those of its root. */
export function Include<V extends Component>({ prefab, ref, ...rest }: IncludeProps<V>): LayoutNode {
  const box = Box(rest)
  return { ...box, include: prefab as unknown as PrefabLayout<Component>, ref: (ref as RefToken | undefined) ?? null }
}

/** Whatever makes a fresh node tree on demand: a layout, a loaded prefab, a live node to copy. */
export interface Template {
  create(): Node
}

class Copy {
  readonly values = new Map<RefToken, unknown>()
  readonly late: [object, string, RefToken | unknown[]][] = []

  set(ref: RefToken | null, value: unknown): void {
    if (ref) this.values.set(ref, value)
  }

  resolve(link: RefToken | unknown[]): unknown {
    if (Array.isArray(link)) return link.map(l => (l instanceof RefToken ? this.resolve(l) : l))
    if (!this.values.has(link)) console.error(`layout: nothing is named '${link.path?.join('.') ?? 'local'}'`)
    return this.values.get(link) ?? null
  }
}

function build(data: LayoutNode, copy: Copy): Node {
  const node = data.include ? data.include.create() : new Node(data.name)
  if (data.include && data.name) node.name = data.name
  const target = node as unknown as Record<string, unknown>
  for (const [key, value] of data.props) target[key] = value
  copy.set(data.node, node)
  if (data.ref) copy.set(data.ref, data.include?.viewOf(node))
  for (const child of data.children) node.addChild(build(child, copy))
  for (const part of data.parts) {
    const component = node.addComponent(part.type, part.values)
    component.designed = part.designed
    copy.set(part.ref, component)
    for (const [key, link] of part.links) copy.late.push([component, key, link])
  }
  return node
}

function fill(view: object, path: readonly string[], value: unknown): void {
  let target = view as Record<string, unknown>
  for (const key of path.slice(0, -1)) target = (target[key] ??= []) as Record<string, unknown>
  target[path.at(-1)!] = value
}

/** One layout file: the node tree of a window, a panel or a cell, and the class that drives it. */
export class PrefabLayout<V extends Component> implements Template {
  private data: LayoutNode | null = null
  private fields: string[] = []

  constructor(
    readonly viewType: (new () => V) | null,
    private readonly draw: (view: Fields<V>) => LayoutNode,
  ) {}

  /** The tree as data; made once, when first asked for. */
  get root(): LayoutNode {
    if (this.data) return this.data
    const tokens = new Map<string, object>()
    const token = (id: string): object => {
      let t = tokens.get(id)
      if (!t) {
        // The elements of a list field are named by their place: view.boxes[0].
        t = new Proxy(new RefToken(id.split('.')), {
          get: (own, key) =>
            typeof key === 'string' && /^\d+$/.test(key) ? token(`${id}.${key}`) : Reflect.get(own, key),
        })
        tokens.set(id, t)
      }
      return t
    }
    const fields = new Proxy({}, { get: (_, key) => token(String(key)) })
    this.data = this.draw(fields as Fields<V>)
    this.fields = [...new Set([...tokens.keys()].map(id => id.split('.')[0]!))]
    return this.data
  }

  /** Number properties of the root, readable before any copy exists. */
  size(): { width: number; height: number } {
    const read = (node: LayoutNode, key: string): number =>
      (node.props.find(([k]) => k === key)?.[1] as number | undefined) ??
      (node.include ? read(node.include.root, key) : 0)
    return { width: read(this.root, 'width'), height: read(this.root, 'height') }
  }

  /** What its components load as soon as a copy is shown, cells of lists included. Parts that begin hidden may wait. */
  needs(): AssetRef[] {
    const found = new Map<string, AssetRef>()
    const layouts = new Set<unknown>()
    const visitLayout = (layout: unknown) => {
      if (!(layout instanceof PrefabLayout) || layouts.has(layout)) return
      layouts.add(layout)
      visit(layout.root)
    }
    const visit = ({ props, parts, include, children }: LayoutNode) => {
      if (props.some(([key, value]) => key === 'active' && !value)) return
      for (const { type, values } of parts) {
        for (const need of (type as Showing).needs?.(values) ?? []) found.set(`${need.bundle}/${need.path}`, need)
        for (const value of Object.values(values)) visitLayout(value)
      }
      visitLayout(include)
      for (const child of children) visit(child)
    }
    visitLayout(this)
    return [...found.values()]
  }

  create(): Node {
    const data = this.root
    const copy = new Copy()
    const node = build(data, copy)
    const view = this.viewType ? node.addComponent(this.viewType) : null
    if (view) {
      view.designed = this.fields
      for (const [ref, value] of copy.values) if (ref.path) fill(view, ref.path, value)
    }
    for (const [target, key, link] of copy.late) (target as Record<string, unknown>)[key] = copy.resolve(link)
    return node
  }

  viewOf(node: Node): V | null {
    return this.viewType ? node.getComponent(this.viewType) : null
  }
}

/** Describes the layout that a view class drives. The view stands on the root node, after its other components. */
export function prefab<V extends Component>(
  view: (new () => V) | null,
  draw: (view: Fields<V>) => LayoutNode,
): PrefabLayout<V> {
  return new PrefabLayout(view, draw)
}
