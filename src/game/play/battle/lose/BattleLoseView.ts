import type { Node, TouchEvent } from '#engine'
import type { ClickTarget } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ZhuXianHeroStrategyMan } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyMan'
import { FuncId } from '../../func/FuncId'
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
    const title = args.funcId === FuncId.BattleRoyale ? 'vezaz' : resultModeOf(args.funcId)?.title()
    if (title !== undefined) this.labTitle.string = title
    this.showBest(1)
  }

  protected override back(): void {
    const funcId = this.args?.funcId
    if (funcId) resultModeOf(funcId)?.back?.()
    else Game.reportError('BattleLoseView', 'back时funcId==null')
  }

  override getClickNodes(): ClickTarget[] {
    return [...super.getClickNodes(), this.zftz, this.slpy, this.zjpy, this.wybq]
  }

  override onClick(event: TouchEvent): void {
    const { currentTarget } = event
    const { hero, master } = Game.play
    if (currentTarget === this.zftz) hero.open({ index: 2 })
    else if (currentTarget === this.slpy) hero.open()
    else if (currentTarget === this.zjpy) master.open()
    else if (currentTarget === this.wybq) ZhuXianHeroStrategyMan.getIns().open()
    else super.onClick(event)
  }
}
