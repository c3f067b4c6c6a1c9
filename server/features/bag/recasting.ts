/*
 * Recasts parts of badges in two steps: recast takes the price and puts the result into
 * item.reCast, and save later moves it into the badge itself. Both find the parts that a request
 * concerns through the same table. Between recasts, role.badgeCounts.map counts those without
 * luck; when a count reaches the row's luckResetTimes, the next recast is lucky at no extra cost.
 * A lucky recast needs the player's choice of skills, one of which is certain to come.
 */
import type { BadgeAttrs } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { LAST_BASIC, luckyGroups, Recast, skillPrice, skillRecast } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import type { RecastRequest } from '#game/play/bag/badge/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { type Dice, freshDice } from '../../battle/dice'
import type { Feature, Player } from '../../feature'
import { numbersIn } from '../../given'
import { giftsOf, nothingRecast, plainTiers, rollAttrs, rollSkills } from '../../goods/badges'
import { parseItems } from '../../goods/items'
import type { OwnedItem } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { badgeReply, findBadge } from './badges'

declare module '../../feature' {
  interface Role {
    badgeCounts: {
      /** Recasts since the last lucky one, by the badge row's `resetid`. */
      map: Record<string, number>
      /** Of the manor's smelter. */
      meltingNum: number
      times: number
    }
  }
}

/**
 * How many skills the player names for a lucky recast; one of them is drawn.
 */
const CHOICES = 3

/**
 * The parts of a badge that each type of recast replaces.
 */
const parts: Record<number, (keyof BadgeAttrs)[]> = {
  [Recast.All]: ['attrIds', 'skillIds'],
  [Recast.Skills]: ['skillIds'],
  [Recast.Attrs]: ['attrIds'],
  [Recast.LevelAttrs]: ['levelAttrIds'],
  [Recast.GreatSkills]: ['skillIds'],
}

export function sendCounts({ role, send }: Player): void {
  // The copy keeps later changes of the counts out of a message already sent.
  send(MsgSrvHero.BadgeDataRec, { data: structuredClone(role.badgeCounts) })
}

/** The price of recasting that part; null for a badge that can't. */
function priceOf({ tid, skillIds }: OwnedItem, type: number): ItemsCell {
  const { resetCost, attrResetCost, levelResetCost, nextid } = rowOf(TplType.Badge, tid)
  // Badges up to LAST_BASIC are recast as a whole or not at all.
  if (tid <= LAST_BASIC) return type === Recast.All ? (resetCost ?? null) : null
  if (type === Recast.Attrs) return attrResetCost ?? null
  // Level attributes can be recast only when the badge has no next template.
  if (type === Recast.LevelAttrs) return nextid ? null : (levelResetCost ?? null)
  // Of the types that recast skills, only the one that skillRecast names for this badge has a
  // price.
  return type === skillRecast(worldTables, tid) ? skillPrice(worldTables, { tid, skillIds }) : null
}

/** The skills that the player chose, if they are as many as needed and all on offer. */
function chosenSkills(item: OwnedItem, given: unknown): number[] | null {
  const chosen = numbersIn(given) ?? []
  const groups = luckyGroups(worldTables, item)
  const rows = chosen.map(id => findRow(TplType.BadgeSkill, id))
  // The ids given are those of BadgeSkill rows; the answer holds their skillid. Rows that are
  // unknown or not on offer drop out.
  const skills = rows.flatMap(row => (row && groups.includes(row.group) ? row.skillid : []))
  // Both lengths count: four choices with one not on offer would still leave three skills.
  return skills.length === CHOICES && chosen.length === CHOICES ? skills : null
}

const tierOf = (skillId: number) => rowOf(TplType.BadgeSkillScore, skillId).level ?? 1

