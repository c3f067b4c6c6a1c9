/*
 * Five kits as plain data, each pairing a protoId with a blow, one dish and three habits through
 * the helpers from `move`. The dish of 30200 serves the whole team; the others strike, from one
 * enemy at power 310 to a whole row at 140. Reflexes cover the start, hits given and taken, kills
 * and the end of a round.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * Power and heal are percentages of attack, so 310 is told as 310%. When a deed has both power and
 * `buffs`, as the dish of 30300 does, the sentence names the targets with the damage and only
 * points back to them for the states. 30100 and 30200 are heroes on activity banners as well, so
 * these numbers must stay in step.
 */
export const wood: Kit[] = [
  {
    protoId: 30100,
    blow: '竹节一点',
    dish: dish('一夜长三寸', '话音未落，他已经从对方脚底下顶了出来。', {
      aim: 'nearest',
      power: 250,
      own: [buff('appetite')],
    }),
    habits: [
      trait('雨后精神', '喝口水就能高一截。', '17:1000#16:600'),
      reflex('又长个了', '每过一会儿就得换一条裤子。', 'roundEnd', { aim: 'self', own: [buff('appetite', 1)] }, 50),
      reflex('破土', '压得越狠，冒得越快。', 'whenHit', { aim: 'nearest', power: 55 }, 30),
    ],
  },
  {
    protoId: 30200,
    blow: '软软一糊',
    dish: dish('抱一个嘛', '一把搂住所有人，伤口、裂缝和坏心情全都粘好了。', {
      aim: 'friends',
      heal: 95,
      buffs: [buff('lid', 1)],
    }),
    habits: [
      trait('艾草护体', '奶奶说，挂门上能辟邪，吃下去更能。', '6:1000#14:1000'),
      reflex('黏住不放', '你打她一下，手就拿不回去了。', 'whenHit', { aim: 'nearest', buffs: [buff('sticky')] }, 45),
      reflex('多包一个', '馅总会多出来一点，正好给你。', 'roundEnd', { aim: 'hurtFriend', heal: 55 }),
    ],
  },
  {
    protoId: 30300,
    blow: '孢子一弹',
    dish: dish('跳舞的小人', '红伞伞，白杆杆，敌人围成一圈开始打拍子。', {
      aim: 'random',
      count: 3,
      power: 85,
      buffs: [buff('drowsy', 1, 50), buff('belly', 2, 50)],
    }),
    habits: [
      trait('见手青', '一碰就变色，胆小的先走。', '13:1500'),
      reflex('没炒熟', '“应该……熟了吧？”', 'afterHit', { aim: 'nearest', buffs: [buff('belly')] }, 40),
      reflex('菌丝相连', '地下全是她的朋友圈。', 'start', { aim: 'friends', count: 2, buffs: [buff('aftertaste', 3)] }),
    ],
  },
  {
    protoId: 30400,
    blow: '一骑红尘',
    dish: dish('八百里加急', '马还没停，箭已签收，好评请打五星。', { aim: 'weakest', power: 310, own: [buff('hot')] }),
    habits: [
      trait('色香味限时', '晚一天都不是他。', '19:1500#5:800'),
      reflex('先到先得', '开席之前，他已经跑完一圈。', 'start', {
        aim: 'self',
        own: [buff('hot', 3), buff('spicy', 3)],
      }),
      reflex('顺路再送一单', '反正都出门了。', 'onKill', { aim: 'weakest', power: 160 }),
    ],
  },
  {
    protoId: 30500,
    blow: '咚咚咚',
    dish: dish('从天而瓜', '影子越来越大，越来越圆，然后夏天结束了。', {
      aim: 'front',
      power: 140,
      buffs: [buff('stuffed', 1, 30)],
    }),
    habits: [
      trait('皮厚三指', '光是敲开就得喊两个人。', '17:2000'),
      reflex('井水沁心', '抱着睡一晚，什么火都消了。', 'roundEnd', { aim: 'self', heal: 60 }),
      reflex('吐你一脸籽', '礼貌问题，请谅解。', 'whenHit', { aim: 'random', power: 45 }, 40),
    ],
  },
]
