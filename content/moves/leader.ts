/*
 * Turns tables of bare lines into the moves a leader can have. A line holds only words, icon and
 * deed; its place in the table gives the id, and its kind or layer gives the timing. The nested
 * results keep the shape of their tables for picking by position, while one flat list and a map
 * built from it serve the lookup by id. Because ids come from positions, inserting or swapping
 * lines makes existing ids name other moves, so new lines belong at the end of their group.
 */
import type { Icon } from '../looks'
import { buff, type Deed, type Move } from './move'

/** What a leader does in fights: by itself, and with its hallow, its halo and its vehicle. */
export interface LeaderMove extends Move {
  /** Names it on every level: leaders' moves have one. */
  id: number
  icon: Icon
}

/**
 * A move before it has an id and a rhythm. The fields are taken apart by position further down,
 * and the first three are all strings, so name and flavour can change places without a type error.
 */
type Line = [name: string, flavour: string, icon: Icon, deed: Deed]

/** What a leader does whoever it is. */
export const ownMove: LeaderMove = {
  id: 70000000,
  icon: 'cook_gold',
  name: '开饭啦！',
  flavour: '敲一下锅盖，跑得最快的先挨烫。',
  cd: 3,
  from: 2,
  deed: { aim: 'all', power: 100 },
}

/** When the moves of each layer come. Those of the second are habits: once, when a fight begins. */
const rhythms = [{ from: 1, cd: 3 }, { from: 1 }, { from: 3, cd: 4 }]