/** New skills of the same tiers. A lucky one takes the place of the lowest. */
function castSkills({ tid, skillIds = [] }: OwnedItem, lucky: number[] | null, dice: Dice): number[] {
  // Basic badges draw new tiers, while others keep the tiers of their present skills.
  const tiers = tid <= LAST_BASIC ? plainTiers(tid, dice) : skillIds.map(tierOf)
  if (!lucky) return rollSkills(tiers, dice)
  const gift = dice.pick(lucky, 1)
  const place = tiers.indexOf(Math.min(...tiers))
  // With tiers 2, 1, 3 the lowest is at place 1: skills are rolled for 2 and 3, and the gift goes
  // between them. Among equal lowest tiers, the first gives way.
  return rollSkills(tiers.toSpliced(place, 1), dice, gift).toSpliced(place, 0, ...gift)
}

function recast(player: Player, { runeUid, type, useLuckyItem, chooseLuckySkills }: RecastRequest): void {
  const found = findBadge(player, runeUid)
  if (!found) return void refuse(player)
  const price = priceOf(found.item, type)
  if (!price) return void refuse(player, refusals.gearNotReady)
  const { item } = found
  const { resetid, luckResetTimes, luckyItem } = rowOf(TplType.Badge, item.tid)
  const { map } = player.role.badgeCounts
  // Luck matters only if the badge has luckResetTimes and this type recasts skills.
  const counts = !!luckResetTimes && parts[type]!.includes('skillIds')
  const count = map[resetid ?? 0] ?? 0
  // With a luckResetTimes of 10, ten recasts without luck make the eleventh a lucky one.
  const due = counts && count >= luckResetTimes
  const lucky = due || (counts && !!useLuckyItem)
  const skills = lucky ? chosenSkills(item, chooseLuckySkills) : null
  // Checked before payment, so a missing or wrong choice costs nothing.
  if (lucky && !skills) return void refuse(player, refusals.nobodyChosen)
  // The lucky item is charged only when the player asked for luck that wasn't due.
  if (!pay(player, [...parseItems(price), ...(lucky && !due ? parseItems(luckyItem) : [])])) return

  const dice = freshDice()
  // Functions, so that only the parts asked for are rolled.
  const cast: Record<keyof BadgeAttrs, () => number[]> = {
    attrIds: () => rollAttrs(item.tid, dice),
    levelAttrIds: () => giftsOf(item.tid, [], dice),
    skillIds: () => castSkills(item, skills, dice),
  }
  // Results of other parts that still wait to be saved are kept.
  item.reCast = { ...nothingRecast(), ...item.reCast }
  for (const part of parts[type]!) item.reCast[part] = cast[part]()
  if (skills) item.chooseLuckySkills = [...chooseLuckySkills!]
  // Due luck sets the count back to 0 and a plain recast adds 1; luck bought with the item leaves
  // it alone. Badges with the same resetid share one count.
  if (counts && (due || !lucky)) {
    map[resetid ?? 0] = due ? 0 : count + 1
    // Windows read the counts when the badge comes.
    sendCounts(player)
  }
  player.send(MsgSrvHero.BadgeRecastingRec, badgeReply(found))
  countDeed(player.role, 'badgeRecast')
}

/** The recast parts take the place of the badge's own. */
function save(player: Player, { runeUid, type }: RecastRequest): void {
  const found = findBadge(player, runeUid)
  // The check for an own key keeps out types that would only match something inherited from
  // Object. Parts without a waiting result are passed over.
  const ready = (Object.hasOwn(parts, type) ? parts[type]! : []).filter(part => found?.item.reCast?.[part]?.length)
  if (!found || !ready.length) return void refuse(player, refusals.nothingToClaim)
  const { item } = found
  for (const part of ready) item[part] = item.reCast![part]!
  // Emptied once taken over, so saving the same result again is refused.
  item.reCast = { ...item.reCast, ...Object.fromEntries(ready.map(part => [part, []])) }
  player.send(MsgSrvHero.BadgeRecastingRec, badgeReply(found))
}

/** Gives badges other attributes and skills, which count once the player takes them over. */
export const recasting: Feature = {
  newRole: role => {
    role.badgeCounts = { map: {}, meltingNum: 0, times: 0 }
  },
  enter: sendCounts,
  handlers: {
    [MsgSrvHero.BadgeRecastingReq]: recast,
    [MsgSrvHero.BadgeRecastingSaveReq]: save,
  },
}
