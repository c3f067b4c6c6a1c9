/*
 * Builds the list of heroes to pick from and handles taps on it. `initBaseHeroList` works out the
 * powers, `updateAvailableHeroList` makes entries from them and the teams, and `freshHeroList`
 * filters these for display, so they have to run in that order. A tap on an owned hero goes to the
 * board unless the character is taken already. The teams themselves live in
 * `PositionTool.positionList`, which is shared with the rest of the window.
 */
import { Component, type Node } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { DotType } from '#game/base/util/def/DotType'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { DotTool } from '#game/base/util/tool/DotTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../hero/filter/HeroFilter'
import { passesFilter } from '../hero/heroOrder'
import type { Guests } from './args'
import type { PlacedHeroes, PositionSetGroup } from './board/PositionSetGroup'
import { sortCp, sortHero } from './heroOrder'
import type { PositionHeroEntry } from './oneKey'
import { PositionTool } from './PositionTool'

const DOT_KEY = 'PositionSet'
const tabDots = [DotType.SETTING_GROUP1, DotType.SETTING_GROUP2, DotType.SETTING_GROUP3]
const APPEAR_SECONDS = 0.01

/** The heroes who may join the shown team. */
export class PositionHeroList extends Component implements PlacedHeroes {
  list!: List<PositionHeroEntry>
  filter!: HeroFilter
  empty!: Node
  /** The board of the shown team. */
  board: PositionSetGroup | null = null
  /** How many teams have a tab. */
  teamCount = 0
  guests: Guests = { camps: [0], protoIds: [], heroesRec: null }
  /** In the order of power, whatever the filter shows. */
  heroDataList: PositionHeroEntry[] = []
  private baseHeroDataList: { hero: HeroData; cp: number }[] = []

  onLoad(): void {
    this.list.node.on(UIEventType.UICellClick, (_index: number, entry: PositionHeroEntry) => this.onHeroClick(entry))
    this.filter.selectHandler = new Handler(() => this.freshHeroList())
  }

  // ---- what it lists -------------------------------------------------------------------------------

  /** Power is worked out once for each opening: it takes a while. */
  initBaseHeroList(): void {
    this.baseHeroDataList = Game.data.bag.hero.list.map(hero => ({ hero, cp: HeroTool.getAttrCP(hero).cp }))
  }

  /**
   * Drops the stored powers too, so `initBaseHeroList` has to run again before the next update.
   */
  clear(): void {
    this.baseHeroDataList = []
    this.heroDataList = []
    this.list.datas = []
  }

  /**
   * Needs the powers from `initBaseHeroList`: with an empty base list, owned characters that are
   * recommended would be listed as missing.
   */
  updateAvailableHeroList(): void {
    const { positionList } = PositionTool
    const recommended = this.guests.heroesRec ?? []
    const owned = this.baseHeroDataList
      .filter(({ hero }) => this.checkHeroValid(hero))
      .map(({ hero, cp }) => ({
        hero,
        inPosition: PositionTool.getHeroPosNum(positionList, hero.uid) > 0,
        team: PositionTool.getHeroProtoPosNum(positionList, hero.tpl.protoId),
        rec: recommended.includes(hero.tpl.protoId),
        cp,
        fake: false,
      }))
    // Recommended characters without an entry in `owned` are added as fakes with power 0 and team
    // -1, so the player sees them, but a tap only brings a toast.
    const missing = recommended
      .filter(protoId => !owned.some(({ hero }) => hero.tpl.protoId === protoId))
      // The first row of a character follows its own number.
      .map(protoId => new HeroData({ type: ItemType.Hero, tid: protoId + 1, num: 1 }))
      .filter(({ tpl }) => tpl)
      .map(hero => ({ hero, inPosition: false, team: -1, rec: true, cp: 0, fake: true }))
    this.heroDataList = [...missing, ...owned].sort(sortCp)
  }

  private checkHeroValid({ tpl }: HeroData): boolean {
    const { camps, protoIds } = this.guests
    // No camps, or a 0 in the first place, lets everybody in. With camps `[2, 3]` and protoIds
    // `[1200]`, heroes of camps 2 and 3 pass, and character 1200 passes from whatever camp.
    return !!tpl && (protoIds.includes(tpl.protoId) || !camps.length || camps[0] === 0 || camps.includes(tpl.camp))
  }

