/*
 * Decides which word, if any, rises from a fighter for a result. A number is tried first, and a
 * text from the tables only if there is none, so one result never yields both. The word is
 * returned with its lane; putting it into the scene and starting it is left to the caller.
 */
import type { Point } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HPChangeReason, ShieldChangeReason } from '../record'
import {
  BuffAddResult,
  BuffAnnounceResult,
  HPChangeResult,
  MissResult,
  type Result,
  ResurrectResult,
  ShieldChangeResult,
  SkillAnnounceResult,
} from '../results'
import type { BuffRow } from '../rows'
import type { FlyWord } from './FlyWord'
import { FlyWordBuff0, FlyWordBuff1 } from './FlyWordBuff'
import {
  FlyWordBuffDamage,
  FlyWordBuffDamageCrit,
  FlyWordHPCure,
  FlyWordHPCureCrit,
  FlyWordHPDamage,
  FlyWordHPDamageCrit,
  FlyWordMiss,
  FlyWordShieldHp,
} from './FlyWordHP'

/** Numbers and words of a fighter wait for their own kind only. */
const WordLane = { Number: 1, Text: 2 } as const

/** What rises from a fighter at `at` when a result befalls it; `hpHeight` is that of its health bar. */
export function wordOf(result: Result, at: Point, hpHeight: number): { word: FlyWord; lane: number } | null {
  // Numbers start 50 above the health bar, texts at a fixed 130 above the fighter. With at.y 0 and
  // hpHeight 180 a number starts at 230.
  const number = numberOf(result, at.x, at.y + hpHeight + 50)
  if (number) return { word: number, lane: WordLane.Number }
  const text = textOf(result, at.x, at.y + 130)
  return text && { word: text, lane: WordLane.Text }
}

function numberOf(result: Result, x: number, y: number): FlyWord | null {
  // The parentheses matter: healthWord returns a class, and new must apply to that class, not to
  // healthWord.
  if (result instanceof HPChangeResult) return new (healthWord(result))(result.hpc, x, y)
  if (result instanceof MissResult) return new FlyWordMiss(x, y)
  if (result instanceof ResurrectResult) return new FlyWordHPCure(result.val, x, y)
  // A shield that changes for another reason, or absorbs 0, shows nothing.
  if (result instanceof ShieldChangeResult && result.reason === ShieldChangeReason.ABSORB && result.val)
    return new FlyWordShieldHp(result.val, x, y)
  return null
}

function healthWord({ hpc, strike, reason }: HPChangeResult) {
  // Cures are settled before the reason is looked at, so healing by a buff looks like other
  // healing. A change of 0 is no cure and goes on to the damage classes.
  if (hpc > 0) return strike ? FlyWordHPCureCrit : FlyWordHPCure
  if (reason === HPChangeReason.BUFF || reason === HPChangeReason.BUFF_TRANSFER)
    return strike ? FlyWordBuffDamageCrit : FlyWordBuffDamage
  return strike ? FlyWordHPDamageCrit : FlyWordHPDamage
}

function textOf(result: Result, x: number, y: number): FlyWord | null {
  if (result instanceof BuffAddResult) return buffWord(result.buff.tpl, 'addFlyWord', x, y)
  if (result instanceof BuffAnnounceResult)
    return buffWord(Game.tpl.getInfo(TplType.Buff, result.buffTid), 'triggerFlyWord', x, y)
  if (!(result instanceof SkillAnnounceResult)) return null
  const text = Game.tpl.getInfo(TplType.Skill, result.skillTid)?.triggerFlyWord
  return text ? new FlyWordBuff1(LangTool.getStr(text), x, y) : null
}

/**
 * An unknown buff, or one with no text in the chosen column, gives no word. The row's good flag
 * picks the colours.
 */
function buffWord(row: BuffRow | null, column: 'addFlyWord' | 'triggerFlyWord', x: number, y: number): FlyWord | null {
  const text = row?.[column]
  return text ? new (row.good ? FlyWordBuff1 : FlyWordBuff0)(LangTool.getStr(text), x, y) : null
}
