/*
 * Fills a seven-day login calendar with two rows for each day, a free reward and an offer for
 * yuan. Both lists run through `days`, where the position in the list gives the day, the row id
 * and the payment id, so their order matters.
 */
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/activity/login/messages'
import { gain, heroItem, prop } from '../../goods'
import { level, opens } from '../../opening'
import { payment } from '../../payments'
import { defineTable, text } from '../../table'

opens(100200, '七日之约', level(3), 'calendar_orange', 3901)

export const loginEdition = 1
/** Some more than there are rewards, for those who stay away for a day. */
export const LOGIN_DAYS = 10

const free: [name: string, reward: string][] = [
  ['请柬', gain({ gold: 10000 }, prop.invitation(5))],
  ['青团姑娘', gain({ heroExp: 5000 }, heroItem(30201))],
  ['火种', gain({ shards: 100 }, prop.flame(60))],
  ['烫金请柬', prop.grandInvitation(5)],
  ['厨具订货单', prop.equipCrate(1)],
  ['流星糖', `${prop.starSand(5)}#${prop.starCandy(2)}`],
  ['随你挑', `${prop.grandInvitation(5)}#${prop.chooseGift(1)}`],
]
/**
 * Only this list may have prices: payment ids are 7100 plus the day and leave out the type, so a
 * price in `free` would share its id with the offer of the same day.
 */
const paid: [name: string, reward: string, yuan: number][] = [
  ['小加餐', gain({ diamonds: 60 }, prop.invitation(10)), 6],
  ['磨刀石', gain({ diamonds: 60 }, prop.whetstone(80)), 6],
  ['火种', gain({ diamonds: 120 }, prop.flame(150)), 12],
  ['烫金请柬', gain({ diamonds: 120 }, prop.grandInvitation(5)), 12],
  ['厨具订货单', gain({ diamonds: 180 }, prop.equipCrate(2)), 18],
  ['流星糖', gain({ diamonds: 180 }, prop.starCandy(6)), 18],
  ['随你挑', gain({ diamonds: 300 }, prop.chooseGift(1)), 30],
]
const CLAIMED = 1
const BOUGHT = 2

/**
 * Free rows get the ids 11 to 17, paid ones 21 to 27. Names that stand in both lists share one
 * language text, since `text` answers the known id. The icon is the last item of the reward: on
 * the sixth free day the star candy, not the star sand before it.
 */
const days = (type: number, group: number, lines: [name: string, reward: string, yuan?: number][]) =>
  lines.map(([name, reward, yuan], index) => ({
    id: type * 10 + index + 1,
    activity: loginEdition,
    type,
    day: index + 1,
    group,
    pay: yuan ? payment(7100 + index + 1, yuan) : null,
    reward,
    awardName: text(name),
    icon1: reward.split('#').at(-1)!,
    bg: type === 1 ? 'free' : 'paid',
    ad1: text(type === 1 ? '七日之约' : '限时追加'),
    ad2: text(type === 1 ? '天天来，天天有' : '添一点，多一桌'),
  }))

defineTable(TplType.sevenDayLogin, [...days(1, CLAIMED, free), ...days(2, BOUGHT, paid)], {
  pay: TplType.StorePay,
  reward: 'items',
  icon1: 'items',
  awardName: 'text',
  ad1: 'text',
  ad2: 'text',
})
