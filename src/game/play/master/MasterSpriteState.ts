import { Component, Label } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'

/** Looks of one node by a small number. What a list doesn't reach stays as it is. */
export class MasterSpriteState extends Component {
  /** Paths of pictures. */
  sprites: readonly string[] = []
  colors: readonly string[] = []
  outlineColors: readonly string[] = []

  setState(state: number): void {
    const [sprite, color, outline] = [this.sprites[state], this.colors[state], this.outlineColors[state]]
    const [image, label] = [this.getComponent(NativeImg), this.getComponent(Label)]
    if (sprite && image) image.url = sprite
    if (color) this.node.color = color
    if (outline && label?.outline) label.outline = { ...label.outline, color: outline }
  }
}
