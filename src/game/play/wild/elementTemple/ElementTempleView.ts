/*
 * Shows which rooms of the temple are open and leads from a door to its room. Touches are bound
 * once in `onInit`, while `updateAll` may run again whenever the state changes. `labs`,
 * `changeNodes`, `sps` and `dots` run in parallel and need the same order and length; the room
 * number is the index plus 1.
 */
import { type Node, TouchType } from '#engine'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { RankElementTempleMan } from '../../rank/RankElementTempleMan'
import { ElementTempleCopyMan } from './ElementTempleCopyMan'
import { ElementTempleTipsMan } from './ElementTempleTipsMan'

/** The doors of the temple: one for each camp, and one that nobody has opened yet. */
export class ElementTempleView extends UIView {
  close!: Node
  btnRank!: Node
  btnRule!: Node
  doors!: Node[]
  /** When the rooms open, or how long they still are; by room, as all that follows. */
  labs!: LabelCountDown[]
  /** Around an open door. */
  changeNodes!: Node[]
  sps!: Node[]
  dots!: Node[]

  override onInit(): void {
    for (const [index, door] of this.doors.entries()) door.on(TouchType.End, () => this.onOpenClick(index), this)
  }

  override onOpen(): void {
    this.updateAll()
  }

  updateAll(): void {
    const { elementTempleData } = Game.data
    const { cunNum } = elementTempleData.getTzNum()
    for (const [index, lab] of this.labs.entries()) {
      const open = elementTempleData.isOpen(index + 1)
      this.changeNodes[index]!.active = open
      this.sps[index]!.active = open
      this.dots[index]!.active = open && cunNum !== 0
      lab.node.color = open ? '#02DE32' : '#ffffff'
      if (open) lab.updateLeftTime('[hh]:[mm]:[ss]后关闭', TimeTool.getTodayTimeLeft())
      else {
        // The label may still be counting down from a time when the room was open; stopped first,
        // it can't write over the opening days.
        lab.stop()
        const days = elementTempleData.getOpenTimeToString(elementTempleData.getDays(index + 1), '/')
        lab.text = LangTool.getStr('周{s0}开启', [days])
      }
    }
  }

  private onOpenClick(index: number): void {
    // `doors` may be longer than `labs`. With six labels, index 5 opens room 6, and a seventh
    // door, index 6, has no room and ends in the toast.
    if (index < this.labs.length) ElementTempleCopyMan.getIns().open(index + 1)
    else Game.play.notice.showToast({ text: '敬请期待' })
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnRank, () => RankElementTempleMan.getIns().open()],
      [this.btnRule, () => ElementTempleTipsMan.getIns().open()],
    ]
  }
}
