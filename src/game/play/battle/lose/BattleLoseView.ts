/*
 * Fills the window of a defeat and leads from it to pages where the player can improve. The base
 * class must open first, since it stores the args that showBest and back read.
 */
import type { Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ZhuXianHeroStrategyMan } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyMan'
import { resultModeOf } from '../over/modes'
import { type BattleResultArgs, ResultView } from '../over/ResultView'

/** Tells of a defeat, and of ways to grow stronger. */
export class BattleLoseView extends ResultView {
  /** The formation. */
  zftz!: Node
  /** The heroes. */
  slpy!: Node
  /** The leader. */
  zjpy!: Node
  /** Advice. */
  wybq!: Node

  override onOpen(args: BattleResultArgs): void {
    super.onOpen(args)
    // A mode that isn't known leaves the headline as it stands.
    const title = resultModeOf(args.funcId)?.title()
    if (title !== undefined) this.labTitle.string = title
    this.showBest(1)
  }

  /**
   * Does nothing for a mode that has no way back; the record is passed on even when it is absent.
   */
  protected override back(): void {
    const { funcId, play } = this.args ?? {}
    if (funcId) resultModeOf(funcId)?.back?.(play)
    else Game.reportError('BattleLoseView', 'back时funcId==null')
  }

  override getActions(): ClickActions {
    const { hero, master } = Game.play
    return [
      ...super.getActions(),
      [this.zftz, () => hero.open({ index: 2 })],
      [this.slpy, () => hero.open()],
      [this.zjpy, () => master.open()],
      [this.wybq, () => ZhuXianHeroStrategyMan.getIns().open()],
    ]
  }
}
