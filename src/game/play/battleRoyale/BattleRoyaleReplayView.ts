/*
 * Shows the records of one level: the open param gives the title its chapter and level, and
 * passEntries turns the same param into the rows of the list, which the manager also uses for the
 * heads.
 */
import type { Label, Node } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { type PassEntry, passEntries } from '../zhuXian/ZhuXianPassRecordCell'
import type { LevelFame } from './messages'

export class BattleRoyaleReplayView extends UIView<LevelFame> {
  labTitle!: Label
  list!: FullList<PassEntry>
  btnClose!: Node

  override onOpen(record: LevelFame): void {
    this.labTitle.string = LangTool.getStr('{s0}章-{s1}关', [record.chapter, record.level])
    this.list.datas = passEntries(record)
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
