/*
 * Shows one place of a room with its piece, level and marks, and turns presses into room events.
 * `updateData` draws from the cell's data, and the press handlers read that same data when they
 * fire, so they report the room and place shown at that moment.
 */
import type { Label, Node } from '#engine'
import type { FurnitureRecord } from '#game/base/data/bag/records'
import { MsgCliHeroRoom } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'
import { type FloorRow, RowState } from './rooms'

interface Place {
  floor: number
  state: FloorRow['state']
  /** From 1. */
  type: number
  select: boolean
  fur?: FurnitureRecord
}

/** A place for furniture. A long press looks at it and begins to furnish; then a tap is enough. */
export class FurnitureCell extends Cell<Place> {
  selected!: Node
  /** Shows where something can stand. */
  dashed!: Node
  icon!: NativeImg
  labLevel!: Label

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDown, () => this.choose(RowState.Browse))
    this.node.on(UIEventType.UIHoldDownClick, () => this.choose(RowState.Arrange))
  }

  /**
   * `state` is the mode in which the gesture counts: a long press does nothing while furnishing,
   * and a tap does nothing while browsing. Both send the same event.
   */
  private choose(state: FloorRow['state']): void {
    const { floor, type } = this.data
    if (this.data.state === state)
      Game.msg.sendCli(MsgCliHeroRoom.heroRoomEvent, { eventId: 2, body: { floor, fur: type } })
  }

  override updateData(): void {
    const { state, select, fur } = this.data
    this.selected.active = select
    this.dashed.active = state === RowState.Arrange
    // An empty place only hides the icon; its last picture stays loaded behind it.
    this.icon.node.active = !!fur
    if (fur) this.icon.url = `img/icon/jj${Game.tpl.getInfo(TplType.Furniture, fur.tid)!.icon}`
    // Level 0 and an empty place both leave the label blank.
    this.labLevel.string = fur?.level ? `+${fur.level}` : ''
  }
}
