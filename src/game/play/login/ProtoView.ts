/*
 * Points a web view at the url it is opened with and resets it on closing.
 */
import type { WebView } from '#engine'
import { UIView } from '#game/base/ui/UIView'

export class ProtoView extends UIView<{ url?: string }> {
  web!: WebView

  override onOpen({ url = '' }: { url?: string }): void {
    this.web.address = url
  }

  override onClose(): void {
    this.web.address = ''
  }
}
