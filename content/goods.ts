/** Item strings, written so that one can read them: gain({ gold: 500 }, prop.flame(3)) is "0:0:500#3:100001:3". */
export const money = {
  gold: 0,
  shards: 1,
  leaderExp: 3,
  heroExp: 4,
  friendship: 5,
  guildHonour: 6,
  treeDew: 8,
  capital: 9,
  news: 10,
  arena: 12,
  larder: 13,
  vipPoints: 16,
  soul: 19,
  savings: 27,
  /** Of the battle pass, and of its shop. */
  passExp: 28,
  passFame: 29,
  diamonds: 88,
} as const

type Money = Partial<Record<keyof typeof money, number>>

const item =
  (kind: number, tid: number) =>
  (count = 1) =>
    `${kind}:${tid}:${count}`

/** The props that other rows, the client or the server name. */
export const propIds = {
  flame: 100001,
  shareStamp: 100007,
  /** Spoils within a day. */
  freshBento: 100024,
  invitation: 100010,
  grandInvitation: 100011,
  starSand: 100012,
  starCandy: 100013,
  expBento: 100020,
  goldJar: 100021,
  whetstone: 100023,
  campInvitation: 100025,
  badgePolish: 100030,
  /** What the mill grinds, and what comes out beside spices. */
  spicePaste: 100031,
  flavourDrop: 100032,
  flavourVial: 100033,
  flavourJar: 100034,
  spiceExtract: 100035,
  clingFilm: 100036,
  spiceDregs: 100037,
  /** Makes the next recast of a badge a lucky one. */
  luckyClover: 100038,
  /** The leader's: they refine hallows, teach them skills, and build vehicles. */
  oldAsh: 100091,
  recipePage: 100092,
  wheelNut: 100093,
  /** What treasures are fond of. */
  templeMark: 100094,
  /** What the manor's institute sweeps together. */
  copperDust: 100039,
  renameCard: 100040,
  /** One for each camp, from here on. */
  essence: 100047,
  newsTicket: 100060,
  /** From the world tree: what blesses a job, and the notes that are hung into it. */
  growthRing: 100070,
  plainNote: 100071,
  scentedNote: 100072,
  goldenNote: 100073,
  /** Pays for a fight in the arena. */
  tastingTicket: 100075,
  /** Pays for a fight with the world boss. */
  dinnerGong: 100076,
  /** The same in the division race. */
  raceCoupon: 100077,
  /** What guilds teach from; the second one for the upper levels. */
  skillBook: 100045,
  masterBook: 100046,
  openingGift: 103401,
  surpriseGift: 103402,
  chooseGift: 103403,
  growthGift: 103411,
  equipCrate: 103420,
  equipCrateRandom: 103421,
  equipSet: 103422,
  /** A rice ball that passes for any hero of three stars. */
  standIn: 101330,
  titleCard: 103430,
  cleanPlateCard: 103431,
  frameCard: 103432,
  /** One for each dress of the wardrobe, from here on. */
  skinCards: 103433,
  /** One for each medal, from here on. */
  medalCards: 103460,
  stewBadgeBox: 103440,
  luckyBadgeBox: 103441,
  /** What the daily supplies give back. */
  blessing: 100080,
  /** Buys in the battle pass's shop. */
  passToken: 100081,
} as const

export const prop = Object.fromEntries(Object.entries(propIds).map(([name, id]) => [name, item(3, id)])) as Record<
  keyof typeof propIds,
  (count?: number) => string
>

export const essence = (camp: number, count = 1) => item(3, propIds.essence + camp - 1)(count)
export const heroItem = (tid: number, count = 1) => item(1, tid)(count)
export const fragment = (protoId: number, count = 1) => item(4, fragmentId(protoId))(count)
/** The five basic badges, and the great one from 10001 on. */
export const badge = (tid: number, count = 1) => item(5, tid)(count)
export const fragmentId = (protoId: number) => 300000 + protoId

/** Any hero of a star, and any hero of a star and a camp, as the price of a star-up. */
export const anyHero = (star: number, count = 1) => item(11, star)(count)
export const campHero = (camp: number, star: number, count = 1) => item(12, star * 10 + camp)(count)

/** The prop that passes for a hero of a star and a camp; camp 0 for any. */
export const standInId = (camp: number, star: number) => 101300 + star * 10 + camp
export const standIn = (camp: number, star: number, count = 1) => item(3, standInId(camp, star))(count)

export function gain(amounts: Money, ...items: string[]): string {
  const sums = Object.entries(amounts).map(([name, count]) => item(0, money[name as keyof Money])(count))
  return [...sums, ...items].join('#')
}

/** Numbers as a shop would write them: two digits, then zeros. */
export function round(value: number): number {
  if (value < 100) return Math.round(value)
  const step = 10 ** (Math.floor(Math.log10(value)) - 1)
  return Math.round(value / step) * step
}

/** An attribute string from a record, values rounded, zeros left out. */
export const attrs = (values: Record<number, number>) =>
  Object.entries(values)
    .map(([type, value]) => [type, Math.round(value)] as const)
    .filter(([, value]) => value !== 0)
    .map(([type, value]) => `${type}:${value}`)
    .join('#')
