/*
 * Tells the player how high the leader can level in its present grade and what the next grade
 * allows. The grade and its successor are read from the table on each opening, and a button leads
 * to the first tab of the leader's screen.
 */
import type { Label, Node, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const FULL = '当前已达等级上限'
const RISE = '当前已达等级上限，主角进阶至<color=#008074>{s0}</c>可继续升级'

/** Explains why the leader's level stands still. */
export class MasterAttrFullView extends UIView {
  labTitle!: Label
  labCap!: Label
  nextNode!: Node
  labNextTitle!: Label
  labNextCap!: Label
  desc!: RichText
  btnGo!: Node

  override getActions(): ClickActions {
    return [[this.btnGo, () => Game.play.master.open({ type: 0 })]]
  }

  override onOpen(): void {
    const { grade } = Game.data.player
    const [now, next] = [grade, grade + 1].map(id => Game.tpl.getInfo(TplType.MasterGrade, id))
    this.labTitle.string = LangTool.getStr(now?.name)
    this.labCap.string = LangTool.getStr('{s0}级', [now?.nextLV])
    // Without a row for the following grade the leader is at the top: this part hides and the text
    // no longer speaks of advancing.
    this.nextNode.active = !!next
    this.desc.string = next ? LangTool.getStr(RISE, [LangTool.getStr(next.name)]) : FULL
    this.labNextTitle.string = LangTool.getStr(next?.name)
    this.labNextCap.string = next ? LangTool.getStr('{s0}级', [next.nextLV]) : ''
  }
}
