/*
 * Fills in the rebirth variant of the shared choosing page. It brings its own candidates and
 * order, listens for the rebirth reply besides the inherited messages, and opens the preview
 * window.
 */
import type { Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import type { HeroDetails } from '../HeroDetails'
import { SeeRebornMan } from '../SeeRebornMan'
import { type HeroSelectEntry, TimeHouseTool } from '../TimeHouseTool'
import { BeginAnewView } from './BeginAnewView'

const FROM_LEVEL = 1002

/** Back to the first level. */
export class RebornView extends BeginAnewView {
  resetBtn!: Node
  xxpanel!: HeroDetails
  protected readonly words = { host: 3, help: 750011 }

  override getHandlers(): MsgHandlers {
    // The manager has heard it before, so the hero's new state is known.
    return { ...super.getHandlers(), [MsgSrvHero.RebornRec]: () => this.renew() }
  }

  protected get button(): Node {
    return this.resetBtn
  }

  protected get details(): HeroDetails {
    return this.xxpanel
  }

  protected candidates(): HeroSelectEntry[] {
    // The global value is read anew each time the candidates are gathered and turned into a number
    // first.
    return TimeHouseTool.updataSelect(TimeHouseTool.getHeroList(0, 0, Number(Game.tpl.getGlobal(FROM_LEVEL)), 0))
  }

  protected order({ it: a }: HeroSelectEntry, { it: b }: HeroSelectEntry): number {
    // Highest first, the reverse of the roll-back page: quality, then star, then level. Quality 5
    // with three stars stands before quality 4 with six.
    return b.tpl.quality - a.tpl.quality || b.tpl.star - a.tpl.star || b.level - a.level
  }

  protected preview(entry: HeroSelectEntry): void {
    // The whole entry is passed on, as the preview takes the hero out of its it field.
    SeeRebornMan.getIns().open(entry)
  }
}
