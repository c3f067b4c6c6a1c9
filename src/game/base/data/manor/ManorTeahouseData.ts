import type { Handler } from '#game/base/util/Handler'
import { ManorBuildingData } from './ManorBuildingData'
import { ManorBuildingId } from './ManorEnum'

/** The teahouse's missions aren't built yet: it has none to tell of. Building them replaces the file. */
export class ManorTeahouseData extends ManorBuildingData {
  constructor() {
    super(ManorBuildingId.Teahouse)
  }

  /** Warns before idle rewards whose news would not fit, then runs `next`. */
  getRewards(_since: number, next: Handler): void {
    next.run()
  }

  isTeaHouseSend(): boolean {
    return false
  }

  isTeaHouseReceive(): boolean {
    return false
  }

  /** How much news it holds. */
  get gauge(): number {
    return 0
  }

  showFunDot(): void {}

  updateTeaHouseExpupdate(): void {}
}
