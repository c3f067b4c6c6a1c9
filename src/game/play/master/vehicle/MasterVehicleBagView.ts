/*
 * Lists the bag's vehicles in sorted order with one entry marked, and sends VehicleBagSelect
 * whenever choose finds an entry. Rebuilding makes new entries from Game.data.bag, so the choice
 * lives outside them: announced holds the vehicle object, defaultSelectIdx its last position.
 * Opening only rebuilds and marks; it sends nothing.
 */
import type { Node } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'

export interface VehicleEntry {
  itemData: VehicleData
  sortNum: number
  /** The one that is being worked on. */
  select: boolean
}

/** The player's vehicles, the best first; whoever works on them hears which one is chosen. */
export class MasterVehicleBagView extends TabPanelView {
  list!: List<VehicleEntry>
  /** Stands in the place of an empty list. */
  none!: Node
  private defaultSelectIdx = 0
  private announced: VehicleData | null = null

  override getHandlers(): MsgHandlers {
    const rebuild = () => this.rebuild()
    const follow = ({ itemData }: { itemData: VehicleData }) => this.follow(itemData)
    return {
      [MsgCliPlayer.VehicleForgeRec]: rebuild,
      [MsgCliPlayer.VehicleBack]: rebuild,
      [MsgCliPlayer.VehicleRisingStarRec]: follow,
      [MsgCliPlayer.VehicleUpgradeRec]: follow,
      [MsgCliPlayer.VehicleDelete]: () => this.shrink(),
    }
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, (index: number) => this.choose(index))
  }

  override onOpen(): void {
    this.rebuild()
  }

  private rebuild(): void {
    const { list } = Game.data.bag.vehicle
    // Matched by object, not uid. When the announced vehicle has left the bag, the mark falls to
    // the bag's first vehicle, which need not be the first one after sorting.
    const current = list.find(vehicle => vehicle === this.announced) ?? list[0]
    this.list.datas = list
      .map(itemData => ({ itemData, sortNum: itemData.getSortNum(), select: itemData === current }))
      .sort((a, b) => b.sortNum - a.sortNum)
    this.none.active = !list.length
  }

  private choose(index: number): void {
    this.defaultSelectIdx = index
    const cellData = this.list.datas[index]
    if (!cellData) return
    // Must be set before the rebuild below, which reads it to place the mark.
    this.announced = cellData.itemData
    Game.msg.sendCli(MsgCliPlayer.VehicleBagSelect, { cellData })
    this.rebuild()
    this.list.selectIndex = index
  }

  /** A changed vehicle moves to its new place and stays chosen. */
  private follow(vehicle: VehicleData): void {
    this.rebuild()
    const index = this.list.datas.findIndex(({ itemData }) => itemData.uid === vehicle.uid)
    if (index >= 0) this.choose(index)
  }

  private shrink(): void {
    // With three vehicles and index 2 chosen, losing one leaves length 2, so 2 >= 2 and the first
    // is chosen instead. In an empty list choose finds no entry and sends nothing.
    this.rebuild()
    if (this.defaultSelectIdx >= this.list.datas.length) this.choose(0)
  }
}
