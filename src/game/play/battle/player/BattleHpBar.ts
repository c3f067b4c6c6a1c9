/*
 * Shows health, shield and recent loss as three clipped bars on one scale. init builds the layers
 * and must run once before changeHP, which only resizes and moves them. Health jumps to its new
 * width at once, the red bar follows it, and the shield begins where health ends.
 */
import { Mask, Node, Sprite, stopTweens, tween } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'

const ATLAS = 'img/battle/atlas/'
const WIDTH = 100
const HEIGHT = 14
const INNER_WIDTH = WIDTH - 4
const INNER_HEIGHT = HEIGHT - 4
const TRAIL_SECONDS = 0.3

function addLayer(parent: Node, name: string, width: number, height: number): NativeImg {
  const image = UITool.getImgNative()
  const sprite = image.getComponent(Sprite)!
  sprite.type = 'sliced'
  sprite.sizeMode = 'custom'
  image.node.setSize(width, height)
  image.url = ATLAS + name
  parent.addChild(image.node)
  return image
}

/** Health, the shield behind it, and a red trail where health has just been lost. */
export class BattleHpBar extends Node {
  private frame!: NativeImg
  private red!: Node
  private green!: Node
  private yellow!: Node
  private yellowBar!: Node

  constructor() {
    super('hpBar')
    this.setSize(WIDTH, HEIGHT)
  }

  init(): void {
    this.frame = addLayer(this, 'dikuang', WIDTH, HEIGHT)
    addLayer(this, 'heidi', INNER_WIDTH, INNER_HEIGHT)
    // Red is added before green and so lies under it: only the part that health has just given up
    // is seen.
    this.red = this.addPart('hong')
    this.green = this.addPart('lv')
    this.yellow = this.addPart('huang')
    this.yellowBar = this.yellow.children[0]!
  }

  /** A full bar behind a window whose width tells how much of it shows. */
  private addPart(name: string): Node {
    const window = new Node(name)
    window.setAnchor(0, 0.5)
    window.setSize(INNER_WIDTH, INNER_HEIGHT)
    window.x = -INNER_WIDTH / 2
    window.addComponent(Mask)
    addLayer(window, name, INNER_WIDTH, INNER_HEIGHT).node.setAnchor(0, 0.5)
    return this.addChild(window)
  }

  changeHP(hp: number, hpm: number, startHpm: number, shield: number): void {
    // Health and shield together may exceed the maximum, and the scale then grows to hold both;
    // the 1 prevents a division by zero. With 60 health, 60 shield and a maximum of 100 the total
    // is 120, so each bar is 48 of 96 wide and the yellow one starts at x 0.
    const total = Math.max(hp + shield, hpm, 1)
    const { red, green, yellow } = this
    green.width = (INNER_WIDTH * hp) / total
    // Ends the trail of an earlier hit, which would otherwise still pull the same width to an
    // outdated value.
    stopTweens(red)
    tween(red).to(TRAIL_SECONDS, { width: green.width }).start()
    yellow.width = (INNER_WIDTH * shield) / total
    yellow.x = INNER_WIDTH * (hp / total - 0.5)
    // Shifts the full bar left inside its window so that its right end shows: at a width of 48 it
    // moves to -48.
    this.yellowBar.x = yellow.width - INNER_WIDTH
    this.showFrame(Math.sign(hpm - startHpm))
  }

  /** Another frame while the fighter's maximum is higher or lower than at the start. */
  private showFrame(change: number): void {
    this.frame.url = ATLAS + (change > 0 ? 'lvkuang' : change < 0 ? 'hongkuang' : 'dikuang')
    // The two other frames are larger than the bar, so the size changes along with the picture.
    if (change) this.frame.node.setSize(120, 32)
    else this.frame.node.setSize(WIDTH, HEIGHT)
  }
}
