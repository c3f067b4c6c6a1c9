/*
 * Shows the gifts for the number of pieces ordered so far. The view reads the stages from the
 * template table and passes them with the count to the panel, which gives each cell its stage and
 * whether it has been reached.
 */
import { Component, type Label, type Node } from '#engine'
import type { FurnitureDraws } from '#game/base/data/heroRoom/records'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

type Stage = TplRow<typeof TplType.FurReward>

export class GetFurRewardCell extends Cell<Stage & { reached: boolean }> {
  integral!: Label
  ctn!: Node
  /** Ticks what was given already. */
  given!: Node

  override updateData(): void {
    const { second, reward, reached } = this.data
    this.integral.string = String(second)
    GridTool.addItemGrid(ItemTool.toData(reward), this.ctn)
    this.given.active = reached
  }
}

/** A place for each stage. */
export class IntegralRewardHanel extends Component {
  cells!: GetFurRewardCell[]

  /**
   * Cells and stages are paired by position, so the table needs at least as many stages as there
   * are cells.
   */
  show(stages: readonly Stage[], count: number): void {
    this.cells.forEach((cell, index) => {
      const stage = stages[index]!
      // Reaching the number exactly is enough: with 50 pieces a stage at 50 is ticked, one at 51
      // is not.
      cell.data = { ...stage, reached: count >= stage.second }
    })
  }
}

/** What comes as a gift after so many pieces. */
export class IntegralRewardView extends UIView<FurnitureDraws> {
  cishu!: Label
  progress!: ProgressBar
  reward!: IntegralRewardHanel

  override onOpen({ gainCnt }: FurnitureDraws): void {
    const stages = Game.tpl.getInfo(TplType.FurReward)
    this.reward.show(stages, gainCnt)
    this.cishu.string = String(gainCnt)
    // The last row is the full bar, so the stages have to stand in rising order. With a last stage
    // of 200, 100 pieces fill half.
    this.progress.progress = gainCnt / stages.at(-1)!.second
  }
}
