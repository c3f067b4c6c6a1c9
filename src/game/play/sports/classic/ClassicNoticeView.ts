/*
 * Shows the starting time that the opener passes in, written as month, day, hour and minute, and
 * closes on its one button. It looks up no tournament data itself.
 */
import type { Label, Node } from '#engine'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'

export class ClassicNoticeView extends UIView<{ time: number }> {
  labTime!: Label
  btnOk!: Node

  override getActions(): ClickActions {
    return [[this.btnOk, () => this.emitClose()]]
  }

  override onOpen({ time }: { time: number }): void {
    this.labTime.string = LangTool.getStr('开赛时间：{s0}', [TimeTool.getTimeStmapStr(time, '[MM]-[DD] [hh]:[mm]')])
  }
}
