/*
 * Leads from command types to the commands of one type and on to the parameters of one command,
 * with one of the three panels visible at a time. Opening asks the server for the menu; its answer
 * is grouped by type, and a click on a cell carries the group or command into the next panel.
 * Executing sends the command kept in `command` together with the texts of the parameter cells.
 */
import type { EditBox, Label, Node } from '#engine'
import { MsgSrvGM } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { GMCommand } from './messages'

/** Commands of one type. */
type Group = readonly [type: string, commands: GMCommand[]]

export class GMTypeCell extends ListCell<Group> {
  labName!: Label

  updateData(): void {
    this.labName.string = this.data[0]
  }
}

export class GMMenuCell extends ListCell<GMCommand> {
  labName!: Label

  updateData(): void {
    this.labName.string = this.data.name
  }
}

/** One parameter. */
export class GMCmdCell extends ListCell<null> {
  edit!: EditBox

  updateData(): void {
    // The index counts from 0, so the first cell asks for 参数1.
    this.edit.placeholder = `参数${this.index + 1}`
    this.edit.string = ''
  }
}

/** From the types to their commands, and from there to the parameters of one. */
export class GMView extends UIView {
  btnClose!: Node
  typeList!: List<Group>
  menuBox!: Node
  menuList!: List<GMCommand>
  btnMenuBack!: Node
  cmdBox!: Node
  labName!: Label
  labDesc!: Label
  paramList!: FullList<null>
  btnExecute!: Node
  btnCmdBack!: Node
  /**
   * Set when a command is picked and kept on the way back; picking another one replaces it.
   */
  private command: GMCommand | null = null

  override onInit(): void {
    this.typeList.node.on(UIEventType.UICellClick, (_index: number, [, commands]: Group) => this.showMenu(commands))
    this.menuList.node.on(UIEventType.UICellClick, (_index: number, command: GMCommand) => this.showCommand(command))
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvGM.MenuRec]: ({ menuList }) => this.showTypes(menuList),
    }
  }

  override onOpen(): void {
    // The panel shows before the answer is there. On a later opening the list keeps its former
    // groups until `showTypes` replaces them.
    this.show(this.typeList.node)
    Game.msg.sendSrv(MsgSrvGM.MenuReq)
  }

  private show(panel: Node): void {
    for (const node of [this.typeList.node, this.menuBox, this.cmdBox]) node.active = node === panel
  }

  private showTypes(commands: readonly GMCommand[]): void {
    // An object's own order: whole numbers first, the rest as they came.
    const groups: Record<string, GMCommand[]> = {}
    // A type becomes a string key, so 1 and '1' fall into one group.
    for (const command of commands) (groups[command.type] ??= []).push(command)
    this.typeList.datas = Object.entries(groups)
    // An answer that comes late also leads back here from a deeper panel.
    this.show(this.typeList.node)
  }

  private showMenu(commands: GMCommand[]): void {
    this.menuList.datas = commands
    this.show(this.menuBox)
  }

  private showCommand(command: GMCommand): void {
    this.command = command
    this.labName.string = command.name
    this.labDesc.string = command.description
    // Parameter cells need nothing but their index, so the data are nulls: a `paramNum` of 3 gives
    // three entries, 0 gives none. `Array` throws on a negative or fractional count.
    this.paramList.datas = Array(command.paramNum).fill(null)
    this.show(this.cmdBox)
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnMenuBack, () => this.show(this.typeList.node)],
      [this.btnCmdBack, () => this.show(this.menuBox)],
      [this.btnExecute, () => this.execute()],
    ]
  }

  private execute(): void {
    if (!this.command) return
    // The typed texts live in the edit boxes alone, as the list's data are nulls. They are sent in
    // the order of the cells, numbers as text too, and an untouched box gives an empty string.
    const params = this.paramList.cells.map(cell => (cell as GMCmdCell).edit.string)
    Game.msg.sendSrv(MsgSrvGM.ExecuteReq, { cmd: this.command.cmd, params })
  }
}
