/*
 * Lists five fighters' kits, several of which look after their own side with healing, shields and
 * a second chance after falling. Each entry is built by the helpers of the move module and stays
 * unchanged; moveAt makes a raised copy for a level. Which number grows depends on what the deed
 * contains, so adding power or heal to a deed that only gives states also changes how it levels.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * The dish of 50100 heals, so on level 3 its heal goes from 110 to 154 while the chance of reheat
 * stays at 35 percent. Its lid at the start comes without healing and without a chance: on level 2
 * the shield's value rises from 120 to 144, for the same 2 rounds. Chances stop at 100, which the
 * 45 percent reflex of 50400 reaches on level 8.
 */
export const light: Kit[] = [
  {
    protoId: 50100,
    blow: '切一角',
    dish: dish('一个都不能少', '月亮出来，走散的人就该回来坐好，包括刚躺下的那位。', {
      aim: 'friends',
      heal: 110,
      buffs: [buff('reheat', 2, 35)],
    }),
    habits: [
      trait('双黄配置', '一颗是太阳，一颗是月亮。', '12:1200#14:1200'),
      reflex('先分大块的', '大块给你，蛋黄也给你。', 'roundEnd', { aim: 'hurtFriend', count: 2, heal: 60 }),
      reflex('赏月位', '她早早占好了席子。', 'start', { aim: 'friends', buffs: [buff('lid')] }),
    ],
  },
  {
    protoId: 50200,
    blow: '叉子礼',
    dish: dish('早餐必胜', '太阳升起，骑士冲锋，请勿翻面！', {
      aim: 'nearest',
      power: 280,
      buffs: [buff('scald', 2, 50)],
    }),
    habits: [
      trait('焦边铠甲', '边缘微焦，刚好防身。', '16:800#18:1200'),
      reflex('心事流出来了', '……都说了不要戳。', 'whenHit', { aim: 'hurtFriend', heal: 55 }, 40),
      reflex('一日之计', '开局最精神的就是他。', 'start', { aim: 'self', own: [buff('hot', 2), buff('appetite', 2)] }),
    ],
  },
  {
    protoId: 50300,
    blow: '糖稀一点',
    dish: dish('转到龙了！', '铜勺走三圈，一条金龙从转盘上飞出来，还是甜的。', {
      aim: 'all',
      power: 120,
      buffs: [buff('sticky', 2, 40)],
    }),
    habits: [
      trait('一笔成画', '手不能停，停了就凝。', '16:1200#10:800'),
      reflex('再转一次', '不收钱，就图个高兴。', 'afterHit', { aim: 'random', power: 65 }, 35),
      reflex('见者有糖', '吃甜的跑得快。', 'start', { aim: 'friends', count: 2, buffs: [buff('hot')] }),
    ],
  },
  {
    protoId: 50400,
    blow: '请慢用',
    dish: dish('不许剩', '上层微笑着递来勺子，下层已经把门锁上了。', {
      aim: 'random',
      count: 3,
      power: 110,
      buffs: [buff('stuffed', 1, 60)],
    }),
    habits: [
      trait('两层心思', '你永远不知道现在是哪一层在说话。', '13:1200#11:800'),
      reflex('奶皮一封', '嘘。', 'afterHit', { aim: 'strongest', buffs: [buff('gagged', 1)] }, 45),
      reflex('换我来', '温柔的那位累了。', 'whenHit', { aim: 'self', own: [buff('appetite')] }, 40),
    ],
  },
  {
    protoId: 50500,
    blow: '荷叶封口',
    dish: dish('满街翻墙', '坛盖一掀，隔壁的和尚、对面的掌柜、天上的神仙全都来了。', {
      aim: 'all',
      power: 95,
      own: [buff('fragrant'), buff('lid')],
    }),
    habits: [
      trait('十八种底气', '鲍参翅肚各占一票，防御全票通过。', '17:1800#9:800'),
      reflex('文火三天', '不急，咱们慢慢耗。', 'roundEnd', { aim: 'self', heal: 75 }),
      reflex('坛中开会', '这个问题，我们十八个要讨论一下。', 'whenHit', { aim: 'self', own: [buff('prickly')] }, 50),
    ],
  },
]
