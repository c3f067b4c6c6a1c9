import { type Node, stopTweens, tween } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { type Amount, entriesOf } from '#game/base/rules/prices'
import { copiesIn, fiveStarForm, talentRefund, wholeCopy } from '#game/base/rules/recycle'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { fittingHeroes, fittingProps, isHero, type Payer } from '../hero/upStar/candidates'

export interface AwakenCount {
  haveNum: number
  needNum: number
  /** Who would awake. */
  ownHero?: HeroData
}

/** A hero in a list to choose from. */
export interface HeroSelectEntry {
  it: HeroData
  lock: boolean
  select: boolean
}

/** One of many awakenings that are asked for at once. */
export interface AwakenPlan {
  heroSelfe: HeroData
  /** Two for the first entry of the price, three for the second. */
  heroList: Payer[]
  /** The player left it out. */
  select?: boolean
}

/** How many pay for the first and second entry of an awakening. */
const SHARES = [2, 3]
const AWAKENS = 4
const ROLLS_BACK_FROM = 6

const linesOf = ({ costHero, costHero1 }: HeroRow): ItemRecord[] =>
  [...entriesOf(costHero), ...entriesOf(costHero1)].map(entry => ItemTool.parseItemStr(entry))

/** The first with the highest value. */
function best(heroes: readonly HeroData[], worthOf: (hero: HeroData) => number): HeroData | undefined {
  let found: { hero: HeroData; value: number } | undefined
  for (const hero of heroes) {
    const value = worthOf(hero)
    if (!found || value > found.value) found = { hero, value }
  }
  return found?.hero
}

/** As `HeroTool` says what went into a hero. */
export const investedIn = ({ tid, level, grade, talent }: HeroData) => ({ tid, level, grade, mapPos: talent?.mapPos })

/** What the tabs of the time house share. It reads the player's heroes and changes none. */
export class TimeHouseTool {
  // ---- which heroes --------------------------------------------------------------------------------

  /** Heroes by star and own level; 0 is no bound. */
  static getHeroList(minStar = 0, maxStar = 0, minLevel = 0, maxLevel = 0): HeroData[] {
    const within = (value: number, min: number, max: number) => value >= min && (!max || value <= max)
    return Game.data.bag.hero.list.filter(
      ({ tpl, level }) => within(tpl.star, minStar, maxStar) && within(level, minLevel, maxLevel),
    )
  }

  static getBackHeroList(): HeroData[] | false {
    const heroes = TimeHouseTool.getHeroList(ROLLS_BACK_FROM)
    return heroes.length > 0 && heroes
  }

  static updataSelect(heroes: readonly HeroData[]): HeroSelectEntry[] {
    return heroes.map(it => ({ it, lock: HeroTool.checkLock(it), select: false }))
  }

  // ---- awakening -----------------------------------------------------------------------------------

  /** How much of an awakening the player has, by the awakened row. */
  static getHeroValue(row: HeroRow): AwakenCount {
    return countFor(row, hero => HeroTool.getAttrCP(hero).cp)
  }

  /** The same without weighing every hero, for dots. */
  static getHeroValueByDot(row: HeroRow): AwakenCount {
    const { haveNum, needNum } = countFor(row, ({ level }) => level)
    return { haveNum, needNum }
  }

  /** How many the player has for an entry of a price, never more than it asks for; they are noted as used. */
  static getCanSelectItem(line: ItemRecord, used: Set<string>): number {
    const need = line.num ?? 1
    let count = 0
    for (const payer of [...fittingHeroes(line), ...fittingProps(line)]) {
      if (count >= need) break
      if (used.has(payer.uid!)) continue
      used.add(payer.uid!)
      count += isHero(payer) ? 1 : (payer.num ?? 1)
    }
    return Math.min(count, need)
  }

  /** All awakenings that can be had at once, none taking what another one takes. */
  static getFourHeroList(): AwakenPlan[] | false {
    const ready = TimeHouseTool.getHeroList(AWAKENS, AWAKENS).filter(
      ({ tpl }) => tpl.nextId && Game.tpl.getInfo(TplType.Hero, tpl.nextId)?.awaken,
    )
    if (ready.length < 2) return false
    const used = new Set<string>()
    const tids = [...new Set(ready.map(({ tid }) => tid))].sort((a, b) => a - b)
    const plans = tids.flatMap(tid => {
      const group = ready.filter(hero => hero.tid === tid)
      return Array.from({ length: Math.floor(group.length / 3) }, () => planFor(group, used) ?? []).flat()
    })
    return plans.length > 0 && plans
  }

