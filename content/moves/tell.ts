/*
 * Puts a move into a Chinese sentence made from the same fields that describe its effect. tellMove
 * joins the flavour to the sentence of tellDeed, which words either attributes through tellAttrs
 * or a deed through tellOf. tellOf gathers its clauses in a fixed order, and tellStates must know
 * whether one came before, because that decides if the targets are named or merely referred back
 * to.
 */
import { attributeName } from '../tables/attributes'
import { type BuffKind, buffs } from './buffs'
import { type BuffChance, type Deed, FOREVER, type Moment, type Move } from './move'

/** The numbers of a move as a sentence, so that a text never promises what the fight doesn't do. */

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

const mark = (value: number | string) => `<color=#138A7F>${value}</color>`
/** To one decimal, so that no level seems to bring nothing. */
const percent = (value: number) => mark(`${Math.round(value * 10) / 10}%`)

/**
 * A buff whose value isn't zero must be of a kind listed here, because nameOf calls the entry
 * without a check. A shield is measured by attack, a rise by life.
 */
const worth: Partial<Record<BuffKind, (value: number) => string>> = {
  shield: value => `吸收相当于攻击${percent(value)}伤害的`,
  rise: value => `恢复${percent(value)}生命的`,
}
const nameOf = ({ buff, value }: BuffChance) => {
  const { kind, name } = buffs[buff]
  return `${value ? worth[kind]!(value) : ''}【${name}】`
}

/** States that last equally long are told together. */
function states(list: readonly BuffChance[]): string {
  // The list must not be empty. tellOf checks the length first, and tellStates forms its groups
  // from chances that occur.
  const { rounds } = list[0]!
  if (list.some(state => state.rounds !== rounds))
    return `获得${list.map(state => `${state.rounds < FOREVER ? `持续${state.rounds}回合的` : ''}${nameOf(state)}`).join('和')}`
  return `获得${list.map(nameOf).join('和')}${rounds < FOREVER ? `，持续${rounds}回合` : ''}`
}

const manyAims = new Set<Deed['aim']>(['all', 'front', 'back', 'friends'])

/** `alone`: nothing else befalls the targets. What is certain comes first. */
function tellStates(all: readonly BuffChance[], deed: Deed, alone: boolean): string {
  // Chances of 100, 40 and 40 leave [100, 40], so two clauses follow; a missing chance counts as
  // 100.
  const chances = [...new Set(all.map(({ chance = 100 }) => chance))].sort((a, b) => b - a)
  return chances
    .map((chance, index) => {
      const list = all.filter(state => (state.chance ?? 100) === chance)
      const odds = chance < 100 ? `有${percent(chance)}几率` : ''
      if (alone && !index) {
        // With several targets 各 says that the odds hold for each separately; a single target
        // needs no such word.
        const each = odds && (manyAims.has(deed.aim) || (deed.count ?? 1) > 1) ? '各' : ''
        return `使${target(deed)}${each}${odds}${states(list)}`
      }
      return `${index ? '另' : '并'}${odds && list.length > 1 ? '各' : ''}${odds}使其${states(list)}`
    })
    .join('，')
}

function tellOf(deed: Deed): string {
  const parts: string[] = []
  if (deed.power) parts.push(`对${target(deed)}造成攻击${percent(deed.power)}的伤害`)
  if (deed.fixed) parts.push(`对${target(deed)}造成${mark('{s0}')}点伤害`)
  if (deed.heal) parts.push(`为${target(deed)}恢复相当于攻击${percent(deed.heal)}的生命`)
  if (deed.toss) parts.push('将其换到别的位置')
  // Whether the states stand alone is judged by the clauses gathered so far, so this line has to
  // come after damage, healing and toss.
  if (deed.buffs?.length) parts.push(tellStates(deed.buffs, deed, !parts.length))
  if (deed.own?.length) parts.push(`${parts.length ? '自己' : ''}${states(deed.own)}`)
  return parts.join('，')
}

/** "攻击提高10%，速度提高8" */
export const tellAttrs = (attr: string): string =>
  attr
    .split('#')
    .map(pair => {
      const [type, value] = pair.split(':').map(Number) as [number, number]
      // Types from 5 up count in hundredths of a percent: '16:1000#4:12' gives 10% for type 16 and
      // a plain 12 for type 4.
      return `${attributeName(type)}提高${type < 5 ? mark(value) : percent(value / 100)}`
    })
    .join('，')

export function tellDeed({ attr, when, chance = 100, deed }: Move): string {
  if (attr) return `${tellAttrs(attr)}。`
  const moment = when ? `${moments[when]}，${chance < 100 ? `有${percent(chance)}几率` : ''}` : ''
  return `${moment}${deed ? tellOf(deed) : ''}。`
}

export const tellMove = (move: Move) => `${move.flavour}<br/>${tellDeed(move)}`
