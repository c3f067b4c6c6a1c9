/*
 * Shows one condition with a mark for met or unmet, and either a picture or a text; a picture
 * takes precedence over the text.
 */
import type { Label, Node } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'

/** What a step asks for: a number, or somebody's picture. */
export interface Condition {
  met: boolean
  text?: string
  image?: string
}

export class ConditionCell extends Cell<Condition> {
  labValue!: Label
  image!: NativeImg
  met!: Node
  unmet!: Node

  override updateData(): void {
    const { met, text, image } = this.data
    this.met.active = met
    this.unmet.active = !met
    this.image.node.active = !!image
    if (image) this.image.url = image
    this.labValue.node.active = !image
    // A condition with neither picture nor text reads as "none", for example when a wearer is
    // asked for and there is none.
    this.labValue.string = text ?? '无'
  }
}
