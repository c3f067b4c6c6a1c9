/*
 * Looks up one language text by its number and shows it on opening.
 */
import type { RichText } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'

const RULES = 750204

export class ElementTempleTipsView extends UIView {
  lab!: RichText

  override onOpen(): void {
    this.lab.string = LangTool.getStr(RULES)
  }
}
