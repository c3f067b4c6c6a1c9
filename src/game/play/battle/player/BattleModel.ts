import { UIEventType } from '#game/base/ui/UIDef'
import { BattleSpine } from '../effect/BattleSpine'
import { SpineGroup } from '../effect/SpineGroup'

/** The figure of a fighter. Tells its node "uiSpineAnimation" when anything but standing around has ended. */
export class BattleModel extends BattleSpine {
  private static readonly group = new SpineGroup()

  /** The animation last asked for; it plays as soon as the figure is there. */
  motion: string

  constructor(readonly idleAction = 'idle') {
    super('model', BattleModel.group)
    this.motion = idleAction
  }

  static get playRate(): number {
    return BattleModel.group.playRate
  }

  static set playRate(rate: number) {
    BattleModel.group.playRate = rate
  }

  static pauseAll(): void {
    BattleModel.group.pauseAll()
  }

  static resumeAll(): void {
    BattleModel.group.resumeAll()
  }

  init(path: string): void {
    this.load(path, false)
  }

  play(name: string | null | undefined): void {
    if (!name) return
    this.motion = name
    if (this.ready) this.skeleton.setAnimation(name, name === this.idleAction || name === 'move')
  }

  protected begin(): boolean {
    this.play(this.motion)
    return true
  }

  protected passEnded(animation: string): void {
    if (animation === this.idleAction) return
    this.emit(UIEventType.UISpineAnimation, animation)
    // A listener may have asked for something else meanwhile.
    if (this.motion === animation && animation !== 'dead' && animation !== 'move') this.play(this.idleAction)
  }
}
