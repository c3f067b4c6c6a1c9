import type { Label, Node } from '#engine'
import { BadgeData } from '#game/base/data/bag/BadgeData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { feedBadge, grownBadge } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { QualityType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DoubleTap } from '../../DoubleTap'
import { showIcon } from '../../ItemTipView'
import { pickedProps, pickWorth } from '../../materials'
import { type BadgeArgs, refTo } from '../args'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'
import { attrWords } from '../words'
import { BadgeLevelUpMan } from './BadgeLevelUpMan'
import { type BadgeStrengtheningCell, WASTE } from './BadgeStrengtheningCell'
import { type BadgeMaterial, materialsFor } from './materials'

const HELP = 750016
const Colour = { same: '#96714F', better: '#008074', given: '#62646E', open: '#95908E' } as const

export class BadgeStrengtheningView extends UIView<BadgeArgs> {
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
  list!: List<BadgeMaterial>
  no!: Node
  buttons!: Node
  btnoff!: ScaleBtn
  btnquit!: ScaleBtn
  btnSlice!: ScaleBtn
  isMax!: Node
  /** Levels that the picked materials bring, and what is left within the last of them. */
  changeLvNum = 0
  tmpExp = 0
  private args!: BadgeArgs
  /** The experience of all that is picked. */
  private added = 0
  private readonly taps = new DoubleTap()
  private canRise = true
  /** The skills before the last request. */
  private tplSkillId: readonly number[] = []

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.BadgeLevelUp]: ({ badgeUid }) => {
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
    this.taps.answered()
    const { badgeData } = this.args
    const materials = materialsFor(badgeData, ({ worth }) => ({
      updateLvUp: by => {
        this.added += by * worth
        this.updateLvUp()
      },
      getChangeLvNum: () => ({ isUp: this.canRise }),
    }))
    this.list.datas = materials
    this.no.active = !materials.length
    this.added = 0
    this.updateLvUp()
    this.buttons.active = this.canRise
    this.isMax.active = !this.canRise
  }

  private risen(): void {
    const { skillIds = [] } = this.args.badgeData
    const pairs = this.tplSkillId.flatMap((old, slot) =>
      old < skillIds[slot]! ? [[old, skillIds[slot]!] as const] : [],
    )
    if (pairs.length) BadgeLevelUpMan.getIns().open(pairs)
    this.refresh()
  }

  // ---- what the picked materials do ----------------------------------------------------------------

  private updateLvUp(): void {
    const { tid, exp = 0, tpl } = this.args.badgeData
    const walk = feedBadge(Game.tpl, tid, exp + this.added)
    this.changeLvNum = walk.levels
    this.tmpExp = walk.exp
    this.canRise = walk.isUp
    showIcon(this.args.badgeData, this.icon)
    this.labName.string = LangTool.getStr(tpl.name)
    this.oldLevel.string = `+${tpl.level}`
    this.newLevel.string = String(tpl.level + walk.levels)
    const needed = Game.tpl.getInfo(TplType.Badge, tid + walk.levels)?.intensifyExp
    this.numbers.string = needed ? `${walk.exp}/${needed}` : 'Max'
    this.pre.progress = needed ? walk.exp / needed : 1
    this.btnquit.node.active = this.added > 0
    this.showGrowth()
  }

  private showGrowth(): void {
    const { badgeData } = this.args
    const { attrIds = [], levelAttrIds = [], skillIds = [] } = badgeData
    const grown = grownBadge(Game.tpl, badgeData.tid, this.changeLvNum, badgeData)
    this.baseAttr.forEach((line, slot) => {
      line.active = !!attrIds[slot]
      if (!line.active) return
      this.attNow[slot]!.string = attrWords(attrIds[slot]!)
      this.attNext[slot]!.string = Game.data.bag.badge.getAttString(grown.attrIds![slot]!).value
      this.attNext[slot]!.node.color = this.changeLvNum ? Colour.better : Colour.same
    })
    this.addAttr.forEach((label, slot) => {
      const id = levelAttrIds[slot]
      label.string = id ? attrWords(id) : `${5 * slot + 5}级可激活(???)`
      label.node.color = id ? Colour.given : Colour.open
    })
    this.skills.forEach((line, slot) => {
      line.active = !!skillIds[slot]
      if (!line.active) return
      BadgeSkillGridTool.initGrid(skillIds[slot]!, this.skillNow[slot]!, 1)
      BadgeSkillGridTool.initGrid(grown.skillIds![slot]!, this.skillNext[slot]!, 1)
    })
  }

  // ---- picking -------------------------------------------------------------------------------------

  /** Adds what one more level takes. */
  private selectLevel(): void {
    const { datas } = this.list
    const row = Game.tpl.getInfo(TplType.Badge, this.args.badgeData.tid + this.changeLvNum)
    if (!datas.length) this.say('背包为空')
    else if (!this.canRise) this.say(WASTE)
    else {
      this.added += pickWorth(datas, (row?.intensifyExp ?? 0) - this.tmpExp)
      this.showPicked()
    }
  }

  private clear(): void {
    for (const material of this.list.datas) material.selectNum = 0
    this.added = 0
    this.showPicked()
  }

  private showPicked(): void {
    this.list.map(cell => (cell as BadgeStrengtheningCell).updateNum())
    this.updateLvUp()
  }

  private confirm(): void {
    const picked = this.list.datas.filter(({ selectNum }) => selectNum > 0)
    const badges = picked.flatMap(({ itemData }) => (itemData instanceof BadgeData ? itemData : []))
    this.tplSkillId = [...(this.args.badgeData.skillIds ?? [])]
    const { runeUid, ...wearer } = refTo(this.args)
    const send = () => {
      if (!this.taps.counts()) return
      Game.msg.sendSrv(MsgSrvHero.BadgeUpLvReq, {
        runeList: badges.map(({ uid }) => uid!),
        consume: { items: pickedProps(picked) },
        runeUid,
        ...wearer,
      })
    }
    if (badges.some(({ tpl }) => tpl.quality >= QualityType.Q5))
      Game.play.notice.showMsgBox({
        text: '吞噬的材料中包含红色及以上品质的徽章，是否继续？',
        yesText: '继续',
        yesDelay: 3,
        notAgain: '徽章升级',
        yesCallback: send,
      })
    else if (picked.length) send()
    else this.say('未选中任何升级材料')
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
