import { ClassicData } from './ClassicData'
import { PointData } from './PointData'

/** What players measure themselves in. */
export class SportsData {
  readonly Point = new PointData()
  readonly Classic = new ClassicData()
  /** The division race, once it is known. */
  SportStage?: { starChange(by: number): void }
}
