import { PointData } from './PointData'

/** What players measure themselves in. */
export class SportsData {
  readonly Point = new PointData()
  /** The division race and the elite tournament, once they are known. */
  SportStage?: { starChange(by: number): void }
  Classic?: {
    IsTween: boolean
    GetSeasonTime(): { matchTime: number }
    openGuessTips(): void
    /** Whether its stage shows the tournament's channel. */
    getOpenByChat(): boolean
    getHelpExp(): { headLv: number }
  }
}
