import type { Label } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { attrLine, type BaseAttr } from './attributes'

const Colour = { plain: '#2B2B2B', asleep: '#615F59', raised: '#2A9F94' } as const

/** An attribute of a spice, before or after it was fed. */
export class SpicesAttrLine extends Cell<{ attr: BaseAttr; raised: boolean }> {
  icon!: NativeImg
  number!: Label
  /** From which level it works. */
  tips!: Label
  /** Runs over what has changed. */
  light: SweepLight | null = null

  override updateData(): void {
    const { attr, raised } = this.data
    this.icon.url = AttrTool.getTypeSpriteFrame(attr.type)
    this.number.string = attrLine(attr)
    this.light?.refreshStr()
    this.number.node.color = attr.from ? Colour.asleep : raised ? Colour.raised : Colour.plain
    this.tips.string = attr.from ? `(${attr.from}级激活)` : ''
  }
}
