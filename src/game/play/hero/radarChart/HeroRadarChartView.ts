/*
 * Draws a character's abilities as a filled shape over five hexagonal rings, and puts a dot on
 * each corner. Rings and corners share `UNIT`, so they stay in scale.
 */
import type { Graphics, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { abilityCorners, hexagon, trace, unitOf } from './radar'

const UNIT = unitOf(27)
const RINGS = [1, 2, 3, 4, 5]

/** What a character is good at: one corner for each ability. */
export class HeroRadarChartView extends UIView<{ protoId: number }> {
  pen!: Graphics
  /** On the corners. */
  dots!: Node[]

  override onOpen({ protoId }: { protoId: number }): void {
    const { pen } = this
    pen.clear()
    const row = Game.tpl.getInfo(TplType.HeroRadarChart, protoId)
    if (!row) return
    pen.lineWidth = 3
    pen.strokeColor = '#6e6e7a'
    // A value of 10 with a rate of 1 gives 10 / 2 * 1 = 5, a corner on the outermost ring.
    for (const radius of RINGS) trace(pen, hexagon(radius, UNIT))
    pen.stroke()
    const corners = abilityCorners(row, UNIT)
    pen.fillColor = '#8077ff99'
    pen.strokeColor = '#d4d0ff'
    trace(pen, corners)
    pen.fill()
    pen.stroke()
    corners.forEach(({ x, y }, axis) => void this.dots[axis]?.setPosition(x, y))
  }
}
