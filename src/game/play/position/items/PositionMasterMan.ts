import type { Formation, Team } from '#game/base/data/position/PositionData'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { PositionTool } from '../PositionTool'
import type { PositionMasterView } from './PositionMasterView'

export interface TeamItemsArgs {
  /** A value of `MasterFucEnum`: what to begin with. */
  type?: number
  /** The team that is edited. */
  data: Team
  /** Every change goes to the server at once; else the team belongs to the formation window, which saves it. */
  save?: boolean
  /** All teams of the mode, where changes are saved. */
  positionData?: Formation
}

/** What the leader lends to a team. Within a mode each thing is with one team at most. */
export class PositionMasterMan extends SingleUIMan<PositionMasterView> {
  private args: TeamItemsArgs | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PostionMaster',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
    }
  }

  override open(args: TeamItemsArgs): void {
    const { data, save, positionData } = args
    this.args = args
    if (save && positionData) {
      // What the server doesn't confirm must not stay in the player's state.
      const copy = CommonTool.deepCopy(positionData)
      const team = copy.positions.find(({ posNum }) => posNum === data.posNum)
      this.args = { ...args, positionData: copy, data: team ?? data }
    }
    super.open(this.args)
  }

  openType(type: number, data: Team, save = false, positionData?: Formation): void {
    this.open({ type, data, save, positionData })
  }

  getPositionList(): Team[] {
    const { save, positionData } = this.args ?? {}
    return save && positionData ? positionData.positions : PositionTool.positionList
  }

  getPosNum(): number {
    return this.args?.data.posNum ?? -1
  }
}
