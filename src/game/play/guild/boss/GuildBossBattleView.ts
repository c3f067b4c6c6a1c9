/*
 * Draws the boss's health during a fight from the figures that GuildBossBattleMan passes on.
 */
import type { Label } from '#engine'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { currentBoss } from './currentBoss'

export interface BossHealth {
  beginHP: number
  nowHP: number
}

/** What the boss has left, and what it has lost. */
export class GuildBossBattleView extends UIView {
  health!: ProgressBar
  labPercent!: Label
  labDamage!: Label

  showHealth({ beginHP, nowHP }: BossHealth): void {
    // The share is of the full health, the damage of what this fight began with: with maxHp 2000,
    // beginHP 1500 and nowHP 500 it shows 25.00% and 1000.
    const share = nowHP / currentBoss().maxHp
    this.health.progress = share
    this.labPercent.string = LangTool.getStr('{s0}%', [(share * 100).toFixed(2)])
    this.labDamage.string = LangTool.getStr('伤害值:{s0}', [beginHP - nowHP])
  }
}
