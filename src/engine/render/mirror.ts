/*
 * Works off the list of changed nodes and brings their views in line. For each node, apply looks
 * at the change bits and moves, fades, repaints or rearranges only what they name; place fetches
 * child views through viewOf, which makes missing ones and so builds whole branches. Inactive
 * nodes keep their bits and their views until they are shown again. An edition number tells which
 * texts were painted before the characters were last dropped.
 */
import type { Container } from 'pixi.js'
import { Graphics } from '../components/graphics'
import { Label } from '../components/label'
import { Mask } from '../components/mask'
import { RenderComponent } from '../components/render-component'
import { RichText } from '../components/rich-text'
import { Skeleton } from '../components/skeleton'
import { Sprite } from '../components/sprite'
import { TextComponent } from '../components/text-component'
import { Change, changes } from '../core/changes'
import type { Node } from '../core/node'
import { Draw } from './batcher'
import type { GlyphSheets } from './glyphs'
import { applyLabelEffect } from './label-effect'
import { applyMask } from './mask'
import { paintGraphics, paintSkeleton } from './paint-shapes'
import { paintSprite } from './paint-sprite'
import { TextPainter } from './paint-text'
import { Painter, parseColor } from './painter'
import { NodeView } from './view'

const TONE = { normal: 0, gray: Draw.Gray, dark: Draw.Dark, blur: 0 }
const Painted = Change.Content | Change.Look

/** Keeps a tree of views like the active part of a node tree, by working off what changed. */
export class Mirror {
  private readonly painter = new Painter()
  readonly texts: TextPainter
  private root: Node | null = null
  private spare: Node[] = []
  /** How often all characters were dropped. */
  private edition = 0

  constructor(
    private readonly stage: Container,
    glyphs: GlyphSheets,
  ) {
    // Texts go through the same painter as the other parts, so a node's components keep their
    // order.
    this.texts = new TextPainter(this.painter, glyphs)
  }

  /** Brings the views up to date; answers whether there was anything to do. */
  update(root: Node): boolean {
    // Two lists take turns: changes noted during this update land in the other one and wait for
    // the next. This one must be empty again before it is handed back.
    const changed = changes.nodes ?? []
    changes.nodes = this.spare
    this.spare = changed
    if (root !== this.root) {
      this.root = root
      this.stage.removeChildren()
      this.stage.addChild(this.viewOf(root))
    }
    const any = changed.length > 0
    for (const node of changed) {
      // The bits can be 0 already, if a parent earlier in the list reached this node through
      // viewOf.
      if (!node.isValid) this.forget(node)
      // What an inactive node missed is made up for when it shows again.
      else if (node.changed !== 0 && node.activeInHierarchy && node.view) this.apply(node.view as NodeView, node)
    }
    changed.length = 0
    return any
  }

  private forget(node: Node): void {
    const view = node.view as NodeView | null
    node.view = null
    view?.destroy()
  }

  /** The view of a node that is shown, as it looks now, with everything below it. */
  private viewOf(node: Node): NodeView {
    let view = node.view as NodeView | null
    if (!view) {
      view = new NodeView(node)
      node.view = view
      // With all bits set, the first apply paints the view and places its children, which makes
      // their views in turn.
      node.changed = Change.Place | Change.Look | Change.Content | Change.Children
    }
    // A text that was away meanwhile still stands in the old characters.
    if (view.edition !== this.edition && hasText(node)) node.changed |= Change.Content
    view.edition = this.edition
    if (node.changed) this.apply(view, node)
    return view
  }

  /** Everything below a view that shows again may have changed meanwhile. */
  private revive(node: Node): void {
    for (const child of node.children) {
      if (!child.active || !child.view) continue
      this.viewOf(child)
      this.revive(child)
    }
  }

  private apply(view: NodeView, node: Node): void {
    const change = node.changed
    // Cleared before the work, so that a change noted during it is not lost.
    node.changed = 0
    if (change & Change.Place) view._onUpdate()
    if (change & Change.Look) view.alpha = Math.min(1, Math.max(0, node.opacity / 255))
    // The node's colour goes into the painting, its opacity only into alpha. A fade therefore
    // repaints nothing, while a new colour does.
    if (change & Change.Content || (change & Painted && view.color !== node.color)) this.paint(view, node)
    // Comes after painting, which can add or remove the mask's shape and so move the index where
    // children start.
    if (change & Change.Children) this.place(view, node)
  }

  private place(view: NodeView, node: Node): void {
    const { children } = view
    let at = view.maskShape ? 1 : 0
    for (const child of node.drawOrder()) {
      if (!child.active) continue
      const known = child.view as NodeView | null
      // A view that existed but hung elsewhere, or nowhere, may have missed changes further down.
      // A new one has just built everything below it.
      const shown = known !== null && known.parent === view
      const childView = this.viewOf(child)
      if (known && !shown) this.revive(child)
      // With views A, B, C and B now inactive, C is moved to index 1, which leaves A, C, B; the
      // cut below then takes off B.
      if (children[at] !== childView) view.addChildAt(childView, at)
      at++
    }
    // Taken off but not destroyed: the nodes still hold these views for the next time they show.
    if (children.length > at) view.removeChildren(at)
  }

  private paint(view: NodeView, node: Node): void {
    const { painter, texts } = this
    view.color = node.color
    const color = parseColor(node.color)
    // A mask that was there before also counts, so that applyMask can take it away once its
    // component is gone or disabled.
    let masked = view.maskShape !== null || view.clip !== null
    painter.begin(0)
    for (const part of node.components) {
      if (!(part instanceof RenderComponent) || !part.enabled) continue
      const tone = TONE[part.material]
      painter.flags = tone
      if (part instanceof Sprite) paintSprite(painter, node, part, color)
      else if (part instanceof Label) {
        painter.flags = tone | Draw.Snap
        texts.label(node, part, color)
        // Also called without an effect while a filter is left over, to remove it.
        if (part.effect || view.filters?.length) applyLabelEffect(view, part)
      } else if (part instanceof RichText) {
        painter.flags = tone | Draw.Snap
        texts.rich(node, part, color)
      } else if (part instanceof Skeleton) paintSkeleton(painter, node, part, color)
      else if (part instanceof Graphics) paintGraphics(painter, part)
      else if (part instanceof Mask) masked = true
    }
    painter.finish(view)
    if (masked) applyMask(painter, view)
  }

  /** Has all texts painted again, after their characters were dropped. */
  repaintTexts(): void {
    // Texts that the walk below does not reach are caught by viewOf, which compares editions when
    // they show again.
    this.edition++
    this.root?.walk(n => {
      if (hasText(n)) n.touch(Change.Content)
    })
  }
}

const hasText = (node: Node) => !!node.getComponent(TextComponent)
