/*
 * Sets up the ladder of divisions: the ticket for extra races, the rules, a reward for each
 * division, and a weighted pool of prizes. Both tables come from `divisions`, whose order from
 * lowest to highest gives the division ids.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../../goods'
import type { Icon } from '../../looks'
import { defineTable, text } from '../../table'

/** Pays for a race beyond the free ones. */
defineTable(TplType.Global, [{ id: 170003, param: prop.raceCoupon(1) }])

text(
  '赢一场得一颗星，输一场掉一颗。五颗星再赢一场，就升到下一段；升上去就不会掉回来。<br/>每天有三场免费，打完了用挑战券。出战的是资格赛的队伍。<br/>每月1号重新开始，按段位发奖励。',
  170031,
)

const divisions: [name: string, icon: Icon, reward: string][] = [
  ['洗碗工', 'soap_green', gain({ arena: 100, shards: 50 })],
  ['切菜工', 'meat-cleaver_grey', gain({ arena: 200, shards: 100 })],
  ['掌勺', 'cooking-pot_orange', gain({ arena: 350, shards: 200 }, prop.invitation(3))],
  ['主厨', 'cook_orange', gain({ arena: 500, shards: 300 }, prop.grandInvitation(1))],
  ['名厨', 'laurels-trophy_purple', gain({ arena: 750, shards: 500 }, prop.grandInvitation(3))],
  ['食神', 'crown_gold', gain({ arena: 1000, shards: 800 }, prop.grandInvitation(6))],
]
defineTable(
  TplType.SportStageBase,
  divisions.map(([name, icon, reward], index) => ({ id: index + 1, name, icon, reward })),
  { reward: 'items' },
)
// Every division gets the same four prizes, the first three growing with it, and the weights add
// up to 100, so they read as percentages. Ids count from 0 within a division: the gold of the
// third is row 31, worth 9000. More than ten prizes would run into the next division's ids.
defineTable(
  TplType.SportStageReward,
  divisions.flatMap((_, index) =>
    [
      [gain({ arena: 20 + 5 * index }), 50],
      [gain({ gold: 3000 * (index + 1) }), 30],
      [prop.flame(5 * (index + 1)), 15],
      [prop.invitation(1), 5],
    ].map(([item, weight], place) => ({
      id: 10 * (index + 1) + place,
      division: index + 1,
      item: item as string,
      weight: weight as number,
    })),
  ),
  { item: 'items', division: TplType.SportStageBase },
)
