/*
 * Turns an id into a puppet: a list of parts hung on one another by joints, with SVG art and a
 * drawing order. memberOf settles who the id is, costumeOf what they wear, and figureParts builds
 * the list, or leaves it to pestParts for a monster. figure flattens such a list into one drawing,
 * with the turns of a pose added. Looks missing from the tables are rolled from dice seeded with
 * an id, so they stay the same as long as the lists they pick from do. The art enters paints and
 * clips in the drawing at hand, so figure, too, must run inside a sketch.
 */
import { type CastMember, cast } from '../../cast'
import { skins } from '../../wardrobe'
import { darker, dice, disc, group, lighter, oval, stroke } from '../draw'
import { dishes, plainDishes } from './dishes'
import { type EyeKind, eyesHurt, eyesOpen, eyesShut, frown, head, type MouthKind } from './face'
import { ball, form } from './form'
import { hairs } from './hair'
import { arm, leg, type OutfitKind, type OutfitLook, torso } from './outfits'
import { weapons } from './weapons'

/** A part of a figure: its joint hangs at x y of its parent (y down), its art is drawn around the joint. */
export interface FigurePart {
  /**
   * Must be unique in its list: parents are looked up by it, and `pose` and `leave` of figure
   * refer to it.
   */
  name: string
  /**
   * Absent for the root, the hips. A chain of parents must end at a root, since figure follows it
   * upwards without a limit.
   */
  parent?: string
  x: number
  y: number
  /**
   * Degrees at rest, clockwise, absent for 0. It turns the part together with everything that
   * hangs from it.
   */
  angle?: number
  /** Drawing order, low first. */
  z: number
  /**
   * Absent or empty for a mere joint: figure draws nothing for it, but its place and angle still
   * carry its children.
   */
  art?: string
  /** Room that the art needs around the joint: left, top, right, bottom. */
  room?: [number, number, number, number]
  /**
   * Left out by figure, but kept in the list as a spare face, such as shut eyes.
   */
  hidden?: boolean
}

export interface Costume {
  /**
   * A key of hairs; figureParts falls back to the short cut for a key that is not there.
   */
  hair: keyof typeof hairs | string
  outfit: OutfitKind
  eyes: EyeKind
  iris: string
  mouth: MouthKind
  /**
   * The beard takes a lighter shade of the hair colour. It also leaves the frown part without art,
   * as the frown would lie on top of the beard.
   */
  beard?: boolean
}

const wear = (
  hair: string,
  outfit: OutfitKind,
  eyes: EyeKind,
  iris: string,
  mouth: MouthKind,
  beard = false,
): Costume => ({ hair, outfit, eyes, iris, mouth, beard })

/**
 * By protoId, not by the id asked for: someone in other clothes keeps their protoId, so hair,
 * outfit and face stay and only the colours change.
 */
