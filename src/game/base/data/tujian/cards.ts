import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { TujianCard, TujianRecItem } from './records'

/** 0 stands for all. */
export interface HeroFilterValues {
  job: number
  damage: number
  camp: number
}

/** Cards by atlas grade. */
export type CardGroups = Record<number, TujianCard[]>

export function cardsByGrade(filter: HeroFilterValues, records: Record<string, TujianRecItem> | undefined): CardGroups {
  const groups: CardGroups = {}
  const passes = (key: keyof HeroFilterValues, value: unknown) => !filter[key] || filter[key] === value
  for (const tujian of Game.tpl.getInfo(TplType.Tujian)) {
    const hero = Game.tpl.getInfo(TplType.Hero, tujian.cardId)
    if (!hero || !passes('job', hero.job) || !passes('damage', hero.damage) || !passes('camp', hero.camp)) continue
    groups[tujian.type] ??= []
    groups[tujian.type]!.push({ tujian, hero, srv: records?.[hero.protoId], idx: 0, heroIdx: 0 })
  }
  return groups
}

export const byStarThenCamp = (a: TujianCard, b: TujianCard) => b.hero.star - a.hero.star || a.hero.camp - b.hero.camp

/** All cards in the order in which the list shows them, the highest grade first; each learns its places. */
export function inOrder(groups: CardGroups): TujianCard[] {
  const flat: TujianCard[] = []
  let place = 0
  const grades = Object.keys(groups).map(Number)
  for (const grade of grades.sort((a, b) => b - a)) {
    place++ // the header
    for (const card of groups[grade]!) {
      card.idx = place++
      card.heroIdx = flat.length
      flat.push(card)
    }
  }
  return flat
}

const none: HeroFilterValues = { job: 0, damage: 0, camp: 0 }

/** Every card there is, whatever the player filters. */
export function allCards(records: Record<string, TujianRecItem> | undefined): TujianCard[] {
  const groups = cardsByGrade(none, records)
  for (const cards of Object.values(groups)) cards.sort(byStarThenCamp)
  return inOrder(groups)
}
