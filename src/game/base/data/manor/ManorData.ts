import { StandInState } from '#game/base/data/StandInState'
import type { Handler } from '#game/base/util/Handler'

export class ManorData extends StandInState {
  /** Warns before an idle reward that would not fit, then runs `next`. */
  teahouse?: { getRewards(since: number, next: Handler): void }

  /** The resource that each manor building gives, with the building's bonus in 1/10000. */
  getAllBonusByIdToList(): { id: number; bonus: number }[] {
    return []
  }

  ShowInstitute(): void {}
}
