import { MsgCliBag, MsgCliFunc, MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { MasterAttrUpgradeMan } from './attr/MasterAttrUpgradeMan'
import type { MasterArgs, MasterView } from './MasterView'

/** Of the bottom bar. */
const LEADER_TAB = 2

/** The leader's own screen. */
export class MasterMan extends UIMan<MasterView> {
  /** The halo that another window wants to see: it asks before the screen is there. */
  haloId = 0

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/Master', exclude: UIExclude.E11, soundName: 'open_shijieboss' }
  }

  override open(args: MasterArgs = null): void {
    super.open(args)
    Game.play.bottomBar.selectType(LEADER_TAB)
  }

  override getHandlers(): MsgHandlers {
    const { player } = Game.data
    /** At login the records come before it is known what is open. */
    const checkDots = () => {
      player.hallowData.freshHallowDot()
      player.haloData.checkHaloRedDot()
    }
    return {
      [MsgCliFunc.Init]: checkDots,
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.hallow || funcId === FuncId.halo) checkDots()
      },
      [MsgCliPlayer.GradeChange]: body => {
        MasterAttrUpgradeMan.getIns().open({ msg: MsgCliPlayer.GradeChange, body })
        player.updateMasterCp()
      },
      [MsgCliPlayer.HaloSelectChange]: ({ haloId }) => {
        this.haloId = haloId
      },
      [MsgCliBag.ItemChangeNum]: checkDots,
    }
  }
}