const costumes: Record<number, Costume> = {
  10100: wear('long', 'robe', 'bright', '#9a4a8a', 'smile'),
  10200: wear('long', 'gown', 'soft', '#2f8fae', 'small'),
  10300: wear('short', 'armour', 'fierce', '#d9622b', 'grin'),
  10400: wear('tails', 'gown', 'sleepy', '#5fae7a', 'small'),
  10500: wear('neat', 'robe', 'soft', '#4fb3c9', 'small'),
  20100: wear('buns', 'dress', 'sharp', '#d8352a', 'pout'),
  20200: wear('ponytail', 'gown', 'sharp', '#c8442a', 'grin'),
  20300: wear('wild', 'vest', 'sharp', '#c98a2f', 'fang'),
  20400: wear('neat', 'armour', 'soft', '#a8581f', 'smile', true),
  20500: wear('tails', 'dress', 'bright', '#e08a1f', 'open'),
  30100: wear('short', 'vest', 'bright', '#6f9e3f', 'grin'),
  30200: wear('bob', 'wrap', 'happy', '#4f8a3a', 'smile'),
  30300: wear('bob', 'dress', 'sleepy', '#a9674f', 'small'),
  30400: wear('wild', 'robe', 'bright', '#d04a5e', 'fang'),
  30500: wear('short', 'armour', 'fierce', '#2f7f3c', 'grin'),
  40070: wear('short', 'wrap', 'happy', '#a8703a', 'smile'),
  40200: wear('ponytail', 'vest', 'sharp', '#c98a2f', 'grin'),
  40300: wear('neat', 'apron', 'sharp', '#8a6a2a', 'small'),
  40400: wear('braid', 'wrap', 'soft', '#5f9a4e', 'smile'),
  40500: wear('buns', 'robe', 'fierce', '#7f7a2c', 'pout'),
  50100: wear('buns', 'robe', 'bright', '#d98a2b', 'grin'),
  50200: wear('short', 'armour', 'bright', '#e09a1f', 'smile'),
  50300: wear('topknot', 'robe', 'soft', '#b8701b', 'smile'),
  50400: wear('braid', 'dress', 'soft', '#d98a95', 'small'),
  50500: wear('elder', 'robe', 'happy', '#8a5a20', 'smile', true),
  60100: wear('wild', 'vest', 'happy', '#d8452f', 'grin'),
  60200: wear('wild', 'robe', 'sleepy', '#c08a4a', 'small'),
  60300: wear('neat', 'robe', 'soft', '#b98b3a', 'small'),
  60400: wear('elder', 'robe', 'sleepy', '#6f8f5a', 'small', true),
  60500: wear('bob', 'wrap', 'happy', '#4a4350', 'smile'),
  70100: wear('braid', 'apron', 'bright', '#c8642b', 'smile'),
  70200: wear('short', 'apron', 'bright', '#2f7f8e', 'smile'),
  70300: wear('ponytail', 'vest', 'bright', '#8a5fd0', 'grin'),
  70400: wear('wild', 'vest', 'bright', '#3f6fc0', 'grin'),
}

/**
 * Factors on one common body. `girth` moves the limbs apart and widens the outfit, `height`
 * stretches the torso and lifts the neck, `leg` stretches the legs and lifts the hips, and `limb`
 * goes to the arm and leg drawings.
 */
const builds = {
  tiny: { girth: 0.92, height: 0.86, leg: 0.8, limb: 0.95 },
  slim: { girth: 1, height: 1, leg: 1, limb: 1 },
  tall: { girth: 1.02, height: 1.14, leg: 1.24, limb: 1 },
  sturdy: { girth: 1.22, height: 1.04, leg: 1, limb: 1.25 },
  round: { girth: 1.36, height: 0.98, leg: 0.82, limb: 1.15 },
}

/**
 * Needs a roll from 0 to just below 1, as dice gives, and a list that is not empty. With 4
 * entries, 0.99 becomes 3.96 and so index 3, the last.
 */
const pick = <T>(list: readonly T[], roll: number) => list[Math.floor(roll * list.length)]

/** The cast member with this id, in other clothes if the id is theirs, or a newcomer whose look follows from the id alone. */
export function memberOf(id: number): CastMember {
  const known = cast.find(member => member.protoId === id)
  if (known) return known
  const skin = skins.find(each => each.id === id)
  if (skin) {
    // Finds the wearer by the same route and swaps three colours. The skin tone stays, and so does
    // the wearer's protoId, on which costume and dish depend.
    const wearer = memberOf(skin.protoId)
    const [main, trim, hair] = skin.colors
    return { ...wearer, palette: { ...wearer.palette, main, trim, hair } }
  }
  // The order of the rolls is part of the look: first the hero, then the colours, then the weapon.
  // A roll put in between, or a change in the length of the cast, gives newcomers another look.
  const roll = dice(id)
  const base = pick(
    cast.filter(member => member.kind === 'hero'),
    roll(),
  )
  const colors = pick(cast, roll()).palette
  // Only heroes serve as the base, so a newcomer is never drawn as a pest, though colours and
  // weapon may come from one. The skin tone stays that of the base, and the new protoId becomes
  // the seed for costumeOf.
  return { ...base, protoId: id, palette: { ...colors, skin: base.palette.skin }, weapon: pick(cast, roll()).weapon }
}