  /** `appear`: the cells come in one after the other. */
  freshHeroList(appear = false): void {
    const { job, damage, camp } = this.filter
    // `filter` returns a new array, so the sort for display leaves the power order of
    // `heroDataList` as it is.
    const shown = this.heroDataList.filter(({ hero }) => passesFilter(hero, job, damage, camp)).sort(sortHero)
    this.empty.active = !shown.length
    this.list.datas = shown
    if (appear) this.list.appearCell(APPEAR_SECONDS)
    this.checkHasAvailablHero()
  }

  /**
   * Sets the team on all entries of the character, so that twins are blocked as well, but
   * `inPosition` only on the hero with the same uid. It changes the entries without redrawing;
   * `takeOff` calls `freshHeroList` for that.
   */
  mark({ hero }: Pick<PositionHeroEntry, 'hero'>, team: number): void {
    for (const entry of this.heroDataList) {
      if (entry.hero.tpl.protoId !== hero.tpl.protoId) continue
      entry.team = team
      entry.inPosition = team > 0 && entry.hero.uid === hero.uid
    }
  }

  // ---- a touch -------------------------------------------------------------------------------------

  private onHeroClick(entry: PositionHeroEntry): void {
    this.filter.showAll = false
    const { notice } = Game.play
    if (entry.fake)
      notice.showToast({ text: LangTool.getStr('暂未获得该食灵：{s0}', [LangTool.getStr(entry.hero.tpl.name)]) })
    else if (!this.checkDuplicate(entry)) this.board?.heroClick(entry, this)
  }

  /** Whether the character stands somewhere already; tells so, or offers to free it. */
  private checkDuplicate({ hero, team: own }: PositionHeroEntry): boolean {
    const { positionList, curGroup } = PositionTool
    const shown = curGroup + 1
    const { protoId } = hero.tpl
    // Another hero of the same character, told apart by uid.
    const isTwin = (uid: string) => uid !== hero.uid && Game.data.bag.hero.getItem(uid)?.tpl.protoId === protoId
    const holder = positionList.find(({ grids }) =>
      grids.some(({ uid }) => (uid === hero.uid && own !== shown) || isTwin(uid)),
    )
    if (!holder) return false
    const { posNum } = holder
    // A twin in the shown team only brings a toast. For another team, say 2, the player is asked
    // first, and nothing changes until the answer is yes.
    if (posNum === shown) Game.play.notice.showToast({ text: '不能同时上阵2个相同食灵' })
    else
      Game.play.notice.showMsgBox({
        text: `该食灵已在队伍${posNum}已装配，是否解除装配？`,
        yesCallback: () => this.takeOff(hero, posNum),
      })
    // True even while the question is open: this tap doesn't place the hero, and after `takeOff`
    // another one is needed.
    return true
  }

  /** Takes a character out of another team. */
  private takeOff(hero: HeroData, posNum: number): void {
    const { grids } = PositionTool.positionList.find(team => team.posNum === posNum) ?? { grids: [] }
    // Looks for the character and not the uid, because the one who holds the place may be a twin
    // of the tapped hero.
    const index = grids.findIndex(({ uid }) => Game.data.bag.hero.getItem(uid)?.tpl.protoId === hero.tpl.protoId)
    // Cuts the team's own array, so `positionList` changes at once.
    if (index >= 0) grids.splice(index, 1)
    this.mark({ hero }, -1)
    this.freshHeroList()
  }

  // ---- red dots ------------------------------------------------------------------------------------

  /** A team with room shows a dot on its tab while somebody is free to join it. */
  checkHasAvailablHero(): void {
    const { positionList, curGroup, maxNum } = PositionTool
    const free = this.heroDataList.some(({ team }) => team < 0)
    for (const [index, dot] of tabDots.entries()) {
      // A tab without a team in the list counts as empty and so has room. The shown team's tab
      // gets no dot.
      const room = index < this.teamCount && (positionList[index]?.grids.length ?? 0) < maxNum
      DotTool.setDot(dot, DOT_KEY, room && free && index !== curGroup)
    }
  }
}
