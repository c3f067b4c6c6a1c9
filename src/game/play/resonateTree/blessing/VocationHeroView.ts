/*
 * Lists the heroes of one job: first those the player owns, from weakest to strongest, then the
 * legends still missing. The list is built anew from the bag and the hero tables at each opening,
 * so nothing is kept between openings. Cells draw an owned hero from its own data and a missing
 * one from its form's id under a mask.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIView } from '#game/base/ui/UIView'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { bornForms, formsOf, legends } from './legends'

export interface VocationHero {
  /**
   * The character; `tid` is the particular form shown.
   */
  protoId: number
  tid: number
  have: boolean
  /** Those whom the player has, and their power. */
  hero?: HeroData
  /**
   * Set for owned heroes only, like `hero`; missing ones have neither.
   */
  cp?: number
}

/** The player's best hero of each character, the strongest last. */
function ownedHeroes(job: number): VocationHero[] {
  const best = new Map<number, HeroData>()
  // Keeps one hero per character, the one with the most stars. On equal stars the later one in the
  // bag replaces the earlier.
  for (const hero of Game.data.bag.hero.list) {
    const { protoId, star } = hero.tpl
    if (hero.tpl.job === job && star >= (best.get(protoId)?.tpl.star ?? 0)) best.set(protoId, hero)
  }
  // The first sort fixes the order of ties, since sorting is stable: characters 12 and 7 with
  // equal power come out as 7, 12.
  return [...best]
    .sort(([a], [b]) => a - b)
    .map(([protoId, hero]) => ({ protoId, tid: hero.tid, have: true, hero, cp: HeroTool.getAttrCP(hero).cp }))
    .sort((a, b) => a.cp - b.cp)
}

function vocationHeroes(job: number): VocationHero[] {
  const owned = ownedHeroes(job)
  // A legend counts as missing only if all its forms have this job, and it gives one entry for
  // each five-star form, so a character can appear more than once here.
  const missing = legends(Game.tpl)
    .filter(protoId => !owned.some(hero => hero.protoId === protoId))
    .map(protoId => formsOf(Game.tpl, protoId))
    .filter(forms => forms.every(form => form.job === job))
    .flatMap(forms => bornForms(forms).map(({ id, protoId }) => ({ protoId, tid: id, have: false })))
  return [...owned, ...missing]
}

export class VocationHeroView extends UIView<{ job: number }> {
  title!: Label
  list!: List<VocationHero>
  Nothing!: Node

  override onOpen({ job }: { job: number }): void {
    const heroes = vocationHeroes(job)
    this.title.string = LangTool.getStr('{s0}食灵', [JobType.getName(job)])
    this.list.datas = heroes
    this.list.scrollTo(0)
    this.Nothing.active = !heroes.length
  }
}

export class VocationHeroCell extends ListCell<VocationHero> {
  ctn!: Node
  /** Over those who are missing. */
  mask!: Node

  override updateData(): void {
    const { hero, tid, have } = this.data
    const grid = GridTool.addItemGrid(hero ?? { type: ItemType.Hero, tid, num: 1 }, this.ctn)
    grid.touchEnabled = false
    // The number 1 in the plain item record is no count of owned heroes, so it is hidden.
    if (!have) grid.hideNum()
    this.mask.active = !have
  }
}
