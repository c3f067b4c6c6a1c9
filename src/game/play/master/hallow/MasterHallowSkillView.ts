/*
 * Shows one skill of a hallow's layer, with a single button that unlocks it, chooses it or merely
 * closes the window. onOpen finds the layer by hallow and grade, and keeps it with the arguments.
 * act works from these same two, so what it does fits the label that was drawn. Nothing is changed
 * locally: the requests go to the server, and the window closes without waiting for the answer.
 */
import type { Node } from '#engine'
import type { HallowSkillRow } from '#game/base/data/master/hallowRows'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { hallowLayer } from '#game/base/rules/hallows'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostGridCell } from '#game/base/util/cell/CostGridCell'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { SkillInfoView } from '../../hero/skill/SkillInfoView'
import type { HallowSkillEntry } from './MasterHallowSkillCell'

export interface HallowSkillArgs {
  /** 1 to 3. */
  skillIdx?: number
  skillData: HallowSkillEntry
  hallowType: number
  /** The layer. */
  grade?: number
}

/** One skill of a hallow: to be unlocked, and to be chosen. */
export class MasterHallowSkillView extends SkillInfoView<HallowSkillArgs> {
  attrs!: FullList<readonly Attr[]>
  costNode!: Node
  cost!: CostGridCell
  btnDo!: ScaleBtn
  private args!: HallowSkillArgs
  private layer?: HallowSkillRow

  override getActions(): ClickActions {
    return [[this.btnDo, () => this.act()]]
  }

  override onOpen(args: HallowSkillArgs): void {
    this.args = args
    const { skillData, hallowType, grade = 0 } = args
    const { id, unlock, curChoose } = skillData
    this.layer = hallowLayer(Game.tpl, hallowType, grade)
    const tpl = Game.tpl.getInfo(TplType.Skill, id)
    if (tpl) this.showSkill(tpl)
    const attrs = AttrTool.splitStr2Arr(this.layer?.upAttr)
    // Groups the attributes in rows of two: even indexes cut a pair, odd ones add nothing, so five
    // attributes become rows of 2, 2 and 1.
    this.attrs.datas = attrs.flatMap((_, i) => (i % 2 ? [] : [attrs.slice(i, i + 2)]))
    const [price] = ItemTool.splitStr2Arr(this.layer?.cost)
    // The price shows only while the skill is still to be unlocked. Just the first item of the
    // cost is drawn, while ask checks the cost as a whole.
    this.costNode.active = !unlock && !curChoose && !!price
    if (price) this.cost.data = price
    this.btnDo.label = unlock ? (curChoose ? '使用中' : '选择') : '解锁'
  }

  private act(): void {
    const { layer, args } = this
    const { skillIdx: no, skillData } = args
    const { unlock, curChoose } = skillData
    // For a skill in use there is nothing to ask, and the window just closes. For another one, a
    // missing number or layer ends the click here and leaves the window open.
    if (!curChoose && (!no || !layer)) return
    if (!curChoose) this.ask(layer!, no!, !!unlock)
    this.emitClose()
  }

  private ask({ type, hGrade: level, cost }: HallowSkillRow, no: number, unlocked: boolean): void {
    // Choosing an unlocked skill sends without looking at the cost. Unlocking checks it first, and
    // if it falls short, opens the ways to get the items instead of sending.
    if (unlocked) Game.msg.sendSrv(MsgSrvPlayer.HallowChooseSkillReq, { type, level, no })
    else if (ItemTool.checkEnough(cost)) Game.msg.sendSrv(MsgSrvPlayer.HallowUnlockSkillReq, { type, level, no })
    else GetWayMan.getIns().open(ItemTool.toData(String(cost)))
  }
}