/** Each hallow's layers, with the skills to choose from. */
const hallows: Line[][][] = [
  [
    [
      ['先烫为敬', '客气话不多说，先来一勺。', 'bubbling-bowl_red', { aim: 'all', power: 55 }],
      ['锅底见真章', '捞到底下的，都是硬菜。', 'cauldron_orange', { aim: 'strongest', power: 190 }],
      [
        '溅你一身',
        '白衬衫？那可太不巧了。',
        'splash_red',
        { aim: 'random', count: 3, power: 70, buffs: [buff('scald')] },
      ],
    ],
    [
      ['锅气', '三步之内，人人精神。', 'steam_orange', { aim: 'friends', buffs: [buff('appetite', 3)] }],
      ['一点就着', '辣椒面撒得刚刚好。', 'chili-pepper_red', { aim: 'friends', buffs: [buff('spicy', 3)] }],
      ['别等凉了', '锅催人，人催腿。', 'campfire_orange', { aim: 'friends', buffs: [buff('hot', 3)] }],
    ],
    [
      [
        '满汉全锅',
        '一百零八道，一口气端上来。',
        'boiling-bubbles_red',
        { aim: 'all', power: 100, buffs: [buff('scald', 2, 50)] },
      ],
      ['捞底', '最后一颗丸子，别想跑。', 'ladle_gold', { aim: 'weakest', power: 280 }],
    ],
  ],
  [
    [
      ['铲平', '不管是雪是饭，推过去就对了。', 'trowel_grey', { aim: 'front', power: 90, buffs: [buff('mushy')] }],
      ['挡一挡', '铲子背面，比盾好使。', 'shield_brown', { aim: 'friends', buffs: [buff('lid', 1)] }],
      [
        '讲道理',
        '铲子讲道理，一般只讲一遍。',
        'flat-hammer_brown',
        { aim: 'random', power: 60, buffs: [buff('stuffed', 1, 80)] },
      ],
    ],
    [
      ['铸铁心肠', '养过的锅铲，越用越硬。', 'anvil_grey', { aim: 'friends', buffs: [buff('crust', 3)] }],
      ['铲刃朝外', '小心手，不是我们的手。', 'fishbone_blue', { aim: 'friends', buffs: [buff('prickly', 3)] }],
      ['多盛一勺', '铲子大，一勺顶两碗。', 'bowl-of-rice_cream', { aim: 'friends', buffs: [buff('refill', 9)] }],
    ],
    [
      ['翻面', '这一面好了，该你们了。', 'flame_orange', { aim: 'all', power: 70, buffs: [buff('noAppetite')] }],
      ['双面金黄', '里外都脆，谁也啃不动。', 'bread_gold', { aim: 'friends', buffs: [buff('lid'), buff('crust')] }],
    ],
  ],
  [
    [
      ['第一杯给你', '谁伤得重，谁先喝。', 'teapot_gold', { aim: 'hurtFriend', count: 2, heal: 130 }],
      ['人人有份', '壶不大，可从来没倒空过。', 'coffee-mug_cream', { aim: 'friends', heal: 55 }],
      [
        '慢慢回味',
        '好茶不在第一口。',
        'teapot-leaves_green',
        { aim: 'hurtFriend', count: 3, buffs: [buff('aftertaste', 3)] },
      ],
    ],
    [
      ['暖着呢', '出发前灌满，路上不慌。', 'hot-meal_green', { aim: 'friends', buffs: [buff('aftertaste', 2)] }],
      ['先垫一口', '空着肚子怎么打架。', 'bowl-of-rice_green', { aim: 'friends', buffs: [buff('refill', 9)] }],
      ['留了一杯', '倒下的人，也有他那杯。', 'holy-grail_gold', { aim: 'strongestFriend', buffs: [buff('reheat', 9)] }],
    ],
    [
      ['流水席', '来一个，添一副碗筷。', 'round-table_gold', { aim: 'friends', heal: 95 }],
      ['再满上', '不许说够了。', 'pouring-pot_gold', { aim: 'hurtFriend', count: 3, heal: 110, buffs: [buff('lid')] }],
    ],
  ],
  [
    [
      [
        '撒一把瞌睡',
        '像盐，又不是盐。',
        'night-sleep_purple',
        { aim: 'random', count: 2, buffs: [buff('drowsy', 1, 50)] },
      ],
      [
        '齁住了',
        '说不出话来，只想喝水。',
        'salt-shaker_grey',
        { aim: 'strongest', power: 60, buffs: [buff('gagged', 2)] },
      ],
      ['腌入味', '时间是最慢的火。', 'covered-jar_brown', { aim: 'back', power: 60, buffs: [buff('sticky')] }],
    ],
    [
      ['杀水', '撒盐，静置，倒掉多余的脾气。', 'droplets_cyan', { aim: 'all', buffs: [buff('dried', 3, 60)] }],
      ['去皮', '盐粒一搓，外强中干。', 'orange-slice_orange', { aim: 'all', buffs: [buff('peeled', 3, 60)] }],
      ['拖住腿', '越走越咸，越咸越慢。', 'dripping-honey_gold', { aim: 'all', buffs: [buff('sticky', 3, 60)] }],
    ],
    [
      [
        '什么都不对',
        '少了它，全场都愣住了。',
        'sparkles_purple',
        { aim: 'all', power: 50, buffs: [buff('drowsy', 1, 35)] },
      ],
      [
        '咸鱼翻不了身',
        '翻过来还是咸的。',
        'fishbone_cyan',
        { aim: 'strongest', power: 90, buffs: [buff('brainFreeze', 1, 90)] },
      ],
    ],
  ],
]

/**
 * Indexed by hallow, then layer, then choice, all from 0, just as the table above is written.
 */
export const hallowMoves: LeaderMove[][][] = hallows.map((layers, hallow) =>
  layers.map((lines, layer) =>
    lines.map(([name, flavour, icon, deed], index) => {
      // Hallow and layer count from 1 in the id, the choice from 0: the third choice in the second
      // layer of the first hallow gets 72000000 + 10000 + 2000 + 200 = 72012200. A layer has room
      // for ten choices; an eleventh would add 1000 and take the id of the next layer's first.
      const id = 72000000 + (hallow + 1) * 10000 + (layer + 1) * 1000 + index * 100
      // The rhythm goes by layer alone, whichever hallow it is. The second layer gets no cd at
      // all, which sets it apart from the active moves. A fourth layer would need a rhythm of its
      // own, as spreading a missing one adds nothing and raises no error.
      return { id, name, flavour, icon, deed, ...rhythms[layer] }
    }),
  ),
)

