import { StandInState } from '#game/base/data/StandInState'

export class HaloData extends StandInState {
  init(_body: unknown): void {}

  getHaloLv(_type: number): number {
    return 0
  }

  unlock(_body: unknown): void {}

  upgrade(_body: unknown): void {}

  reborn(_body: unknown): void {}
}
