/** The page's side of `player.ts`: finds what a player looks for, and says what is in the way. */
import { Component, director, EditBox, Label, type Node, type Point, RichText, screen } from '#engine'
import { findTarget } from '#engine/touch/hit'
import { UIMan } from '#game/base/ui/UIMan'
import { setPlayRate } from '#game/play/battle/playRate'
import { GuideTool } from '#game/play/guide/GuideTool'

/** Frames in which a control must not have moved, and how far it may breathe, in design units. */
const REST = 12
const BREATH = 4
/** One frame out of so many is drawn: in software that is what takes the time. */
const DRAWN = 8

const { draw } = director
director.draw = dt => {
  if (director.totalFrames % DRAWN === 0) draw(dt)
}

const frame = () => new Promise(requestAnimationFrame)

/** One step of a path: a field, a cell of a list by its number or its name, or a part of the window by its class. */
function step(from: unknown, key: string): unknown {
  if (from instanceof Map) return from.get(Number(key)) ?? [...from.values()].find(cell => cell.labName?.string === key)
  const holder = from as Record<string, unknown> | null | undefined
  if (holder?.[key] !== undefined || !/^[A-Z]/.test(key)) return holder?.[key]
  const node = from instanceof Component ? from.node : (from as Node)
  const parts = node.getComponentsInChildren(Component)
  return parts.find(part => part.constructor.name === key && part.node.activeInHierarchy)
}

function find(window: string, control: string): Node | Component | null {
  const man = UIMan.getManByPrefab(window)
  if (!man?.opened) throw new Error('the window is not open')
  if (control.startsWith('#')) return GuideTool.getItem(control.slice(1))
  if (control.includes('=>')) return new Function(`return (${control})`)()(man.ui)
  return control.split('.').reduce<unknown>(step, man.ui) as Node | null
}

const nodeOf = (found: Node | Component) => (found instanceof Component ? found.node : found)

function shown(window: string, control: string): Node {
  const found = find(window, control)
  if (!found) throw new Error('there is no such control')
  const node = nodeOf(found)
  for (let at: Node | null = node; at; at = at.parent)
    if (!at.active || at.opacity < 1 || !at.scaleX) throw new Error(`'${at.name}' is hidden`)
  if (!node.activeInHierarchy) throw new Error('the control has left the screen')
  return node
}

const pathOf = (node: Node): Node[] => (node.parent ? [...pathOf(node.parent), node] : [node])

/** For people: many nodes have no name, so that their components have to tell. */
const nameOf = (node: Node) =>
  pathOf(node)
    .map(({ name, components }) => name || components.map(part => part.constructor.name).join('+') || '?')
    .slice(-4)
    .join('/')

/** Whether a node is drawn after another one that is not inside of it. */
function inFront(node: Node, other: Node): boolean {
  const [a, b] = [pathOf(node), pathOf(other)]
  const fork = a.findIndex((at, i) => at !== b[i])
  if (fork < 1 || !b[fork]) return false
  const order = a[fork - 1]!.drawOrder()
  return order.indexOf(a[fork]!) > order.indexOf(b[fork])
}

/** Throws when a touch at a point of the world would reach something else. */
function checkReach(node: Node, point: Point): void {
  const hit = findTarget(director.scene, point)
  const own = findTarget(node, node.parent!.toLocal(point))
  const covered = own ? hit !== own : hit && inFront(hit, node)
  if (covered) throw new Error(hit ? `${nameOf(hit)} covers it` : 'it is cut off')
  const { x, y } = onPage(point)
  const above = document.elementFromPoint(x, y)
  const typedIn = EditBox.focused && node.contains(EditBox.focused.node)
  if (!above) throw new Error('it lies beyond the edge of the screen')
  if (above.tagName !== 'CANVAS' && !typedIn) throw new Error(`<${above.tagName}> covers it`)
}

function onPage({ x, y }: Point): Point {
  const area = document.querySelector('canvas')!.getBoundingClientRect()
  return { x: area.left + (x / screen.width) * area.width, y: area.top + (1 - y / screen.height) * area.height }
}

function middleOf(node: Node): Point {
  const { x, y, width, height } = node.worldBox()
  return { x: x + width / 2, y: y + height / 2 }
}

/** Tries once a frame until `look` throws no more; a timeout tells its last complaint. */
async function patiently<T>(what: string, ms: number, look: () => T): Promise<T> {
  for (const end = performance.now() + ms; ; await frame()) {
    try {
      return look()
    } catch (error) {
      if (performance.now() > end) throw new Error(`${what}: ${(error as Error).message}`)
    }
  }
}

/** Where on the page the middle of a control is, once that is visible and at rest; `free`: and covered by nothing. */
export function locate(window: string, control: string, free: boolean, ms: number): Promise<Point> {
  let before: { node: Node; place: Point; frame: number } | null = null
  return patiently(`${window} ${control}`, ms, () => {
    const node = shown(window, control)
    const place = middleOf(node)
    const moved = before?.node !== node || Math.hypot(place.x - before.place.x, place.y - before.place.y) > BREATH
    if (!before || moved) before = { node, place, frame: director.totalFrames }
    if (director.totalFrames - before.frame < REST) throw new Error('it keeps moving')
    if (free) checkReach(node, place)
    return onPage(place)
  })
}

/** A window's own area, or one as large as the screen. */
function isBackground(node: Node, window: Node): boolean {
  const { width, height } = node.worldBox()
  return node === window || (width >= screen.width && height >= screen.height)
}

/** Where a touch beside everything closes a window; null once it is closed. */
export function beside(window: string, ms: number): Promise<Point | null> {
  return patiently(window, ms, () => {
    const man = UIMan.getManByPrefab(window)
    if (!man?.opened) return null
    const x = screen.width / 2
    for (let y = 20; y < screen.height; y += 40) {
      const hit = findTarget(director.scene, { x, y })
      if (hit && (hit === man.bgMask || (man.ui!.node.contains(hit) && isBackground(hit, man.ui!.node))))
        return onPage({ x, y })
    }
    const hit = findTarget(director.scene, { x, y: screen.height / 2 })
    throw new Error(`no touch beside it reaches it; in the middle of the screen is ${hit && nameOf(hit)}`)
  })
}

export const look = (window: string, question: string): unknown => find(window, question)

export const isOpen = (window: string): boolean => !!UIMan.getManByPrefab(window)?.opened

export const waitOpen = (window: string, open: boolean, ms: number): Promise<void> =>
  patiently(window, ms, () => {
    if (isOpen(window) !== open) throw new Error(open ? 'the window does not open' : 'the window stays open')
  })

export function fightUntil(window: string, ms: number): Promise<void> {
  return patiently(window, ms, () => {
    // Every fight sets its own speed when it begins.
    setPlayRate(12)
    if (!isOpen(window)) throw new Error('the fight has not led to it')
  })
}

/** What a label says; null while there is none to see. */
export function read(window: string, control: string): string | null {
  try {
    const node = shown(window, control)
    const found = find(window, control)
    if (found instanceof Component && 'string' in found) return String(found.string)
    return (node.getComponentInChildren(Label) ?? node.getComponentInChildren(RichText))?.string ?? null
  } catch {
    return null
  }
}
