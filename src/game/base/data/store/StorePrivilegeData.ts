import { StandInState } from '#game/base/data/StandInState'

export class StorePrivilegeData extends StandInState {
  /** 0 not active, 1 ends soon, 2 active. */
  getState(_id: number): number {
    return 0
  }
}
