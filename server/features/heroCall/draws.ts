import { type StarShare, starShares } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import '../../../content/tables/heroes'
import { UP_GUEST, WISHES } from '../../../content/tables/summon'
import type { Dice } from '../../battle/dice'
import { rowOf, rowsOf } from '../../rows'

/** From this star on heroes are rare, and guarantees speak of them. */
export const RARE = 5

/** One of a list, by the weights that `weigh` gives. */
export function pickWeighted<T>(dice: Dice, list: readonly T[], weigh: (item: T) => number): T {
  let left = dice.roll() * list.reduce((sum, item) => sum + weigh(item), 0)
  return list.find(item => (left -= weigh(item)) < 0) ?? list.at(-1)!
}

/**
 * How likely a rare hero is at each single call, so that with the guarantee `share` of all calls bring one: with this
 * chance p and a sure hit after `guarantee` calls, p / (1 - (1 - p) ^ guarantee) of them do.
 */
function singleChance(share: number, guarantee: number): number {
  let [low, high] = [0, share]
  for (let step = 0; step < 40; step++) {
    const p = (low + high) / 2
    if (p / (1 - (1 - p) ** guarantee) < share) low = p
    else high = p
  }
  return high
}

/** The star that a call brings. `left`: the calls until a rare hero is sure, this one among them. */
export function drawStar(dice: Dice, shares: StarShare[], guarantee?: { every: number; left: number }): number {
  if (!guarantee) return pickWeighted(dice, shares, ({ share }) => share).star
  const rare = shares.find(({ star }) => star === RARE)!
  if (guarantee.left <= 1 || dice.roll() < singleChance(rare.share, guarantee.every)) return RARE
  return pickWeighted(
    dice,
    shares.filter(({ star }) => star !== RARE),
    ({ share }) => share,
  ).star
}

const campOf = (tid: number) => rowOf(TplType.Hero, tid).camp

/** A hero of that star, of one camp or of any. */
export function drawHero(dice: Dice, star: number, { camp, but = [] }: { camp?: number; but?: number[] } = {}): number {
  const rows = rowsOf(TplType.HeroCallProbability).filter(
    row => row.star === star && !but.includes(row.tid) && (!camp || campOf(row.tid) === camp),
  )
  return pickWeighted(dice, rows, ({ initialWeight }) => initialWeight).tid
}

/** A rare hero, more often one that the player wishes for. */
export function drawRare(dice: Dice, wishes: readonly number[]): number {
  if (wishes.length && dice.chance(WISHES)) return dice.pick(wishes, 1)[0]!
  return drawHero(dice, RARE, { but: [...wishes] })
}

export const sharesOf = (callType: number): StarShare[] => starShares(rowOf(TplType.HeroCall, callType).starGroup!)

export interface GuestCounts {
  /** Calls since the last guest of honour, and since the last rare hero. */
  callUpTimes: number
  callFiveTimes: number
  /** The last rare hero was somebody else: the next one is the guest. */
  owed: boolean
}

/** One call for a guest of honour; counts it. */
export function drawGuest(dice: Dice, shares: StarShare[], configTid: number, counts: GuestCounts): number {
  const { up, star: every } = rowOf(TplType.heroUpGuarantee, configTid)
  const guest = rowsOf(TplType.heroUpHeroCall).find(({ cid }) => cid === configTid)!.heroId
  const sure = counts.callUpTimes + 1 >= up
  const star = sure ? RARE : drawStar(dice, shares, { every, left: every - counts.callFiveTimes })
  counts.callUpTimes++
  counts.callFiveTimes++
  if (star !== RARE) return drawHero(dice, star)
  counts.callFiveTimes = 0
  const isGuest = sure || counts.owed || dice.chance(UP_GUEST)
  counts.owed = !isGuest
  if (!isGuest) return drawHero(dice, RARE, { but: [guest] })
  counts.callUpTimes = 0
  return guest
}
