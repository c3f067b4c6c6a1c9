/*
 * Holds the record and the room list of the element temple, and works out from them the attempts
 * left, the rooms open today and the red dot. Data comes in through the two setters and the update
 * methods. Whatever changes the record that way ends in showDot, which counts the attempts again,
 * sets the dot and then tells the windows. The room list has no bearing on the dot, so setting it
 * stays silent.
 */
import { MsgCliWild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { ZoneDate } from '#game/base/util/ZoneDate'
import { Game } from '#game/Game'
import type { Attempts } from '#game/play/buyNumToFunction/messages'
import type { RoomBoss, TempleRecord, TempleRoom } from '#game/play/wild/elementTemple/messages'
import { attemptsOf } from './attempts'

/** How far the player has got with a stage. */
export enum ElementTempleType {
  NoChallenge = 0,
  CanChallenge = 1,
  HasChallenge = 2,
}

/** The rooms of the element temple, and the attempts that they share. */
export class ElementTempleData {
  isDot = false
  private record: TempleRecord = {
    fbList: [],
    playTimes: { freeTimes: {}, buyTimes: {}, balance: 0 },
    curRoomId: 0,
    fighting: false,
  }
  private rooms: readonly RoomBoss[] = []

  get data(): TempleRecord {
    return this.record
  }
  set data({ data }: { data: TempleRecord }) {
    // Handing in the very object that the getter returned changes nothing and sends no message;
    // changes made inside that object need showDot from elsewhere.
    if (data === this.record) return
    this.record = data
    this.showDot()
  }

  get status(): readonly RoomBoss[] {
    return this.rooms
  }
  set status({ status }: { status: { roomList: RoomBoss[] } }) {
    this.rooms = status.roomList
  }

  /** A room that nobody entered yet begins at nothing. */
  getOneDataByType(type: number): TempleRoom {
    const { fbList } = this.record
    const known = fbList.find(({ roomId }) => roomId === type)
    if (known) return known
    const room = { roomId: type, roundPass: 0, passMax: 0 }
    // The new room joins the shared list, so a second call returns the same object, and
    // updateOneCopyData, which replaces only listed rooms, can find it.
    fbList.push(room)
    return room
  }

  getStatusByType(type: number): RoomBoss | undefined {
    return this.rooms.find(({ id }) => id === type)
  }

  // ---- attempts ------------------------------------------------------------------------------------

  private get attempts() {
    return attemptsOf(FuncId.ElementTemple, this.record.playTimes)
  }

  getCanTZNum(): number {
    return this.attempts.left
  }

  getCanBuyTZNum(): number {
    return this.attempts.canBuy
  }

  getTzNum(): { cunNum: number; max: number } {
    // With 2 free, 3 for sale, 1 free one used and no balance, this gives cunNum 1 and max 5.
    const { left, free, forSale } = this.attempts
    return { cunNum: left, max: free + forSale }
  }

  // ---- news ----------------------------------------------------------------------------------------

  updateOneData({ fighting, playTimes, curRoomId }: Omit<TempleRecord, 'fbList'>): void {
    // Copied into the present record, so fbList, which this news lacks, stays as it is.
    Object.assign(this.record, { fighting, playTimes, curRoomId })
    this.showDot()
  }

  updateOneCopyData({ fb }: { fb: TempleRoom }): void {
    const { fbList } = this.record
    const index = fbList.findIndex(({ roomId }) => roomId === fb.roomId)
    if (index >= 0) fbList[index] = fb
    this.showDot()
  }

  updatePlayTimes(playTimes: Attempts): void {
    this.record.playTimes = playTimes
    this.showDot()
  }

  // ---- days ----------------------------------------------------------------------------------------

  /** The weekdays on which a room is open. */
  getDays(type: number): string[] {
    // "1#3" gives ["1", "3"]. A missing row gives [""], one empty string instead of an empty list,
    // and that matches no weekday.
    return String(Game.tpl.getInfo(TplType.ElementTemple, type)?.openTime ?? '').split('#')
  }

  /** By the server's clock: it lets nobody into a room that only the device takes for open. */
  isOpen(type: number): boolean {
    // The days are strings, so the weekday has to become one too before includes can find it.
    return this.getDays(type).includes(String(new ZoneDate(serverNow()).getZoneDay()))
  }

  /** "周1,周3", or the days with the unit between them. */
  getOpenTimeToString(days: readonly string[], unit: string): string {
    return unit === '周' ? days.map(day => `周${day}`).join(',') : days.join(unit)
  }

  showDot(): void {
    this.isDot = this.getCanTZNum() !== 0 && Game.play.func.checkOpen(FuncId.ElementTemple, false)
    DotTool.setDot(DotType.ElementTempled, '族徽入口', this.isDot)
    Game.msg.sendCli(MsgCliWild.WildShowDot)
  }
}
