/*
 * Shows one talent as a skill, adds its attributes, and offers the step that comes next:
 * unlocking, upgrading or going to the heroes. `onOpen` settles which level can be learned and
 * keeps it in `next`, on which the costs, the buttons and the preview depend. Learning only sends
 * a request or starts a purchase of books; the view changes no talent data itself.
 */
import type { Label, Node, RichText, Toggle } from '#engine'
import type { TalentRow } from '#game/base/data/guild/rows'
import type { SkillRow } from '#game/base/data/rows/skills'
import { MsgCliBag, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ownedOf } from '#game/base/util/cell/costs'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { SkillInfoView } from '../../hero/skill/SkillInfoView'
import { completeSkill, type SkillRef } from '../../hero/skill/skillRef'
import { GuildShopMan } from '../shop/GuildShopMan'
import type { TalentEntry } from './GuildTalentCell'

/** The tab of the bottom bar that holds the heroes. */
const HEROES = 1
/** The house of books. */
const BOOK_SHOP = 2
/** The `srcType` of skills with a frame of their own. */
const FRAMED = 2

/** One talent: what it does, what its next level does, and the way there. */
export class TalentTipView extends SkillInfoView<SkillRef & { talent: TalentEntry }> {
  frame!: NativeImg
  labAttrs!: RichText
  nextNode!: Node
  labNext!: RichText
  labNextAttrs!: RichText
  costNode!: Node
  books!: CostCell
  wealth!: CostCell
  auto!: Toggle
  labHint!: Label
  btnUnlock!: Node
  btnUpgrade!: Node
  btnEquip!: Node
  private talent!: TalentEntry
  /** The level that can be learned now. */
  private next: TalentRow | null = null

  override getHandlers(): MsgHandlers {
    return { [MsgCliBag.ItemChangeNum]: () => this.showCosts() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnUnlock, () => this.learn(MsgSrvGuild.TalentUnlockReq)],
      [this.btnUpgrade, () => this.learn(MsgSrvGuild.TalentUpgradeReq)],
      [this.btnEquip, () => this.equip()],
    ]
  }

  override onInit(): void {
    this.auto.node.on('toggle', this.showHint, this)
  }

  override onOpen(ref: SkillRef & { talent: TalentEntry }): void {
    const { tid, tpl } = completeSkill(ref)
    this.talent = ref.talent
    this.showSkill(tpl)
    this.frame.url = `img/base/atlas/grid/skill_grid${tpl.srcType === FRAMED ? 1 : 0}`
    this.labAttrs.string = attrLines(this.talent.tpl)
    const { activate } = this.talent
    const following = Game.tpl.getInfo(TplType.Talent, tid + 1)
    // An unlearned talent has its own first row still to learn. A learned one takes the following
    // id, but only within the same `protoId`: if levels run from 101 to 105, row 106 belongs to
    // another talent or doesn't exist, and `next` becomes null.
    this.next = activate ? (following?.protoId === this.talent.tpl.protoId ? following : null) : this.talent.tpl
    // Talent and skill rows are looked up by the same id. An unlearned talent gets no preview, as
    // the main part already shows its first level.
    this.showNext(activate ? Game.tpl.getInfo(TplType.Skill, tid + 1) : null)
    this.btnUnlock.active = !activate
    this.btnUpgrade.active = this.btnEquip.active = activate && !!this.next
    this.costNode.active = !!this.next
    this.labHint.string = LangTool.getStr('点击{s0}可快捷购买技能书', [activate ? '升级' : '解锁'])
    this.showCosts()
    this.showHint()
  }

  private showNext(skill: SkillRow | null): void {
    this.nextNode.active = !!skill && !!this.next
    if (!skill || !this.next) return
    this.labNext.string = LangTool.getStr(skill.desc)
    this.labNextAttrs.string = attrLines(this.next)
  }

  private showCosts(): void {
    // With nothing left to learn the cells keep their old data, which goes unseen because `onOpen`
    // hides `costNode`.
    if (!this.next) return
    this.books.data = String(this.next.upSkillBook)
    this.wealth.data = String(this.next.upWealth)
  }

  private showHint(): void {
    // Called on every opening and on each toggle event, so the hint shows just while buying on the
    // way is switched on.
    this.labHint.node.active = this.auto.isChecked
  }

  /** What the player lacks in books can be bought on the way. */
  private learn(request: typeof MsgSrvGuild.TalentUnlockReq | typeof MsgSrvGuild.TalentUpgradeReq): void {
    const [book] = ItemTool.splitStr2Arr(this.next?.upSkillBook)
    // With 30 books needed and 12 owned, 18 are short. Owning more gives 0 rather than a negative
    // number, and so does a row without a book cost.
    const short = book ? Math.max(0, (book.num ?? 0) - ownedOf(book)) : 0
    // A press that starts a purchase doesn't send the learn request from here. With the toggle
    // off, the request goes out even if books are short.
    if (short && this.auto.isChecked) GuildShopMan.getIns().buyCostShopId(book!, BOOK_SHOP, short)
    else Game.msg.sendSrv(request, { tid: this.talent.tpl.protoId })
  }

  private equip(): void {
    this.emitClose()
    Game.play.bottomBar.selectType(HEROES)
    Game.play.hero.open()
  }
}

/**
 * Puts each extra attribute on a line of its own. It may stand below the class because it is first
 * called when a view opens, long after the module has loaded.
 */
const attrLines = ({ extraAttr }: TalentRow): string =>
  AttrTool.splitStr2Arr(extraAttr)
    .map(({ type, value }) =>
      LangTool.getStr('{s0}<color=#008074>+{s1}</c>', [AttrTool.getTypeStr(type), AttrTool.getValueStr(type, value)]),
    )
    .join('<br />')
