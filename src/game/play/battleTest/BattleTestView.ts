/*
 * Lets a developer pick a line-up for the left and the right side from a filtered list and asks
 * the server for the fight. Two toggles, kept opposite to each other, say which side the next
 * clicked line-up goes to. Each side's choice holds its id beside its label, so that choose
 * changes both together, and fight reads the ids.
 */
import type { EditBox, Label, Node, Toggle } from '#engine'
import { MsgCliNotice, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

type LineUp = TplRow<typeof TplType.BattleTest>

export class BattleTestCell extends ListCell<LineUp> {
  labName!: Label

  override updateData(): void {
    this.labName.string = this.data.name
  }
}

/** The line-up of one side. */
interface Choice {
  /**
   * 0 until a line-up is chosen; fight takes that as missing.
   */
  id: number
  label: Label
}

export class BattleTestView extends UIView {
  list!: List<LineUp>
  inputFilter!: EditBox
  btnFilter!: Node
  toggleLeft!: Toggle
  toggleRight!: Toggle
  labLeft!: Label
  labRight!: Label
  btnFight!: Node
  btnClose!: Node
  private left!: Choice
  private right!: Choice

  override onInit(): void {
    this.left = { id: 0, label: this.labLeft }
    this.right = { id: 0, label: this.labRight }
    this.list.node.on(UIEventType.UICellClick, (_index: number, lineUp: LineUp) => {
      choose(this.toggleLeft.isChecked ? this.left : this.right, lineUp)
    })
    for (const toggle of [this.toggleLeft, this.toggleRight]) toggle.node.on('toggle', this.toggled, this)
    this.filter()
    // Both sides start with the first line-up, which is there only after filter has filled the
    // list. With an empty table both ids stay 0.
    const [first] = this.list.datas
    if (!first) return
    choose(this.left, first)
    choose(this.right, first)
  }

  /** One of the two sides is always the one to choose for. */
  private toggled(toggle: Toggle): void {
    const other = toggle === this.toggleLeft ? this.toggleRight : this.toggleLeft
    // Should this set off the other toggle's event too, that call would write back the value this
    // toggle already has, so the two come to rest.
    other.isChecked = !toggle.isChecked
  }

  override getActions(): ClickActions {
    return [
      [this.btnFilter, () => this.filter()],
      [this.btnFight, () => this.fight()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  private filter(): void {
    const text = this.inputFilter.string
    const rows = Game.tpl.getInfo(TplType.BattleTest)
    // Matches part of the name or of the id, so "12" also finds id 112. An empty filter keeps
    // every row.
    this.list.datas = rows.filter(({ id, name }) => name.includes(text) || String(id).includes(text))
  }

  private fight(): void {
    const { left, right } = this
    // The left side is asked for first, so with both missing the toast names the left.
    const missing = !left.id ? '选择左边阵容' : !right.id ? '选择右边阵容' : ''
    if (missing) Game.msg.sendCli(MsgCliNotice.Toast, { text: missing })
    else Game.msg.sendSrv(MsgSrvBattle.TestBattleReq, { idA: left.id, idB: right.id })
  }
}

function choose(choice: Choice, { id, name }: LineUp): void {
  choice.id = id
  choice.label.string = name
}
