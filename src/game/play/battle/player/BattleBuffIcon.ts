/*
 * Draws one buff picture at a fixed size with a count in its lower right corner; the picture is
 * chosen once at construction, the count changes with updateNum.
 */
import { type Label, Node, Sprite } from '#engine'
import { UITool } from '#game/base/util/tool/UITool'

const SIZE = 32

/** One kind of buff on a fighter, and how many of it. */
export class BattleBuffIcon extends Node {
  private readonly labNum: Label

  constructor(icon: string | number) {
    super('buff')
    const image = UITool.getImgNative()
    image.getComponent(Sprite)!.sizeMode = 'custom'
    image.node.setSize(SIZE, SIZE)
    image.url = `img/icon/buff${icon}`
    this.addChild(image.node)
    this.labNum = UITool.getLabel({ color: '#ffffff', lineColor: '#000000', lineWidth: 2, fontSize: 16 })
    // Anchored at its right end, so a longer number grows to the left over the icon.
    this.labNum.node.setAnchor(1, 0)
    this.labNum.node.setPosition(18, -20)
    this.addChild(this.labNum.node)
  }

  updateNum(count: number): void {
    this.labNum.string = String(count)
  }
}
