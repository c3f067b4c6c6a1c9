/*
 * Filters the billboard table down to the rows that apply now and shows them as pages, with a list
 * of dots that follows the page. The choice is made at the start and again whenever the day or the
 * player's level changes. Each page is a cell that fills itself from its row, tells a tap from a
 * drag, and on a tap runs the row's action.
 */
import { Component, type Label, type Node, type TouchEvent, TouchType } from '#engine'
import { MsgCliCommon, MsgCliPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { PageView } from '#game/base/ui/comp/PageView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { GameAction } from '../common/GameAction'
import type { BillboardRow } from './rows'

const always = 1
const betweenDates = 2
const betweenDays = 3

/**
 * Registering and unregistering both walk this list, so an id added here is covered in both.
 */
const messages = [MsgCliCommon.CrossDay, MsgCliPlayer.LevelChange]

/**
 * The level comes first, whatever the type; an openLv of 0 or none sets no limit. A type not known
 * here hides the row.
 */
function isShown({ openLv, openType, startTime, endTime }: BillboardRow): boolean {
  const { player, server } = Game.data
  if (openLv && player.level < openLv) return false
  if (openType === betweenDates) {
    // The start belongs to the span, the end doesn't: at exactly endTime the row is gone.
    const [start, end] = [startTime, endTime].map(time => TimeTool.getServerTimeStampByStr(String(time)))
    return start! <= server.nowTime && server.nowTime < end!
  }
  // Both ends count: with 1 and 7 the row shows on server days 1 to 7.
  if (openType === betweenDays) return Number(startTime) <= server.openDay && server.openDay <= Number(endTime)
  return openType === always
}

/** What is new in town, page by page. */
export class Billboard extends Component {
  pageView!: PageView<BillboardRow>
  dotList!: FullList

  onLoad(): void {
    for (const id of messages) Game.msg.regMsg(id, this, this.refresh)
    this.pageView.node.on('pageChange', (page: number) => void (this.dotList.selectIndex = page))
  }

  start(): void {
    this.refresh()
  }

  onDestroy(): void {
    for (const id of messages) Game.msg.unregMsg(id, this, this.refresh)
  }

  refresh(): void {
    const rows = Game.tpl.getInfo(TplType.Billboard).filter(isShown)
    // The messages stay registered until onDestroy, so a later refresh can bring a hidden node
    // back.
    this.node.active = rows.length > 0
    if (!rows.length) return
    this.pageView.datas = rows
    this.dotList.datas = rows
    this.dotList.selectIndex = 0
  }
}

/** A finger that went further turns the pages. */
const DRAG = 15

export class BillBoardCell extends Cell<BillboardRow> {
  labTitle!: Label
  labDesc!: Label
  nodeDesc!: Node
  img!: NativeImg
  /** Squared, as the way is compared. */
  moveChekDis = DRAG ** 2
  private moved = false
  private startPos = { x: 0, y: 0 }

  onLoad(): void {
    this.node.on(TouchType.Start, this.onTouchStart, this)
    this.node.on(TouchType.Move, this.onTouchMove, this)
    this.node.on(TouchType.End, this.onTouchEnd, this)
    this.node.on(TouchType.Cancel, this.onTouchCancel, this)
  }

  override updateData(): void {
    const { title, desc, color, pic } = this.data
    this.labTitle.string = title ? LangTool.getStr(title) : ''
    this.nodeDesc.active = !!desc
    this.labDesc.string = desc ?? ''
    this.img.url = `img/city/公告/${pic}`
    // Without a colour the label keeps its outline and shadow as they are.
    if (!color) return
    for (const label of [this.labTitle, this.labDesc]) {
      // Only the colour is replaced; the spread carries the other settings over.
      if (label.outline) label.outline = { ...label.outline, color }
      if (label.shadow) label.shadow = { ...label.shadow, color }
    }
  }

  private onTouchStart({ location }: TouchEvent): void {
    this.startPos = location
    this.moved = false
  }

  private onTouchMove({ location }: TouchEvent): void {
    const { x, y } = this.startPos
    // From (0, 0) to (9, 12) gives 81 + 144 = 225, which is still a tap; (10, 12) gives 244, a
    // drag. Coming back to the start doesn't undo it.
    if ((location.x - x) ** 2 + (location.y - y) ** 2 > this.moveChekDis) this.moved = true
  }

  private onTouchEnd(): void {
    // Read before the reset, since the answer is needed below.
    const { moved } = this
    this.moved = false
    if (moved) return
    MusicTool.playSound(soundType.btn_base)
    GameAction.do(this.data.actionId)
  }

  /**
   * A cancelled touch runs no action, even if the finger never moved.
   */
  private onTouchCancel(): void {
    this.moved = false
  }
}
