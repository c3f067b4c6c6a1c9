/*
 * Lists the tiers that the summed halo levels can reach and lights the one in force. The view
 * turns each template row into an entry on opening and compares its id with that of the reached
 * tier; the cell then draws the entry and picks its colour.
 */
import type { Label } from '#engine'
import { yokeTier } from '#game/base/rules/halos'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface YokeEntry {
  tHY: TplRow<typeof TplType.HaloYoke>
  /** The tier that is reached now. */
  active: boolean
}

/** What all halos earn together by the sum of their levels. */
export class MasterHaloYokeView extends UIView {
  labTotal!: Label
  list!: List<YokeEntry>

  override onOpen(): void {
    const { items, totalLevel } = Game.data.player.haloData
    const rows = Game.tpl.getInfo(TplType.HaloYoke)
    // Undefined while no tier is reached; it equals no row's id, so nothing is lit.
    const reached = yokeTier(Game.tpl, items)?.id
    // A tier's id is also the level sum it asks for. The last row gives the goal, which relies on
    // rows in rising order; without rows it is 0.
    this.labTotal.string = LangTool.getStr('光环总等级：{s0}/{s1}', [totalLevel, rows.at(-1)?.id ?? 0])
    this.list.datas = rows.map(tHY => ({ tHY, active: tHY.id === reached }))
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }
}

const [REACHED, OTHER] = ['#008074', '#615F59']

export class MasterHaloYokeCell extends ListCell<YokeEntry> {
  labLevel!: Label
  attrs!: FullList<Attr>

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  override updateData(): void {
    const { tHY, active } = this.data
    // Tiers passed earlier are coloured like those still to come, as just the present one is
    // active.
    const color = active ? REACHED : OTHER
    this.labLevel.string = LangTool.getStr('{s0}级', [tHY.id])
    this.labLevel.node.color = color
    this.attrs.datas = AttrTool.splitStr2Arr(tHY.upAttr)
    // Must follow the assignment of `datas`, since it colours the cells that show the new
    // attributes.
    for (const cell of this.attrs.cells as AttrCell[]) cell.labTypeValue!.node.color = color
  }
}
