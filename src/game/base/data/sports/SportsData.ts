import { StandInState } from '#game/base/data/StandInState'

export class SportsData extends StandInState {
  Point: { data: { seasonChallengeTimes: number; rank?: number } } = { data: { seasonChallengeTimes: 0 } }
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
