import type { Label, Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'

/** An attribute and what it will become. */
export interface AttrStep extends Attr {
  next?: number | null
}

/** One attribute. A layout has those parts that it wants to show. */
export class AttrCell extends ListCell<AttrStep> {
  /** Behind every second row. */
  imgBg: Node | null = null
  imgType: NativeImg | null = null
  labType: Label | null = null
  labValue: Label | null = null
  /** Name and value in one. */
  labTypeValue: Label | null = null
  labNext: Label | null = null
  /** Points to what it will become. */
  arrow: Node | null = null
  /** Runs over the value when it has changed. */
  sweepLight: SweepLight | null = null
  typeStr = '{s0}: '
  labStr = '{s0}'
  typeValueStr = '{s0}: {s1}'
  labNextStr = '{s0}'

  override updateData(): void {
    const { type, value, next } = this.data
    const name = AttrTool.getTypeStr(type)
    const text = AttrTool.getValueStr(type, value)
    if (this.imgBg) this.imgBg.active = this.index % 2 === 0
    if (this.imgType) this.imgType.url = AttrTool.getTypeSpriteFrame(type)
    write(this.labTypeValue, this.typeValueStr, name, text)
    write(this.labType, this.typeStr, name)
    write(this.labValue, this.labStr, text)
    const grows = next !== undefined && next !== null
    if (this.labNext) this.labNext.node.active = grows
    if (this.arrow) this.arrow.active = grows
    if (grows) write(this.labNext, this.labNextStr, AttrTool.getValueStr(type, next))
    this.sweepLight?.refreshStr()
  }
}

function write(label: Label | null, template: string, ...params: string[]): void {
  if (label) label.string = LangTool.getStr(template, params)
}
