import {
  BlockInput,
  Component,
  clock,
  director,
  EditBox,
  Node,
  Sprite,
  type SpriteFrame,
  screen,
  stopTweens,
  type TouchEvent,
  TouchType,
  tween,
  Widget,
} from '#engine'
import { Singleton } from '#game/base/util/Singleton'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { NativeImg } from './comp/NativeImg'
import { UIShowType, UITweenType } from './UIDef'
import type { UIMan } from './UIMan'

/** How far the black mask reaches beyond the top of the layer, over the device's notch. */
const MASK_RISE = 200
/** The blurred picture's size against the screen, and its blur in pixels of its own. */
const BLUR_SCALE = 1 / 3
const BLUR = 6

const coversScreen = ({ uiInfo, coming }: UIMan) =>
  !coming && (uiInfo.showType === UIShowType.FullScreen || uiInfo.showType === UIShowType.BgBlur)

/** Frees a picture of the screen together with the node that shows it. */
class SnapshotOwner extends Component {
  frame!: SpriteFrame

  onDestroy(): void {
    this.frame.decRef()
  }
}

/** Every shown window in one stack: decides what lies above what, what is hidden, and what stands behind popups. */
export class UILayer extends Singleton {
  /** From the lowest to the highest; layers never fall, and a later window of the same layer stands higher. */
  uiStack: UIMan[] = []
  private root: Node | null = null

  /** The node that holds all windows. */
  get layer(): Node {
    if (!this.root?.isValid) this.initLayer()
    return this.root!
  }

  get canvas(): Node {
    return director.scene.getChildByName('Canvas')!
  }

  initLayer(): void {
    const layer = this.canvas.find('SafeArea/UILayer')
    if (!layer) throw new Error('the scene has no layer for windows')
    this.root = layer
    // In the capture phase: also when a window keeps the touch to itself.
    layer.on(TouchType.End, this.touchNodeEffect, this, true)
  }

  addUI(man: UIMan): void {
    this.uiStack = this.uiStack.filter(other => other !== man)
    const below = this.uiStack.findLastIndex(other => other.uiInfo.zIndex <= man.uiInfo.zIndex)
    this.uiStack.splice(below + 1, 0, man)
    const { layer } = this
    const { node } = man.ui!
    this.checkUIInfo(man)
    layer.addChild(node)
    if (man.bgMask) layer.addChild(man.bgMask)
    this.sortUI()
    this.checkBarVisible()
    this.endTypingBelow(man)
    if (man.uiInfo.tweenType !== UITweenType.Scale) return
    stopTweens(node)
    node.scale = 0.9
    tween(node).to(0.15, { scale: 1.05 }).to(0.1, { scale: 1 }).start()
  }

  /** A browser's field would lie over the popup, and take the keys that are meant for it. */
  private endTypingBelow(man: UIMan): void {
    const box = EditBox.focused
    if (!box || man.uiInfo.showType === UIShowType.None) return
    const below = this.uiStack.slice(0, this.uiStack.indexOf(man))
    if (below.some(({ ui }) => ui?.node.contains(box.node))) box.blur()
  }

  removeUI(man: UIMan): void {
    if (!this.uiStack.includes(man)) return
    this.uiStack = this.uiStack.filter(other => other !== man)
    man.ui?.node.detach()
    man.bgMask?.destroy()
    man.bgMask = null
    this.sortUI()
    this.checkBarVisible()
  }

  /** Makes the window keep touches to itself, and gives it what lies behind it. */
  checkUIInfo(man: UIMan): void {
    const { blockEvent, showType, bgOpacity } = man.uiInfo
    const { node } = man.ui!
    if (blockEvent !== false && !node.getComponent(BlockInput)) node.addComponent(BlockInput)
    if (man.bgMask) return
    if (showType === UIShowType.BgBlack) man.bgMask = blackMask(bgOpacity)
    else if (showType === UIShowType.BgBlur) man.bgMask = blurMask()
    else return
    man.bgMask.addComponent(BlockInput)
    man.bgMask.on(TouchType.End, man.bgCloseClick, man)
  }

  sortUI(): void {
    let covered = false
    let darkened = false
    for (const man of this.uiStack.toReversed()) {
      const { bgMask: mask } = man
      const node = man.ui?.node
      if (!node) continue
      node.active = !covered
      if (covered) {
        if (mask) mask.active = false
        continue
      }
      node.siblingIndex = 0
      if (mask) {
        const blurred = man.uiInfo.showType === UIShowType.BgBlur
        mask.siblingIndex = 0
        // Stacked popups share one black mask, so that the screen does not turn darker with each.
        mask.active = blurred || !darkened
        darkened ||= !blurred
      }
      covered = coversScreen(man)
    }
    // Touches are for what the player sees.
    for (const { coming, ui } of this.uiStack) if (coming && ui) ui.node.siblingIndex = 0
  }

  /** Places the city's bars right above the topmost full-screen window, if that window wants them. */
  checkBarVisible(): void {
    const man = this.uiStack.findLast(other => other.ui && coversScreen(other))
    // While the managers are made, some windows are there before the bars.
    if (!man || !Game.play) return
    const window = man.ui!.node
    const { topBar, bottomBar } = Game.play
    for (const [bar, shown] of [
      [topBar, man.uiInfo.topBar],
      [bottomBar, man.uiInfo.bottomBar],
    ] as const) {
      if (!bar.ui) continue
      bar.ui.node.active = !!shown
      if (shown) bar.ui.node.siblingIndex = window.siblingIndex + 1
    }
  }

  /** A layer in which a window stands in front of all that are shown now. */
  above(layer: number): number {
    return Math.max(layer, this.uiStack.at(-1)?.uiInfo.zIndex ?? 0)
  }

  /** Whether no other window lies over this one. */
  checkUiCanTouch(prefab: string): boolean {
    const top = this.uiStack.findLast(
      man => man.ui && (man.uiInfo.prefab === prefab || man.uiInfo.showType !== UIShowType.None),
    )
    return top?.uiInfo.prefab === prefab
  }

  /** A spark where the finger left the screen. */
  touchNodeEffect(event: TouchEvent): void {
    const spark = UITool.getSpineEffect()
    spark.init({ loop: false })
    spark.url = 'ui/main/shubiaodianji'
    const { x, y } = this.layer.toLocal(event.location)
    spark.node.setPosition(x, y)
    this.layer.addChild(spark.node)
  }
}

/** The strip below the layer, where a phone has its home line. */
const coveredFoot = () => UILayer.getIns().layer.worldBox().y

function blackMask(opacity: number): Node {
  const mask = new Node('blackMask')
  mask.color = '#000000'
  mask.opacity = opacity ?? 200
  mask.addComponent(Sprite, { type: 'sliced', sizeMode: 'custom' })
  mask.addComponent(NativeImg, { url: 'img/base/atlas/纯白' })
  mask.addComponent(Widget, { left: 0, right: 0, bottom: -coveredFoot(), top: -MASK_RISE })
  return mask
}

function blurMask(): Node {
  const begin = clock.now()
  const frame = screen.snapshot(BLUR_SCALE, BLUR).addRef()
  console.log('snapshot', clock.now() - begin)
  const mask = new Node('blurMask')
  mask.addComponent(Sprite, { sizeMode: 'custom', spriteFrame: frame })
  mask.addComponent(SnapshotOwner, { frame })
  const { y, height } = UILayer.getIns().layer.worldBox()
  mask.addComponent(Widget, { left: 0, right: 0, bottom: -y, top: y + height - screen.height })
  return mask
}
