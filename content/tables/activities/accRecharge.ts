/*
 * Builds two ladders of prizes for the yuan a player has paid in total, one per edition. Both
 * share the sums in `goals` and differ in prizes and ids: edition 1 is ladder 200021 with task
 * base 20002101, edition 2 is 200022 with 20002201.
 */
import { gain, prop } from '../../goods'
import { ladder } from '../../ladders'
import { level, opens } from '../../opening'
import { tasks } from '../story/tasks'

opens(200002, '限时累充', level(14), 'piggy-bank_pink', 4101)

/**
 * The two strings are the prizes of edition 1 and 2, in that order: 30 yuan bring three grand
 * invitations in the first, three star candies in the second.
 */
const goals: [yuan: number, ...prizes: [string, string]][] = [
  [6, gain({ shards: 200 }, prop.flame(50)), gain({ shards: 200 }, prop.whetstone(40))],
  [30, prop.grandInvitation(3), prop.starCandy(3)],
  [68, gain({ diamonds: 100 }, prop.expBento(20)), gain({ diamonds: 100 }, prop.goldJar(20))],
  [128, prop.grandInvitation(8), prop.starCandy(8)],
  [328, gain({ diamonds: 400 }, prop.chooseGift(1)), gain({ diamonds: 400 }, prop.stewBadgeBox(1))],
  [648, gain({ diamonds: 800 }, prop.grandInvitation(15)), gain({ diamonds: 800 }, prop.starCandy(15))],
  [1000, prop.chooseGift(3), prop.equipCrate(3)],
]

/** Two editions that take turns. */
export const rechargeLadders = [1, 2].map(edition =>
  ladder(
    200020 + edition,
    tasks(
      20002000 + edition * 100 + 1,
      1,
      goals.map(([yuan, ...prizes]) => [
        '限时累充',
        `累计充值<color=#e8640c>${yuan}</color>元`,
        { on: 'pay' },
        yuan,
        prizes[edition - 1]!,
        3201,
      ]),
    ),
  ),
)
