/*
 * Draws the ground of a board cell with its number, its lock and a binding effect. One index
 * decides the state: 0 is closed, and a higher one is open and shown as the number. The enemy
 * display changes the nodes alone and leaves that index as it was.
 */
import { Component, type Label, type Node } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'

const ATLAS = 'img/position/set/atlas/'
const ground = { closed: `${ATLAS}di1`, open: `${ATLAS}di2`, bright: `${ATLAS}di3` } as const

/** The ground of one cell. */
export class PositionSetCircle extends Component {
  img!: NativeImg
  posNum!: Label
  lock!: Node
  private index = 0

  /** The cell's place among the open ones, from 1; 0 while it is closed. */
  get posIndex(): number {
    return this.index
  }
  /**
   * Also ends a highlight, as an open cell goes back to its plain picture.
   */
  set posIndex(index: number) {
    this.index = index
    this.posNum.string = index ? String(index) : ''
    this.lock.active = !index
    this.img.url = index ? ground.open : ground.closed
  }

  highLight(on: boolean): void {
    // A closed cell ignores this, so a caller may run over the whole board to light one cell.
    if (this.index) this.img.url = on ? ground.bright : ground.open
  }

  /** Of an enemy no layout is known. */
  showEnemy(occupied: boolean): void {
    this.lock.active = false
    this.posNum.string = ''
    this.img.url = occupied ? ground.open : ground.closed
  }

  showBindingEffect(name: string): void {
    this.clearEffect()
    UITool.showSpineEffect(this.node, `ui/buzhen/${name}`, false)
  }

  onDisable(): void {
    this.clearEffect()
  }

  private clearEffect(): void {
    UITool.showSpineEffect(this.node, null)
  }
}
