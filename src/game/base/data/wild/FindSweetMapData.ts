import { StandInState } from '#game/base/data/StandInState'

export class FindSweetMapData extends StandInState {
  showDot(): void {}
}
