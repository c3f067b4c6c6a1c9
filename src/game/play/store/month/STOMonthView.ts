/*
 * Shows the two month cards, with rows 1 and 2 of the table, and draws both anew on opening and on
 * each refresh message. The ids are fixed, so a third row wouldn't appear.
 */
import { MsgCliStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { STOMonthCard } from './STOMonthCard'

/** Cards that bring something on each day of a month. */
export class STOMonthView extends TabPanelView {
  card1!: STOMonthCard
  card2!: STOMonthCard

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshMonth]: () => this.refreshCards() }
  }

  override onOpen(): void {
    this.refreshCards()
  }

  private refreshCards(): void {
    this.card1.init({ id: 1 })
    this.card2.init({ id: 2 })
  }
}
