/*
 * Lists the leader's attributes by source: one list for level, grade, skin and innate values
 * together, and one each for what hallows give by grade-ups and by skills. Each source that can
 * raise others is split into `base` and `add` first, because the two parts go different ways.
 */
import type { Node } from '#engine'
import { type AttrDic, addAll } from '#game/base/rules/attrs'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { addInnate } from './innate'

/** Where the leader's attributes come from. */
export class MasterAttrDetailView extends UIView {
  baseList!: FullList<Attr>
  hallowNode!: Node
  hallowList!: FullList<Attr>
  skillNode!: Node
  skillList!: FullList<Attr>

  override onOpen(): void {
    const { player } = Game.data
    const { hallowData } = player
    const grade = player.getGradeAttr()
    const [grades, skills, refining] = [grade, hallowData.getSkillAttr(), hallowData.getGradeUpAttr()].map(
      AttrTool.splitAddAndBaseAttr,
    )
    const raised = player.getLevelAttr()
    // Only the `add` parts join the level attributes here. The base parts of skills and refining
    // stay out of the sum and fill their own sections below.
    for (const { add } of [grades!, skills!, refining!]) addAll(raised, add)
    const sum = AttrTool.calcAdditionAttr(raised)
    // What is added from here on comes after calcAdditionAttr and so takes no part in it.
    addAll(sum, grade)
    addAll(sum, player.getSkinAttr())
    addInnate(sum)
    this.baseList.datas = AttrTool.attrDic2Arr(AttrTool.splitAddAndBaseAttr(sum).base)
    this.section(this.hallowNode, this.hallowList, refining!.base)
    this.section(this.skillNode, this.skillList, skills!.base)
  }

  private section(node: Node, list: FullList<Attr>, attr: AttrDic): void {
    list.datas = AttrTool.attrDic2Arr(attr)
    // A source that gives nothing hides its whole section.
    node.active = list.datas.length > 0
  }
}