/**
 * Starts the dice afresh from protoId, so the costume doesn't depend on how many rolls memberOf
 * took. The type casts below keep the compiler from noticing a misspelt outfit, eye or mouth name.
 */
function costumeOf(member: CastMember): Costume {
  const known = costumes[member.protoId]
  if (known) return known
  const roll = dice(member.protoId)
  const girl = member.sex === 0
  return wear(
    pick(girl ? ['long', 'tails', 'ponytail', 'bob', 'braid', 'buns'] : ['short', 'neat', 'wild', 'topknot'], roll()),
    pick(girl ? ['dress', 'robe', 'gown'] : ['vest', 'robe', 'armour'], roll()) as OutfitKind,
    pick(['bright', 'soft', 'sharp'], roll()) as EyeKind,
    member.palette.main,
    pick(['smile', 'grin', 'small'], roll()) as MouthKind,
  )
}

/**
 * Shared by both hair layers. The back one also holds the rear of the dish, so its top matches the
 * reach of the dish part: a joint 140 above the chin and 270 of room make 410. Below, 150 leaves
 * space for the braid, which ends at 140.
 */
const headRoom: [number, number, number, number] = [216, 410, 216, 150]

/** All parts of a figure that stands at 0 0 and looks to the right. Call it while a picture is being drawn. */
export function figureParts(id: number): FigurePart[] {
  const member = memberOf(id)
  // Must come before the costume: pests have a look of their own, and costumeOf would roll them
  // human clothes.
  if (member.kind === 'monster') return pestParts(member)
  const { main, trim, hair: hairColor, skin } = member.palette
  const costume = costumeOf(member)
  const build = builds[member.build]
  const look: OutfitLook = { kind: costume.outfit, main, trim, skin, girth: build.girth }
  const hair = (hairs[costume.hair] ?? hairs.short)(hairColor)
  // Someone without a dish of their own gets a plain one by the first roll of the id. It is drawn
  // from the chin like the hair; its part hangs at -140 and moves the art back by 140, so that it
  // tilts on the head and not around the chin.
  const dish = (dishes[member.protoId] ?? pick(plainDishes, dice(id)()))(main, trim)
  // Up is negative. The leg art is stretched by the same factor, so its point at y 74 always lands
  // on the ground at 0. For a tall build the hips lie at -91.76.
  const hips = -(74 * build.leg)
  // The stretch of the torso is applied to its art alone, not to its children, so neck and
  // shoulders must be scaled here. A tall build has its neck at -109.44 and its shoulders at
  // -91.44.
  const neck = -96 * build.height
  const shoulder = neck + 18
  const limb: [number, number, number, number] = [56, 36, 56, 92]
  // Stretches the art inside the part. The joint itself stays unscaled, and with it the place and
  // angle that figure works out.
  const scaleLeg = (art: string) => group({ transform: `scale(1 ${build.leg})` }, art)
  // A lid shield is turned by 48, which cancels the -48 of the arm, so at rest it hangs upright
  // and in front of the hand. Other weapons lean 66 - 48 = 18 degrees and lie behind the arm.
  const shield = member.weapon === 'lidShield'
  // Both layers of hair hang from the head but are far apart in z: 5 puts the back one behind the
  // legs and torso, 33 the front one over the eyes. The spare eyes are bare lines that don't cover
  // the open ones, so whoever shows them must hide `eyes`; the frown brings its own patch of skin.
  return [
    { name: 'hips', x: 0, y: hips, z: 0 },
    {
      name: 'legBack',
      parent: 'hips',
      x: 22 * build.girth,
      y: 0,
      z: 10,
      art: scaleLeg(leg(look, build.limb)),
      room: [46, 24, 56, 90],
    },
    {
      name: 'legFront',
      parent: 'hips',
      x: -20 * build.girth,
      y: 0,
      z: 11,
      art: scaleLeg(leg(look, build.limb)),
      room: [46, 24, 56, 90],
    },
    {
      name: 'torso',
      parent: 'hips',
      x: 0,
      y: 0,
      z: 20,
      art: group({ transform: `scale(1 ${build.height})` }, torso(look)),
      room: [128, 142, 128, 70],
    },
    {
      name: 'armBack',
      parent: 'torso',
      x: -42 * build.girth,
      y: shoulder,
      angle: 22,
      z: 15,
      art: arm(look, build.limb),
      room: limb,
    },
    {
      name: 'armFront',
      parent: 'torso',
      x: 46 * build.girth,
      y: shoulder,
      angle: -48,
      z: 40,
      art: arm(look, build.limb),
      room: limb,
    },
    {
      name: 'weapon',
      parent: 'armFront',
      x: 0,
      y: 62,
      angle: shield ? 48 : 66,
      z: shield ? 41 : 39,
      art: weapons[member.weapon](main, trim),
      room: [112, 214, 116, 86],
    },
    { name: 'head', parent: 'torso', x: 2, y: neck - 4, z: 30 },
    { name: 'hairBack', parent: 'head', x: 0, y: 0, z: 5, art: (dish.back ?? '') + hair.back, room: headRoom },
    {
      name: 'face',
      parent: 'head',
      x: 0,
      y: 0,
      z: 31,
      art: head({
        skin,
        brows: darker(hairColor, 0.2),
        mouth: costume.mouth,
        eyes: costume.eyes,
        beard: costume.beard ? lighter(hairColor, 0.5) : undefined,
      }),
      room: [124, 204, 124, 66],
    },
    {
      name: 'eyes',
      parent: 'head',
      x: 0,
      y: 0,
      z: 32,
      art: eyesOpen(costume.iris, costume.eyes),
      room: [70, 130, 90, -30],
    },
    { name: 'eyesShut', parent: 'head', x: 0, y: 0, z: 32, art: eyesShut(), room: [70, 110, 90, -50], hidden: true },
    { name: 'eyesHurt', parent: 'head', x: 0, y: 0, z: 32, art: eyesHurt(), room: [70, 110, 90, -50], hidden: true },
    {
      name: 'frown',
      parent: 'head',
      x: 0,
      y: 0,
      z: 32,
      art: costume.beard ? undefined : frown(skin),
      room: [40, 70, 60, 0],
      hidden: true,
    },
    { name: 'hair', parent: 'head', x: 0, y: 0, z: 33, art: hair.front, room: headRoom },
    {
      name: 'dish',
      parent: 'head',
      x: 0,
      y: -140,
      z: 34,
      art: group({ transform: 'translate(0 140)' }, dish.front),
      room: [216, 270, 216, 60],
    },
  ]
}

