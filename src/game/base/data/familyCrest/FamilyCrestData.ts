import { StandInState } from '#game/base/data/StandInState'
import type { Attr } from '#game/base/util/tool/AttrTool'

export interface FamilyCrest {
  type: number
  level: number
  times: number
}

export class FamilyCrestData extends StandInState {
  data: { list?: FamilyCrest[] } = {}

  getItemByType(_type: number): FamilyCrest | undefined {
    return undefined
  }

  getFamilyCrestAllAtt(_camp: number): Attr[] {
    return []
  }
}
