/*
 * Shows one halo with its level and an icon that tells whether it can be used. The base cell gets
 * the kind and the id from here, and the halo's type serves as that id.
 */
import type { Label } from '#engine'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PositionMasterMan } from './PositionMasterMan'
import { TeamItemCell } from './TeamItemCell'

export interface HaloChoice {
  data: { type: number; level: number }
  inUse: boolean
  /** Owned. */
  unlock: boolean
  team: number
}

const HALO_TAB = 2

export class PositionHaloCell extends TeamItemCell<HaloChoice> {
  icon!: NativeImg
  labLevel!: Label
  protected readonly kind = MasterFucEnum.Halo

  protected get id(): number {
    return this.data.data.type
  }

  override updateData(): void {
    const { data, inUse, unlock } = this.data
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.Halo, data.type)?.name as string | number)
    this.labLevel.string = `Lv.${data.level}`
    // Type 3 gives `haloIcon3_2` when it is in use or owned, else `haloIcon3_1`.
    this.icon.url = `img/master/halo/atlas/haloIcon${data.type}_${inUse || unlock ? 2 : 1}`
    this.showButtons(inUse, unlock)
  }

  protected override goUnlock(): void {
    // Both windows of the formation close before the leader's window opens on its halo tab; the
    // message that names the halo goes out last.
    Game.play.positionSet.close()
    PositionMasterMan.getIns().close()
    Game.play.master.open({ type: HALO_TAB })
    Game.msg.sendCli(MsgCliPlayer.HaloSelectChange, { haloId: this.id })
  }
}
