import type { Label } from '#engine'
import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'

export interface LeaderGearSlot {
  /** A value of `MasterFucEnum`. */
  type: number
  /** A vehicle's uid, or the type of a hallow or halo. */
  id?: string | number | null
}

interface Kind {
  funcId: number
  icon(id: string | number): string
  frame?: string
}

const ATLAS = 'img/position/set/atlas/'

const kinds: Readonly<Record<number, Kind>> = {
  [MasterFucEnum.Vehicle]: {
    funcId: FuncId.vehicle,
    icon: uid => `img/icon/zj${Game.data.bag.getItem(String(uid), ItemType.Vehicle)?.tpl.icon}`,
  },
  [MasterFucEnum.Hallow]: {
    funcId: FuncId.hallow,
    icon: id => `img/icon/${Game.tpl.getInfo(TplType.Hallow, Number(id))?.icon}S`,
    frame: `${ATLAS}hallow_frame`,
  },
  [MasterFucEnum.Halo]: {
    funcId: FuncId.halo,
    icon: id => `img/master/halo/atlas/haloIcon${id}_2`,
    frame: `${ATLAS}ghk`,
  },
}

/** What a leader brings along beside the team: a vehicle, a hallow or a halo. */
export class PositionSetPlayerCell extends Cell<LeaderGearSlot> {
  icon!: NativeImg
  /** A plus, or a lock while the gear is not open to the player. */
  add!: NativeImg
  bg!: NativeImg
  labAttr: Label | null = null

  override updateData(): void {
    const { type, id } = this.data
    const kind = kinds[type]!
    this.icon.node.active = !!id
    this.add.node.active = !id
    if (id) {
      this.icon.url = kind.icon(id)
      if (kind.frame) this.bg.url = kind.frame
      return
    }
    if (this.labAttr) this.labAttr.node.active = false
    this.add.url = Game.play.func.checkOpen(kind.funcId, false) ? `${ATLAS}jiahao` : 'img/base/atlas/suo'
  }
}
