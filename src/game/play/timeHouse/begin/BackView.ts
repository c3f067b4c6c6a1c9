/*
 * Fills in the roll-back variant of the shared choosing page: its candidates, their order and the
 * window that previews the refund.
 */
import type { Node } from '#engine'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { HeroDetails } from '../HeroDetails'
import { type HeroSelectEntry, TimeHouseTool } from '../TimeHouseTool'
import { BeginAnewView } from './BeginAnewView'
import { GetBoxMan } from './GetBoxMan'

/** Back to five stars. */
export class BackView extends BeginAnewView {
  backBtn!: Node
  BackPanel!: HeroDetails
  protected readonly words = { host: 4, help: 750008 }

  override getHandlers(): MsgHandlers {
    // The inherited handlers are spread first, so lock and bag changes still renew the page.
    return { ...super.getHandlers(), [MsgCliHero.TidChange]: () => this.renew() }
  }

  protected get button(): Node {
    return this.backBtn
  }

  protected get details(): HeroDetails {
    return this.BackPanel
  }

  protected candidates(): HeroSelectEntry[] {
    // The list may be missing when nobody qualifies, and an empty one takes its place.
    return TimeHouseTool.updataSelect(TimeHouseTool.getBackHeroList() || [])
  }

  protected order({ it: a }: HeroSelectEntry, { it: b }: HeroSelectEntry): number {
    // Lowest stars first, then lowest level: six stars at level 10 stands before six stars at
    // level 80.
    return a.tpl.star - b.tpl.star || a.level - b.level
  }

  protected preview({ it }: HeroSelectEntry): void {
    GetBoxMan.getIns().open(it)
  }
}