/** Kitchen pests are all head: one body with a face, small arms and feet. */
function pestParts({ protoId, palette: { main, trim, hair, skin }, weapon }: CastMember): FigurePart[] {
  // These three ids differ in their body; other pests are round and have feet.
  const fuzzy = protoId === 90200
  const tall = protoId === 90300
  const ghost = protoId === 90500
  const bodies: Record<string, string> = {
    round: 'M-112 -100 C-120 -214 122 -214 114 -100 C116 -30 70 0 0 0 C-70 0 -114 -30 -112 -100 Z',
    tin: 'M-94 -196 Q0 -216 96 -196 V-14 Q0 12 -94 -14 Z',
    ghost:
      'M-104 -90 C-112 -220 114 -220 106 -90 C110 -40 96 -10 104 14 C80 -6 66 24 40 0 C20 26 -8 26 -26 0 C-46 24 -74 10 -104 20 C-92 -16 -108 -40 -104 -90 Z',
  }
  // Markings that form cuts off at the edge of the body, so they may run past it: the rims of the
  // tin reach from -110 to 110, though the tin itself ends near -94 and 96.
  const details: Record<number, string> = {
    90100:
      stroke('M-80 -24 L-56 -44 L-30 -20 L0 -42 L28 -18 L60 -40 L84 -26', trim, 9) +
      stroke('M-80 -24 L-56 -44 L-30 -20 L0 -42 L28 -18 L60 -40 L84 -26', '#ffd36a', 4),
    90200:
      disc(-60, -150, 15, trim) +
      disc(56, -160, 20, trim) +
      disc(78, -50, 13, trim) +
      disc(-80, -46, 10, trim) +
      disc(-6, -176, 9, trim),
    90300:
      stroke('M-110 -178 Q0 -196 110 -178 M-110 -34 Q0 -10 110 -34', lighter(main, 0.4), 7) +
      `<path d="M-120 -60 Q0 -38 120 -60 V-26 Q0 -4 -120 -26 Z" fill="${trim}"/>`,
    90400: Array.from({ length: 18 }, (_, i) =>
      oval(-84 + (i % 6) * 34 + (i > 5 && i < 12 ? 16 : 0), -176 + Math.floor(i / 6) * 58, 12, 7, '#fffaf0', {
        transform: `rotate(${(i * 47) % 90})`,
        opacity: 0.8,
      }),
    ).join(''),
    90500: oval(-50, -178, 28, 12, lighter(main, 0.4), { opacity: 0.5 }),
    90600:
      `<path d="M-48 -34 Q8 6 70 -36 Q8 -22 -48 -34 Z" fill="#fff8e8" stroke="#3d1026" stroke-width="4"/>` +
      stroke('M-24 -25 l6 12 l8 -10 M36 -22 l6 12 l8 -14', '#3d1026', 4),
  }
  // Not cut at the body, as they stand out above it. Drawn in the space of the body and hung at
  // -140 like a dish. The stalks of 90200 lean outwards by a third of their x: the one at 36 ends
  // at 48, where its dot sits.
  const hats: Record<number, string> = {
    90100:
      form('M-104 -172 C-90 -226 92 -226 106 -172 Q0 -148 -104 -172 Z', '#5a5552') + form(ball(0, -222, 16, 12), trim),
    90200: [-70, -36, 0, 36, 70]
      .map(
        x =>
          stroke(`M${x} -184 q${x / 5} -24 ${x / 3} -34`, hair, 6) +
          disc(x + x / 3, -220, 9, trim, { stroke: hair, 'stroke-width': 4 }),
      )
      .join(''),
    90300:
      form(ball(0, -198, 97, 19), lighter(main, 0.3), { light: [0, 5] }) +
      form('M-80 -206 C-100 -270 10 -280 60 -222 Q0 -200 -80 -206 Z', lighter(main, 0.2)),
    90400:
      form('M-118 -150 C-110 -120 -60 -112 0 -112 C60 -112 112 -120 120 -150 Q0 -128 -118 -150 Z', '#4f83bd') +
      form('M-60 -196 C-40 -236 44 -238 62 -196 Z', '#fff6df') +
      disc(10, -222, 7, '#d8452f'),
    90500:
      form('M-120 -170 L-84 -226 H88 L124 -170 Q0 -150 -120 -170 Z', '#a9adb8') +
      disc(-20, -186, 6, trim) +
      disc(22, -186, 6, '#e05a4a'),
    90600:
      form(
        'M-88 -166 C-150 -190 -150 -250 -116 -270 C-116 -230 -90 -216 -48 -196 Z M90 -166 C152 -190 152 -250 118 -270 C118 -230 92 -216 50 -196 Z',
        trim,
      ) + form('M-16 -198 C-20 -236 20 -250 30 -262 C36 -230 30 -206 20 -196 Z', hair),
  }
  const body = form(bodies[tall ? 'tin' : ghost ? 'ghost' : 'round'], main, {
    light: [-10, -11],
    on: details[protoId] ?? '',
  })
  // A ring of 22 short hairs around 0 -100. The first runs from x 108 to 123; the body is drawn
  // over the ring and reaches 114 there, so it hides the roots and only the tips show.
  const fuzz = fuzzy
    ? Array.from({ length: 22 }, (_, i) => {
        const a = (i / 22) * Math.PI * 2
        return stroke(
          `M${Math.cos(a) * 108} ${-100 + Math.sin(a) * 94} l${Math.cos(a) * 15} ${Math.sin(a) * 15}`,
          hair,
          6,
        )
      }).join('')
    : ''
  const limb: [number, number, number, number] = [56, 36, 56, 92]
  // One drawing serves both arms. The palm is centred at y 48, which is also where the weapon
  // hangs from the front arm.
  const hand =
    form('M-11 -4 C-13 -16 13 -16 11 -4 L9 40 H-9 Z', main) + form(ball(0, 48, 17), skin, { light: [-3, -4] })
  // Empty art makes figure skip the feet of the ghost, while its leg joints stay in the list.
  const foot = ghost
    ? ''
    : form('M-11 -10 V30 H11 V-10 Z', main) +
      form('M-22 24 H16 C36 26 38 46 26 47 H-22 Q-30 34 -22 24 Z', darker(skin, 0.2))
  // Torso and head are mere joints here, and the whole body is the art of `face`. It starts 40
  // above the ground, -46 for the hips and 6 for the torso, and the feet fill the gap.
  return [
    { name: 'hips', x: 0, y: -46, z: 0 },
    { name: 'legBack', parent: 'hips', x: 40, y: 0, z: 10, art: foot, room: [46, 24, 56, 70] },
    { name: 'legFront', parent: 'hips', x: -38, y: 0, z: 11, art: foot, room: [46, 24, 56, 70] },
    { name: 'torso', parent: 'hips', x: 0, y: 6, z: 20 },
    { name: 'armBack', parent: 'torso', x: -98, y: -74, angle: 40, z: 15, art: hand, room: limb },
    { name: 'armFront', parent: 'torso', x: 98, y: -74, angle: -48, z: 40, art: hand, room: limb },
    {
      name: 'weapon',
      parent: 'armFront',
      x: 0,
      y: 48,
      angle: 60,
      z: 39,
      art: weapons[weapon](main, trim),
      room: [112, 214, 116, 86],
    },
    { name: 'head', parent: 'torso', x: 0, y: 0, z: 30 },
    { name: 'face', parent: 'head', x: 0, y: 0, z: 31, art: fuzz + body, room: [160, 240, 160, 50] },
    {
      name: 'eyes',
      parent: 'head',
      x: 0,
      y: -6,
      z: 32,
      art:
        eyesOpen(protoId === 90100 ? '#e2672b' : trim, protoId === 90200 ? 'sleepy' : 'fierce') +
        (protoId === 90600 ? '' : stroke('M-8 -32 Q9 -46 26 -34', '#2c120c', 6)),
      room: [70, 130, 90, -16],
    },
    { name: 'eyesShut', parent: 'head', x: 0, y: -6, z: 32, art: eyesShut(), room: [70, 110, 90, -50], hidden: true },
    { name: 'eyesHurt', parent: 'head', x: 0, y: -6, z: 32, art: eyesHurt(), room: [70, 110, 90, -50], hidden: true },
    {
      name: 'dish',
      parent: 'head',
      x: 0,
      y: -140,
      z: 34,
      art: group({ transform: 'translate(0 140)' }, hats[protoId] ?? ''),
      room: [180, 160, 180, 40],
    },
  ]
}

/** The whole figure as one drawing, feet at 0 0. `pose` turns parts beyond their rest. */
export function figure(id: number, pose: Record<string, number> = {}, leave: string[] = []): string {
  const parts = figureParts(id)
  // Puts the transforms of all parents in front, root first, so that a part follows each turn
  // above it. For a slim hero the front arm gets translate(0 -74), translate(0 0), then
  // translate(46 -78) rotate(-48); a pose of 20 for armFront makes the last angle -28, and the
  // weapon turns along.
  const transformOf = (part: FigurePart): string => {
    const parent = parts.find(other => other.name === part.parent)
    return `${parent ? `${transformOf(parent)} ` : ''}translate(${part.x} ${part.y}) rotate(${(part.angle ?? 0) + (pose[part.name] ?? 0)})`
  }
  // Leaving out a part drops only its own art: transforms are still looked up in the full list, so
  // its children stay in place. filter makes a new array, so sorting doesn't disturb that list,
  // and parts of equal z keep their order in it.
  return parts
    .filter(part => part.art && !part.hidden && !leave.includes(part.name))
    .sort((a, b) => a.z - b.z)
    .map(part => group({ transform: transformOf(part) }, part.art!))
    .join('')
}
