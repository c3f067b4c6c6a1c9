/*
 * Adds the damage figures and two buttons to the common win window. The base class opens with the
 * same arguments first, and the labels are filled after it.
 */
import type { Label, Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import type { BattleResultArgs } from '../../battle/over/ResultView'
import { BattleWinView } from '../../battle/win/BattleWinView'
import { ZhuXianHeroStrategyMan } from '../../zhuXian/strategy/ZhuXianHeroStrategyMan'
import type { WorldBossResult } from './messages'

/**
 * Joins what every battle result needs with what the server tells about this boss, as WorldBossMan
 * passes both in one object.
 */
type Args = BattleResultArgs & WorldBossResult

/** Tells how much damage a fight did, what it brought, and ways to do more. */
export class WorldBossResultView extends BattleWinView<Args> {
  labDamage!: Label
  labBest!: Label
  labBoxes!: Label
  /** Advice. */
  btnStrategy!: Node
  btnLeader!: Node

  override onOpen(args: Args): void {
    super.onOpen(args)
    this.labDamage.string = StrTool.num2Str(args.damage)
    this.labBest.string = StrTool.num2Str(args.best)
    // Counts the boxes for this fight alone. The boss window counts them for the best fight, so
    // its number can be higher.
    this.labBoxes.string = `x${Game.data.worldBossData.boxesFor(args.damage).opened}`
  }

  /**
   * Keeps the buttons of the win window and adds the two for advice.
   */
  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.btnStrategy, () => ZhuXianHeroStrategyMan.getIns().open()],
      [this.btnLeader, () => Game.play.master.open()],
    ]
  }
}
