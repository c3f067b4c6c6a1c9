/*
 * Previews a hero's next star beside the current one and asks the server for it. `setData`,
 * `onOpen` and a tid change of the same hero all go through `restart`, which picks the default
 * payers afresh and then draws; a changed pick only runs `refresh`. Choosing payers is left to
 * `HeroCosts`, which works on the cells of this page. Pressing the button changes nothing here:
 * the page starts over when `TidChange` arrives.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { entriesOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import type { Cost } from '#game/base/util/cell/costs'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showStars } from '../HeroCardCell'
import type { HeroCostCell } from './HeroCostCell'
import { HeroCosts } from './HeroCosts'
import { starSkills } from './starSkills'

/** Between these stars attack and health grow by fixed shares. */
const GROWS = { from: 5, to: 12, by: '32%/42%' }

/** What the next star brings, and who pays for it. */
export class HeroUpStarView extends TabPanelView {
  starCur!: NativeImg[]
  starNext!: NativeImg[]
  levelCur!: Label
  levelNext!: Label
  skillNode!: Node
  skillLab!: Label
  skillCur!: Label
  skillNext!: Label
  gxNode!: Node
  gx!: Label
  gradeNode!: Node
  gradeCur!: Label
  gradeNext!: Label
  itemCost!: FullList<Cost>
  heroCostCells!: HeroCostCell[]
  starUp!: Node
  dotUpStar!: Node
  private hero: HeroData | null = null
  private costs!: HeroCosts

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.TidChange]: ({ uid }) => {
        if (uid === this.hero?.uid) this.restart()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.starUp, () => this.upClick()]]
  }

  /** The screen hands over its hero before the page is first shown. */
  setData(hero: HeroData): void {
    this.hero = hero
    this.restart()
  }

  override onOpen(): void {
    this.restart()
  }

  private restart(): void {
    const { hero } = this
    if (!hero) return
    // Made once, at the first restart with a hero, and kept, because it puts its click handlers on
    // the cells. `heroCostCells` has to be filled by then.
    this.costs ??= new HeroCosts(this.heroCostCells, () => this.refresh())
    const { nextId, costHero, costHero1 } = hero.tpl
    // The two prices are joined in this order, and the position of an entry decides which cell
    // shows it. Without a next star the list is empty, so nobody is picked.
    this.costs.setDefaultUpStarHero(hero, nextId ? [...entriesOf(costHero), ...entriesOf(costHero1)] : [])
    this.refresh()
  }

  private refresh(): void {
    const { hero } = this
    const next = hero?.tpl.nextId ? Game.tpl.getInfo(TplType.Hero, hero.tpl.nextId) : null
    // `setData` can run while the page is hidden; then only the payers are prepared, and `onOpen`
    // does the drawing later.
    if (!hero || !next || !this.node.activeInHierarchy) return
    const cur = hero.tpl
    this.refreshStar(this.starCur, cur)
    this.refreshStar(this.starNext, next)
    this.refreshLevel(cur, next)
    this.refreshSkill(cur)
    this.refreshGX(cur)
    this.refreshGrade(cur, next)
    const items = [cur.costItem, cur.costItem1].flatMap(entriesOf)
    this.itemCost.node.active = items.length > 0
    this.itemCost.datas = items
    this.costs.draw()
    this.dotUpStar.active = HeroTool.canUpStar(hero)
  }

  private refreshStar(images: readonly NativeImg[], { star, quality }: HeroRow): void {
    // A row of quality 4 uses the image `star4`, so the current and the next stars can differ in
    // look as well as in number.
    showStars(images, star, `img/base/atlas/hero/star${quality}`)
  }

  private refreshLevel(cur: HeroRow, next: HeroRow): void {
    this.levelCur.string = String(cur.maxLevel)
    this.levelNext.string = String(next.maxLevel)
  }

  private refreshSkill({ star }: HeroRow): void {
    const skills = starSkills(star)
    this.skillNode.active = !!skills
    if (!skills) return
    this.skillLab.string = skills.name
    this.skillCur.string = skills.cur
    this.skillNext.string = skills.next
  }

  private refreshGX({ star }: HeroRow): void {
    // Both ends count: the block is shown at 5 and at 12 stars, and hidden at 4 and at 13.
    this.gxNode.active = star >= GROWS.from && star <= GROWS.to
    this.gx.string = GROWS.by
  }

  private refreshGrade(cur: HeroRow, next: HeroRow): void {
    // Shown only if the next star changes the limit, for example from 3 to 4.
    this.gradeNode.active = cur.maxGrade !== next.maxGrade
    this.gradeCur.string = LangTool.getStr('{s0}阶', [cur.maxGrade])
    this.gradeNext.string = LangTool.getStr('{s0}阶', [next.maxGrade])
  }

  private upClick(): void {
    if (!this.hero) return
    // `payment()` adds `cs`, with the picked heroes' uids entry by entry, and `dogCost`, with the
    // picked props of all places together.
    Game.msg.sendSrv(MsgSrvHero.StarUpReq, { list: [{ uid: this.hero.uid!, ...this.costs.payment() }] })
  }
}
