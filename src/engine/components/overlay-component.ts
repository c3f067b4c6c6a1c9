import { Component } from '../core/component'
import type { Overlay } from '../host/overlays'

/** Keeps something that the page shows above the drawn picture at its node's place, while the node is shown. */
export abstract class OverlayComponent<O extends Overlay> extends Component {
  protected overlay: O | null = null

  update(): void {
    this.overlay?.place(this.node.worldBox())
  }

  protected show(overlay: O | null): void {
    this.overlay?.close()
    this.overlay = overlay
    overlay?.place(this.node.worldBox())
  }

  onDisable(): void {
    this.show(null)
  }
}
