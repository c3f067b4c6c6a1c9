/*
 * Shows one hallow of the config table at a time, owned or not, and goes round at both ends.
 * Opening and the two arrows share turn, which moves the page and then redraws the window from the
 * row, the player's records and the line-up.
 */
import type { Label, Node, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PositionTool } from '../../position/PositionTool'
import { showHallow } from './showHallow'

/** Pages through all hallows there are. */
export class MasterHallowOverviewView extends UIView {
  model!: SpineEffect
  labName!: Label
  labSubTitle!: Label
  labDesc!: RichText
  /** Which team carries it. */
  teamNode!: Node
  labTeam!: Label
  /** Marks of the pages, lit for the shown one. */
  pages!: Node[]
  btnLeft!: Node
  btnRight!: Node
  btnGo!: Node
  btnClose!: Node
  private page = 0

  override getActions(): ClickActions {
    return [
      [this.btnLeft, () => this.turn(-1)],
      [this.btnRight, () => this.turn(1)],
      [this.btnClose, () => this.emitClose()],
      [
        this.btnGo,
        () => {
          Game.play.masterLu.open()
          this.emitClose()
        },
      ],
    ]
  }

  override onOpen(): void {
    this.page = 0
    // Moving by 0 draws the first page without leaving it.
    this.turn(0)
  }

  private turn(by: number): void {
    const rows = Game.tpl.getInfo(TplType.Hallow)
    // Adding the length keeps the sum from going below 0: with 5 rows, page 0 and by -1 give (0 -
    // 1 + 5) % 5 = 4, the last page. The table needs at least one row, since % 0 gives NaN.
    this.page = (this.page + by + rows.length) % rows.length
    const row = rows[this.page]!
    const owned = !!Game.data.player.hallowData.itemDics[row.id]
    this.pages.forEach((mark, i) => void (mark.active = i === this.page))
    showHallow(this.model, row)
    this.labDesc.string = LangTool.getStr(row.desc)
    this.labSubTitle.node.active = owned
    this.labSubTitle.string = LangTool.getStr(row.subTitle)
    // One that isn't owned keeps its name and subtitle hidden, but its model and description still
    // show.
    this.labName.string = owned ? `【${LangTool.getStr(row.name)}】` : '待解锁'
    this.btnGo.active = !owned
    const team = PositionTool.getHallowPosNum(Game.data.position.getPositionData(FuncId.ZhuXian)?.positions, row.id)
    // Team numbers count from 1; 0 hides the whole node, so the text below doesn't matter then.
    this.teamNode.active = team > 0
    this.labTeam.string = LangTool.getStr('剧情上阵 第{s0}队', [team])
  }
}
