/*
 * Five kits as plain data, each with a blow, one dish and three habits made by the helpers from
 * `move` at load time. Four of the dishes strike enemies; that of 40400 heals friends instead and
 * has no power at all. What a deed leaves out matters too, since its sentence is put together from
 * the fields that are set.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * Several traits raise two attributes, joined by '#': '16:1000#4:12' is told as 10% of one and a
 * flat 12 of the other, because types below 5 are plain amounts. A deed may strike, move its
 * targets and strengthen the one who acts in one go, as the dish of 40070 does; the text tells
 * these in that order. 40070 is also the hero of the recharge banner.
 */
export const soil: Kit[] = [
  {
    protoId: 40070,
    blow: '馒头拳',
    dish: dish('开笼！', '白汽一涌，谁站哪儿都看不清，等散了，位置全换了。', {
      aim: 'nearest',
      power: 150,
      toss: true,
      own: [buff('fragrant'), buff('lid')],
    }),
    habits: [
      trait('老面发酵', '放着不管，会自己变大。', '17:1500#14:800'),
      reflex('弹回来了', '按下去一个坑，过会儿又圆了。', 'roundEnd', { aim: 'self', heal: 65 }),
      reflex(
        '吃了没',
        '再凶的人，手里被塞个热馒头也会愣一下。',
        'whenHit',
        { aim: 'nearest', buffs: [buff('noAppetite')] },
        35,
      ),
    ],
  },
  {
    protoId: 40200,
    blow: '二细',
    dish: dish('大宽！', '面在空中甩出三丈，啪，前排一人一道印子。', {
      aim: 'front',
      power: 175,
      buffs: [buff('mushy', 2, 40)],
    }),
    habits: [
      trait('揉足三百下', '筋道，是打出来的。', '16:1000#4:12'),
      reflex('加面不加价', '没吃饱？再来一抽。', 'afterHit', { aim: 'nearest', power: 60 }, 40),
      reflex('一清二白', '汤清心也清，不急不躁。', 'start', { aim: 'self', own: [buff('appetite', 3)] }),
    ],
  },
  {
    protoId: 40300,
    blow: '薄如纸',
    dish: dish('根根一样细', '刀光过后，敌人被整整齐齐码成一排。', {
      aim: 'back',
      power: 150,
      buffs: [buff('peeled', 2, 50)],
    }),
    habits: [
      trait('量角器眼神', '差一毫米都看得见。', '5:1500'),
      reflex('那根粗了', '不行，忍不了，重切。', 'afterHit', { aim: 'random', power: 70 }, 35),
      reflex('泡水去淀粉', '冷静，脆，不粘锅。', 'start', { aim: 'self', own: [buff('spicy', 3)] }),
    ],
  },
  {
    protoId: 40400,
    blow: '擀面杖教育',
    dish: dish('吃了饺子再走', '一人一盘，蘸醋，谁也别客气。伤心事趁热咽下去。', {
      aim: 'friends',
      heal: 130,
      buffs: [buff('refill', 4)],
    }),
    habits: [
      trait('元宝褶', '一边捏一边许愿，都是替别人许的。', '12:1500#17:800'),
      reflex('包了枚硬币', '咬到的人，今天运气归你。', 'start', {
        aim: 'strongestFriend',
        buffs: [buff('spicy', 3), buff('hot', 3)],
      }),
      reflex('原汤化原食', '喝口饺子汤，日子接着过。', 'roundEnd', { aim: 'hurtFriend', count: 2, heal: 55 }),
    ],
  },
  {
    protoId: 40500,
    blow: '酸菜叶子',
    dish: dish('谁掀的坛子', '四十年的脾气，一口气全放了出来。', {
      aim: 'all',
      power: 105,
      buffs: [buff('dried', 2, 50)],
    }),
    habits: [
      trait('越陈越凶', '她比你爷爷的爷爷还能聊。', '16:1000#18:1000'),
      reflex('盐水封口', '小孩子少说话，多吃菜。', 'afterHit', { aim: 'strongest', buffs: [buff('gagged', 1)] }, 40),
      reflex('压坛石', '坐得住，才腌得透。', 'whenHit', { aim: 'self', own: [buff('crust')] }, 35),
    ],
  },
]
