/*
 * Lists the vehicles that may be split or sent back, lets the player pick several, and previews
 * what the picked ones give. The operate type fixed at opening decides the labels, who is listed,
 * the gains and the request that is sent. Picks live in the entries' select flags, and each
 * rebuild starts again with none picked.
 */
import type { Label, Node } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { VehicleOperate } from '#game/play/bag/propsell/vehicles'
import type { VehicleEntry } from './MasterVehicleBagView'
import { MasterVehicleFilterMan } from './MasterVehicleFilterMan'
import type { VehicleFilter } from './MasterVehicleFilterView'
import { returnsOf } from './returns'

/** The global parameter with the lowest quality that can go back. */
const BACK_QUALITY = 901
/**
 * Lower stars are kept out of the list when going back.
 */
const BACK_STAR = 2

/** Takes many vehicles apart, or back to their first star, each chosen by itself. */
export class MasterVehicleSplitOrBackView extends UIView<{ operateType: number }> {
  labTitle!: Label
  list!: List<VehicleEntry>
  none!: Node
  gains!: List<CellItem | null>
  btnFilter!: Node
  btnAll!: Node
  btnSure!: ScaleBtn
  btnClose!: Node
  private back = false
  private filter: VehicleFilter = { qualities: [], stars: [] }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.VehicleFilter]: filter => {
        // Rebuilding with the new filter also drops the picks made so far, so a vehicle that is
        // now hidden cannot be sent.
        this.filter = filter
        this.rebuild()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnFilter, () => MasterVehicleFilterMan.getIns().open(this.filter)],
      [this.btnAll, () => this.pickAll()],
      [this.btnSure, () => this.send()],
    ]
  }

  override onInit(): void {
    this.list.node.on('uiCellClick', (_index: number, entry: VehicleEntry) => {
      // The flag is flipped on the entry itself; picked later reads it from list.datas, so both
      // must be the same object.
      entry.select = !entry.select
      this.showPicked()
    })
  }

  override onOpen({ operateType }: { operateType: number }): void {
    // Must be known before the rebuild, since mayGo and showPicked depend on it.
    this.back = operateType === VehicleOperate.Back
    this.filter = { qualities: [], stars: [] }
    this.labTitle.string = this.back ? '载具回退' : '载具分解'
    this.btnSure.label = this.back ? '回退' : '分解'
    this.rebuild()
  }

  /** Of each line the best one stays. */
  private mayGo(vehicle: VehicleData, best: readonly VehicleData[]): boolean {
    const { quality, star } = vehicle.tpl
    const { qualities, stars } = this.filter
    // Holds whatever the filter says, and compares objects, so best must come from the same bag as
    // the list.
    if (best.includes(vehicle)) return false
    if (this.back && (quality < Number(Game.tpl.getGlobal(BACK_QUALITY)) || star < BACK_STAR)) return false
    // An empty array lets everything through: qualities [5] with stars [] passes quality 5 at any
    // star.
    return (!qualities.length || qualities.includes(quality)) && (!stars.length || stars.includes(star))
  }

  private rebuild(): void {
    const { vehicle } = Game.data.bag
    const best = Object.values(vehicle.getTopVehicles())
    this.list.datas = vehicle.list
      .filter(item => this.mayGo(item, best))
      .map(itemData => ({ itemData, sortNum: itemData.getSortNum(), select: false }))
      .sort((a, b) => b.sortNum - a.sortNum)
    this.none.active = !this.list.datas.length
    this.showPicked()
  }

  private get picked(): VehicleData[] {
    return this.list.datas.flatMap(({ select, itemData }) => (select ? itemData : []))
  }

  private showPicked(): void {
    const gains: ItemRecord[] = []
    // The gains are summed afresh from all picks on each change, so unpicking needs no
    // subtraction.
    for (const vehicle of this.picked) {
      const { backGet, splitGet } = vehicle.tpl
      ItemTool.mergeItems(gains, returnsOf(vehicle, this.back ? backGet : splitGet))
    }
    // The flags were changed in place, so the cells must be drawn again.
    this.list.refresh()
    this.gains.datas = gains
  }

  /** All, or none when all are picked. */
  private pickAll(): void {
    const { datas } = this.list
    // With one of three picked, some are still unpicked, so all become picked; with three of
    // three, all are cleared. An empty list stays as it is.
    const select = datas.some(entry => !entry.select)
    for (const entry of datas) entry.select = select
    this.showPicked()
  }

  private send(): void {
    const uids = this.picked.map(({ uid }) => uid!)
    // With nothing picked only the toast appears, and the view stays open.
    if (!uids.length) {
      Game.play.notice.showToast({ text: '没有选中载具' })
      return
    }
    // All picks go in one request. The bag is not touched here.
    Game.msg.sendSrv(this.back ? MsgSrvPlayer.VehicleBackReq : MsgSrvPlayer.VehicleSplitReq, { uids })
    this.emitClose()
  }
}
