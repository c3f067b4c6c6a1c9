/*
 * Shows the content of the announcement it is opened with as rich text, without its title.
 */
import type { RichText } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import type { Announcement } from './services'

export class TempNoticeView extends UIView<{ data: Announcement }> {
  text!: RichText

  override onOpen({ data }: { data: Announcement }): void {
    this.text.string = data.content
  }
}
