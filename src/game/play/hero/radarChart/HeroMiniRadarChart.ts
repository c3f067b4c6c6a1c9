import { Component, Graphics } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { abilityCorners, trace, unitOf } from './radar'

const UNIT = unitOf(9.6)

/** What a character is good at, as a small shape. It draws on its own node. */
export class HeroMiniRadarChart extends Component {
  updateHero(protoId: number): void {
    const pen = this.getComponent(Graphics)!
    pen.clear()
    const row = Game.tpl.getInfo(TplType.HeroRadarChart, protoId)
    if (!row) return
    pen.lineWidth = 2
    pen.fillColor = '#fffdf9B2'
    pen.strokeColor = '#fffdf9'
    trace(pen, abilityCorners(row, UNIT))
    pen.fill()
    pen.stroke()
  }
}
