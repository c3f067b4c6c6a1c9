/*
 * Compares the leader's old and new grade by name, power and attributes, and shows the rewards.
 * The numbers come from the message, while names and the choice of attribute rows are looked up in
 * the grade table. The list grows with its rows up to a limit and scrolls beyond it.
 */
import type { Label, Node, ScrollView } from '#engine'
import type { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { Message } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { innate } from './innate'

const ROW = 60
/** Rows that are seen at once, and how much there is to see of more. */
const MOST_ROWS = 6
const MOST_HEIGHT = 390
/** Above it hallows have no further layers yet. */
const LAST_LAYER_GRADE = 4

export type GradeChange = Message<typeof MsgCliPlayer.GradeChange>

/** Celebrates a new grade of the leader. */
export class MasterAttrUpgradeView extends UIView<GradeChange> {
  labOldName!: Label
  labNewName!: Label
  labOldCP!: Label
  labNewCP!: Label
  rewardNode!: Node
  rewards!: FullList<CellItem | null>
  scroll!: ScrollView
  list!: FullList<AttrStep>
  labSkill!: Label

  override onOpen({ body: { grade, attrDic, rewardStr } }: GradeChange): void {
    // The old grade comes first and the new one second; `attrDic` keeps the same order.
    const [oldRow, newRow] = grade.map(id => Game.tpl.getInfo(TplType.MasterGrade, id))
    const [before = {}, after = {}] = attrDic
    this.labOldName.string = LangTool.getStr(oldRow?.name)
    this.labNewName.string = LangTool.getStr(newRow?.name)
    // Rounded down, so 1234.9 shows as 1234.
    this.labOldCP.string = String(Math.floor(AttrTool.attrDic2CPNoHp(before)))
    this.labNewCP.string = String(Math.floor(AttrTool.attrDic2CPNoHp(after)))
    this.rewards.datas = ItemTool.splitStr2Arr(rewardStr)
    this.rewardNode.active = this.rewards.datas.length > 0
    // The new grade's `upAttr` only picks which types get a row, and its own values are not used.
    // With 100 before, 150 after and 20 innate, a row goes from 120 to 170.
    this.showRows(
      AttrTool.splitStr2Arr(newRow?.upAttr).map(({ type }) => ({
        type,
        value: (before[type] ?? 0) + (innate[type] ?? 0),
        next: (after[type] ?? 0) + (innate[type] ?? 0),
      })),
    )
    // The layer is one below the grade, so grade 3 announces layer 2. From grade 5 on it isn't
    // shown, and the text says that more is to come.
    const layer = grade[1] - 1
    this.labSkill.string =
      grade[1] > LAST_LAYER_GRADE ? '新圣器层级技能敬请期待' : LangTool.getStr('全圣器解锁第{s0}层 圣技。', [layer])
  }

  /**
   * Four rows make a height of 240 and don't scroll; seven get 390, which is six and a half rows,
   * and do.
   */
  private showRows(rows: AttrStep[]): void {
    const many = rows.length > MOST_ROWS
    this.list.datas = rows
    this.scroll.node.height = many ? MOST_HEIGHT : ROW * rows.length
    this.scroll.vertical = many
    // Back to the top, as an earlier opening may have left the list scrolled.
    this.scroll.scrollToOffset({ x: 0, y: 0 }, 0)
  }
}
