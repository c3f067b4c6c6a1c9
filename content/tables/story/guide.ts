import { TplType } from '#game/base/tpl/TplType'
import type { GuideRow } from '#game/play/guide/rows'
import { guides } from '../../guides'
import { defineTable, text } from '../../table'
import { mainTasks } from './tasks'

/** Words of the helper bun, tapped away; or a place that the hand points at. */
const say = (descTip: string): Partial<GuideRow> => ({ type: 1, descTip })
const tap = (targetPanel: string, targetComponent: string, bubble: string, bubbleDir = 3): Partial<GuideRow> => ({
  type: 2,
  targetPanel,
  targetComponent,
  descBubble: text(bubble),
  bubbleDir,
})

/** A step waits for the window that the player was led to, or for the end of what he is looking at. */
const opened = (step: Partial<GuideRow>): Partial<GuideRow> => ({ ...step, openUIName: step.targetPanel })
const after = (closeUIName: string, step: Partial<GuideRow>): Partial<GuideRow> => ({ ...step, closeUIName })

const PRESENTS = 'notice/Reward'
const tracker = ['city/City', 'zx_renwu'] as const

/** Groups in the order of the main tasks that start them; none lasts longer than half a minute. */
const groups: Partial<GuideRow>[][] = [
  [
    say('坊主，早！我是阿蒸，馒头，您的小助手。锅热了，招牌挂了，就差您了。'),
    tap(...tracker, '街坊们凑了个开张红包，点这里收下！'),
  ],
  [
    after('master/MasterLevelUp', say('有钱了！围裙也升了一级。不过锅底糊了，它很不服气。')),
    tap(...tracker, '去跟它讲讲道理。'),
    opened(tap('zhuxian/ZhuXian', 'zx_tiaozhan', '锅底就在前面。')),
    opened(tap('position/PositionSet', 'bz_chuzhan', '大家都站好了，开火！', 4)),
    after('battle/win/BattleWin', tap('city/BottomBar', 'd_zhandou', '赢啦！回城领赏去。', 4)),
    tap(...tracker, '赏钱在这儿。以后也一样：跟着这张单子走，准没错。'),
  ],
  [],
  [
    after(PRESENTS, say('您的字真丑……我是说，真有诚意！写封请柬，请位食灵来帮忙吧。')),
    tap('city/City', 'zjm_zhaohuan', '请柬从这里寄出去。', 4),
    opened(tap('heroCall/HeroCall', 'call_ten', '十封一起下锅！头一回，必有稀客。', 4)),
    after(PRESENTS, tap('heroCall/HeroCall', 'call_back', '人都到齐啦！走，回去报喜。', 3)),
  ],
  [
    after(PRESENTS, tap('city/BottomBar', 'zjm_shiling', '新来的还饿着呢，先喂一口。', 3)),
    opened(tap('hero/Hero', 'yx_diyige', '就从嘴张得最大的那位开始。', 3)),
    opened(tap('hero/HeroDevelop', 'yx_shengji', '一勺下去，肉眼可见地长个儿！', 3)),
  ],
  [
    after(PRESENTS, say('这两个饭团捏得有鼻子有眼，升星时能替食灵出场。')),
    tap('city/BottomBar', 'zjm_shiling', '挑一位蓝框的三星食灵，点“升星”，再点“+”放进饭团。', 3),
  ],
  [],
  [
    after(PRESENTS, say('坊主，您也别光顾着喂别人。从洗碗到掌勺有条路，我替您铺好了！')),
    tap('city/BottomBar', 'd_zhujue', '围裙、锅铲、您本人，都在这里。', 3),
    tap('master/Master', 'zj_shishenzhilu', '就是这条路，一站一站走。', 2),
    { ...say('做完一站的事，就能领一站的奖。听说第二站有口锅，专等着认主人。'), openUIName: 'master/MasterLu' },
  ],
  [],
  [
    after(PRESENTS, say('这套厨具是给我的？！坊主，快帮我穿上，我保证更扛揍！')),
    tap('city/BottomBar', 'zjm_shiling', '找到我，点“一键装备”，四件全穿上！', 3),
  ],
  [],
  [],
  [],
  [
    after(PRESENTS, say('同系的食灵凑在一桌，攻击和生命都会涨，人越多涨得越多！')),
    say('收好这几封同乡会请柬，想请哪一系就请哪一系。出战前在布阵里换上他们吧。'),
  ],
  [],
  [
    after(PRESENTS, say('铁砧都敲响了，您还系着洗碗的围裙！该写转正申请了。')),
    tap('city/BottomBar', 'd_zhujue', '满20级，来这里点“进阶”，围裙换新的！', 3),
  ],
]

/** Begins when the server says so, and is told once. */
const firstHallow: Partial<GuideRow>[] = [
  { ...say('这位圣器认您当主人了！它嘴上不说，盖子都跳起来了。'), recordComelte: 1 },
  tap('city/BottomBar', 'd_zhujue', '走，看看它住得惯不惯。', 3),
  tap('master/Master', 'zj_shengqi', '圣器都住这一间。', 1),
  tap('master/Master', 'zj_jinglian', '撒把老灶灰，炼一下。按住不放，它会一直炼！', 4),
]

defineTable(
  TplType.Guide,
  [
    ...groups.map((steps, index) => ({ group: index + 1, steps })),
    { group: guides.firstHallow, steps: firstHallow },
  ].flatMap(({ group, steps }) =>
    steps.map((step, place) => ({ id: group * 100 + place + 1, group, type: 1, ...step })),
  ),
  { descBubble: 'text' },
)

defineTable(
  TplType.ZhuXianTask,
  mainTasks.map((id, index) => ({
    id,
    guideGroup: groups[index]?.length ? index + 1 : null,
    /** The hand on the tracker, for as long as a player is new. */
    isFinger: index < 8 ? 1 : null,
  })),
  { id: TplType.Task },
)
