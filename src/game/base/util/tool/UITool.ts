import { Font, Label, Layout, Node, type RenderComponent, Skeleton, Sprite } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Game } from '#game/Game'

export interface LabelStyle {
  color?: string
  /** Of the outline. */
  lineColor?: string
  lineWidth?: number
  fontSize?: number
  /** A font below "font/"; null: the system's. */
  font?: string | null
}

const SPINE_NODE = '__showSpineEffect'
const OUTLINE = 3

/** Makes small nodes in code, and changes whole node trees. */
export class UITool {
  static getImgNative(): NativeImg {
    const node = new Node('img')
    node.addComponent(Sprite)
    return node.addComponent(NativeImg)
  }

  static getSprite(): Sprite {
    return new Node('sprite').addComponent(Sprite)
  }

  static getSpineEffect(): SpineEffect {
    return addSpineEffect(new Node('spineEffect'))
  }

  /** Shows one effect on a node: each call replaces the one before, an empty path removes it. */
  static showSpineEffect(
    parent: Node,
    path: string | null | undefined,
    loop = true,
    x = 0,
    y = 0,
    scale = 1,
  ): SpineEffect | null {
    let node = parent.getChildByName(SPINE_NODE)
    if (!path) {
      node?.destroy()
      return null
    }
    node ??= addSpineEffect(parent.addChild(new Node(SPINE_NODE))).node
    const effect = node.getComponent(SpineEffect)!
    node.scale = scale
    effect.init({ loop })
    effect.url = path
    node.setPosition(x, y)
    return effect
  }

  static getLabel(style?: LabelStyle | null): Label {
    const label = new Node('label').addComponent(Label)
    if (!style) return label
    const { color, lineColor, lineWidth, fontSize, font = 'NotoSansCJKsc-Medium' } = style
    if (color) label.node.color = color
    if (lineColor) label.outline = { color: lineColor, width: lineWidth || OUTLINE }
    if (fontSize) label.fontSize = label.lineHeight = fontSize
    const loaded = font && Game.res.get(`font/${font}`, Font)
    if (loaded) label.font = loaded.family
    return label
  }

  static setGrayMaterial(shown: RenderComponent, gray: boolean): void {
    shown.material = gray ? 'gray' : 'normal'
  }

  /** Pictures and texts of a whole tree. */
  static setNodeGray(node: Node, gray: boolean): void {
    node.walk(n => {
      for (const shown of [n.getComponent(Sprite), n.getComponent(Label)])
        if (shown) UITool.setGrayMaterial(shown, gray)
    })
  }

  /** Places children now; with `deep` the innermost containers first. */
  static updateLayout(node: Node, deep = true): void {
    if (deep) for (const child of node.children) UITool.updateLayout(child)
    node.getComponent(Layout)?.updateLayout()
  }

  /** Gives labels the size of their text now. */
  static updateLabelSize(node: Node, deep = true): void {
    if (deep) for (const child of node.children) UITool.updateLabelSize(child)
    node.getComponent(Label)?.measure()
  }
}

function addSpineEffect(node: Node): SpineEffect {
  node.addComponent(Skeleton)
  return node.addComponent(SpineEffect)
}
