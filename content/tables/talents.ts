/*
 * Turns a hand-written list of three talents for each of six jobs into rows of the talent table,
 * one row for each level up to LINE_TOP. The list is first flattened and numbered, and the result
 * then feeds two calls. defineTable gets the level rows without the flavour text or the effects,
 * while defineSkillLines gets the whole lines, effects included. Both rely on the same protoId, so
 * a row can be led back to its line.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop } from '../goods'
import { defineSkillLines, LINE_TOP, type SkillLine } from '../skillLines'
import { defineTable, text } from '../table'

/** What guilds research, by the job that can wear it. Percentages are in 1/10000. */
const talents: SkillLine[][] = [
  [
    ['手起刀落', '练了三年，只为切断那根藕丝。', 'meat-cleaver_red', { 16: 600 }],
    ['越剁越勇', '案板响，胆子壮。', 'chopped-skull_orange', { 8: 300 }],
    ['铁胃', '什么都吃过，什么都不怕。', 'stomach_brown', { 17: 600 }],
  ],
  [
    ['大火收汁', '最后三十秒，见真功夫。', 'flame_orange', { 16: 700 }],
    ['祖传配方', '写在一张沾了酱油的纸上。', 'scroll-unfurled_cream', { 8: 350 }],
    ['先尝一口', '免得待会儿后悔。', 'spoon_gold', { 10: 400 }],
  ],
  [
    ['鹰眼挑刺', '一根都别想混过去。', 'fishbone_cyan', { 5: 400 }],
    ['腿脚麻利', '外卖从不超时。', 'run_green', { 19: 500 }],
    ['正中葱花', '撒得准，也是本事。', 'bullseye_red', { 30: 800 }],
  ],
  [
    ['锅盖功', '油再溅，也溅不到我。', 'shield_grey', { 18: 800 }],
    ['厚皮', '馅儿全在里面，稳得很。', 'dumpling_cream', { 17: 800 }],
    ['不动如砧', '剁了一辈子，没挪过窝。', 'anvil_dark', { 9: 300 }],
  ],
  [
    ['勾芡手法', '粘住了，就别想走。', 'sticky-boot_brown', { 13: 500 }],
    ['察言观色', '客人还没开口，醋已经递上了。', 'eyeball_blue', { 10: 400 }],
    ['慢火熬人', '急的总是对面。', 'hourglass_gold', { 17: 600 }],
  ],
  [
    ['再添一碗', '说饱了的都是客气。', 'bowl-of-rice_cream', { 12: 500 }],
    ['养生茶', '枸杞，红枣，少生气。', 'teapot_green', { 17: 600 }],
    ['围裙不脏', '忙而不乱，是大师。', 'robe_pink', { 14: 500 }],
  ],
]

/**
 * The number comes from the position: the third talent of the second job gets 2000 + 200 + 20 =
 * 2220. Reordering the list therefore renumbers talents. Lines lie ten apart, so LINE_TOP has to
 * stay below 10 or a level's id would run into the next line's number.
 */
const lines = talents.flatMap((own, index) =>
  own.map((line, place) => ({ protoId: 2000 + (index + 1) * 100 + place * 10, job: index + 1, line })),
)

/** A talent's first number is its line, to which its level is added. */
defineTable(
  TplType.Talent,
  lines.flatMap(({ protoId, job, line: [name, , icon] }) =>
    Array.from({ length: LINE_TOP }, (_, step) => {
      // The book count starts again when the kind changes: level 3 takes 6 skill books, level 4
      // takes 2 master books. Gold keeps climbing evenly, from 60000 to 80000 over the same step.
      const level = step + 1
      return {
        id: protoId + level,
        protoId,
        level,
        maxLevel: level === LINE_TOP ? 1 : null,
        job,
        name: text(name),
        icon,
        extraAttr: attrs({ 1: 4 * level, 2: 40 * level }),
        upWealth: gain({ gold: 20000 * level }),
        upSkillBook: level < 4 ? prop.skillBook(2 * level) : prop.masterBook(2 * (level - 3)),
      }
    }),
  ),
  { id: TplType.Skill, name: 'text', extraAttr: 'attrs', upWealth: 'items', upSkillBook: 'items' },
)
defineSkillLines(new Map(lines.map(({ protoId, line }) => [protoId, line])), '在协会研究后提升')
