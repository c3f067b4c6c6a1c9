import { StandInState } from '#game/base/data/StandInState'
import { TplType } from '#game/base/tpl/TplType'

export class WildLarderData extends StandInState {
  /** The floor table of a tower, 1 to 7. */
  getTpl(tower: number): string {
    const { Larder, LarderFire, LarderWater, LarderWood, LarderSoil, LarderLight, LarderDark } = TplType
    return [Larder, LarderFire, LarderWater, LarderWood, LarderSoil, LarderLight, LarderDark][tower - 1] ?? Larder
  }

  getWower(_tower: number): { type: number; passedFloor: number } | null {
    return null
  }
}
