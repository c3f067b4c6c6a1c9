/*
 * Builds an entry for each row of the VehicleForge table, judging materials and smith level, and
 * announces the chosen one through VehicleForgeSelect. The first opening picks a blueprint that
 * can be forged and announces it; later openings change nothing. Messages about forging rebuild
 * the entries but neither move the selection nor announce again.
 */
import type { VehicleForgeRow } from '#game/base/data/master/vehicleRows'
import type { VehicleRow } from '#game/base/data/rows/items'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export interface BlueprintEntry {
  idx: number
  tVF: VehicleForgeRow
  tV: VehicleRow
  tVS: TplRow<typeof TplType.VehicleShow> | null
  costEnough: boolean
  /** The smith knows how. */
  lvEnough: boolean
}

/** All blueprints; whoever forges hears which one is chosen. */
export class MasterVehicleForgeView extends TabPanelView {
  list!: List<BlueprintEntry>
  private defaultSelectIdx = 0
  /**
   * Set by the first opening and never cleared. Before it, messages cause no rebuild; after it,
   * reopening leaves scroll position and choice alone.
   */
  private shown = false

  override getHandlers(): MsgHandlers {
    const rebuild = () => void (this.shown && this.rebuild())
    // The smith may have learnt something from what was forged.
    return { [MsgCliPlayer.VehicleForgeRec]: rebuild, [MsgCliPlayer.VehicleDataUpdate]: rebuild }
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, (index: number) => this.announce(index))
  }

  override onOpen(): void {
    if (this.shown) return
    this.shown = true
    // Comes first because it fills the list and sets defaultSelectIdx, which the steps below use.
    this.rebuild()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
    this.list.selectIndex = this.defaultSelectIdx
    this.announce(this.defaultSelectIdx)
  }

  private announce(index: number): void {
    // An empty list has no entry at the index, so nothing is announced.
    const cellData = this.list.datas[index]
    if (cellData) Game.msg.sendCli(MsgCliPlayer.VehicleForgeSelect, { cellData })
  }

  private rebuild(): void {
    const entries = Game.tpl.getInfo(TplType.VehicleForge).map(
      (tVF, idx): BlueprintEntry => ({
        idx,
        tVF,
        tV: Game.tpl.getInfo(TplType.Vehicle, tVF.id)!,
        tVS: Game.tpl.getInfo(TplType.VehicleShow, tVF.id),
        costEnough: ItemTool.checkEnough(tVF.cost),
        lvEnough: knowsHow(tVF),
      }),
    )
    // The last row that passes both checks: if rows 0 and 2 pass and row 3 does not, 2 is taken.
    // With none, the earlier index stays, which is 0 at first.
    const best = entries.findLastIndex(({ costEnough, lvEnough }) => costEnough && lvEnough)
    if (best >= 0) this.defaultSelectIdx = best
    this.list.datas = entries
  }
}

/** Whether the smith is good enough for a blueprint. */
export const knowsHow = ({ lv }: VehicleForgeRow): boolean => (Game.data.player.vehicleForgeData.data?.level ?? 0) >= lv
