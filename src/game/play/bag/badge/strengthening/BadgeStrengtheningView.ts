/*
 * Lets the player pick props and other badges as food for one badge and previews the outcome.
 * updateLvUp turns the exp of the picked food into levels, and showGrowth then draws attributes
 * and skills from the level count it stored. Confirming goes through feed, which notes the present
 * skills and sends the request. The server's message leads to risen, which compares those notes
 * with the badge's new skills, opens the celebration if some rose, and refills the view.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { feedBadge, grownBadge } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import type { ClickActions } from '#game/base/ui/UIView'
import { QualityType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { FeedCell, FeedView, type Food, type Meal } from '../../FeedView'
import { showIcon } from '../../ItemTipView'
import { type BadgeArgs, refTo } from '../args'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'
import { attrWords } from '../words'
import { BadgeLevelUpMan } from './BadgeLevelUpMan'

const HELP = 750016
const Colour = { same: '#96714F', better: '#008074', given: '#62646E', open: '#95908E' } as const

export class BadgeStrengtheningCell extends FeedCell {}

export class BadgeStrengtheningView extends FeedView<BadgeArgs> {
  close!: Node
  tip!: Node
  labName!: Label
  icon!: Node
  oldLevel!: SweepLight
  newLevel!: Label
  pre!: ProgressBar
  numbers!: Label
  baseAttr!: Node[]
  attNow!: SweepLight[]
  attNext!: Label[]
  addAttr!: SweepLight[]
  skills!: Node[]
  skillNow!: Node[]
  skillNext!: Node[]
  buttons!: Node
  btnoff!: ScaleBtn
  btnquit!: ScaleBtn
  btnSlice!: ScaleBtn
  isMax!: Node
  /** Levels that the picked materials bring, and what is left within the last of them. */
  changeLvNum = 0
  tmpExp = 0
  /**
   * Null stands for a badge that can rise no further, as refresh reads it; updateLvUp renews it
   * from the rules.
   */
  protected missing: number | null = null
  protected readonly words = {
    full: '已满级，不可添加，再加就浪费了',
    nothing: '未选中任何升级材料',
    precious: {
      text: '吞噬的材料中包含红色及以上品质的徽章，是否继续？',
      yesText: '继续',
      yesDelay: 3,
      notAgain: '徽章升级',
    },
  }
  /** The skills before the last request. */
  private tplSkillId: readonly number[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.BadgeLevelUp]: ({ badgeUid }) => {
        // Rises of other badges are ignored, and so is a message that comes before the view has
        // its arguments.
        if (badgeUid === this.args?.badgeData.uid) this.risen()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnoff, () => this.selectLevel()],
      [this.btnquit, () => this.clear()],
      [this.btnSlice, () => this.confirm()],
    ]
  }

  override onOpen(args: BadgeArgs): void {
    this.args = args
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell()
  }

  private refresh(): void {
    this.refill()
    // Read after refill, because the value from before a feeding could be out of date.
    this.isMax.active = this.missing === null
    this.buttons.active = !this.isMax.active
  }

  /** Props, then other badges, the plainest first; never a locked one. */
  protected getFood(): Food[] {
    const { uid } = this.args.badgeData
    // filter makes a new array, so the sort leaves the bag's own order alone. The badge being fed
    // is left out, as it cannot eat itself.
    const badges = Game.data.bag.badge.list
      .filter(badge => badge.uid !== uid && !badge.lock)
      .sort((a, b) => a.tid - b.tid || (a.scoreNum ?? 0) - (b.scoreNum ?? 0))
    return [...this.propsIn(TplType.BadgeLevelProp), ...badges.map(badge => this.food(badge, badge.tpl.swallow ?? 0))]
  }

  private risen(): void {
    const { skillIds = [] } = this.args.badgeData
    // Compares slot by slot, a higher id meaning a better skill: old ids 11 and 25 against new ids
    // 12 and 25 give the single pair 11, 12. This relies on badgeData holding the new ids by the
    // time the message is handled.
    const pairs = this.tplSkillId.flatMap((old, slot) =>
      old < skillIds[slot]! ? [[old, skillIds[slot]!] as const] : [],
    )
    if (pairs.length) BadgeLevelUpMan.getIns().open(pairs)
    this.refresh()
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  protected updateLvUp(): void {
    const { tid, exp = 0, tpl } = this.args.badgeData
    // The picked exp is added to what the badge already has, so the walk starts from its present
    // level with the sum.
    const walk = feedBadge(Game.tpl, tid, exp + this.added)
    this.changeLvNum = walk.levels
    this.tmpExp = walk.exp
    this.missing = walk.missing
    showIcon(this.args.badgeData, this.icon)
    this.labName.string = LangTool.getStr(tpl.name)
    this.oldLevel.string = `+${tpl.level}`
    this.newLevel.string = String(tpl.level + walk.levels)
    // Levels of a badge have consecutive tids: from tid 103, two levels lead to row 105, whose
    // intensifyExp is the next goal.
    const needed = Game.tpl.getInfo(TplType.Badge, tid + walk.levels)?.intensifyExp
    // With 30 exp and a goal of 120 the text is 30/120 and the bar stands at 0.25. Without a goal
    // the text is Max and the bar is full, which also avoids dividing by nothing.
    this.numbers.string = needed ? `${walk.exp}/${needed}` : 'Max'
    this.pre.progress = needed ? walk.exp / needed : 1
    this.btnquit.node.active = this.added > 0
    this.showGrowth()
  }

  private showGrowth(): void {
    const { badgeData } = this.args
    const { attrIds = [], levelAttrIds = [], skillIds = [] } = badgeData
    // The preview is worked out apart from the worn values; its lists are read at the same slots
    // as the present ones, so they must be at least as long.
    const grown = grownBadge(Game.tpl, badgeData.tid, this.changeLvNum, badgeData)
    this.baseAttr.forEach((line, slot) => {
      line.active = !!attrIds[slot]
      if (!line.active) return
      this.attNow[slot]!.string = attrWords(attrIds[slot]!)
      this.attNext[slot]!.string = Game.data.bag.badge.getAttString(grown.attrIds![slot]!).value
      // The value to come turns green once the picks bring at least one level; exp short of a
      // level leaves it plain.
      this.attNext[slot]!.node.color = this.changeLvNum ? Colour.better : Colour.same
    })
    this.addAttr.forEach((label, slot) => {
      const id = levelAttrIds[slot]
      // An empty slot names the level that opens it: slot 0 gives 5, slot 1 gives 10, slot 2 gives
      // 15.
      label.string = id ? attrWords(id) : `${5 * slot + 5}级可激活(???)`
      label.node.color = id ? Colour.given : Colour.open
    })
    this.skills.forEach((line, slot) => {
      line.active = !!skillIds[slot]
      if (!line.active) return
      // Mode 1 draws names instead of icons; a tap on either name still explains that skill.
      BadgeSkillGridTool.initGrid(skillIds[slot]!, this.skillNow[slot]!, 1)
      BadgeSkillGridTool.initGrid(grown.skillIds![slot]!, this.skillNext[slot]!, 1)
    })
  }

  // ---- feeding -------------------------------------------------------------------------------------

  protected isPrecious({ tpl }: ItemData): boolean {
    return tpl.quality >= QualityType.Q5
  }

  protected feed({ uids, items }: Meal): void {
    const { runeUid, ...wearer } = refTo(this.args)
    // A copy, taken before sending. If the answer changed the same array in place, risen would
    // compare the new ids with themselves and find no rise.
    this.tplSkillId = [...(this.args.badgeData.skillIds ?? [])]
    Game.msg.sendSrv(MsgSrvHero.BadgeUpLvReq, { runeList: uids, consume: { items }, runeUid, ...wearer })
  }
}
