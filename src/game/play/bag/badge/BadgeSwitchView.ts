/*
 * Lists the badges that a hero can wear at one place, and sends the request to put one on or take
 * it off. The view joins each badge with the hero and the place, so a cell has all that its
 * request needs. Both buttons close the window right after sending, without waiting for an answer.
 * A change of a lock rebuilds the list while the window is open.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSwitchMan } from './BadgeSwitchMan'
import { BadgeSkillGridTool } from './skillTip/BadgeSkillGridTool'
import { sortBadges } from './sorting'
import { attrWords } from './words'

interface SwitchArgs {
  heroData: HeroData
  /** The place, 1 or 2. */
  type: number
}

type Choice = SwitchArgs & { badgeData: BadgeData }

export class BadgeSwitchView extends UIView<SwitchArgs> {
  close!: Node
  list!: List<Choice>
  no!: Node
  private args!: SwitchArgs

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.BadgeLockChange]: () => {
        // Before the first opening `args` is unset, and `refresh` would fail on it.
        if (this.opened) this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onOpen(args: SwitchArgs): void {
    this.args = args
    this.refresh()
  }

  /** What is worn stands first. */
  private refresh(): void {
    const { heroData, type } = this.args
    // Undefined when the place is free; the list then starts with the sorted badges of the bag.
    const worn = heroData.badgeDic[type]
    const badges = [...(worn ? [worn] : []), ...sortBadges(Game.data.bag.badge.list)]
    this.list.datas = badges.map(badgeData => ({ badgeData, heroData, type }))
    this.no.active = !badges.length
    this.list.scrollTo(0)
    this.list.appearCell()
  }
}

export class BadgeSwitchCell extends ListCell<Choice> {
  icon!: Node
  labName!: Label
  score!: Label
  attrs!: Label[]
  skill!: Node
  skills!: Node[]
  btnOn!: Node
  btnOff!: Node

  /**
   * The listeners are added once but read `data` at the tap, so they act on the badge that the
   * cell shows by then.
   */
  onLoad(): void {
    this.btnOn.on(TouchType.End, () => {
      const { heroData, badgeData, type } = this.data
      Game.msg.sendSrv(MsgSrvHero.BadgeOnReq, { heroUid: heroData.uid!, runeUid: badgeData.uid!, pos: type })
      BadgeSwitchMan.getIns().close()
    })
    this.btnOff.on(TouchType.End, () => {
      const { heroData, type } = this.data
      Game.msg.sendSrv(MsgSrvHero.BadgeOffReq, { heroUid: heroData.uid!, pos: type })
      BadgeSwitchMan.getIns().close()
    })
  }

  override updateData(): void {
    const { badgeData, heroData, type } = this.data
    const { attrIds = [], skillIds = [], tpl, scoreNum, uid } = badgeData
    GridTool.addItemGrid(badgeData, this.icon)
    this.labName.string = LangTool.getStr(tpl.name)
    this.score.string = `评分:${scoreNum ?? 0}`
    // The layout sets the number of labels: with two ids and three labels, the third is hidden.
    this.attrs.forEach((label, index) => {
      const id = attrIds[index]
      label.node.active = !!id
      if (id) label.string = attrWords(id, '')
    })
    this.skill.active = skillIds.length > 0
    this.skills.forEach((node, index) => {
      const id = skillIds[index]
      node.active = !!id
      if (id) BadgeSkillGridTool.initGrid(id, node, 1)
    })
    // Compared by uid at this place alone. If place 1 holds this badge, its cell offers `btnOff`
    // for place 1 and the others offer `btnOn`.
    const on = heroData.badgeDic[type]?.uid === uid
    this.btnOff.active = on
    this.btnOn.active = !on
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
