/*
 * Hands the host's overlay for the current address to the base class, on enabling and on each
 * address set while running.
 */
import { host } from '../host/host'
import type { Overlay } from '../host/overlays'
import { OverlayComponent } from './overlay-component'

/** Shows a web page in the node's place. */
export class WebView extends OverlayComponent<Overlay> {
  private _address = ''

  get address() {
    return this._address
  }
  set address(address: string) {
    this._address = address
    // Before that the address is only stored; `onEnable` opens it.
    if (this.running) this.open()
  }

  onEnable(): void {
    this.open()
  }

  private open(): void {
    this.show((this._address && host.webView?.open(this._address)) || null)
  }
}