  /** Who could pay an entry of a price in a plan; a pile of props counts once. */
  static getCanSelectItem2(line: ItemRecord, used: ReadonlySet<string>): Payer[] {
    const free = (payer: Payer) => !used.has(payer.uid!)
    if (line.type !== ItemType.Prop) return fittingHeroes(line).filter(free)
    const camp = Game.tpl.getInfo(TplType.VirtualHero, line.tid)?.camp
    const ofCamp = (prop: PropData) => !prop.tpl.camp || !camp || prop.tpl.camp === camp
    return [
      ...fittingHeroes(line).filter(({ tpl }) => !camp || tpl.camp === camp),
      ...fittingProps(line).filter(ofCamp),
    ].filter(free)
  }

  // ---- what comes back -----------------------------------------------------------------------------

  static getFiveHero({ protoId }: HeroRow): HeroRow | undefined {
    return fiveStarForm(Game.tpl, protoId)
  }

  static getHeroSelfe(row: HeroRow): Amount[] {
    return copiesIn(Game.tpl, row)
  }

  static getHeroSelfe2(row: HeroRow): Amount[] {
    return wholeCopy(Game.tpl, row)
  }

  static getTalent(hero: HeroData): Amount[] {
    return talentRefund(Game.tpl, investedIn(hero))
  }

  // ---- how things come in --------------------------------------------------------------------------

  /** Rises into its place, a little too far at first. */
  static panelTW(node: Node): void {
    const moving = node.name === 'background' ? node : node.getChildByName('background')
    if (!moving) return
    stopTweens(moving)
    moving.opacity = 0
    moving.y = -30
    tween(moving).to(0.15, { y: 10, opacity: 255 }).to(0.1, { y: 0 }).start()
  }

  static roleTween(node: Node): void {
    const appear = node.getChildByName('appear')
    if (!appear) return
    stopTweens(appear)
    appear.opacity = 0
    appear.x = -50
    tween(appear).to(0.15, { x: 0, opacity: 255 }).start()
  }
}

function countFor(row: HeroRow, worthOf: (hero: HeroData) => number): AwakenCount {
  const source = row.prevId && Game.tpl.getInfo(TplType.Hero, row.prevId)
  if (!source) return { haveNum: 0, needNum: 1 }
  const own = Game.data.bag.hero.list.filter(({ tpl }) => tpl.protoId === source.protoId && tpl.star === source.star)
  const ownHero = best(own, worthOf)
  const used = new Set(ownHero ? [ownHero.uid!] : [])
  const count = { haveNum: ownHero ? 1 : 0, needNum: 1, ownHero }
  for (const line of linesOf(source)) {
    count.needNum += line.num ?? 1
    count.haveNum += TimeHouseTool.getCanSelectItem(line, used)
  }
  return count
}

/** The best free hero of a group, and who pays for it; null when they are too few, and then nobody is used. */
function planFor(group: readonly HeroData[], used: Set<string>): AwakenPlan | null {
  const heroSelfe = best(
    group.filter(({ uid }) => !used.has(uid!)),
    ({ level }) => level,
  )
  if (!heroSelfe) return null
  const taken = new Set([...used, heroSelfe.uid!])
  const lines = linesOf(heroSelfe.tpl)
  const heroList = SHARES.flatMap((share, index) => {
    const line = lines[index]
    if (!line) return []
    const free = TimeHouseTool.getCanSelectItem2(line, taken).filter(one => !isHero(one) || !HeroTool.checkLock(one))
    // Props have no level: they go first.
    const levelOf = (payer: Payer) => (isHero(payer) ? payer.showLevel : 0)
    const chosen = free.sort((a, b) => levelOf(a) - levelOf(b)).slice(0, share)
    if (chosen.length < share) return []
    for (const { uid } of chosen) taken.add(uid!)
    return chosen
  })
  if (heroList.length < SHARES.reduce((a, b) => a + b)) return null
  for (const uid of taken) used.add(uid)
  return { heroSelfe, heroList }
}
