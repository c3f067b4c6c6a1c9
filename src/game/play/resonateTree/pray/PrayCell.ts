/*
 * Draws the tree's branches and answers taps on them. `PrayField` hands each cell its box; the
 * cell derives a state from it, shows the matching parts and runs a countdown while a prayer
 * lasts. A tap then acts on that stored state: it names the level needed, opens the choice of
 * notes, opens the details or collects the prize.
 */
import { Component, type Node, TouchType } from '#engine'
import type { PrayBox, PrayRecord } from '#game/base/data/resonateTree/ResonateTreeData'
import { MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { Game } from '#game/Game'
import { ResonateTool } from '../ResonateTool'
import { noteOf, PrayState, stateOf } from './notes'
import { ParyDetailsMan } from './ParyDetailsMan'

/** A branch on which a note can hang. */
export class PrayCell extends Cell<{ data: PrayBox; id: number }> {
  lock!: Node
  plus!: Node
  plusDot!: Node
  note!: NativeImg
  time!: LabelCountDown
  /** What stands below the note: its time, or that it can be taken. */
  waiting!: Node
  done!: Node
  halo!: Node
  /**
   * As of the last `updateData`; taps read this and do not work it out again.
   */
  state: PrayState = PrayState.Locked

  override updateData(): void {
    const box = this.data.data
    this.state = stateOf(box)
    const { Locked, Empty, Praying, Done } = PrayState
    this.lock.active = this.state === Locked
    this.plus.active = this.state === Empty
    this.plusDot.active = ResonateTool.getNeed()
    this.waiting.active = this.state === Praying
    this.done.active = this.halo.active = this.state === Done
    const hangs = this.state === Praying || this.state === Done
    this.note.node.active = hangs
    // Looked up only when a note hangs, since `noteOf` needs a row for the box's note.
    if (hangs) this.note.url = `img/icon/item${noteOf(box.noteId).tpl.icon}`
    // Ends any earlier countdown first, as the cell may have moved on to a state that has none.
    this.time.stop()
    if (this.state !== Praying) return
    // Draws the whole cell again: once the end time is reached `stateOf` gives `Done`, so the
    // waiting part makes way for the halo without a message from the server.
    this.time.endCallback = new Handler(() => this.updateData())
    this.time.updateLeftTime(null, box.endTime - serverNow())
  }
}

/** All branches, from the first to the eighth. */
export class PrayField extends Component {
  cells!: PrayCell[]

  onLoad(): void {
    // The cell itself is passed on, so its state and data are read at the tap and not at loading.
    for (const cell of this.cells) cell.node.on(TouchType.End, () => this.tap(cell))
  }

  set data({ boxes }: NonNullable<PrayRecord['data']>) {
    for (const [index, cell] of this.cells.entries()) {
      // Boxes are keyed from 1: the first cell takes box 1. A cell whose box is absent keeps what
      // it showed before.
      const data = boxes[index + 1]
      if (data) cell.data = { data, id: index + 1 }
    }
  }

  private tap({ state, data }: PrayCell): void {
    const pos = data?.id
    // A cell that has had no data yet does not react.
    if (!pos) return
    if (state === PrayState.Locked) {
      const level = Game.tpl.getInfo(TplType.TreePrayBasics, pos)!.openLv
      Game.play.notice.showToast({ text: LangTool.getStr('世界之树{s0}级时解锁祈福栏位', [level]) })
    } else if (state === PrayState.Empty) Game.msg.sendCli(MsgCliResonateTree.OpenParyPanel, { prayID: pos })
    else if (state === PrayState.Praying) ParyDetailsMan.getIns().open()
    else Game.msg.sendSrv(MsgSrvResonateTree.ReceivePrayReq, { pos })
  }
}
