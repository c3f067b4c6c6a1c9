/*
 * Shows what a badge turns into, lets the player pick the badges to give up for it, and sends the
 * request. Opening fills both sides, the price and the list of materials from the arguments. The
 * rows carry closures back into this window, so a cell that flips `select` on its row can have the
 * counter redrawn. The rows are the only record of the choice; confirming reads them, sends the
 * uids and closes the window without waiting for an answer.
 */
import type { Label, Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { attrIn } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { ItemType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showIcon } from '../../ItemTipView'
import { type BadgeArgs, refTo } from '../args'
import { BadgeSkillGridTool } from '../skillTip/BadgeSkillGridTool'
import { attrWords } from '../words'
import type { BreakMaterial } from './BadgeBreakthroughCell'

const HELP = 750021
/** What the badge becomes, the price, and how many others it takes. */
const GREAT = 10001
const PRICE = 706
const NEEDED = 2
const Colour = { better: '#008074', same: '#62646E' } as const

/**
 * Number inside an attribute row, needed only to compare two attributes; a missing row is parsed
 * as an empty string.
 */
const amountOf = (attrId: number) => AttrTool.splitStr(Game.tpl.getInfo(TplType.BadgeAtt, attrId)?.attr ?? '').value

export class BadgeBreakthroughView extends UIView<BadgeArgs> {
  close!: Node
  tip!: Node
  lIcon!: Node
  lName!: Label
  rIcon!: Node
  rName!: Label
  /** Attributes and skills before and after, by place. */
  attrs!: Node[]
  attImages!: NativeImg[]
  attNow!: Label[]
  attNext!: Label[]
  skills!: Node[]
  skillNow!: Node[]
  skillNext!: Node[]
  num!: Label
  list!: List<BreakMaterial>
  no!: Node
  costItem!: FullList<Cost>
  btnReset!: Node
  private args!: BadgeArgs

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnReset, () => this.confirm()],
    ]
  }

  override onOpen(args: BadgeArgs): void {
    this.args = args
    const { badgeData } = args
    showIcon(badgeData, this.lIcon)
    this.lName.string = LangTool.getStr(badgeData.tpl.name)
    showIcon({ type: ItemType.Badge, tid: GREAT, num: 1 }, this.rIcon)
    this.rName.string = LangTool.getStr(Game.tpl.getInfo(TplType.Badge, GREAT)?.name)
    this.showAttrs()
    this.costItem.datas = ItemTool.splitStr2Arr(Game.tpl.getGlobal(PRICE))
    this.showMaterials()
  }

  private showAttrs(): void {
    const { attrIds = [], skillIds = [] } = this.args.badgeData
    this.attrs.forEach((line, place) => {
      const now = attrIds[place]
      line.active = !!now
      if (!now) return
      const next = attrIn(Game.tpl, now, place, GREAT)
      this.attImages[place]!.url = Game.data.bag.badge.getAttString(now).url
      this.attNow[place]!.string = attrWords(now)
      this.attNext[place]!.string = attrWords(next)
      // Only a strictly larger number gets the better colour; an equal one counts as the same.
      this.attNext[place]!.node.color = amountOf(next) > amountOf(now) ? Colour.better : Colour.same
    })
    this.skills.forEach((line, place) => {
      const skill = skillIds[place]
      line.active = !!skill
      if (!skill) return
      // The same skill goes to both sides, so the window shows skills as carried over.
      for (const node of [this.skillNow[place]!, this.skillNext[place]!]) BadgeSkillGridTool.initGrid(skill, node, 1)
    })
  }

  private showMaterials(): void {
    const { uid, tid } = this.args.badgeData
    // Materials share the row of this badge, are not locked and are not the badge itself. The
    // lowest score comes first, with a missing score as 0. `filter` makes a new array, so sorting
    // leaves the bag's own list in its order.
    const badges = Game.data.bag.badge.list
      .filter(other => other.uid !== uid && !other.lock && other.tid === tid)
      .sort((a, b) => (a.scoreNum ?? 0) - (b.scoreNum ?? 0))
    this.list.datas = badges.map(badgeData => ({
      badgeData,
      select: false,
      updateListTip: () => this.updateListTip(),
      // Evaluated when the cell asks, so it sees the current choice: true with one chosen, false
      // with two.
      getIsClick: () => this.chosen.length < NEEDED,
    }))
    this.no.active = !badges.length
    // Comes after the rows are set, because the count is taken from them; a fresh list gives 0/2.
    this.updateListTip()
    this.list.scrollTo(0)
    this.list.appearCell()
  }

  private get chosen(): BreakMaterial[] {
    return this.list.datas.filter(({ select }) => select)
  }

  private updateListTip(): void {
    this.num.string = `${this.chosen.length}/${NEEDED}`
  }

  private confirm(): void {
    const { chosen } = this
    // One chosen badge brings the toast about too little material, none at all the one that asks
    // for a choice.
    if (chosen.length < NEEDED) {
      Game.play.notice.showToast({ text: chosen.length ? '消耗材料不足' : '请选择食灵徽章' })
      return
    }
    const runeList = chosen.map(({ badgeData }) => badgeData.uid!)
    Game.msg.sendSrv(MsgSrvHero.BadgeBreakthroughReq, { runeList, ...refTo(this.args) })
    this.emitClose()
  }
}
