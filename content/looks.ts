/**
 * How things look and sound whose rows hold only a name. Pictures, skeletons and sounds are drawn from these names.
 *
 * An `icon` cell of items, skills, buffs and entrances is "emblem_tint": a picture of the game-icons set and a tint
 * of the list below, as in "salt-shaker_gold". The picture of a prop with that icon is img/icon/itemsalt-shaker_gold.
 */
export const tints = {
  red: '#d8453a',
  orange: '#ee8a35',
  gold: '#f0b73c',
  green: '#6fa84f',
  cyan: '#4fb3ad',
  blue: '#4a8fd0',
  purple: '#9a68c8',
  pink: '#e58aa5',
  brown: '#9a6a42',
  cream: '#eadcbc',
  grey: '#8d9298',
  dark: '#4a4350',
} as const

export type Tint = keyof typeof tints
export type Icon = `${string}_${Tint}`

/** Pictures of one character, by what they show. The names are cells of its rows. */
export const pictureNames = (protoId: number) => ({
  /** The head in a square: img/icon/… and img/icon/head… */
  icon: protoId,
  /** img/hero/…: round head, tall card, standing figure. */
  tx: `face${protoId}`,
  portrait: `card${protoId}`,
  lihui: `full${protoId}`,
  /** img/hero/bobao/…: heads on the two skill banners, a wide and a narrow one. */
  bbd: `wide${protoId}`,
  bbx: `slim${protoId}`,
  /** spine/…/battle, /ui and /kanban. */
  model: String(protoId),
})

/** Treasures have numbers as icons: img/icon/head followed by the number. */
export const treasureIcons: Record<number, Icon> = {
  8001: 'pouring-pot_gold',
  8002: 'meat-cleaver_cyan',
  8003: 'teapot_green',
  8004: 'pestle-mortar_purple',
}

/** Where battles are fought: img/battle/bg/… `scene` is what stands in the distance. */
export interface Place {
  name: string
  sky: string
  far: string
  ground: string
  scene: 'lake' | 'mountains' | 'bamboo' | 'fields' | 'lanterns' | 'kitchen' | 'shelves' | 'arena'
}

const place = (name: string, sky: string, far: string, ground: string, scene: Place['scene']): Place => ({
  name,
  sky,
  far,
  ground,
  scene,
})

export const places = {
  kitchen: place('流动厨房', '#ffe3b8', '#d89a62', '#b9794a', 'kitchen'),
  lake: place('醋溜湖', '#cfeaf0', '#7fb8c4', '#7ba58c', 'lake'),
  chili: place('红油山', '#ffd2ae', '#c8503a', '#a3543b', 'mountains'),
  bamboo: place('笋尖林', '#e3f2cf', '#86ad63', '#7a9a54', 'bamboo'),
  dough: place('发面谷', '#fff0d4', '#dcbf8a', '#c49c62', 'fields'),
  lantern: place('糖画长街', '#ffd9a0', '#e58a4a', '#b8654a', 'lanterns'),
  night: place('宵夜巷', '#3c3555', '#5c4770', '#453a56', 'lanterns'),
  pudding: place('布丁丘', '#ffe6ee', '#f2a9b8', '#e7b48a', 'fields'),
  milk: place('双皮奶湖', '#fff3e4', '#e8d3c2', '#d9b48f', 'lake'),
  cane: place('甘蔗林', '#fff2cc', '#c79a4e', '#b08a4a', 'bamboo'),
  ember: place('炭火岭', '#ffbf94', '#8f3a34', '#6b3d36', 'mountains'),
  teahill: place('云雾茶山', '#e8f3e2', '#8fb894', '#7f9f68', 'fields'),
  tealake: place('茶海', '#eef0d2', '#a5a860', '#8a8f58', 'lake'),
  ice: place('刨冰雪原', '#e4f3ff', '#a9cfe6', '#9fbfd6', 'fields'),
  icelake: place('冰湖', '#dff2fb', '#86bfdc', '#8fb0c4', 'lake'),
  soy: place('酱油湾', '#e6c9a0', '#7a4a34', '#7d5a41', 'lake'),
  kelp: place('海带林', '#cfe0d2', '#3f6b5e', '#4f6f5e', 'bamboo'),
  jar: place('坛子巷', '#4a4440', '#6f6a4a', '#5a5140', 'lanterns'),
  larder: place('美食神殿', '#e9dcc6', '#a98f6c', '#8f7455', 'shelves'),
  arena: place('试味台', '#ffe7c2', '#cf8d4c', '#c79a68', 'arena'),
}

