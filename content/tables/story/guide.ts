import type { GuideRow } from '#game/base/data/rows/shell'
import { TplType } from '#game/base/tpl/TplType'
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

const tracker = ['city/City', 'zx_renwu'] as const

/** Groups in the order of the main tasks that start them; none lasts longer than half a minute. */
const groups: Partial<GuideRow>[][] = [
  [
    say('坊主，早！我是阿蒸，馒头，您的小助手。锅热了，招牌挂了，就差您了。'),
    tap(...tracker, '街坊们凑了个开张红包，点这里收下！'),
  ],
  [
    // The presents are looked at first.
    { ...say('有钱了！围裙也升了一级。不过锅底糊了，它很不服气。'), closeUIName: 'notice/Reward' },
    tap(...tracker, '去跟它讲讲道理。'),
    tap('city/City', 'zjm_kanban', '忙完啦？戳我，不收费。'),
  ],
  [],
  [
    { ...say('您的字真丑……我是说，真有诚意！写封请柬，请位食灵来帮忙吧。'), closeUIName: 'notice/Reward' },
    tap('city/City', 'zjm_zhaohuan', '请柬从这里寄出去。', 4),
    tap('heroCall/HeroCall', 'call_ten', '十封一起下锅！头一回，必有稀客。', 4),
    tap('heroCall/CallResult', 'callresult_confirm', '人都到齐啦，快请进屋！', 4),
    // What came is looked at first.
    { ...tap('heroCall/HeroCall', 'call_back', '走，回去报喜。', 3), closeUIName: 'notice/Reward' },
  ],
  [
    tap('city/BottomBar', 'zjm_shiling', '新来的还饿着呢，先喂一口。', 3),
    tap('hero/Hero', 'yx_diyige', '就从嘴张得最大的那位开始。', 1),
    tap('hero/HeroDevelop', 'yx_shengji', '一勺下去，肉眼可见地长个儿！', 3),
  ],
  [
    { ...say('这两个饭团捏得有鼻子有眼，能替食灵出场。拿去升星吧！'), closeUIName: 'notice/Reward' },
    tap('city/BottomBar', 'zjm_shiling', '挑一位三星食灵，点开“升星”，把饭团放进去。', 3),
  ],
]

defineTable(
  TplType.Guide,
  groups.flatMap((steps, index) =>
    steps.map((step, place) => ({
      id: (index + 1) * 100 + place + 1,
      group: index + 1,
      type: 1,
      ...step,
    })),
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
