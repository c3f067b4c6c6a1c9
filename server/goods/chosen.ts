import type { HeroLock, ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { refusals } from '../../content/tables/texts'
import type { Player, Role } from '../feature'
import { recordsIn, uidsIn } from '../given'
import { refuse } from '../refuse'
import { findRow, rowOf } from '../rows'
import { remove } from './bag'
import { isHero, type Owned } from './changes'
import { type Items, parseItems } from './items'
import { findHero, itemsOf, type OwnedHero, wanted } from './owned'
import { pay } from './pay'

/** What a player picked to pay heroes with, as requests carry it. */
export interface Chosen {
  /** Heroes, for each entry of the price that asks for some. */
  cs?: { options?: { type: number; tid: number; uidList?: string[] }[] }
  /** Props that stand in for heroes. */
  dogCost?: { items?: ItemRecord[] }
}

interface Need {
  type: number
  tid: number
  num: number
}

export const LOCKED = 904690

const asksForHeroes = ({ type, tid }: ItemRecord) => type === ItemType.Hero || !!wanted(type, tid)

export function isLocked({ lock }: OwnedHero): boolean {
  const { heroFight, heroReplace, heroShare, manual }: Partial<HeroLock> = lock ?? {}
  return !!(heroFight || heroReplace || heroShare || manual)
}

function fits({ type, tid }: Need, hero: OwnedHero): boolean {
  if (type === ItemType.Hero) return hero.tid === tid
  const { star, camp } = rowOf(TplType.Hero, hero.tid)
  const want = wanted(type, tid)
  return type !== 18 && want?.star === star && want.camps.includes(camp)
}

/** Takes the heroes that the player chose off the needs; null when some don't belong there. */
function assign(role: Role, needs: Need[], { cs }: Chosen, spare?: string): OwnedHero[] | null {
  const heroes: OwnedHero[] = []
  const open = [...needs]
  for (const { type, tid, uidList } of recordsIn(cs?.options)) {
    const uids = uidsIn(uidList)
    if (!uids) return null
    const index = open.findIndex(need => need.type === type && need.tid === tid)
    if (index < 0) return null
    const [need] = open.splice(index, 1)
    for (const uid of uids) {
      const hero = findHero(role, uid)
      if (!hero || uid === spare || heroes.includes(hero) || !fits(need!, hero)) return null
      heroes.push(hero)
    }
    need!.num -= uids.length
  }
  return heroes
}

/** Lets props stand in for what is still missing, the choosiest needs and props first. Answers whether all found a place. */
function standIn(needs: readonly Need[], props: readonly ItemRecord[]): boolean {
  const rows = props.flatMap(({ type, tid, num = 1 }) => {
    const row = type === ItemType.Prop ? findRow(TplType.UpStarProp, tid) : undefined
    return Array.from({ length: num }, () => row)
  })
  const choosiest = needs
    .map(need => ({ need, want: wanted(need.type, need.tid) }))
    .sort((a, b) => (a.want?.camps.length ?? 0) - (b.want?.camps.length ?? 0))
  for (const row of rows.sort((a, b) => (b?.camp ? 1 : 0) - (a?.camp ? 1 : 0))) {
    const place = choosiest.find(
      ({ need, want }) =>
        need.num > 0 && row && want?.star === row.star && (!row.camp || want.camps.includes(row.camp)),
    )
    if (!place) return false
    place.need.num--
  }
  return true
}

/** Whether the player has enough for a need, and just didn't choose it. */
function mayPay(role: Role, need: Need, chosen: OwnedHero[], props: readonly Need[], spare?: string): boolean {
  const heroes = role.heroes.filter(hero => hero.uid !== spare && !chosen.includes(hero) && !isLocked(hero))
  const want = wanted(need.type, need.tid)
  const inBag = itemsOf(role, ItemType.Prop).filter(({ tid }) => {
    const row = findRow(TplType.UpStarProp, tid)
    return row && want?.star === row.star && (!row.camp || want.camps.includes(row.camp))
  })
  const count = (items: readonly { num: number }[]) => items.reduce((sum, { num }) => sum + num, 0)
  return heroes.filter(hero => fits(need, hero)).length + count(inBag) - count(props) >= need.num
}

/**
 * Takes a price that asks for heroes: those that the player chose, star-up props in their place, and everything else in
 * the price. All or nothing. Answers the heroes that left, or null. `spare`: the hero that the price improves.
 */
export function payChosen(player: Player, price: Items, chosen: Chosen, spare?: string): OwnedHero[] | null {
  const entries = parseItems(price).map(({ type, tid, num = 1 }) => ({ type, tid, num }))
  const needs = entries.filter(asksForHeroes)
  const props = recordsIn(chosen.dogCost?.items).map(({ type, tid, num = 1 }) => ({ type, tid, num }))
  const sound = props.every(({ num }) => Number.isSafeInteger(num) && num > 0 && num < 1000)
  const heroes = sound ? assign(player.role, needs, chosen, spare) : null
  if (!heroes || !standIn(needs, props) || needs.some(({ num }) => num < 0)) {
    refuse(player)
    return null
  }
  if (heroes.some(isLocked)) {
    refuse(player, LOCKED)
    return null
  }
  const short = needs.find(({ num }) => num > 0)
  if (short && mayPay(player.role, short, heroes, props, spare)) refuse(player, refusals.nobodyChosen)
  else if (short) player.send(MsgSrvNotice.ShortageRec, { item: short })
  if (short || !pay(player, [...entries.filter(entry => !asksForHeroes(entry)), ...props])) return null
  return remove(
    player,
    heroes.map(({ uid }) => uid),
  ).filter((thing: Owned): thing is OwnedHero => isHero(thing))
}
