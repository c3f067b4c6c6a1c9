/*
 * Holds one state object for each sports mode, all created together with it.
 */
import { ClassicData } from './ClassicData'
import { PointData } from './PointData'
import { SportStageData } from './SportStageData'

/** What players measure themselves in. */
export class SportsData {
  readonly Point = new PointData()
  readonly Classic = new ClassicData()
  readonly SportStage = new SportStageData()
}
