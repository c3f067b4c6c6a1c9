/*
 * Names the level reached and the errands it adds, using the stored level as it stands, without
 * the +1 of the window that asks.
 */
import type { Label } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { newAffairs } from './GuildAffairsLevelUpView'

/** The player may see to greater things now. */
export class GuildAffairsSuccessView extends UIView {
  labLevel!: Label
  labNew!: Label

  override onOpen(): void {
    const { level = 1 } = Game.data.guild.myGuildData.affairs ?? {}
    this.labLevel.string = `内政升到${level}级`
    this.labNew.string = newAffairs(level)
  }
}
