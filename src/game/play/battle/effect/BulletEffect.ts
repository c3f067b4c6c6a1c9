import type { SkillEffectRow } from '../rows'
import { BattleEffect } from './BattleEffect'

/** An effect on its way to a target. The battle window flies it. */
export class BulletEffect extends BattleEffect {
  private row: SkillEffectRow | null = null
  /** Of the flight, at speed 1. */
  private seconds = 0

  start(row: SkillEffectRow, flightTime: number): void {
    this.row = row
    this.seconds = flightTime / 1000
    this.init(row.url, true)
  }

  /** Some bullets end their animation as they arrive. */
  protected override onLoadAssetOk(): void {
    const early = this.skeleton.duration(this.animation) - this.seconds
    if (this.row?.flyEffectActionOver && early > 0) this.skeleton.setAnimation(this.animation, true, early)
  }
}