/** What a halo does when a fight begins; the last one that is awake does it. */
const halos: [Line, Line][] = [
  [
    ['围炉', '坐近一点，手就热了。', 'campfire_red', { aim: 'friends', buffs: [buff('appetite')] }],
    [
      '火候到了',
      '不早不晚，就是现在。',
      'fire-bowl_gold',
      { aim: 'friends', buffs: [buff('appetite', 9), buff('spicy', 3)] },
    ],
  ],
  [
    ['白茫茫', '看不清，就打不着。', 'fog_cyan', { aim: 'friends', buffs: [buff('refill')] }],
    ['笼屉叠三层', '一层更比一层厚。', 'steam_blue', { aim: 'friends', buffs: [buff('refill', 9), buff('crust', 3)] }],
  ],
  [
    ['撒一把', '起锅前的那一下。', 'leek_gold', { aim: 'friends', buffs: [buff('crust')] }],
    [
      '画龙点睛',
      '葱花一落，整桌都醒了。',
      'herbs-bundle_green',
      { aim: 'friends', buffs: [buff('crust', 9), buff('hot', 3)] },
    ],
  ],
]

/**
 * Each pair keeps its order, the later form last, since the last one awake is the one that acts.
 */
export const haloMoves: LeaderMove[][] = halos.map((lines, halo) =>
  lines.map(([name, flavour, icon, deed], index) => {
    // These ids start at 1, not 0: the second form of the second halo is 71000001 + 1000 + 100 =
    // 71001101.
    const id = 71000001 + halo * 1000 + index * 100
    // Like a hallow's second layer, it has a first round but no cd.
    return { id, name, flavour, icon, deed, from: 1 }
  }),
)

/** What a vehicle's skill does at first, and from its fifth enhancement on. */
const vehicles: [Line, Line][] = [
  [
    ['借过借过', '手一松，车自己下坡了。', 'wheelbarrow_brown', { aim: 'front', fixed: true }],
    ['满载借过', '装得越多，刹得越慢。', 'wheelbarrow_gold', { aim: 'front', fixed: true, buffs: [buff('mushy')] }],
  ],
  [
    ['叮铃铃', '铃响三声，第四声就撞上了。', 'ringing-bell_gold', { aim: 'random', count: 3, fixed: true }],
    [
      '一路叮铃',
      '整条街都让开，除了他们。',
      'ringing-bell_green',
      { aim: 'random', count: 4, fixed: true, buffs: [buff('sticky')] },
    ],
  ],
  [
    ['进站了！', '别站在黄线里面。', 'steam-locomotive_red', { aim: 'all', fixed: true }],
    ['特快餐车', '不停站，只加热。', 'steam-locomotive_gold', { aim: 'all', fixed: true, buffs: [buff('scald')] }],
  ],
]

/**
 * Deeds here are "fixed" and have no power, so moveAt finds no damage to raise. On level 2 it only
 * makes the states of the second forms last 3 rounds instead of 2; the damage has to come from
 * whoever acts.
 */
export const vehicleMoves: LeaderMove[][] = vehicles.map((lines, line) =>
  lines.map(([name, flavour, icon, deed], index) => {
    // The second form of the third vehicle gets 73000000 + 2000 + 100 = 73002100.
    const id = 73000000 + line * 1000 + index * 100
    return { id, name, flavour, icon, deed, from: 3, cd: 3 }
  }),
)

/**
 * Compares ids and not objects, so that a copy raised by moveAt, which keeps the id, still counts
 * as a halo's move.
 */
export const isHaloMove = ({ id }: LeaderMove): boolean => haloMoves.flat().some(move => move.id === id)

/**
 * Hallow moves are nested one level deeper than the others, hence flat(2). A new table has to be
 * added here too, or leaderMove won't find its moves.
 */
export const leaderMoves = [ownMove, ...hallowMoves.flat(2), ...haloMoves.flat(), ...vehicleMoves.flat()]
/**
 * The kinds stay apart by their millions, 70 to 73. Should two moves ever share an id, the later
 * one would replace the earlier without a word.
 */
const byId = new Map(leaderMoves.map(move => [move.id, move]))

/**
 * Unlike kitOf, this answers an unknown id with undefined, and the caller has to deal with it.
 */
export const leaderMove = (id: number): LeaderMove | undefined => byId.get(id)
