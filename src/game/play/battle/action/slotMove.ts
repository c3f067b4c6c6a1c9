/*
 * Moves a fighter to another slot while it can't be seen, covered by effects, for the few skills
 * in the table; other skills change nothing here. Three timers run side by side from the call, so
 * only their times keep the order of hiding, puff and return.
 */
import { effectRows } from '../effect/effectRows'
import type { BattleField } from '../field/BattleField'
import { getGridPosition } from '../field/grid'
import { sequence } from '../field/sequence'
import type { BattleHero } from '../player/BattleHero'

/** Milliseconds from the moment of the result on. */
interface SlotMove {
  hide: number
  puff: number
  show: number
  effects: string
}

/** The skills that throw a fighter onto another slot, by family. */
const moves: Readonly<Record<number, SlotMove>> = {
  20100100: { hide: 820, puff: 1000, show: 1100, effects: '201004#201005' },
  40070100: { hide: 480, puff: 800, show: 900, effects: '400705' },
}

export function changeSlot(field: BattleField, hero: BattleHero, slot: number, protoId: number | undefined): void {
  const move = moves[protoId ?? 0]
  if (!move) return
  const { data } = hero
  // The origin moves along with the position, so whatever returns the fighter to its origin uses
  // the new slot.
  const leave = () => {
    hero.active = false
    data.pos = slot
    const { x, y } = getGridPosition(data.team, slot)
    hero.originX = x
    hero.originY = y
    hero.setPosition(x, y)
  }
  const puff = () => {
    // Side 1 mirrors the effect: an `offX` of 50 lands 50 to the left of the hero.
    const turn = data.team === 1 ? -1 : 1
    for (const row of effectRows(move.effects))
      field.addEffect(row, hero.x + turn * (row.offX ?? 0), hero.y + (row.offY ?? 0), turn)
  }
  const arrive = () => {
    hero.active = true
  }
  sequence(hero as object, [[move.hide]], leave)
  sequence(hero as object, [[move.puff]], puff)
  sequence(hero as object, [[move.show]], arrive)
}
