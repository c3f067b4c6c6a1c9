import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, round } from '../../goods'
import { level, opens } from '../../opening'
import { TOP_LEVEL } from '../../stars'
import { defineTable, text } from '../../table'

opens(1200, '世界之树', level(28), 'fruit-tree_green', 2700)

const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index)

/** Six heroes of this level wake the tree's second stage. */
export const SECOND_STAGE = 200
export const MOST_SLOTS = 30
/** Six are kept for the offering heroes. */
export const FIRST_SLOTS = 8

/** One level of the tree lifts everybody below it: it costs as much as that of a few heroes. */
defineTable(
  TplType.TreeUp,
  upTo(TOP_LEVEL, SECOND_STAGE).map(id => ({
    id,
    consume:
      id === TOP_LEVEL
        ? '0'
        : gain({
            gold: round(80 * id ** 1.75),
            heroExp: round(48 * id ** 1.9),
            // Blessings are finished by then, and it goes on falling.
            treeDew: 200 * (id - SECOND_STAGE + 10),
          }),
  })),
  { consume: 'items' },
)

defineTable(
  TplType.TreeReUp,
  upTo(MOST_SLOTS).map(id => {
    const stamps = Math.max(1, Math.ceil((id - FIRST_SLOTS) / 4))
    return {
      id,
      unlock1: prop.shareStamp(stamps),
      unlock2: gain({ shards: 200 * stamps }),
      re1: prop.shareStamp(1),
      re2: gain({ shards: 100 }),
    }
  }),
  { unlock1: 'items', unlock2: 'items', re1: 'items', re2: 'items' },
)

/** An hour under the tree, better every ten levels. */
const hour = (step: number) =>
  gain({ gold: 600 + 300 * step, heroExp: 300 + 150 * step, treeDew: 6 + 2 * step }, prop.growthRing(3 + step))
const HOUR = 3600

defineTable(
  TplType.TreeHangUp,
  upTo(TOP_LEVEL).map(id => ({
    id,
    rewardID: id === 1 || id % 10 === 0 ? hour(Math.floor(id / 10)) : null,
    timeMax: Math.min(24, 8 + Math.floor(id / 10)) * HOUR,
  })),
  { rewardID: 'items' },
)

/** Drops that fall once for each star that a legend gains, beginning with the sixth. */
export const dewOfStar = (star: number) => 100 * (star - 3)

const words: Record<number, string> = {
  700159: `等级最高的<color=#ffb04a>6位食灵</color>供奉世界之树，其中最低的等级就是树的等级。全员${SECOND_STAGE}级后进入二阶段。`,
  700160: '世界之树自己扎下了根，用养分就能升级。等级上限看星级最高的6位食灵。',
  700161: '先让更多食灵升星，世界之树才能再长高',
  700438: '世界之树已经顶到天上了',
  750003: `坐进共享栏位的食灵，等级与世界之树相同，装备照穿，上阵照打。<br/>离开时恢复原来的等级，栏位要歇24小时才能再坐人。<br/>供奉的食灵降级或离开，世界之树会马上跟着变矮；满${SECOND_STAGE}级进入二阶段后，就再也不会变矮了。`,
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))

export const treeRefusals = {
  noSeat: text('这个栏位现在坐不下人'),
  offering: text('它正供奉着世界之树，不用再坐了'),
}
