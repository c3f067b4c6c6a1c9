/*
 * Fills the tables that say what comes back when a hero is given up, reset, or rolled back to an
 * earlier star, plus the texts around them. Refunds for levels and grades aren't written down but
 * worked out by the game's own rebirthRefund from worldTables. Those for stars are added up from
 * the costs of the single steps. The bare imports run the hero, money and prop modules first, so
 * that their tables are there when the sums are made.
 */
import { rebirthRefund } from '#game/base/rules/recycle'
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { soulsOf, standInsFor } from '../fodder'
import { gain } from '../goods'
import { level, opens } from '../opening'
import { essencesForStar, goldForStar, gradeCaps, heroTid, TOP_LEVEL } from '../stars'
import { defineTable, text, worldTables } from '../table'
import './heroes'
import './money'
import './props'

opens(2110, '时光屋', level(16), 'hourglass_cyan', 2400)

const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index)
const camps = upTo(6)
const TOP_STAR = 15
/** From here on everything that a star cost comes back. */
const BASE_STAR = 5

/** What levels and grades cost is the same for everybody. */
const somebody = heroTid(heroes[0]!, heroes[0]!.bornStar)
/**
 * Runs as soon as it is called below, so worldTables must hold the costs by then. An empty refund
 * joins to an empty string, which the fallback turns into '0'.
 */
const spent = (level: number, grade: number) =>
  rebirthRefund(worldTables, { tid: somebody, level, grade })
    .map(({ type, tid, num }) => [type, tid, num].join(':'))
    .join('#') || '0'

/**
 * Levels are measured at grade 0 and grades at level 1, so neither list contains the other's
 * share. Grade ids start at 0, level ids at 1.
 */
const byLevel = upTo(TOP_LEVEL).map(id => ({ id, ret: spent(id, 0) }))
const byGrade = gradeCaps.map((_, grade) => ({ id: grade, ret: spent(1, grade) }))
for (const table of [TplType.ExileLv, TplType.BackReGold]) defineTable(table, byLevel, { ret: 'items' })
for (const table of [TplType.ExileGrade, TplType.BackReGrade]) defineTable(table, byGrade, { ret: 'items' })

/** The steps that led from the fifth star to this one. */
const stepsTo = (star: number) => (star > BASE_STAR ? upTo(star - 1, BASE_STAR) : [])
/**
 * A step goes by the star it starts from: for star 8 the steps are 5, 6 and 7. For star 5 and
 * below there are none, and the sum is 0.
 */
const sum = (star: number, each: (step: number) => number) =>
  stepsTo(star).reduce((total, step) => total + each(step), 0)

// Up to the fifth star the row gives souls only, with bottle at 0; gold joins in from the sixth.
defineTable(
  TplType.ExileStar,
  upTo(TOP_STAR).map(star => ({
    id: star,
    ret: gain({ soul: soulsOf(star), ...(star > BASE_STAR && { gold: sum(star, goldForStar) }) }),
    bottle: sum(star, essencesForStar),
  })),
  { ret: 'items' },
)

const rolledBack = upTo(TOP_STAR, BASE_STAR + 1)
defineTable(
  TplType.BackConsume,
  rolledBack.map(star => ({ id: star, consume: gain({ shards: 100 * (star - BASE_STAR) }) })),
  { consume: 'items' },
)
// Uses the same sums as the exile table, so both ways return equal gold and essences for a star.
defineTable(
  TplType.BackReStar,
  rolledBack.map(star => ({
    id: star,
    restone: gain({ gold: sum(star, goldForStar) }),
    rebottle: sum(star, essencesForStar),
  })),
  { restone: 'items' },
)
defineTable(
  TplType.BackOff,
  rolledBack.flatMap(star =>
    camps.map(camp => ({
      id: star * 10 + camp,
      star,
      camp,
      costHero: stepsTo(star)
        .flatMap(step => standInsFor(camp, step))
        .join('#'),
    })),
  ),
  { costHero: 'items' },
)

const lines = [
  ['睡醒了，就多一颗星。', '六个人挤一张床，总得有一个先醒。', '别踢被子，快觉醒了。'],
  ['聚散有时，路费我出。', '吃过的经验一粒不少，全给你装好。', '想清楚哦，走了就不回头了。'],
  ['沙漏倒过来，从头再吃一遍。', '升过的级、添过的火，原样退你。', '回到一级，胃口最好。'],
  ['星星太沉？摘几颗下来歇歇。', '当初谁帮过忙，我都记在账上。', '退一步，锅更宽。'],
]
// A row's id is its place in the list, so the four groups can't be reordered freely. Its three
// lines are joined by '#'.
defineTable(
  TplType.TimeHouseText,
  lines.map((said, index) => ({ id: index + 1, timeText: said.map(line => text(line)).join('#') })),
)

const words: Record<number, string> = {
  750008:
    '6星以上的食灵可以退回5星1级。<br/>升级、进阶、升星和天赋格用掉的，全部退还；当初帮忙的同伴，以本尊或替身饭团的样子回来。<br/>穿戴的东西会放回背包，锁定一并解除。',
  750009: '还没有6星以上的食灵，先去升星吧',
  750011: '重生让食灵回到1级。<br/>升级和进阶的耗材全部退还，星级和天赋留着，穿戴的东西放回背包，锁定一并解除。',
  750012:
    '4星食灵集齐同伴就能觉醒成5星：两位同名的4星，加三位同系的4星。<br/>缺人时，替身饭团也能顶上。帮忙的同伴升过的级会退还。',
  750015:
    '放逐的食灵不会再回来。<br/>它升级、进阶和天赋用掉的全部退还，星级换成<color=#ffb04a>食灵之魄</color>，穿戴的东西放回背包。<br/>6星以上先回退再放逐，更划算。',
  750042: '<color=#615F59>开服前</c><color=#1A8B25>{s0}</c><color=#615F59>天免费回退：</c><color=#1A8B25>{s1}/{s2}</c>',
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))

/** What the server says no with. */
export const timeHouseRefusals = {
  tooYoung: text('它还没长大，没什么可退的'),
  tooMany: text('一次送不了这么多位，分几趟吧'),
}
