/*
 * Draws one row of the housing window as roof, yard or room and reports what is pressed in it.
 * `updateData` switches the parts by the row's state and leaves a room's details to `showRoom`,
 * which passes each furniture place its own data. Holding a room sends an event that HeroRoomView
 * handles; a tap on the tenant's spot opens the selection of heroes, and the extension button asks
 * the server directly.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgCliHeroRoom, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { satisfaction } from '#game/base/rules/rooms'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../bag/ItemTipView'
import type { FurnitureCell } from './FurnitureCell'
import { type FloorRow, isFloor, type RoomRow, RowState } from './rooms'
import { SelectTenantsMan } from './selectTenants/SelectTenantsMan'

/** A storey of the housing window: a room, the roof or the yard. */
export class RoomCell extends ListCell<RoomRow> {
  labFloor!: Label
  roof!: Node
  yard!: Node
  room!: Node
  /** Around the chosen room. */
  chosen!: Node
  labName!: Label
  labSatisfaction!: Label
  /** Where the tenant stands; a tap chooses another one. */
  heroPos!: Node
  hero!: Node
  plus!: Node
  /** The places of the furniture, in order. */
  places!: FurnitureCell[]
  extensionBtn!: Node

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDown, this.held, this)
    this.heroPos.on(TouchType.End, this.chooseTenant, this)
    this.extensionBtn.on(TouchType.End, () => Game.msg.sendSrv(MsgSrvHeroRoom.UnlockRoomReq))
    // A press on something within the room is not one on the room.
    for (const node of [...this.places.map(({ node }) => node), this.heroPos, this.extensionBtn])
      node.on(TouchType.Start, (event: TouchEvent) => event.stopPropagation())
  }

  /**
   * Counts only for rooms and only while browsing; during furnishing the places themselves report
   * the choice.
   */
  private held(): void {
    if (!isFloor(this.data) || this.data.state !== RowState.Browse) return
    Game.msg.sendCli(MsgCliHeroRoom.heroRoomEvent, { eventId: 1, body: { floor: this.data.floor.no } })
  }

  private chooseTenant(): void {
    if (!isFloor(this.data)) return
    const { building, floor } = this.data
    // An empty room passes null as its hero.
    SelectTenantsMan.getIns().open({ building, floor: floor.no, heroData: this.tenant })
  }

  private get tenant() {
    // Roof and yard give false here, which ends as null just like a room without a tenant.
    const uid = isFloor(this.data) && this.data.floor.heroUid
    return (uid && Game.data.bag.hero.getItem(uid)) || null
  }

  /**
   * Each part is switched on or off every time, so nothing remains from a row shown before.
   */
  override updateData(): void {
    const { data } = this
    this.roof.active = data.state === RowState.Roof
    this.extensionBtn.active = Game.data.furData.canExtend
    this.yard.active = data.state === RowState.Yard
    this.room.active = isFloor(data)
    this.chosen.active = isFloor(data) && data.select
    if (isFloor(data)) this.showRoom(data)
    else this.labFloor.string = this.roof.active ? '房顶' : '院子'
  }

  private showRoom({ floor, state, FurPot }: FloorRow): void {
    const { tenant } = this
    // A room without any furniture may lack the record, so an empty one stands in for it.
    const { no, furs = {} } = floor
    this.labFloor.string = `第${no}层`
    this.places.forEach((place, index) => {
      // Places count from 1: the first cell gets type 1 and the piece under key 1. A FurPot of 0
      // therefore selects none.
      const type = index + 1
      place.data = { floor: no, state, type, select: FurPot === type, fur: furs[type] }
    })
    this.labName.string = tenant ? `${LangTool.getStr(tenant.name)}的房间` : '暂无人居住'
    this.labSatisfaction.node.active = this.hero.active = !!tenant
    this.plus.active = !tenant
    // Satisfaction and picture need a hero; without one they are hidden above and keep their old
    // content.
    if (!tenant) return
    this.labSatisfaction.string = `满意度:${satisfaction(furs, tenant.tpl)}%`
    showIcon(tenant, this.hero)
  }
}
