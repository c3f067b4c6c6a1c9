/*
 * Asks the server for the past draws whenever the window opens, and fills the list when the answer
 * comes. Each cell turns its draw into one line of rich text.
 */
import type { Node, RichText } from '#engine'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { CoincatDrawn } from '../messages'

export class STOCoincatRecordView extends UIView {
  list!: List<CoincatDrawn>
  empty!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvStore.CoincatRecordRec]: ({ records }) => {
        this.list.datas = records
        this.empty.active = !records.length
      },
    }
  }

  override onOpen(): void {
    // Hidden until the answer is there, so that the notice doesn't show before the number of
    // records is known.
    this.empty.active = false
    Game.msg.sendSrv(MsgSrvStore.CoincatRecordReq)
  }
}

const SHARDS = 1001
/** How a draw is called, and the line about it: usual ones, and those that brought a multiple. */
const freeNames = [902120, 902122]
/**
 * Indexed by kind like freeNames: 0 for SHARDS, 1 for other ids.
 */
const paidNames = [902121, 902123]
const [FREE, FREE_MORE] = [902114, 902117]
const paidLines = [
  [902115, 902118],
  [902116, 902119],
] as const

export class STOCoincatRecordCell extends ListCell<CoincatDrawn> {
  text!: RichText

  override updateData(): void {
    const { id, free, scale, num } = this.data
    const kind = id === SHARDS ? 0 : 1
    // A paid draw with id 1002 and scale 3 has kind 1, so it takes paidLines[1]; as 3 is above 1,
    // the text is 902119, with 902123 as the name.
    const [usual, more] = free ? [FREE, FREE_MORE] : paidLines[kind]
    const name = LangTool.getStr((free ? freeNames : paidNames)[kind]!)
    this.text.string = LangTool.getStr(scale > 1 ? more : usual, [name, scale, StrTool.num2Str(num)])
  }
}
