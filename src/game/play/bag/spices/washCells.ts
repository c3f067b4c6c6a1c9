/*
 * Draws one random attribute of a spice as a row: name, icon, value, and a bar that runs to the
 * top level the spice's quality allows. The row gets the spice only for that quality. Both cell
 * classes draw alike, the second one inheriting everything.
 */
import type { Label, Node } from '#engine'
import type { SpicesAttr } from '#game/base/data/bag/records'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { randomAttr } from './attributes'

export interface WashedRow {
  spicesData: SpicesData
  randomAtt?: SpicesAttr
}

/** A random attribute on the way to its top level. */
export class SpicesWashsBeforeCell extends Cell<WashedRow> {
  /** All that speaks of an attribute, and what stands there without one. */
  have!: Node
  nohave!: Node
  labName!: Label
  att!: NativeImg
  pro!: ProgressBar
  num!: SweepLight
  max!: Node

  override updateData(): void {
    const { spicesData, randomAtt } = this.data
    this.have.active = !!randomAtt
    this.nohave.active = !randomAtt
    // An empty row stops here, so the hidden labels keep their former text until an attribute
    // comes.
    if (!randomAtt) return
    const { goodLv } = Game.tpl.getInfo(TplType.SpicesQuality, spicesData.tpl.quality)!
    const { type, value } = randomAttr(randomAtt)
    this.labName.string = AttrTool.getTypeStr(type)
    this.att.url = AttrTool.getTypeSpriteFrame(type)
    this.num.string = AttrTool.getValueStr(type, value, 2)
    // At level 3 with a `goodLv` of 12 the bar stands at 0.25; `max` appears from level 12 on.
    this.pro.progress = randomAtt.level / goodLv
    this.max.active = randomAtt.level >= goodLv
  }
}

export class SpicesWashsAfterCell extends SpicesWashsBeforeCell {}
