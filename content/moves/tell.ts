import { type BuffName, buffs } from './buffs'
import { type BuffChance, type Deed, growth, type Moment, type Move } from './move'

/** The numbers of a move as a sentence, so that a text never promises what the fight doesn't do. */

const attributeNames: Record<string, string> = {
  4: '速度',
  5: '暴击率',
  6: '抗暴率',
  8: '伤害加成',
  9: '伤害减免',
  10: '命中率',
  11: '闪避率',
  12: '治疗加成',
  13: '控制命中',
  14: '控制抵抗',
  16: '攻击',
  17: '生命',
  18: '防御',
  19: '速度',
  30: '暴击伤害',
}

const moments: Record<Moment, string> = {
  start: '开战时',
  afterHit: '攻击后',
  whenHit: '受到攻击时',
  roundEnd: '每回合结束时',
  onKill: '击倒敌人后',
  onDeath: '自己倒下时',
}

function target({ aim, count }: Deed): string {
  switch (aim) {
    case 'nearest':
      return '最近的敌人'
    case 'front':
      return '前排敌人'
    case 'back':
      return '后排敌人'
    case 'random':
      return `随机${count ?? 1}名敌人`
    case 'weakest':
      return '生命最低的敌人'
    case 'strongest':
      return '攻击最高的敌人'
    case 'all':
      return '全体敌人'
    case 'self':
      return '自己'
    case 'hurtFriend':
      return `伤得最重的${count ? `${count}名` : ''}队友`
    case 'strongestFriend':
      return '攻击最高的队友'
    case 'friends':
      return count ? `随机${count}名队友` : '全体队友'
  }
}

const mark = (value: string) => `<color=#138A7F>${value}</color>`
const percent = (value: number) => mark(`${Math.round(value)}%`)

const states = (list: readonly BuffChance[]) =>
  list
    .map(({ buff, rounds, chance }) => {
      const name = `【${buffs[buff as BuffName].name}】`
      const lasting = rounds >= 9 ? name : `${name}${rounds}回合`
      return chance ? `${percent(chance)}几率${lasting}` : lasting
    })
    .join('，')

function tellOf(deed: Deed, level: number): string {
  const grown = growth(level)
  const parts: string[] = []
  if (deed.power) parts.push(`对${target(deed)}造成攻击${percent(deed.power * grown)}的伤害`)
  if (deed.fixed) parts.push(`对${target(deed)}造成${mark('{s0}')}点伤害`)
  if (deed.heal) parts.push(`为${target(deed)}恢复攻击${percent(deed.heal * grown)}的生命`)
  if (deed.toss) parts.push('把最近的敌人换到别的位置')
  if (deed.buffs?.length)
    parts.push(`${deed.power || deed.fixed || deed.heal ? '使其' : `使${target(deed)}`}获得${states(deed.buffs)}`)
  if (deed.own?.length) parts.push(`自己获得${states(deed.own)}`)
  return parts.join('，')
}

export function tellDeed({ attr, when, chance = 100, deed }: Move, level: number): string {
  if (attr) {
    const gains = attr.split('#').map(pair => {
      const [type, value] = pair.split(':') as [string, string]
      const grown = Number(value) * growth(level)
      return `${attributeNames[type]}提高${type === '4' ? mark(String(Math.round(grown))) : percent(grown / 100)}`
    })
    return `${gains.join('，')}。`
  }
  const moment = when ? moments[when] + (chance < 100 ? `有${percent(chance)}几率` : '，') : ''
  return `${moment}${deed ? tellOf(deed, level) : ''}。`
}

export const tellMove = (move: Move, level: number) => `${move.flavour}<br/>${tellDeed(move, level)}`
