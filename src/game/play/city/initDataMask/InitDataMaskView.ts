/*
 * Puts the text given on opening onto the mask's label.
 */
import type { Label } from '#engine'
import { UIView } from '#game/base/ui/UIView'

export class InitDataMaskView extends UIView<{ text: string }> {
  lab!: Label

  override onOpen({ text }: { text: string }): void {
    this.lab.string = text
  }
}
