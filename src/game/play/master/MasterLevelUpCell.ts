/*
 * Draws one feature of the level-up window, as open or still to come, and lets a tap lead to an
 * open one. updateData and visit read the same entry, so what can be tapped follows what is drawn.
 */
import { type Label, TouchType } from '#engine'
import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GameAction } from '../common/GameAction'
import { MasterLevelUpMan } from './MasterLevelUpMan'

export interface UnlockEntry {
  tpl: FuncOpenRow
  isOpen: boolean
}

const [OPEN, COMING] = ['#43ef78', '#b9b1b1']

/** A feature that a level opens; one that is open can be visited. */
export class MasterLevelUpCell extends ListCell<UnlockEntry> {
  icon!: NativeImg
  labName!: Label
  labState!: Label

  onLoad(): void {
    this.node.on(TouchType.End, this.visit, this)
  }

  override updateData(): void {
    const { tpl, isOpen } = this.data
    this.icon.url = `img/master/attr/uplevel/atlas/gn${tpl.icon}`
    this.labName.string = LangTool.getStr(tpl.name)
    this.labName.node.color = isOpen ? OPEN : COMING
    this.labState.string = isOpen ? '已开启' : LangTool.getStr('{s0}级开启', [tpl.level])
  }

  private visit(): void {
    const { tpl, isOpen } = this.data
    // A feature still to come, or one without an action, ignores the tap and the window stays.
    if (!isOpen || !tpl.actionId) return
    // The celebration closes first, so that the action doesn't begin with this window still open.
    MasterLevelUpMan.getIns().close()
    GameAction.do(tpl.actionId)
  }
}
