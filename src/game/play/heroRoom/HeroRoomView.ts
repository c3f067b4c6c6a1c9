/*
 * Shows one building as a list of rows and lets the player furnish a room from the shelf below.
 * Presses in rooms, shelf tabs and the filter all end in `handle`, which updates the chosen room
 * and place and then redraws the list and the shelf. `state` switches between browsing and
 * furnishing and is copied into the floor rows, where the cells read it. Requests change nothing
 * here: HeroRoomMan first writes the server's answer into the shared data and then calls the view
 * to redraw.
 */
import { type Node, ScrollView, tween } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { FurnitureData } from '#game/base/data/bag/items'
import { MsgCliBag, MsgCliHeroRoom, MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { betterFurniture } from '#game/base/rules/rooms'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { FurAttrMan } from './FurAttr/FurAttrMan'
import type { FurnitureShelf } from './FurBag/FurnitureShelf'
import { FurRecMan } from './FurRec/FurRecMan'
import type { HousingArgs } from './HeroRoomMan'
import type { RoomEvent } from './messages'
import { type FloorRow, isFloor, REGION_PLACES, type RoomRow, RowState, rowsOfBuilding } from './rooms'

const SCROLL_MS = 500
const SHELF_RISES = 560
const NO_ROOM = '先点一间房，再摆家具'
const NO_TENANT = '此房间暂无英雄入住！'

/** One building at a time, from its roof to its yard; furniture is chosen and placed below it. */
export class HeroRoomView extends UIView<HousingArgs | null> {
  tab!: Tab
  roomList!: List<RoomRow>
  /** The player's free furniture. */
  bag!: FurnitureShelf
  close!: Node
  DecRoomBtn!: Node
  OneKeyDecBtn!: Node
  FurCusBtn!: Node
  FurTJBtn!: Node
  FurXQBtn!: Node
  private source?: string
  private state: FloorRow['state'] = RowState.Browse
  /**
   * Counted from 1, while tabs and the array of buildings count from 0.
   */
  private building = 1
  /** The chosen room. */
  private Floor?: number
  /**
   * Places count from 1, so 0 marks none of them.
   */
  private place = 0

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHeroRoom.heroRoomEvent]: event => {
        if (this.opened) this.handle(event)
      },
      // The shelf is hidden while browsing, so only furnishing needs a new list.
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (this.opened && type === ItemType.Furniture && this.state === RowState.Arrange) this.listFurniture()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.leave()],
      [this.DecRoomBtn, () => this.decorate()],
      [this.OneKeyDecBtn, () => this.furnishAtOnce()],
      [this.FurCusBtn, () => Game.play.getFur.open()],
      [this.FurTJBtn, () => FurRecMan.getIns().open(this.tenant?.tpl ?? null)],
      [this.FurXQBtn, () => this.showAttributes()],
    ]
  }

  override onInit(): void {
    this.tab.checkHandler = new Handler((index: number) => this.mayShow(index + 1))
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => this.turnTo(index + 1))
    // The shelf's tabs and filter take the same way as presses in the rooms, so they are followed
    // by the same redraw.
    const { bagTab, furFilter } = this.bag
    bagTab.node.on(UIEventType.UISelectChange, (index: number) => this.handle({ eventId: 3, body: { index } }))
    furFilter.selectHandler = new Handler(() => this.handle({ eventId: 4, body: { index: furFilter.posType } }))
    this.bag.putHandler = (pos, uid) => this.put([{ pos, uid }])
  }

  /**
   * With a housed hero the window opens at that hero's room; otherwise it opens at building 1 and
   * scrolls to the lowest row. Browsing has to be restored before `show`, which builds the new
   * rows with the current state.
   */
  override onOpen(args: HousingArgs | null): void {
    this.source = args?.source
    this.leaveArranging()
    const home = Game.data.furData.roomOf(args?.heroData?.uid)
    this.show(home?.buildingNo ?? 1)
    if (home) this.scrollTo(home.no)
    else this.roomList.scrollTo(this.roomList.datas.length - 1, SCROLL_MS)
  }

  // ---- buildings and rooms -------------------------------------------------------------------------

  private mayShow(building: number): boolean {
    // Housing data that has not arrived yet counts as locked too.
    if (Game.data.furData.RoomData?.buildings[building - 1]) return true
    this.say('大楼暂未解锁！')
    return false
  }

  private turnTo(building: number): void {
    // The chosen room has to be dropped before the rows change, because its number could also fit
    // a floor of the next building.
    this.leaveArranging()
    this.show(building)
    this.roomList.scrollTo(0)
  }

  private show(building: number): void {
    this.building = building
    this.tab.superSelect(building - 1)
    const floors = Game.data.furData.RoomData?.buildings[building - 1]?.floors ?? []
    this.roomList.datas = rowsOfBuilding(building, floors, this.state)
  }

  /**
   * Roof and yard are left out. The filter keeps the row objects themselves, so what is set on
   * them reaches the list's cells with the next refresh.
   */
  private get floors(): FloorRow[] {
    return this.roomList.datas.filter(isFloor)
  }

  private get chosen(): FloorRow | undefined {
    return this.floors.find(({ floor }) => floor.no === this.Floor)
  }

  private get tenant(): HeroData | undefined {
    const uid = this.chosen?.floor.heroUid
    return uid ? Game.data.bag.hero.getItem(uid) : undefined
  }

  /** The storey above stands at the upper edge then. */
  private scrollTo(no: number | undefined): void {
    const row = this.floors.find(({ floor }) => floor.no === no)
    // The top storey has index 1, so its scrolling ends at the roof, index 0.
    if (row) this.roomList.tweenTo(row.index - 1, SCROLL_MS)
  }

  // ---- furnishing ----------------------------------------------------------------------------------

  private handle({ eventId, body }: RoomEvent): void {
    // A room alone begins with its first place. A shelf tab leads to the first place of its
    // region: tab 0 to place 1, tab 1 to REGION_PLACES + 1.
    if (eventId === 1) this.choose(body.floor, 1)
    else if (eventId === 2) this.choose(body.floor, body.fur)
    else if (eventId === 3) this.choosePlace(REGION_PLACES * body.index + 1)
    else this.choosePlace(body.index)
    this.roomList.refresh()
    this.listFurniture()
  }

  /**
   * The order matters: `arrange` adds the padding that lets the lowest room scroll up, so it comes
   * before the scrolling, and it resets the shelf's filter, so the place is chosen after it.
   */
  private choose(no: number | undefined, place: number): void {
    this.Floor = no
    for (const row of this.floors) row.select = row.floor.no === no
    if (this.state === RowState.Browse) this.arrange()
    this.scrollTo(no)
    this.choosePlace(place)
  }

  /** Without a place the whole region is offered. */
  private choosePlace(place: number): void {
    this.place = place
    this.bag.choose(place)
    // All marks go first, so that no place stays marked in a room chosen earlier.
    for (const row of this.floors) row.FurPot = 0
    if (this.chosen) this.chosen.FurPot = place
  }

  private arrange(): void {
    this.setState(RowState.Arrange)
    this.bag.furFilter.showAll = false
    this.bag.furFilter.superReset()
    const { sliding } = this.bag
    // The shelf starts below its final position and slides up to 0.
    sliding.y = -SHELF_RISES
    tween(sliding).to(0.15, { y: 0 }).start()
  }

  private leaveArranging(): void {
    this.setState(RowState.Browse)
    this.Floor = undefined
    for (const row of this.floors) Object.assign(row, { select: false, FurPot: 0 })
    this.roomList.refresh()
  }

  /**
   * Roof and yard rows are not touched, since their own state tells the cells what they are. The
   * rows aren't redrawn here; the callers' refresh does that.
   */
  private setState(state: FloorRow['state']): void {
    this.state = state
    for (const row of this.floors) row.state = state
    const arranging = state === RowState.Arrange
    this.bag.node.active = this.FurTJBtn.active = this.FurXQBtn.active = arranging
    // The lowest room can be scrolled out from behind the shelf.
    this.roomList.paddingBottom = arranging ? this.bag.node.height : 0
  }

  private listFurniture(): void {
    // An empty place, place 0 or no chosen room all give undefined.
    const piece = this.chosen?.floor.furs?.[this.place]
    this.bag.list(this.place, !!this.chosen, piece)
  }

  /** The room at the upper edge is the one to furnish; above all rooms is the roof. */
  private decorate(): void {
    // The same button ends the furnishing.
    if (this.state === RowState.Arrange) return void this.leaveArranging()
    const { offset } = this.roomList.getComponent(ScrollView)!
    // An offset of 250 with rows of 100 gives row 2, the one still partly visible at the edge. A
    // negative offset counts as 0.
    const top = Math.floor(Math.max(0, offset.y) / this.rowHeight)
    this.roomList.tweenTo(top, SCROLL_MS)
    const row = this.roomList.getData(top)
    // With the roof at the edge no room is chosen, yet furnishing begins all the same.
    this.handle({ eventId: 1, body: { floor: isFloor(row) ? row.floor.no : undefined } })
  }

  private get rowHeight(): number {
    // Without a cell to measure, 1 keeps the division in `decorate` from giving NaN.
    return this.roomList.getCell(this.roomList.getStartIndex())?.node.height ?? 1
  }

  /** Gives the tenant the best that lies in the bag. */
  private furnishAtOnce(): void {
    const { tenant, chosen } = this
    // The tenant is found through the chosen room, so the room is checked first to give the
    // fitting message.
    if (!chosen) return void this.say(NO_ROOM)
    if (!tenant) return void this.say(NO_TENANT)
    const free: FurnitureData[] = Game.data.bag.furniture.list
    const better = betterFurniture(Game.tpl, chosen.floor.furs ?? {}, free, tenant.tpl)
    // All improvements go out in one request; an empty result means that nothing in the bag is
    // better.
    if (better.length) this.put(better.map(({ pos, piece }) => ({ pos, uid: piece.uid })))
    else this.say('已经是最舒服的样子了')
  }

  private put(furs: { pos: number; uid?: string }[]): void {
    const floor = this.chosen?.floor
    if (!floor) return void this.say(NO_ROOM)
    Game.msg.sendSrv(MsgSrvHeroRoom.PutFurReq, { buildingNo: floor.buildingNo, floor: floor.no, furs })
  }

  private showAttributes(): void {
    if (this.tenant) FurAttrMan.getIns().open(this.tenant)
    else this.say(NO_TENANT)
  }

  // ---- news from the server ------------------------------------------------------------------------

  /** Somebody moved; the rows hold the state's own records. */
  heroCheck(): void {
    this.roomList.refresh()
  }

  /** A floor of another building is only told of. */
  UnlockRoom({ buildingNo, floor: no }: { buildingNo: number; floor: number }): void {
    if (buildingNo !== this.building) {
      // It may have been the last one.
      this.roomList.refresh()
      return void this.say(`${buildingNo}号楼${no}层盖好了`)
    }
    const { state, building } = this
    // Found only because HeroRoomMan has entered the new floor in the shared data before this
    // call.
    const floor = Game.data.furData.find({ buildingNo, no })
    if (!floor) return
    // The new storey goes directly under the roof, so floors at 1 and 2 move to 2 and 3. This
    // happens before the insertion, or the new row would be moved as well.
    for (const row of this.floors) row.index++
    this.roomList.datas.splice(1, 0, { state, building, floor, index: 1, select: false, FurPot: 0 })
    this.roomList.refresh()
  }

  /** Furniture was placed, taken away or made better. */
  furnished(): void {
    this.roomList.refresh()
    // The piece at the chosen place may be another one now, so the shelf is listed again.
    if (this.state === RowState.Arrange) this.listFurniture()
  }

  private leave(): void {
    if (this.source === 'hero') Game.play.hero.open()
    else Game.play.city.open()
    this.emitClose()
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
