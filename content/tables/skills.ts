/*
 * Turns the fighters' move kits into skill rows, together with the effects and timing that show
 * them in battle. Effect ids are computed from shape and tint, so the effect table and the skills
 * that refer to it agree without a hand-written list. For each hero and monster, rowsOf expands
 * the kit into levels and adds display data to the plain blow and the dish. Spice suits add a
 * second set of families to the same Skill table. A last table maps each family to the rows of its
 * levels and must follow the same numbering.
 */
import type { SkillShow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { heroes, monsters } from '../cast'
import {
  type BattleSound,
  campTints,
  type EffectShape,
  effectShapes,
  effectUrl,
  type Icon,
  type Motion,
  motions,
  type Tint,
  tints,
} from '../looks'
import { kitOf } from '../moves'
import { buffs } from '../moves/buffs'
import { type Deed, type Kit, type Move, moveAt } from '../moves/move'
import { tellDeed, tellMove } from '../moves/tell'
import { defineTable, text } from '../table'

/** Families are named by their first level: the plain blow is 0, the dish 1, the habits 2 to 4. */
const skillFamily = (protoId: number, index: number) => protoId * 1000 + index * 100
/**
 * Level 1 has the same id as its family. For protoId 10400, the dish (index 1) at level 2 is 10400
 * * 1000 + 100 + 1 = 10400101.
 */
export const skillId = (protoId: number, index: number, level: number) => skillFamily(protoId, index) + level - 1
/** What a full set of spices wakes, one family for each job. */
export const suitFamily = (job: number) => 10000000 + job * 100

/**
 * The key order of effectShapes and tints fixes the effect ids. A key put in the middle shifts the
 * ids after it, so ids should be taken from effectId and not copied as numbers.
 */
const shapes = Object.keys(effectShapes) as EffectShape[]
const tintNames = Object.keys(tints) as Tint[]
/**
 * A shape at position 2 with a tint at position 3 gives 1203. There must be at most 100 tints, or
 * neighbouring shapes would share ids.
 */
export const effectId = (shape: EffectShape, tint: Tint) => 1000 + shapes.indexOf(shape) * 100 + tintNames.indexOf(tint)

/** Missiles leave the hand, and blows land, when the motion behind them is at its widest. */
const strikes: Partial<Record<EffectShape, number>> = {
  orb: motions.throw.strike,
  bolt: motions.throw.strike,
  slash: motions.attack.strike,
  smash: motions.smash.strike,
  splash: motions.cast.strike,
  burst: motions.cast.strike,
}

const fieldShapes = new Set<EffectShape>(['rain'])

// Makes one row for every pair of shape and tint, used or not, so any effectId result has a row.
// Shapes missing from strikes get a null delay.
defineTable(
  TplType.SkillEffect,
  shapes.flatMap(shape =>
    tintNames.map(tint => ({
      id: effectId(shape, tint),
      url: effectUrl(shape, tint),
      offX: shape === 'rain' ? 300 : shape === 'orb' || shape === 'bolt' ? 60 : 0,
      offY: shape === 'orb' || shape === 'bolt' ? 75 : shape === 'swirl' ? 145 : 0,
      delay: strikes[shape] ?? null,
      roleLayer: shape === 'cast' || shape === 'aura' ? 2 : null,
      sceneLayer: fieldShapes.has(shape) ? 12 : null,
    })),
  ),
)

/** The puffs that show where a tossed fighter lands: 20100 throws with both hands, 40070 with steam. */
defineTable(TplType.SkillEffect, [
  { id: 201004, url: effectUrl('puff', 'red'), sceneLayer: 11 },
  { id: 201005, url: effectUrl('hit', 'orange'), sceneLayer: 11 },
  { id: 400705, url: effectUrl('puff', 'cream'), sceneLayer: 11 },
])

/**
 * The blow settles at the motion's strike moment, and the action lasts 150 longer than the motion
 * itself.
 */
const struck = (motion: Motion) => ({
  motion,
  settleDelay: motions[motion].strike,
  actionTime: motions[motion].length + 150,
})

/**
 * Fighters with these jobs step up to the target; the others act from where they stand. Both the
 * blow and the dish read this set.
 */
const near = new Set([1, 4])

/**
 * Near jobs move in and slash. The rest throw a missile: a bolt for job 3, an orb for other jobs,
 * and a hit effect where it lands.
 */
function blowShow(job: number, tint: Tint): SkillShow {
  const sound: BattleSound = job === 4 ? 'bonk' : 'swing'
  if (near.has(job))
    return {
      ...struck('attack'),
      moveType: 1,
      moveOffX: -128,
      attackType: 0,
      beatenMotion: 1,
      settleEffect: effectId('slash', tint),
      castSound: sound,
      settleSound: 'chop',
    }
  return {
    ...struck('throw'),
    moveType: 0,
    attackType: 1,
    flyEffect: effectId(job === 3 ? 'bolt' : 'orb', tint),
    flyType: 0,
    flySpeed: 1900,
    beatenMotion: 1,
    settleEffect: effectId('hit', tint),
    castSound: 'whoosh',
    settleSound: 'chop',
  }
}

const friendly = new Set<Deed['aim']>(['self', 'hurtFriend', 'strongestFriend', 'friends'])

/**
 * Three cases are tried in order. A friendly aim returns early with a healing cast; an aim at all
 * stays in place and rains over the field; what remains is a single strike, up close for near jobs
 * and at range for others.
 */
export function dishShow(deed: Deed, job: number, bornStar: number, tint: Tint): SkillShow {
  const banner = { jnbb: bornStar >= 5 ? 1 : 2, startEffect: effectId('cast', tint), startSound: 'sizzle' }
  if (friendly.has(deed.aim))
    return {
      ...banner,
      ...struck('cast'),
      moveType: 0,
      attackType: 2,
      castSingleEffect: effectId('heal', 'green'),
      castSound: 'chime',
    }
  const wide = deed.aim === 'all'
  // A near job aiming at all does not move in, so close is false, yet the motion below still
  // depends on the job alone and stays a smash.
  const close = near.has(job) && !wide
  const motion: Motion = near.has(job) ? 'smash' : 'cast'
  return {
    ...banner,
    ...struck(motion),
    moveType: close ? 1 : 0,
    moveOffX: close ? -152 : null,
    attackType: close ? 0 : 2,
    castRangeEffect: wide ? effectId('rain', tint) : null,
    settleEffect: effectId(wide ? 'splash' : close ? 'smash' : 'burst', tint),
    beatenMotion: 1,
    shake: wide || close ? 1 : null,
    // The lights stay out until the blow has landed.
    dark: `2#${motions[motion].strike + (bornStar >= 5 ? 300 : 50)}`,
    castSound: wide ? 'splash' : 'whoosh',
    settleSound: close ? 'boom' : 'bonk',
  }
}

/**
 * Joins the deed's buffs first and its own second. A move with no deed or no buffs would give an
 * empty string, which the fallback turns into null.
 */
export const buffIds = (move: Move) =>
  [...(move.deed?.buffs ?? []), ...(move.deed?.own ?? [])].map(({ buff }) => buffs[buff].id).join('#') || null

/**
 * Habits start at index 2, so index - 2 picks the icon. A fourth habit would find none, and the
 * assertion would not catch it.
 */
const habitIcons: Icon[] = ['spoon_cream', 'cook_orange', 'boiling-bubbles_cyan']

function rowsOf(
  kit: Kit,
  { job, bornStar, camp, emblem }: { job: number; bornStar: number; camp: number; emblem: string },
) {
  const tint = campTints[camp]!
  const blow = {
    name: kit.blow,
    flavour: '平平无奇的一下，但很稳。',
    deed: { aim: 'nearest', power: 100 },
  } satisfies Move
  // The position in this array is the index used in skill ids: blow 0, dish 1, habits from 2.
  // Changing the order would renumber every family.
  const moves: Move[] = [blow, kit.dish, ...kit.habits]
  // The blow has a single level and no cp; other moves have three. The descUp text previews the
  // next level, so it is null at level 3. For a five-star fighter a move is worth 40 * 5 * 3 = 600
  // cp at that level. Only habits without an attr show their name as a flying word, and only the
  // blow and the dish get display data.
  return moves.flatMap((move, index) =>
    (index ? [1, 2, 3] : [1]).map(level => ({
      id: skillId(kit.protoId, index, level),
      protoId: skillFamily(kit.protoId, index),
      level,
      name: text(move.name),
      icon: index < 2 ? `${emblem}_${index ? tint : 'grey'}` : habitIcons[index - 2]!,
      desc: text(tellMove(moveAt(move, level))),
      descUp: level < 3 && index ? text(tellDeed(moveAt(move, level + 1))) : null,
      activeDesc: index ? text(level === 1 ? '进阶后开启' : '升星后提升') : null,
      jnjb: index === 1 ? text('招牌菜') : null,
      type: index < 2 ? 1 : 2,
      srcType: index === 1 ? 2 : 1,
      cd: move.cd ?? null,
      unlockRound: move.from ?? null,
      showBuff: buffIds(move),
      attr: moveAt(move, level).attr ?? null,
      cp: index ? 40 * bornStar * level : 0,
      triggerFlyWord: index >= 2 && !move.attr ? text(move.name) : null,
      ...(index === 0 ? blowShow(job, tint) : index === 1 ? dishShow(move.deed!, job, bornStar, tint) : {}),
    })),
  )
}

defineTable(
  TplType.Skill,
  [...heroes, ...monsters].flatMap(member => rowsOf(kitOf(member.protoId), member)),
  {
    name: 'text',
    desc: 'text',
    descUp: 'text',
    activeDesc: 'text',
    jnjb: 'text',
    triggerFlyWord: 'text',
    attr: 'attrs',
    flyEffect: TplType.SkillEffect,
    settleEffect: TplType.SkillEffect,
    startEffect: TplType.SkillEffect,
    castRangeEffect: TplType.SkillEffect,
    castSingleEffect: TplType.SkillEffect,
    // The cell may hold several ids joined by buffIds, so it is split again and each part is
    // checked as a Buff key of its own.
    showBuff: cell =>
      String(cell)
        .split('#')
        .map(key => ({ table: TplType.Buff, key })),
  },
)

/**
 * Position decides the job: the first suit is job 1. An attr string holds type:value pairs
 * separated by a hash sign.
 */
const suits: [name: string, flavour: string, attr: string][] = [
  ['重油重辣', '八味齐了，下手就没轻没重。', '16:800#30:1000'],
  ['五味调和', '八味齐了，一勺下去，人人有份。', '16:900#8:400'],
  ['鼻子先到', '八味齐了，闻着味儿就打中了。', '5:800#19:400'],
  ['卤到骨头里', '八味齐了，越炖越结实。', '17:1000#9:400'],
  ['回味悠长', '八味齐了，三天后还在想他。', '13:1000#14:600'],
  ['药食同源', '八味齐了，医生也来打包。', '12:1000#17:600'],
]

defineTable(
  TplType.Skill,
  suits.flatMap(([name, flavour, attr], index) =>
    [1, 2, 3, 4, 5, 6].map(level => {
      // Suit families run from 10000100 to 10000600. A fighter with protoId 10000 would produce
      // the same numbers from index 1 on, so that protoId must stay unused.
      const family = suitFamily(index + 1)
      const move = { name, flavour, attr } satisfies Move
      return {
        id: family + level - 1,
        protoId: family,
        level,
        name: text(name),
        icon: 'cool-spices_gold',
        desc: text(tellMove(moveAt(move, level))),
        descUp: level < 6 ? text(tellDeed(moveAt(move, level + 1))) : null,
        activeDesc: text('集齐香料套装后开启'),
        type: 2,
        srcType: 1,
        attr: moveAt(move, level).attr,
        cp: 120 * level,
      }
    }),
  ),
)

/** Which row holds each level of a family. */
defineTable(TplType.SkillProtoLevel, [
  ...[...heroes, ...monsters].flatMap(({ protoId }) =>
    [0, 1, 2, 3, 4].map(index => {
      const id = skillFamily(protoId, index)
      // This must match the levels made by rowsOf: one for the blow, three for the others. Five
      // families are listed for every fighter, which relies on each kit having three habits.
      return index ? { id, level1: id, level2: id + 1, level3: id + 2 } : { id, level1: id }
    }),
  ),
  ...[1, 2, 3, 4, 5, 6].map(job => {
    const id = suitFamily(job)
    // Six consecutive ids, matching the six levels defined for each suit.
    return { id, level1: id, level2: id + 1, level3: id + 2, level4: id + 3, level5: id + 4, level6: id + 5 }
  }),
])
