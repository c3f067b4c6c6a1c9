import { StandInState } from '#game/base/data/StandInState'
import type { Bought, DailyResourceRecord } from '#game/play/dailyResource/messages'

export class DailyResourceData extends StandInState {
  resourceData: Bought = {}

  init({ data }: { data: DailyResourceRecord }): void {
    this.resourceData = data?.resMall?.supplyItems ?? {}
  }
}
