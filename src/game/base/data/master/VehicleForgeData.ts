import { StandInState } from '#game/base/data/StandInState'

export class VehicleForgeData extends StandInState {
  init(_body: unknown): void {}

  forge(_body: unknown): void {}

  upgrade(_body: unknown): void {}

  risingStar(_body: unknown): void {}

  back(_body: unknown): void {}
}
