// Numbers and texts that the game server and the tables use too.

export const ClientType = {
  ANDROID: 'android',
  IOS: 'ios',
  H5: 'h5',
  WX_APP: 'wx_app',
  QQ_APP: 'qq_app',
} as const

/** The account platform: developer login, or the operator's own. */
export const PlatformType = { DEV: 'dev', KVQ: 'kvq' } as const

export enum SexType {
  Girl = 0,
  Boy = 1,
}

/** The first field of every item string. */
export const ItemType = {
  Wealth: 0,
  Hero: 1,
  Equip: 2,
  Prop: 3,
  Frag: 4,
  Badge: 5,
  Spices: 6,
  Spirit: 7,
  Furniture: 13,
  Treasure: 14,
  Vehicle: 16,
} as const

/** What a prop is for. */
export const PropType = {
  Gift: 3,
  RandomGift: 4,
  ChosenGift: 5,
  Decoration: 6,
  /** Counts as a hero when another one gains a star. */
  StarUp: 11,
  EquipBox: 17,
  BadgeBox: 18,
  /** Stands for any hero of a star and camp, in costs. */
  AnyHero: 60,
} as const

const qualityNames = ['普通', '精良', '稀有', '史诗', '传说', '神话', '永恒']

export const QualityType = {
  Q0: 0,
  Q1: 1,
  Q2: 2,
  Q3: 3,
  Q4: 4,
  Q5: 5,
  Q6: 6,
  getName: (quality: number): string | undefined => qualityNames[quality],
} as const

/** Text and outline colours by quality. */
export const ColorType = {
  TextQ0: '#efddc8',
  StrokeQ0: '#2c1909',
  TextQ1: '#5dffdc',
  StrokeQ1: '#07211e',
  TextQ2: '#73ccff',
  StrokeQ2: '#07211e',
  TextQ3: '#db92ff',
  StrokeQ3: '#23042f',
  TextQ4: '#ffd971',
  StrokeQ4: '#2c1909',
  TextQ5: '#ff9191',
  StrokeQ5: '#2d0405',
  TextQ6: '#ffeac8',
  StrokeQ6: '#6e0000',
} as const

const campNames = ['水', '火', '木', '土', '光', '暗']

export const CampType = {
  C1: 1,
  C2: 2,
  C3: 3,
  C4: 4,
  C5: 5,
  C6: 6,
  getName: (camp: number): string | undefined => campNames[camp - 1],
  /** Language id of what the camp is like. */
  getTip: (camp: number): number | undefined => (campNames[camp - 1] ? 900100 + camp : undefined),
} as const

const jobNames = ['战士', '法师', '游侠', '坦克', '控师', '辅助']

export const JobType = {
  J1: 1,
  J2: 2,
  J3: 3,
  J4: 4,
  J5: 5,
  J6: 6,
  getName: (job: number): string | undefined => jobNames[job - 1],
  /** Language id of what the job does. */
  getTip: (job: number): number | undefined => (jobNames[job - 1] ? 900200 + job : undefined),
} as const

export const DamageType = { D1: 1, D2: 2 } as const

/** A1 to A4 are the base attributes that hero panels list; A2 is the hit points. */
export const AttrType = {
  A1: 1,
  A2: 2,
  A3: 3,
  A4: 4,
  A5: 5,
  A6: 6,
  A7: 7,
  A8: 8,
  A9: 9,
  A10: 10,
  A11: 11,
  A30: 30,
} as const

export const WealthType = {
  /** Pays hero growth. */
  W0: 0,
  /** Diamond shards. */
  W1: 1,
  W2: 2,
  W3: 3,
  /** Hero experience. */
  W4: 4,
  /** Friendship points. */
  W5: 5,
  W6: 6,
  W8: 8,
  /** The manor's capital. */
  W9: 9,
  /** The manor's information value. */
  W10: 10,
  W12: 12,
  W13: 13,
  W16: 16,
  /** Diamonds. */
  W88: 88,
} as const

const equipNames = ['武器', '衣服', '头盔', '鞋子']

export const EquipType = {
  Weapon: 1,
  Cloth: 2,
  Helmet: 3,
  Shoe: 4,
  getName: (slot: number): string | undefined => equipNames[slot - 1],
} as const

export const DecorateType = { Head: 1, Frame: 2, Avatar: 3, Title: 4, HeroSkin: 5, Honor: 6 } as const

/** What unlocks a decoration; the row's `needValue` says which or how much. */
export const ActiveType = {
  /** The character was ever obtained. */
  Hero: 1,
  Vip: 2,
  Skin: 3,
  /** Activated by using an item. */
  Item: 4,
  /** Always met. */
  Sex: 5,
} as const
