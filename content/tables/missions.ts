/*
 * Turns rumours into missions for the teahouse and sets how likely each quality is at each level.
 * `missions` joins every rumour with the rank of its quality, and the task table and the draw
 * lists are both made from it, so their ids agree. Weights then belong to whole lists, which are
 * numbered from 1 while qualities count from 0.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain } from '../goods'
import { ranks, rumours, TOP_LEVEL, WINDOW_SEAT } from '../missions'
import { defineTable, text } from '../table'
import './props'

text('刷掉的情报里有紫色以上的好消息，真的要换一批？', 700442)
text('这些情报带回来，茶楼就放不下了，放不下的每天会散掉一些。要不要先去茶楼派几趟差？', 900212)
text('茶楼的情报已经堆到房梁了，再多就要丢掉。要不要先去茶楼派几趟差？', 900213)
text('情报超过<color=#A24F19>{s0}</color>，每天会散掉一些；最多存到<color=#A24F19>{s1}</color>', 750150)
text('情报等级到<color=#A24F19>Lv.{s0}</color>，就能听到这些：', 750151)
text('茶楼里已经没有你没听过的事了', 750152)

/**
 * The first rumour of quality 2 is 1201. A group may hold a hundred before it reaches the next
 * quality's ids.
 */
const idOf = (quality: number, index: number) => 1000 + quality * 100 + index + 1

/**
 * The rank is spread after the rumour, so its fields win where both have one of the same name.
 */
const missions = rumours.flatMap((group, quality) =>
  group.map((rumour, index) => ({ ...rumour, ...ranks[quality]!, quality, id: idOf(quality, index) })),
)

defineTable(
  TplType.ManorIntelligenceTask,
  missions.map(({ id, name, desc, quality, reward, news, hours, camps, star }) => ({
    id,
    name: text(name),
    des: text(desc),
    quality,
    reward,
    ins: gain({ news }),
    time: hours * 3600,
    camp: camps.join('#'),
    star,
    // Whoever has no star of that size in those camps may bring one more.
    max: camps.length + 1,
    look: 1,
  })),
  { name: 'text', des: 'text', reward: 'items', ins: 'items' },
)
defineTable(
  TplType.ManorIntelligenceRefWeight,
  missions.map(({ id, quality }, index) => ({ key: index + 1, list: quality + 1, id })),
  { id: TplType.ManorIntelligenceTask },
)

/**
 * Rows go on for `WINDOW_SEAT` levels past `TOP_LEVEL`; those have weights and room, but no task
 * for rising further.
 */
const levels = Array.from({ length: TOP_LEVEL + WINDOW_SEAT }, (_, index) => index + 1)

// Below its rank's level a quality weighs 0. The two lowest lose 2 a level down to a floor of 5: a
// share of 40 is 30 at level 5. Higher ones gain 1 a level from the one where they open.
defineTable(
  TplType.ManorIntelligenceWeight,
  ranks.flatMap(({ level, share }, quality) =>
    levels.map(lv => ({
      id: (quality + 1) * 100 + lv,
      lv,
      list: quality + 1,
      // Small talk gives way to news.
      wig: lv < level ? 0 : quality < 2 ? Math.max(5, share - 2 * lv) : share + lv - level,
    })),
  ),
)

/** Never of the rarest kind: those have to be found first. */
function conditions(level: number): string | null {
  if (level >= TOP_LEVEL) return null
  // The last rank already open counts as best, so `ranks` must be in rising order of level.
  const best = ranks.findLastIndex(rank => rank.level <= level)
  const most = 2 + Math.floor(level / 3)
  // Asks for the two qualities below the best, one fewer of the higher. At level 4 with best 3
  // that is `1:3#2:2`; qualities below 0 are dropped.
  return [best - 2, best - 1].flatMap((quality, index) => (quality < 0 ? [] : `${quality}:${most - index}`)).join('#')
}

// `max` is twice `has`: 6500 and 13000 at level 1.
defineTable(
  TplType.ManorIntelligenceLevel,
  levels.map(id => ({ id, has: 6000 + 500 * id, max: 12000 + 1000 * id, task: conditions(id) })),
)

export const missionRefusals = { unfitParty: text('这几位凑不齐任务的条件，再挑挑') }
