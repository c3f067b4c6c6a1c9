/*
 * Lets the player pick three skills and sends the lucky recast with them. Opening collects the
 * skills on offer, restores the choice stored on the badge and fills the list. List and slots
 * share the same skill objects, so `select` on an object and its place in `chosen` have to change
 * together. Slots are drawn from `chosen` and marks from `select`.
 */
import type { Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { luckyGroups, skillPrice } from '#game/base/rules/badge'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { type BadgeArgs, refTo } from '../args'
import type { BadgeLuckeChooseCell, BadgeLuckyRecastingCell, LuckySkill } from './luckyCells'

const NEEDED = 3

export interface LuckyArgs extends BadgeArgs {
  useLuckyItem: boolean
  /** The part to recast, a `Recast`. */
  skillType: number
}

export class BadgeLuckyRecastingView extends UIView<LuckyArgs> {
  close!: Node
  slots!: BadgeLuckeChooseCell[]
  list!: List<LuckySkill>
  cost!: FullList<Cost>
  btnSure!: Node
  btnCancel!: Node
  private args!: LuckyArgs
  /** In the order of choice. The badge keeps its own list until the server answers. */
  private chosen: LuckySkill[] = []

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnSure, () => this.confirm()],
      [this.btnCancel, () => this.clear()],
    ]
  }

  override onOpen(args: LuckyArgs): void {
    const { badgeData } = args
    this.args = args
    // A badge can have several groups and a group several skills; `flatMap` joins them into one
    // flat list.
    const offered = luckyGroups(Game.tpl, badgeData).flatMap(group =>
      Game.tpl.getInfo(TplType.BadgeSkill, null, { group }),
    )
    const skills = offered.map(
      (tpl): LuckySkill => ({
        tpl,
        sort: Game.tpl.getInfo(TplType.BadgeSkillScore, tpl.skillid)?.rare ?? 0,
        select: false,
        toggle: skill => this.toggle(skill),
      }),
    )
    // Keeps the stored order and drops ids that are not on offer: stored ids 7 and 4, with only 4
    // offered, leave one chosen skill.
    this.chosen = (badgeData.chooseLuckySkills ?? []).flatMap(id => skills.find(({ tpl }) => tpl.id === id) ?? [])
    for (const skill of this.chosen) skill.select = true
    this.list.datas = skills.sort((a, b) => b.sort - a.sort)
    this.list.scrollTo(0)
    this.list.appearCell()
    const { resetCost } = badgeData.tpl
    // The reset price in the badge's own row goes first; the skill price stands in when that cell
    // is not set.
    this.cost.datas = ItemTool.splitStr2Arr(isSet(resetCost) ? resetCost : skillPrice(Game.tpl, badgeData))
    this.showChosen()
  }

  private showChosen(): void {
    this.slots.forEach((slot, index) => {
      slot.data = this.chosen[index] ?? null
      slot.removed = skill => this.remove(skill)
    })
    this.showMarks()
  }

  private showMarks(): void {
    this.list.map(cell => (cell as BadgeLuckyRecastingCell).updateMark())
  }

  private toggle(skill: LuckySkill): void {
    // Taking a skill back is tested before the limit, so it still works with three chosen. A
    // fourth is refused and changes nothing.
    if (skill.select) this.remove(skill)
    else if (this.chosen.length >= NEEDED) {
      Game.play.notice.showToast({ text: '选中数量已足够' })
      return
    } else {
      skill.select = true
      this.chosen.push(skill)
    }
    this.showChosen()
  }

  /**
   * Leaves the slots undrawn. With A, B and C chosen, putting B back from its slot leaves a gap
   * between A and C; choosing D next makes the list A, C, D, and the slots are drawn afresh in
   * that order.
   */
  private remove(skill: LuckySkill): void {
    skill.select = false
    this.chosen = this.chosen.filter(other => other !== skill)
    this.showMarks()
  }

  private clear(): void {
    // `remove` replaces `chosen` with a filtered copy and leaves the old array whole, so this loop
    // still reaches every skill.
    for (const skill of this.chosen) this.remove(skill)
    this.showChosen()
  }

  private confirm(): void {
    if (this.chosen.length < NEEDED) {
      Game.play.notice.showToast({ text: '请选择三个技能' })
      return
    }
    const { skillType, useLuckyItem } = this.args
    // Carries the ids of the skill rows, not the skill ids; onOpen looks stored choices up by the
    // same row ids.
    Game.msg.sendSrv(MsgSrvHero.BadgeRecastingReq, {
      ...refTo(this.args),
      type: skillType,
      chooseLuckySkills: this.chosen.map(({ tpl }) => tpl.id),
      useLuckyItem,
    })
    this.emitClose()
  }
}
