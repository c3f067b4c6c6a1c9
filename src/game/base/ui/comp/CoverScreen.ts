import { Component, screen } from '#engine'

/** A safe area that begins lower than it ends moves what stands in its middle. */
const SLACK = 80

/** Enlarges a picture of a whole screen where the screen is higher. */
export class CoverScreen extends Component {
  onEnable(): void {
    screen.on('resize', this.cover, this)
    this.cover()
  }

  onDisable(): void {
    screen.off('resize', this.cover, this)
  }

  private cover(): void {
    this.node.scale = Math.max(1, (screen.height + SLACK) / this.node.height)
  }
}
