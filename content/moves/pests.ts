/*
 * Six kits as plain data, under the protoIds 90100 to 90600. A kit joins the name of a blow, one
 * dish and three habits; a habit is either a trait, which raises attributes, or a reflex, which
 * answers to a moment of the fight. The helpers from `move` build the entries once, when the
 * module loads, and nothing here changes them afterwards.
 */
import { buff, dish, type Kit, reflex, trait } from './move'

/**
 * A trait's string holds type:value pairs: tellAttrs words '18:800' as 8% and '17:3000' as 30%. In
 * a deed `buffs` go to those aimed at and `own` to the one who acts, so reflexes aimed at 'self'
 * carry their states in `own`. The number 90400 is also drawn on the plate of img/kit/empty.
 */
export const pests: Kit[] = [
  {
    protoId: 90100,
    blow: '糊你一脸',
    dish: dish('就离开了一分钟', '黑烟滚滚，警报大作。', { aim: 'nearest', power: 190, buffs: [buff('scald', 2, 40)] }),
    habits: [
      trait('刷不掉', '钢丝球见了都叹气。', '18:800'),
      trait('锅底厚', '其实是糊了三层。', '17:500'),
      reflex('余温', '关了火还烫手。', 'whenHit', { aim: 'nearest', buffs: [buff('scald', 1)] }, 25),
    ],
  },
  {
    protoId: 90200,
    blow: '绒绒一蹭',
    dish: dish('越长越多', '昨天还只有一小块。', { aim: 'random', count: 2, power: 90, buffs: [buff('belly')] }),
    habits: [
      trait('毛茸茸', '请不要摸。', '11:800'),
      trait('阴凉处', '角落是它的主场。', '14:500'),
      reflex('孢子散开', '切掉那一块就能吃？不能。', 'onDeath', { aim: 'all', buffs: [buff('belly', 2, 40)] }),
    ],
  },
  {
    protoId: 90300,
    blow: '铁皮一撞',
    dish: dish('鼓包警告', '它胀起来了，大家离远一点。', { aim: 'front', power: 90, own: [buff('fragrant')] }),
    habits: [
      trait('马口铁', '掉地上只响，不坏。', '18:1500'),
      trait('保质期是建议', '它对自己很有信心。', '17:800'),
      reflex('拉环断了', '谁也别想打开它。', 'start', { aim: 'self', own: [buff('crust', 3)] }),
    ],
  },
  {
    protoId: 90400,
    blow: '硬饭粒',
    dish: dish('求求炒了我', '带着哭腔的一阵乱射。', { aim: 'random', count: 3, power: 75 }),
    habits: [
      trait('隔夜更香', '这话是它自己说的。', '5:600'),
      trait('粒粒分明', '凉透了，所以很散。', '11:500'),
      reflex('加个蛋吧', '倒下前的最后心愿。', 'onDeath', { aim: 'strongestFriend', buffs: [buff('appetite')] }),
    ],
  },
  {
    protoId: 90500,
    blow: '油手印',
    dish: dish('一屋子烟', '咳咳，谁，咳，谁没开，咳咳。', {
      aim: 'all',
      power: 65,
      buffs: [buff('noAppetite', 2, 30)],
    }),
    habits: [
      trait('黏糊糊', '擦一遍，还有一遍。', '16:500'),
      trait('飘', '看得见，抓不着。', '11:1000'),
      reflex('熏眼睛', '眼泪止不住，不是因为感动。', 'afterHit', { aim: 'random', buffs: [buff('sticky', 1)] }, 25),
    ],
  },
  {
    protoId: 90600,
    blow: '啊呜',
    dish: dish('饭后甜点呢', '它张开嘴，半条街暗了下来。', { aim: 'all', power: 130, own: [buff('appetite')] }, 3, 3),
    habits: [
      trait('无底洞', '喂了七天，刚垫个底。', '17:3000'),
      reflex('舔盘子', '吃得很干净，这点值得表扬。', 'onKill', { aim: 'self', heal: 200 }),
      reflex('肚子叫了', '地震了？不，是它。', 'roundEnd', { aim: 'self', own: [buff('appetite', 9)] }, 50),
    ],
  },
]
