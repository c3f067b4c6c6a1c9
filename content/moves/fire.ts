/*
 * Describes what five fighters do as kits keyed by protoId, with damage, healing and states
 * written in the terms of Deed. Where a call leaves out its last arguments, the helpers fill them
 * in: a dish comes first in round 2 with a cd of 3, a reflex acts every time, and a buff lasts 2
 * rounds without fail. The order of the three habits is kept: the trait, then two reflexes.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * Targets get what stands in "buffs", the one who acts gets "own", so a deed may need both. The
 * reheat of 20400 is of a kind that gets used up: on level 2 its value grows from 35 to 42 and its
 * 5 rounds stay. Traits are rounded pair by pair, so "4:10" becomes "4:12".
 */
export const fire: Kit[] = [
  {
    protoId: 20100,
    blow: '麻一刀',
    dish: dish('才不是为了你翻的锅', '手腕一抖，敌人翻了个面，落在别人的位置上。', {
      aim: 'nearest',
      power: 265,
      toss: true,
      buffs: [buff('scald', 2, 60)],
    }),
    habits: [
      trait('嫩豆腐的心', '外面是花椒，里面一碰就碎，所以不许碰。', '16:1000#11:800'),
      reflex('辣劲后至', '当时没事，三秒后满头大汗。', 'afterHit', { aim: 'nearest', buffs: [buff('scald')] }, 35),
      reflex('掀桌', '“谁说我可爱！”', 'whenHit', { aim: 'front', power: 50 }, 30),
    ],
  },
  {
    protoId: 20200,
    blow: '漏勺一捞',
    dish: dish('九宫格全开', '毛肚七上八下，敌人只有下，没有上。', {
      aim: 'all',
      power: 135,
      buffs: [buff('scald', 2, 45)],
    }),
    habits: [
      trait('牛油老底', '这锅底，比在座各位的岁数都大。', '16:1500#30:1500'),
      reflex('加汤加汤', '只要汤不干，就没人能走。', 'roundEnd', { aim: 'friends', count: 2, heal: 45 }),
      reflex('来都来了', '第一次来？那更要加辣。', 'start', { aim: 'friends', count: 3, buffs: [buff('spicy')] }),
    ],
  },
  {
    protoId: 20300,
    blow: '飞签',
    dish: dish('十串起烤', '弓弦一响，十根签子排着队出门。', { aim: 'random', count: 4, power: 95 }),
    habits: [
      trait('炭火眼神', '火候看得准，破绽也看得准。', '5:1200#10:600'),
      reflex('多撒一把孜然', '香得敌人忘了躲。', 'afterHit', { aim: 'nearest', buffs: [buff('peeled')] }, 30),
      reflex('收摊前大甩卖', '最后一个倒下的，再送一串。', 'onKill', { aim: 'random', power: 110 }),
    ],
  },
  {
    protoId: 20400,
    blow: '片皮刀法',
    dish: dish('一百零八片', '他慢慢转身，让你看清每一寸皮，然后你就后悔了。', {
      aim: 'front',
      power: 135,
      own: [buff('lid'), buff('fragrant', 1)],
    }),
    habits: [
      trait('祖传脆皮', '挂炉四十分钟，傲气一辈子。', '17:1500#18:1500'),
      reflex('薄饼警觉', '闻到甜面酱的味道，立刻全身戒备。', 'whenHit', { aim: 'self', own: [buff('crust')] }, 40),
      reflex('果木余香', '人倒了，架子不能倒。', 'start', { aim: 'self', own: [buff('reheat', 5)] }),
    ],
  },
  {
    protoId: 20500,
    blow: '弹一粒',
    dish: dish('嘭！', '没有预告，没有剧情，只有一声巨响。', {
      aim: 'all',
      power: 75,
      buffs: [buff('brainFreeze', 1, 22)],
    }),
    habits: [
      trait('玉米粒的弹性', '打到哪儿，弹到哪儿。', '11:1200#4:10'),
      reflex('焦糖拉丝', '沾手，沾脚，沾前排观众的头发。', 'afterHit', { aim: 'random', buffs: [buff('sticky')] }, 45),
      reflex('没爆的那几粒', '你以为结束了？', 'onDeath', { aim: 'all', power: 90 }),
    ],
  },
]
