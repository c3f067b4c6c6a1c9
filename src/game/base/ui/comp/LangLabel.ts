/*
 * Lets `LangText` write its text into the node's `Label`.
 */
import { Label } from '#engine'
import { LangText } from './LangText'

export class LangLabel extends LangText {
  protected get shown(): Label | null {
    return this.getComponent(Label)
  }
}
