/*
 * Builds the numbers and short words that jump out of a fighter when health changes, a shield
 * absorbs or a blow misses. The punch class holds the movement; below it, one class writes a text
 * into a single label on its own node, and another sets two characters and a number side by side
 * in three child labels. The exported classes choose the text and the look, and dress applies that
 * look to a label. The constructor finishes the word, which then rests until fly is called.
 */
import { Font, Label, Layout } from '#engine'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { FlyWord } from './FlyWord'

interface Look {
  /** Of a text that stands alone. */
  size?: number
  outline: string
  shadow: string
  /** From the bottom up; without one the text is white. */
  gradient?: [bottom: string, top: string]
}

const FONT = 'NotoSerifCJKsc-Black'

function dress(label: Label, { outline, shadow, gradient }: Look): void {
  label.node.color = '#ffffff'
  label.node.skewX = 8
  label.outline = { color: outline, width: 1 }
  label.shadow = { color: shadow, x: 0, y: 0, blur: 3 }
  if (gradient) label.gradient = [gradient[0], gradient[0], gradient[1], gradient[1]]
}

/** Punches out and rises: all that changes health, and a blow that missed. */
abstract class FlyWordPunch extends FlyWord {
  protected readonly restScale: number = 1

  /**
   * Overshoots to 1.3 and falls back to restScale, which the last step keeps because it names no
   * scale. The offsets add up to 10 sideways and 110 upwards in 740 ms, before the sideways limit
   * at the screen's edge.
   */
  override fly(): void {
    this.scale = 0.9
    this.move([
      { ms: 120, x: 30, y: 30, scale: 1.3 },
      { ms: 120, x: -20, y: -20, scale: this.restScale },
      { ms: 500, y: 100 },
    ])
  }
}

abstract class FlyWordSingle extends FlyWordPunch {
  constructor(text: string, x: number, y: number, look: Look) {
    super(x, y)
    const label = this.addComponent(Label)
    label.fontSize = label.lineHeight = look.size ?? 42
    const font = Game.res.get(`font/${FONT}`, Font)
    // If the font can't be had, the label keeps the one it has.
    if (font) label.font = font.family
    dress(label, look)
    label.string = text
  }
}

/** Two large characters before a number. */
abstract class FlyWordComposed extends FlyWordPunch {
  /**
   * The word needs at least two characters; further ones are not drawn. The size in the look has
   * no effect here, since the three parts bring their own.
   */
  constructor(word: string, text: string, x: number, y: number, look: Look) {
    super(x, y)
    for (const [part, fontSize, raise] of [
      [word[0]!, 52, 6],
      [word[1]!, 38, -2],
      [text, 42, 0],
    ] as const) {
      const label = UITool.getLabel({ fontSize, font: FONT })
      dress(label, look)
      label.string = part
      label.node.y = raise
      this.addChild(label.node)
    }
    // The row is laid out at once and the node sized to it, because textWidth reads this node's
    // width.
    this.addComponent(Layout, { type: 'row', resize: 'container' }).updateLayout()
  }
}

/**
 * Rounds down, also below zero: 12.7 gives 12, but -12.3 gives -13. A negative value keeps its
 * minus sign, whereas cures put their plus sign in front themselves.
 */
const whole = (value: number) => String(Math.floor(value))

const damage: Look = { size: 40, outline: '#393939', shadow: '#000000' }
const strike: Look = { outline: '#4e2103', shadow: '#000000', gradient: ['#ffa126', '#ffc67b'] }
const buffDamage: Look = { outline: '#540472', shadow: '#000000', gradient: ['#c478ff', '#ed96f5'] }
const cure: Look = { outline: '#063400', shadow: '#000000', gradient: ['#57F731', '#91FF78'] }
const shield: Look = { outline: '#112a57', shadow: '#112a57', gradient: ['#2098eb', '#b5e9ff'] }
const miss: Look = { outline: '#2a2a2a', shadow: '#2a2a2a', gradient: ['#eeeeee', '#949494'] }

export class FlyWordHPDamage extends FlyWordSingle {
  constructor(value: number, x: number, y: number) {
    super(whole(value), x, y, damage)
  }
}

export class FlyWordHPDamageCrit extends FlyWordComposed {
  constructor(value: number, x: number, y: number) {
    super('暴击', whole(value), x, y, strike)
  }
}

export class FlyWordBuffDamage extends FlyWordSingle {
  constructor(value: number, x: number, y: number) {
    super(whole(value), x, y, buffDamage)
  }
}

export class FlyWordBuffDamageCrit extends FlyWordComposed {
  constructor(value: number, x: number, y: number) {
    super('暴击', whole(value), x, y, buffDamage)
  }
}

export class FlyWordHPCure extends FlyWordSingle {
  constructor(value: number, x: number, y: number) {
    super(`+${whole(value)}`, x, y, cure)
  }
}

export class FlyWordHPCureCrit extends FlyWordComposed {
  constructor(value: number, x: number, y: number) {
    super('暴击', `+${whole(value)}`, x, y, cure)
  }
}

export class FlyWordShieldHp extends FlyWordComposed {
  constructor(value: number, x: number, y: number) {
    super('吸收', whole(value), x, y, shield)
  }
}

export class FlyWordMiss extends FlyWordSingle {
  /**
   * Works because fly reads it after construction; while the base constructors run, the value is
   * still 1.
   */
  protected override readonly restScale = 0.9

  constructor(x: number, y: number) {
    super(LangTool.getStr('闪避'), x, y, miss)
  }
}
