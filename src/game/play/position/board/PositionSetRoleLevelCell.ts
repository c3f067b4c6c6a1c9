/*
 * Shows the camp picture and the level of a hero's figure, which passes both in as data whenever
 * it shows a model.
 */
import type { Label } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'

/** Belongs to a figure on the board. */
export class PositionSetRoleLevelCell extends Cell<{ camp: number; level: number }> {
  imgCamp!: NativeImg
  labLevel!: Label

  override updateData(): void {
    const { camp, level } = this.data
    this.imgCamp.url = `img/base/atlas/hero/camp${camp}`
    this.labLevel.string = String(level)
  }
}
