/*
 * Plays the popup for a rise in combat power: the number rolls up, the gain pops in beside it, and
 * the whole node fades out before the view asks to be closed. It can be opened again while still
 * showing, so `onOpen` first cancels or replaces what the last gain left running.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { UITool } from '#game/base/util/tool/UITool'

export interface PowerGain {
  /** The combat power now. */
  cur: number
  add: number
}

const ROLL_SECONDS = 0.6

/** The combat power has risen. */
export class CPAddView extends UIView<PowerGain> {
  /** "战力" */
  lab!: Label
  labCur!: Label
  labAdd!: Label
  private flash: Node | null = null
  private readonly shown = { power: 0 }

  override onOpen({ cur, add }: PowerGain): void {
    this.labAdd.string = `+${add}`
    // The old power is worked out, not passed in: with `cur` 1200 and `add` 200 the number runs
    // from 1000 to 1200.
    this.roll(cur - add, cur)
    // Drops the close that an earlier gain scheduled, which would otherwise cut this one short.
    // The fade ends after 1.8 seconds, just before the new close at 2.
    this.unschedule(this.emitClose)
    this.scheduleOnce(this.emitClose, 2)

    this.flash?.destroy()
    const flash = UITool.getSpineEffect()
    flash.init({})
    flash.url = 'ui/notice/zhandouli'
    flash.node.x = 170
    this.flash = this.lab.node.addChild(flash.node)

    const { node } = this
    stopTweens(node)
    // An earlier fade may have left the node partly or wholly transparent.
    node.opacity = 255
    tween(node).delay(1.5).to(0.3, { opacity: 0 }).start()
  }

  /** The number runs up to the new power, fast at first. */
  private roll(from: number, to: number): void {
    const { shown, labCur } = this
    stopTweens(shown)
    shown.power = from
    // The tween moves a plain object, and `update` copies its rounded value to the label on each
    // frame.
    tween(shown).to(ROLL_SECONDS, { power: to }, 'quadOut').start()
    labCur.string = String(from)

    const { node } = this.labAdd
    stopTweens(node)
    node.scale = 0
    tween(node)
      .delay(ROLL_SECONDS * 0.7)
      .to(0.15, { scale: 1.4 })
      .to(0.1, { scale: 1 })
      .start()
  }

  update(): void {
    this.labCur.string = String(Math.round(this.shown.power))
  }
}
