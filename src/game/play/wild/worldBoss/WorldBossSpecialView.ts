/*
 * Draws the running damage above the battle and the way to the next box. The sum is kept by the
 * manager, which calls refresh() after each change, so the view can be drawn again at any moment.
 */
import type { Label } from '#engine'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'

export class WorldBossSpecialView extends UIView {
  labDamage!: Label
  /** The way to the next reward box. */
  bar!: ProgressBar
  labNext!: Label
  labBoxes!: Label

  override onOpen(): void {
    this.refresh()
  }

  refresh(): void {
    const { damage } = Game.play.worldBossSpecial
    const { worldBossData } = Game.data
    const { opened, next } = worldBossData.boxesFor(damage)
    // The bar starts at the damage of the last opened box, or at 0 while none is open.
    const from = worldBossData.rewards[opened - 1]?.damage ?? 0
    this.labDamage.string = StrTool.num2Str(damage)
    // With boxes at 100 and 300 and a damage of 150, one is open and the bar stands at (150 - 100)
    // / (300 - 100) = 0.25. Without a next box it is full.
    this.bar.progress = next === null ? 1 : (damage - from) / (next - from)
    this.labNext.string =
      next === null ? '宝箱已全部打开' : LangTool.getStr('下一个宝箱：{s0}', [StrTool.num2Str(next)])
    this.labBoxes.string = `x${opened}`
  }
}
