/*
 * Shows a text on a strip picture that climbs in two steps and fades in the second. The base class
 * builds the label and sets the movement; the two exported classes differ in their colours.
 */
import { type Label, Sprite } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'
import { FlyWord } from './FlyWord'

/** The name of a buff or a skill, on a strip that rises slowly and fades. */
abstract class FlyWordText extends FlyWord {
  private readonly label: Label

  constructor(text: string, x: number, y: number, color: string, lineColor: string) {
    super(x, y)
    this.addComponent(Sprite)
    this.addComponent(NativeImg, { url: 'img/battle/atlas/buffzidi' })
    this.label = UITool.getLabel({ color, lineColor, lineWidth: 1, fontSize: 24 })
    this.label.string = text
    this.addChild(this.label.node)
  }

  /**
   * The text sits in a child node, so the label's width has to be measured, not that of this node.
   */
  protected override get textWidth(): number {
    return this.label.node.width
  }

  override fly(): void {
    this.scale = 1
    // The two steps add up: the word ends 90 above its start after 1000 ms.
    this.move([
      { ms: 500, y: 20, scale: 1.1 },
      { ms: 500, y: 70, scale: 0.9, opacity: 100 },
    ])
  }
}

/** Nothing good. */
export class FlyWordBuff0 extends FlyWordText {
  constructor(text: string, x: number, y: number) {
    super(text, x, y, '#ffc6c6', '#bb2d2d')
  }
}

export class FlyWordBuff1 extends FlyWordText {
  constructor(text: string, x: number, y: number) {
    super(text, x, y, '#b6f594', '#2d921d')
  }
}
