/*
 * Hands one hero to a row of talent cells and hands it over again whenever a place is unlocked or
 * a talent changes. setData, onOpen and both messages end in refresh, which needs a hero and a
 * visible panel.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { GuildTalentMan } from '../../guild/talent/GuildTalentMan'
import type { HeroTalentGridCell } from './HeroTalentGridCell'

/** The talents that the hero wears, and the places for more. */
export class HeroTalentView extends TabPanelView {
  cells!: HeroTalentGridCell[]
  btnResearch!: Node
  private hero: HeroData | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.TalentGridUnlock]: () => this.refresh(),
      [MsgCliHero.TalentUpdate]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    return [[this.btnResearch, () => GuildTalentMan.getIns().open()]]
  }

  override onInit(): void {
    this.cells.forEach((cell, index) => void cell.init(index))
  }

  setData(hero: HeroData): void {
    this.hero = hero
    this.refresh()
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    // A hero set while the panel is hidden is only remembered; onOpen draws it later.
    if (!this.hero || !this.node.activeInHierarchy) return
    // Cells without an openTpl get no hero and are left as they are.
    for (const cell of this.cells) if (cell.openTpl) cell.data = this.hero
  }
}
