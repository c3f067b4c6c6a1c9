/*
 * Works out the level of the honour collection and shows it with the count and the experience.
 * HonourView uses the same collectionLevel(), so both windows agree.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** The level that is being collected for; the last one when there is none above. `next`: whether there is. */
export function collectionLevel() {
  const data = Game.data.decorate.getHonorData() ?? { exp: 0, collectTids: [], rwdGotLevel: 0 }
  // With rewards taken up to level 3, the row is that of level 4; if the table has no level 4,
  // next is empty and the row stays at 3.
  const next = Game.tpl.getInfo(TplType.HonorLv, data.rwdGotLevel + 1)
  return { data, next, row: next ?? Game.tpl.getInfo(TplType.HonorLv, data.rwdGotLevel) }
}

export class HonourLevelView extends UIView {
  labName!: Label
  labCount!: Label
  labExp!: Label
  nextBox!: Node
  labNext!: Label

  override onOpen(): void {
    const { data, next, row } = collectionLevel()
    this.labName.string = row ? LangTool.getStr(row.name) : ''
    this.labCount.string = LangTool.getStr('收集数量:{s0}', [data.collectTids.length])
    this.labExp.string = LangTool.getStr('荣誉经验:{s0}', [data.exp])
    // Past the last level there is no further goal, so its box is hidden.
    this.nextBox.active = !!next
    this.labNext.string = next ? LangTool.getStr('所需荣誉经验:{s0}', [next.exp]) : ''
  }
}
