/*
 * Lets the player choose a note, see its chances and pray with it on one branch or on all free
 * ones. Setting `data` to a branch fills the list; choosing a note stores its number in `noteId`
 * and shows its rewards. Both buttons go through `payFor`, which sends at once or first asks about
 * the price. After sending, the panel empties itself until a branch is set again.
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import type { Chance } from '#game/base/data/resonateTree/ResonateTreeData'
import type { TreePrayRow } from '#game/base/data/resonateTree/rows'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ownedOf } from '#game/base/util/cell/costs'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { noteOf, prayRow } from './notes'

interface NoteEntry {
  obj: TreePrayRow
  select: boolean
}

const toast = (text: string) => Game.play.notice.showToast({ text })

/** Where the player chooses a note for a branch, or for all free ones. */
export class PrayPanel extends Component {
  notes!: List<NoteEntry>
  Nothing!: Node
  /** Above the chances. */
  caption!: Node
  rewards!: List<Chance>
  prayBtn!: Node
  quickBtn!: Node
  /** The branch. */
  private pos = 0
  /**
   * 0 while none is chosen; both buttons then only show a toast.
   */
  private noteId = 0

  onLoad(): void {
    this.notes.node.on(UIEventType.UICellClick, this.choose, this)
    this.prayBtn.on(TouchType.End, this.pray, this)
    this.quickBtn.on(TouchType.End, this.quickPray, this)
  }

  /**
   * Setting a branch always starts with no note chosen, even if it is the same branch as before.
   */
  set data(pos: number) {
    this.pos = pos
    this.show(Game.tpl.getInfo(TplType.TreePray))
  }

  clear(): void {
    this.pos = 0
    this.show([])
  }

  /**
   * Drops the choice along with the old rows, so a note picked for one branch cannot be sent for
   * the next.
   */
  private show(rows: readonly TreePrayRow[]): void {
    this.noteId = 0
    this.notes.datas = rows.map(obj => ({ obj, select: false }))
    this.Nothing.active = !rows.length
    this.caption.active = false
    this.rewards.datas = []
  }

  private choose(index: number): void {
    const { tree, notes } = { tree: Game.data.resonateTreeData, notes: this.notes.datas }
    // Takes the place in the list as the note's number: index 2 means note 3. This holds only
    // while the rows are numbered from 1 without gaps, in list order.
    this.noteId = index + 1
    for (const [at, entry] of notes.entries()) entry.select = at === index
    // The entries were changed in place, so drawing the present cells again is enough to move the
    // mask.
    this.notes.map(cell => cell.updateData())
    this.caption.active = true
    this.rewards.datas = tree.getSeeReward(notes[index]!.obj.reward)
    this.rewards.scrollTo(0)
  }

  // ---- asking the server ---------------------------------------------------------------------------

  private pray(): void {
    // Copied before `clear` can reset the fields, and the closure sends these values.
    const { noteId, pos } = this
    if (!noteId) toast('暂未选择便签哦!')
    else this.payFor(1, 1, () => Game.msg.sendSrv(MsgSrvResonateTree.PrayReq, { noteId, pos }))
  }

  private quickPray(): void {
    const { noteId } = this
    const free = Game.data.resonateTreeData.getPrayNum()
    if (!noteId) toast('请先选择祈愿便签!')
    else this.payFor(free, free || 1, () => Game.msg.sendSrv(MsgSrvResonateTree.QuickPrayReq, { noteId }))
  }

  /** Sends at once while there are enough notes, else asks whether the player pays in their place. */
  private payFor(notes: number, times: number, send: () => void): void {
    const note = noteOf(this.noteId)
    // Shared by both ways, so the panel is cleared only after a request has gone out; declining
    // the price keeps the choice.
    const ask = () => {
      send()
      this.clear()
    }
    // Even with no free branch at least one note must be owned to skip the question.
    if (ownedOf(note) >= Math.max(notes, 1)) {
      ask()
      return
    }
    const price = ItemTool.parseItemStr(String(prayRow(this.noteId).consume))
    const text = LangTool.getStr('<color=#615F59>您没有足够的 [{s0}]*{s1},是否消耗{s2}进行祈愿？</c>', [
      LangTool.getStr(note.name),
      (note.num ?? 1) * times,
      'param0',
    ])
    // The price covers every prayer, whatever notes are owned: with three free branches, two notes
    // and a price of 50, the box asks for 150.
    const data = { ...price, num: (price.num ?? 1) * times }
    Game.play.notice.showMsgBox({ text, params: [{ type: 0, data }], yesCallback: ask })
  }
}

export class NoteCell extends ListCell<NoteEntry> {
  ctn!: Node
  mask!: Node
  num!: Label
  cost!: CostCell1

  override updateData(): void {
    const { obj, select } = this.data
    const note = noteOf(obj.id)
    const grid = GridTool.addItemGrid(note, this.ctn)
    grid.touchEnabled = false
    grid.hideNum()
    // Owned notes against the one that a single prayer takes.
    this.num.string = LangTool.getStr('{s0}/1', [StrTool.num2Str(ownedOf(note))])
    this.cost.data = ItemTool.parseItemStr(String(obj.consume))
    this.mask.active = select
  }
}

/** What may come of a prayer, and how likely. */
export class SeeRewardCell extends ListCell<Chance> {
  ctn!: Node
  pro!: Label

  override updateData(): void {
    const { item, pro } = this.data
    GridTool.addItemGrid(item, this.ctn)
    this.pro.string = pro
  }
}
