/*
 * Writes the dialogue around the stages of the first chapter as flat table rows. Each call of
 * scene appends its lines to the shared list rows, with columns chosen by who speaks, and the full
 * list becomes one table near the end. Sections are plain stage ids here, from 1 to 40.
 */
import type { ScenarioRow } from '#game/base/data/rows/story'
import { TplType } from '#game/base/tpl/TplType'
import { heroes, monsters } from '../../cast'
import { pictureNames } from '../../looks'
import { defineTable, text } from '../../table'

/** Who speaks: a protoId of the cast, the leader, or nobody. */
type Line = [who: number | 'leader' | 'story', words: string]

/**
 * Monsters are entered after heroes, so a protoId found in both would show the monster. A speaker
 * found in neither makes scene throw while loading.
 */
const faces = new Map([...heroes, ...monsters].map(member => [member.protoId, member]))
const rows: ScenarioRow[] = []

/** The lines around a stage; `timing` 1 before the fight, 2 after it. The guest stands on the right. */
function scene(section: number, timing: 1 | 2, ...lines: Line[]): void {
  for (const [who, words] of lines) {
    // Ids run on through all scenes: the first scene fills 1 to 6, the second 7 to 10. A line
    // added early moves every id after it.
    const row = { id: rows.length + 1, section, timing, content: text(words) }
    if (who === 'story') rows.push({ ...row, aside: 1 })
    else if (who === 'leader') rows.push({ ...row, main: 1, direct: 1, scale: '1#1', flip: '0#0', offset: '0:0#0:0' })
    else
      rows.push({
        ...row,
        speakerName: text(faces.get(who)!.name),
        speakerModel: pictureNames(who).model,
        direct: who === bun ? 1 : 2,
        flip: who === bun ? 0 : 1,
      })
  }
}

/**
 * scene reads this constant when it is called, not where it is declared. It may therefore stand
 * below the function, but must stay above the first call.
 */
const bun = 40070
const burnt = 90100
const leftovers = 90400
const glutton = 90600

scene(
  1,
  1,
  ['story', '清晨，镇上最后一家早点铺的老板尝了口自己的豆浆，放下碗，哭了。'],
  ['story', '豆浆没有味道了。油条也没有。连葱花都只剩下颜色。'],
  [bun, '你醒啦？正好，锅也热了。我是阿蒸，馒头，这辆车的前台、保安兼靠枕。'],
  ['leader', '馒头……会说话？'],
  [bun, '餐车会跑，馒头会说话，很合理。前面那团黑的就不合理了，它堵着我们的排烟口。'],
  [burnt, '就离开了一分钟！我只是……被离开了一分钟！'],
)
scene(
  1,
  2,
  [burnt, '下次……记得……关火……'],
  [bun, '漂亮！按规矩，打赢了要敲一下锅盖。'],
  ['leader', '（咣！）'],
  [bun, '你听，有三户人家的窗户开了。'],
)
scene(
  2,
  1,
  [leftovers, '站住！冰箱第三层是我们的！'],
  ['leader', '你们想要什么？'],
  [leftovers, '……一个鸡蛋。两根葱。一次机会。'],
  [bun, '好可怜。但是它们举着筷子冲过来了。'],
)
scene(
  5,
  2,
  [bun, '坊主，这不对劲。剩饭从来只会馊，不会造反。'],
  ['leader', '有人把味道拿走了，剩下的东西就生气了？'],
  [bun, '你一个刚上岗的，怎么比我这个发了三天的想得还快。'],
)
scene(
  10,
  1,
  [40300, '别动。你手里那根葱，左边比右边长了两毫米。'],
  ['leader', '呃，不好意思？'],
  [40300, '我叫薯十三。放下葱，拔刀，或者让我帮你切完。'],
  [bun, '他切菜的时候很安静，就是切完会顺便切桌子。'],
)
scene(
  10,
  2,
  [40300, '……每一块都一样大。你打架的节奏，很整齐。'],
  [40300, '往东去吧。偷味道的那个家伙，脚印深浅不一，看得我三天没睡着。'],
)
scene(20, 1, [30100, '让一让让一让！我今天又长了三寸，刹不住！'], [bun, '是笋生。上次见他，他还没桌子高。上次是前天。'])
scene(30, 1, [20500, '你们也在找味道小偷？好巧，我也，我也——'], [bun, '捂耳朵！她一激动就——'], [20500, '嘭！'])
scene(
  40,
  1,
  ['story', '镇子尽头，一个圆滚滚的影子坐在空碗堆成的山上，打了个嗝。'],
  [glutton, '饱？那是什么？好吃吗？'],
  ['leader', '整个镇子的味道，都是你吃掉的？'],
  [glutton, '我只吃了一口。一口很大。对不起。有甜点吗？'],
  [bun, '坊主，它好像不坏。它只是……从来没吃过一顿热的。'],
)
scene(
  40,
  2,
  [glutton, '呜……这个白白软软的……是热的……'],
  [bun, '它、它咬了我一口！……算了，我会长回来的。'],
  ['story', '一缕香气从它嘴边飘出来，落回镇上。早点铺的豆浆，重新烫了一个人的嘴。'],
  [glutton, '剩下的味道不在我肚子里。湖那边有个阿姨说，她出双倍的醋买。'],
  ['leader', '阿蒸，上车。下一站，醋溜湖。'],
  [bun, '好嘞！……坊主，那个“阿姨”，你待会儿见了可千万别这么叫。'],
)

// Stands below the last scene, when rows holds every line.
defineTable(TplType.ZhuXianScenario, rows, { speakerName: 'text', content: 'text', section: TplType.ZhuXian })

defineTable(TplType.ZhuXianBGM, [{ id: 1, task: 40, timing: 1, bgm: 'bgm_battle_pvp' }], { task: TplType.ZhuXian })
