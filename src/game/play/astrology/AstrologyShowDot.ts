import { Component } from '#engine'
import { Game } from '#game/Game'

/** Stands in the city, so that its dots are right from the start. */
export class AstrologyShowDot extends Component {
  onLoad(): void {
    Game.play.astrology.showDot()
  }
}
