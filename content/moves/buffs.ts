import type { EffectShape, Icon, Tint } from '../looks'

/** What a buff does each round or as long as it lasts. `value` is in percent, of what the kind says. */
export type BuffKind =
  /** Damage at the end of the round, of the caster's attack. */
  | 'hurt'
  /** Healing at the end of the round, of the caster's attack. */
  | 'heal'
  /** Attributes, as an attribute string, while it lasts. */
  | 'attr'
  /** The fighter loses its turn. */
  | 'stop'
  /** Only plain blows. */
  | 'mute'
  /** Takes damage first, of the caster's attack. */
  | 'shield'
  /** The other side's single blows go here. */
  | 'taunt'
  /** Gives back damage, of what was taken. */
  | 'thorns'
  /** Rises once after falling, with this much health. */
  | 'rise'

export interface BuffPlan {
  id: number
  name: string
  desc: string
  good: boolean
  kind: BuffKind
  value?: number
  attr?: string
  icon: Icon
  look: [EffectShape, Tint]
}

const bad = (
  id: number,
  name: string,
  kind: BuffKind,
  value: number | string,
  icon: Icon,
  look: [EffectShape, Tint],
  desc: string,
): BuffPlan => ({
  id,
  name,
  desc,
  good: false,
  kind,
  ...(typeof value === 'string' ? { attr: value } : { value }),
  icon,
  look,
})
const good = (...plan: Parameters<typeof bad>): BuffPlan => ({ ...bad(...plan), good: true })

export const buffs = {
  scald: bad(1001, '烫嘴', 'hurt', 40, 'fire-bowl_red', ['drip', 'red'], '说了吹一吹再吃。每回合结束受到伤害。'),
  belly: bad(
    1002,
    '闹肚子',
    'hurt',
    35,
    'poison-bottle_green',
    ['drip', 'green'],
    '总觉得哪里不对。每回合结束受到伤害。',
  ),
  brainFreeze: bad(1003, '冰到脑仁', 'stop', 0, 'ice-cube_cyan', ['shell', 'cyan'], '吃太急了。无法行动。'),
  stuffed: bad(1004, '吃撑', 'stop', 0, 'knife-fork_orange', ['swirl', 'gold'], '动不了，真的动不了。无法行动。'),
  drowsy: bad(1005, '饭后犯困', 'stop', 0, 'night-sleep_purple', ['swirl', 'purple'], '就眯五分钟。无法行动。'),
  gagged: bad(1006, '塞住嘴', 'mute', 0, 'dumpling_cream', ['swirl', 'cream'], '唔唔唔唔！只能普通攻击。'),
  noAppetite: bad(1007, '没胃口', 'attr', '16:-2000', 'broken-pottery_grey', ['drip', 'grey'], '攻击降低。'),
  mushy: bad(1008, '煮烂了', 'attr', '18:-3000', 'bubbling-bowl_brown', ['drip', 'brown'], '筷子一夹就散。防御降低。'),
  sticky: bad(
    1009,
    '黏牙',
    'attr',
    '19:-2500',
    'dripping-honey_gold',
    ['drip', 'gold'],
    '张不开嘴，也迈不开腿。速度降低。',
  ),
  peeled: bad(
    1010,
    '脱了皮',
    'attr',
    '9:-1500',
    'orange-slice_orange',
    ['drip', 'orange'],
    '里面嫩得很。受到的伤害提高。',
  ),
  dried: bad(
    1011,
    '脱水',
    'attr',
    '17:-1500',
    'salt-shaker_grey',
    ['drip', 'brown'],
    '盐放多了，整个人小了一圈。生命上限降低。',
  ),
  appetite: good(1101, '开胃', 'attr', '16:2000', 'fork-knife-spoon_red', ['aura', 'red'], '还能再来三碗。攻击提高。'),
  crust: good(1102, '脆皮', 'attr', '18:3000', 'bread_brown', ['shell', 'brown'], '咔嚓一声，别人的牙。防御提高。'),
  hot: good(1103, '趁热', 'attr', '19:2500', 'steam_orange', ['aura', 'orange'], '凉了就不好吃了，快！速度提高。'),
  spicy: good(1104, '加辣', 'attr', '5:2500', 'chili-pepper_red', ['aura', 'red'], '微辣是别人的微辣。暴击率提高。'),
  aftertaste: good(
    1105,
    '回甘',
    'heal',
    40,
    'teapot-leaves_green',
    ['aura', 'green'],
    '越品越有味道。每回合结束恢复生命。',
  ),
  lid: good(1106, '保温盖', 'shield', 120, 'covered-jar_gold', ['shell', 'gold'], '盖上，别跑了热气。吸收伤害。'),
  fragrant: good(
    1107,
    '香飘十里',
    'taunt',
    0,
    'steam-blast_gold',
    ['aura', 'gold'],
    '敌人的眼睛都直了。吸引敌人的攻击。',
  ),
  prickly: good(1108, '带刺', 'thorns', 30, 'fishbone_blue', ['shell', 'blue'], '小心鱼刺。反弹受到的部分伤害。'),
  reheat: good(
    1109,
    '回锅',
    'rise',
    35,
    'cooking-pot_orange',
    ['aura', 'gold'],
    '热一热又是一道好菜。倒下后复活一次。',
  ),
  refill: good(
    1110,
    '再来一碗',
    'attr',
    '17:2000',
    'bowl-of-rice_cream',
    ['aura', 'green'],
    '饭量就是底气。生命上限提高。',
  ),
} satisfies Record<string, BuffPlan>

export type BuffName = keyof typeof buffs
