/*
 * Five kits as plain data, built by the helpers from `move` when the module loads, each with a
 * blow, one dish and three habits. The dish of 10100 heals the most wounded friends, while the
 * other four deal damage and add states, either to the targets or to the one who acts. The array
 * is shared by whoever imports it.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * `count` changes the meaning of some aims. 'friends' with a count of 3 is told as three random
 * teammates and without one as the whole team; 'hurtFriend' without a count means the single most
 * wounded, and 'random' without one means one enemy. For 'all', 'front' and 'back' the text takes
 * no notice of a count. 10200 is also the hero of the storage banner and the melon fair.
 */
export const water: Kit[] = [
  {
    protoId: 10100,
    blow: '一勺泼醒',
    dish: dish('最后一碗酸梅汤', '“真的是最后一碗了。”她每次都这么说，每次都还有。', {
      aim: 'hurtFriend',
      count: 3,
      heal: 170,
      buffs: [buff('aftertaste')],
    }),
    habits: [
      trait('先冰后饮', '桶里常年镇着冰，人也跟着不慌不忙。', '17:1000#6:800'),
      reflex('解暑急救', '看见谁冒烟就往谁头上扣一碗。', 'roundEnd', { aim: 'hurtFriend', heal: 60 }),
      reflex('乌梅提神', '酸得一激灵，什么困都没了。', 'start', { aim: 'friends', count: 3, buffs: [buff('hot')] }),
    ],
  },
  {
    protoId: 10200,
    blow: '醋意扇面',
    dish: dish('一池子醋', '“你刚才，看的是哪条鱼？”全场安静，然后全场发酸。', {
      aim: 'all',
      power: 115,
      buffs: [buff('mushy', 2, 40)],
    }),
    habits: [
      trait('活鱼现做', '上一秒还在游，这一秒已经在生气。', '16:1200#10:500'),
      reflex(
        '酸到掉牙',
        '被她盯上的人，看什么都没滋味。',
        'afterHit',
        { aim: 'random', buffs: [buff('noAppetite')] },
        30,
      ),
      reflex('记仇小本本', '打她一下，她记一行。', 'whenHit', { aim: 'self', own: [buff('appetite')] }, 40),
    ],
  },
  {
    protoId: 10300,
    blow: '横着一钳',
    dish: dish('此路横行', '两只大钳往路中间一摆，谁也别想直着走过去。', {
      aim: 'front',
      power: 120,
      own: [buff('fragrant'), buff('crust')],
    }),
    habits: [
      trait('硬壳无情', '想吃？先找到剪刀、锤子和一个下午。', '18:1800#9:500'),
      reflex('捆蟹绳松了', '越急越解不开，越解不开越夹人。', 'whenHit', { aim: 'nearest', power: 60 }, 35),
      reflex('膏满黄肥', '秋风一起，底气就足。', 'start', { aim: 'self', own: [buff('lid', 3)] }),
    ],
  },
  {
    protoId: 10400,
    blow: '茶匙轻点',
    dish: dish('第三泡，正好', '水温八十度，手腕一转，满场都是想睡个午觉的人。', {
      aim: 'random',
      count: 3,
      power: 130,
      buffs: [buff('drowsy', 1, 55)],
    }),
    habits: [
      trait('一旗一枪', '只采清明前那一点点嫩。', '19:800#13:1200'),
      reflex('茶烟袅袅', '没看清她出手，只闻到一阵香。', 'start', { aim: 'all', buffs: [buff('sticky', 2, 50)] }),
      reflex('凉了换新的', '倒掉，重来，人生也可以续杯。', 'roundEnd', { aim: 'self', heal: 70 }, 60),
    ],
  },
  {
    protoId: 10500,
    blow: '飞来一笔',
    dish: dish('即兴长诗', '“啊！大海！”诗只有一句，墨汁倒有三大盆。', {
      aim: 'back',
      power: 165,
      buffs: [buff('noAppetite', 2, 50)],
    }),
    habits: [
      trait('触手多，笔也多', '八支笔同时写，总有一支写对。', '5:1000#4:12'),
      reflex('喷墨遁走', '编辑来了，先跑。', 'whenHit', { aim: 'self', own: [buff('hot')] }, 40),
      reflex('押韵一击', '上一句打中了，下一句必须押上。', 'afterHit', { aim: 'random', power: 55 }, 35),
    ],
  },
]
