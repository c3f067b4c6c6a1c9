/*
 * Fills the parts that a player's page has whether it is one's own or someone else's: looks,
 * guild, area, honours and collection gauges. It holds no state and handles no messages; a
 * subclass calls the protected methods once it has the data, and they write straight into the
 * nodes.
 */
import type { Label, Node } from '#engine'
import type { Pendants } from '#game/base/data/player/PlayerData'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { TitleImg } from '#game/base/ui/comp/TitleImg'
import { UIView } from '#game/base/ui/UIView'
import type { Shown } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerSnapshot } from '../battle/record'
import { figureOf } from '../player/figure'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import type { SpaceHonourCell } from './SpaceHonourCell'

type Person = PlayerSnapshot['base']

/** The three gauges: a share of the atlas, and counts of heroes and skins. */
export interface Collected {
  /**
   * A fraction, unlike the two counts below: 0.5 shows as 50%.
   */
  atlas: number
  heroes: number
  skins: number
}

/**
 * An empty table gives 0 rather than NaN; 30 of 120 gives 0.25.
 */
const rate = (count: number, of: number) => (of ? count / of : 0)

/** What the player's own page and those of others show alike. */
export abstract class PlayerPage<Param = unknown> extends UIView<Param> {
  labName!: Label
  labPower!: Label
  list!: FullList<Shown>
  head!: PlayerHeadCell
  labVip!: Label
  sex!: NativeImg
  title!: TitleImg
  model!: SpineEffect
  labGuild!: Label
  labArea!: Label
  /** By slot. */
  honours!: SpaceHonourCell[]
  atlas!: ProgressBar
  labAtlas!: Label
  heroes!: ProgressBar
  labHeroes!: Label
  skins!: ProgressBar
  labSkins!: Label
  labServer!: Label
  btnClose!: Node

  protected showLooks(base: Person): void {
    this.head.data = { base }
    this.labVip.string = String(base.vip ?? 0)
    this.sex.url = `img/base/atlas/sex${base.sex ?? 0}`
    const tid = base.title?.tid
    // A title that is missing from the table is hidden like none at all, and the image then keeps
    // its former tid, which is why the next line asks first.
    this.title.node.active = !!tid && !!Game.tpl.getInfo(TplType.Title, tid)
    if (this.title.node.active) this.title.tid = tid!
    this.model.url = figureOf(base, 'ui')
  }

  protected showGuild(name: string | null | undefined): void {
    // An empty name counts as no guild too, because of || instead of ??.
    this.labGuild.string = name || '暂无协会'
  }

  protected areaText({ province = 0, city = 0 }: Pick<Person, 'province' | 'city'>): string {
    // A province or city without a row adds nothing to the text, so either may be shown alone.
    const rows = [Game.tpl.getInfo(TplType.Province, province), Game.tpl.getInfo(TplType.City, city)]
    return rows.map(row => (row ? LangTool.getStr(row.name) : '')).join('')
  }

  protected showHonours(pendants: Pendants | undefined, show?: true): void {
    // Slots count from 1 and cells from 0, so the first cell takes pendants[1]. A cell without a
    // pendant still gets its data object, which clears what it showed before.
    for (const [index, cell] of this.honours.entries()) cell.data = { data: pendants?.[index + 1], show }
  }

  protected showCollection({ atlas, heroes, skins }: Collected): void {
    // The totals are the numbers of rows in the tables, so they grow with the tables and need no
    // constant here.
    const [allHeroes, allSkins] = [TplType.Tujian, TplType.HeroSkin].map(table => Game.tpl.getInfo(table).length)
    this.atlas.progress = atlas
    // Rounded down, so that 0.996 reads 99% and a nearly full atlas doesn't pass for a complete
    // one.
    this.labAtlas.string = `${Math.floor(100 * atlas)}%`
    this.heroes.progress = rate(heroes, allHeroes!)
    this.labHeroes.string = `${heroes}/${allHeroes}`
    this.skins.progress = rate(skins, allSkins!)
    this.labSkins.string = `${skins}/${allSkins}`
  }
}
