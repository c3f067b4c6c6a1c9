/*
 * Lists the branches that carry a note, with the possible rewards, the time left and a button that
 * cancels a running prayer or collects a finished one. The view rebuilds its list from the tree's
 * data on opening and on each `ParyInIt`. The cells decide between running and finished by the
 * server's clock, and the button sends the matching request.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { Chance, PrayBox } from '#game/base/data/resonateTree/ResonateTreeData'
import { MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView, viewAround } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { Game } from '#game/Game'
import { noteOf, prayRow } from './notes'

interface Prayer {
  pos: number
  note: PrayBox
  id: number
}

export class ParyDetailsView extends UIView {
  list!: List<Prayer>
  Nothing!: Node

  override getHandlers(): MsgHandlers {
    // Refreshes without scrolling, so the player keeps the place in the list.
    return { [MsgCliResonateTree.ParyInIt]: () => this.showPrayers() }
  }

  override onOpen(): void {
    this.showPrayers()
    this.list.scrollTo(0)
  }

  private showPrayers(): void {
    // Before any prayer data has arrived there are no boxes, and the empty notice shows.
    const boxes = Game.data.resonateTreeData.ParyData.data?.boxes ?? {}
    this.list.datas = Object.entries(boxes)
      .filter(([, { open, noteId }]) => open && noteId)
      .map(([pos, note]) => ({ pos: Number(pos), note, id: note.noteId }))
    this.Nothing.active = !this.list.datas.length
  }

  clickClose(): void {
    this.emitClose()
  }
}

export class ParyDeCell extends ListCell<Prayer> {
  title!: Label
  list!: List<Chance>
  btn!: Node
  btnText!: Label
  time!: LabelCountDown

  onLoad(): void {
    this.btn.on(TouchType.End, this.tap, this)
  }

  /**
   * Worked out at each reading, so a tap goes by the time of the tap and not by when the cell was
   * drawn.
   */
  private get prays(): boolean {
    return serverNow() <= this.data.note.endTime
  }

  override updateData(): void {
    const { id, note } = this.data
    const { resonateTreeData: tree } = Game.data
    this.title.string = LangTool.getStr('【{s0}】祈愿可能获得', [LangTool.getStr(noteOf(id).name)])
    this.list.datas = tree.getSeeReward(prayRow(id).reward)
    this.list.scrollTo(0)
    this.showButton(this.prays)
    // Stopped before the early return, or a countdown begun for an earlier prayer would go on in a
    // cell that now shows a finished one.
    this.time.stop()
    if (!this.prays) return
    // At the end only the button and the clock change; the title and rewards stay as they are.
    this.time.endCallback = new Handler(() => this.showButton(false))
    this.time.updateLeftTime(null, note.endTime - serverNow())
  }

  private showButton(running: boolean): void {
    this.btnText.string = running ? '取消' : '领取'
    this.time.node.active = running
  }

  private tap(): void {
    // Taken out before the question is asked, so the answer concerns this branch even if the cell
    // has been given other data by then.
    const { pos } = this.data
    if (!this.prays) {
      Game.msg.sendSrv(MsgSrvResonateTree.ReceivePrayReq, { pos })
      return
    }
    const window = viewAround(this.node) as ParyDetailsView
    Game.play.notice.showMsgBox({
      text: '取消祈愿不会返还消耗道具,是否继续?',
      yesDelay: 3,
      yesCallback: () => {
        Game.msg.sendSrv(MsgSrvResonateTree.AbandonPrayReq, { pos })
        window.clickClose()
      },
    })
  }
}