export type PlaceName = keyof typeof places

/** Pages of the city's billboard: img/city/公告/…, each showing one of the cast before a place. */
export const billboards: Record<string, { protoId: number; place: PlaceName }> = {
  welcome: { protoId: 40070, place: 'dough' },
  summon: { protoId: 20200, place: 'chili' },
  story: { protoId: 20100, place: 'lake' },
  arena: { protoId: 50200, place: 'arena' },
}

/**
 * Battle effects are skeletons at spine/effect/<shape>_<tint>. Shapes with a fixed length play once; "loop" ones stay
 * on a fighter as long as a buff does; "fly" ones travel to their target, pointing right.
 */
export const effectShapes = {
  cast: 'a ring of steam opens under the feet',
  slash: 'a wide cut',
  smash: 'something heavy comes down',
  splash: 'a splash of soup',
  burst: 'an explosion of crumbs',
  rain: 'ingredients rain on the whole side, 700 wide',
  heal: 'warm steam rises with sparkles',
  hit: 'a short impact star',
  puff: 'a cloud of flour',
  orb: 'fly',
  bolt: 'fly',
  aura: 'loop: glow around the feet',
  swirl: 'loop: stars or bubbles over the head',
  shell: 'loop: a transparent lid over the figure',
  drip: 'loop: drops fall from the figure',
} as const

export type EffectShape = keyof typeof effectShapes
export const effectUrl = (shape: EffectShape, tint: Tint) => `effect/${shape}_${tint}`

/** The colour that a camp's magic has. */
export const campTints: Record<number, Tint> = { 1: 'blue', 2: 'red', 3: 'green', 4: 'brown', 5: 'gold', 6: 'purple' }

/** Battle sounds, music/zhandouSound_x1/…_x1 and so on. Each is short; what it sounds like stands beside it. */
const battleSounds = {
  swing: 'a blade through air',
  bonk: 'a pan hits a head',
  splash: 'water poured into hot oil',
  boom: 'a lid blown off a pot',
  sizzle: 'something lands in a wok',
  whoosh: 'a thrown ladle',
  chime: 'a spoon on a porcelain bowl',
  chop: 'quick chopping on a board',
} as const

export type BattleSound = keyof typeof battleSounds

/** Voices are short hums, no words: music/voice/…, and as battle voices beside the battle sounds. */
export const voices = { girl: ['girl1', 'girl2', 'girl3'], boy: ['boy1', 'boy2', 'boy3'] }

/**
 * Every figure that fights plays these beside idle (leaders: idle1), move, beaten and dead. `length` and `strike`, the
 * moment of contact, are milliseconds.
 */
export const motions = {
  attack: { length: 700, strike: 300, looks: 'a quick blow with the weapon' },
  throw: { length: 700, strike: 350, looks: 'something is thrown or shot' },
  cast: { length: 1100, strike: 600, looks: 'weapon raised, a spell' },
  smash: { length: 1200, strike: 700, looks: 'a jump and a heavy blow' },
} as const

export type Motion = keyof typeof motions

/** Things that float beside a fighting leader, and their light: spine/hallow1/battle and /ui, img/icon/hallow1. */
export const hallows = {
  hallow1: 'orange',
  hallow2: 'blue',
  hallow3: 'gold',
  hallow4: 'cyan',
} as const satisfies Record<string, Tint>
export type HallowName = keyof typeof hallows
