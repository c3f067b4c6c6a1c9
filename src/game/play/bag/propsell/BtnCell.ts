/*
 * Keeps one on/off state for a quality filter; a touch flips it and has the surrounding view build
 * its list again.
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import { viewAround } from '#game/base/ui/UIView'
import { MusicTool } from '#game/base/util/MusicTool'
import type { PropsellView } from './PropsellView'

const SHOWN = '#2d2d2d'
const HIDDEN = '#a9a9a9'

/** Shows or hides what has one quality. */
export class BtnCell extends Component {
  gou!: Node
  lab!: Label
  private shown = true

  get on(): boolean {
    return this.shown
  }
  /**
   * Setting the state redraws the button but doesn't update the view, so the view can set all
   * buttons and update once.
   */
  set on(on: boolean) {
    this.shown = on
    this.gou.active = on
    this.lab.node.color = on ? SHOWN : HIDDEN
  }

  onLoad(): void {
    this.node.on(TouchType.Start, this.toggle, this)
  }

  private toggle(): void {
    MusicTool.playSound('btn_base')
    this.on = !this.on
    ;(viewAround(this.node) as PropsellView).updateBtn()
  }
}
