import { StandInState } from '#game/base/data/StandInState'
import { TalentData } from './TalentData'

export class GuildData extends StandInState {
  myGuildData: { uid?: string; talent: TalentData } = { talent: new TalentData() }
  basic?: { level: number }

  /** -1 without a guild. */
  get level(): number {
    return this.basic?.level ?? -1
  }
}
