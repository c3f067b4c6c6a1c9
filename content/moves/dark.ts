/*
 * Gives five fighters their moves as plain data: a named blow, an active dish and three habits
 * each. The habits run from a trait, whose attributes hold all the time, to two reflexes that act
 * at a moment of the fight. Nothing is computed here beyond filling in defaults. The numbers are
 * those of level 1, and moveAt raises them for higher levels.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * A deed with power or heal grows only in those: 60100's dish on level 3 has power 165 * 1.4 =
 * 231, while its buff stays at 60 percent for 2 rounds. Reflexes that only give states grow
 * otherwise. One with a chance of 40 rises to 48 on level 2, and the start reflex of 60100, which
 * never fails, keeps its buff for 4 rounds instead of 3.
 */
export const dark: Kit[] = [
  {
    protoId: 60100,
    blow: '真诚一击',
    dish: dish('方圆一里', '他只是热情地跑过来打了个招呼。', {
      aim: 'front',
      power: 165,
      buffs: [buff('noAppetite', 2, 60)],
    }),
    habits: [
      trait('外酥里嫩', '了解他的人都说好，可惜没几个人愿意了解。', '16:800#17:800'),
      reflex('闻着都躲', '拳头到了跟前，自己拐弯了。', 'start', { aim: 'self', own: [buff('prickly', 3)] }),
      reflex('吃过的都回来了', '“老板，再来一份。”', 'onKill', { aim: 'self', heal: 150 }),
    ],
  },
  {
    protoId: 60200,
    blow: '手抖也准',
    dish: dish('凌晨三点', '全世界都睡了，只有他和你的弱点还醒着。', {
      aim: 'strongest',
      power: 300,
      own: [buff('spicy')],
    }),
    habits: [
      trait('不加糖不加奶', '生活已经够苦了，索性苦到底。', '5:1500#30:2000'),
      reflex('睡不着', '谁也催不了他的眠。', 'roundEnd', { aim: 'self', own: [buff('hot', 1)] }, 70),
      reflex('续杯', '再来一枪，啊不，一杯。', 'afterHit', { aim: 'weakest', power: 75 }, 40),
    ],
  },
  {
    protoId: 60300,
    blow: '老夫一指',
    dish: dish('老夫当年', '讲到第三个当年，敌人已经老了。', { aim: 'all', power: 100, buffs: [buff('mushy', 2, 45)] }),
    habits: [
      trait('松花纹', '看着像古董，其实是上个月的。', '16:1200#14:800'),
      reflex('碱性发言', '一开口就呛人。', 'afterHit', { aim: 'random', buffs: [buff('belly')] }, 40),
      reflex('裹泥自保', '不行，要沉淀一下。', 'whenHit', { aim: 'self', own: [buff('lid', 1)] }, 35),
    ],
  },
  {
    protoId: 60400,
    blow: '慢慢一推',
    dish: dish('都消消火', '等你们吵完，他正好走到中间。', {
      aim: 'all',
      power: 55,
      buffs: [buff('noAppetite', 2, 70)],
      own: [buff('fragrant')],
    }),
    habits: [
      trait('龟壳纹的耐心', '三天之内，他一定会生气的。', '18:2500'),
      reflex('苦口良药', '苦？苦就对了。', 'roundEnd', { aim: 'hurtFriend', heal: 60 }),
      reflex('下火', '火气到他这儿就熄了。', 'whenHit', { aim: 'nearest', buffs: [buff('sticky')] }, 45),
    ],
  },
  {
    protoId: 60500,
    blow: '笑眯眯',
    dish: dish('小心烫哦', '她好心提醒过了，真的。', {
      aim: 'random',
      count: 3,
      power: 140,
      buffs: [buff('gagged', 2, 60), buff('scald')],
    }),
    habits: [
      trait('切开是黑的', '白白软软，滴水不漏。', '13:1500#16:800'),
      reflex('流心陷阱', '咬啊，你倒是咬啊。', 'whenHit', { aim: 'nearest', buffs: [buff('scald', 3)] }, 50),
      reflex('软糯糯地记着', '一笔一笔，都在芝麻里。', 'onDeath', {
        aim: 'strongest',
        power: 220,
        buffs: [buff('brainFreeze', 1)],
      }),
    ],
  },
]
