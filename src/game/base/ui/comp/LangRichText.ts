/*
 * Lets `LangText` write its text into the node's `RichText`.
 */
import { RichText } from '#engine'
import { LangText } from './LangText'

export class LangRichText extends LangText {
  protected get shown(): RichText | null {
    return this.getComponent(RichText)
  }
}
