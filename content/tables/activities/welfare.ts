/*
 * Turns a list of call counts and prizes into tasks that listen for `summon`, and joins them into
 * one exported ladder.
 */
import { gain, prop } from '../../goods'
import { ladder } from '../../ladders'
import { level, opens } from '../../opening'
import { text } from '../../table'
import { tasks } from '../story/tasks'

opens(2000, '开服活动', level(6), 'party-popper_red', 3900)

/**
 * The counts rise from step to step. Each is used three times: twice in the task's sentence and
 * once as its target. For 5 the sentence ends in {s0}/5, where {s0} stays open for the progress.
 */
const steps: [calls: number, prize: string][] = [
  [5, gain({ shards: 100 }, prop.invitation(2))],
  [10, gain({ gold: 10000 }, prop.invitation(3))],
  [20, prop.grandInvitation(2)],
  [35, gain({ heroExp: 20000 }, prop.flame(50))],
  [50, prop.grandInvitation(5)],
  [75, gain({ shards: 300 }, prop.surpriseGift(1))],
  [100, prop.grandInvitation(10)],
  [150, prop.chooseGift(1)],
]

/** Rewards for calls in a player's first week. */
export const callLadder = ladder(
  200010,
  tasks(
    20001001,
    1,
    steps.map(([calls, prize]) => [
      '召唤福利',
      `请<color=#e8640c>${calls}</color>位食灵（{s0}/${calls}）`,
      { on: 'summon' },
      calls,
      prize,
      401,
    ]),
  ),
)

text(
  '开张头一周，每请到一定数量的食灵就能领奖。<br/>奖励要一份一份领，前一份领了才看得到后面的。<br/>没领的奖励，结束时由信差送到邮箱。',
  750145,
)
text('先把第{s0}份奖励领了，再看后面的', 700346)
