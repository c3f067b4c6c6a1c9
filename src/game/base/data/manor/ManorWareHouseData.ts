import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ManorBuildingData } from './ManorBuildingData'
import { ManorBuildingId } from './ManorEnum'

const MINUTE = 60000

/** Where the output of some buildings waits for the player. */
export class ManorWareHouseData extends ManorBuildingData {
  constructor() {
    super(ManorBuildingId.WareHouse)
  }

  /** Milliseconds since the last collection. */
  get elapsed(): number {
    const { hang } = Game.data.manorData.data
    return hang ? Math.max(0, Game.data.server.nowTime - hang.lastHangGotTime) : 0
  }

  updateHangGotTime({ lastHangGotTime }: { lastHangGotTime: number }): void {
    Game.data.manorData.data.hang = { lastHangGotTime }
    this.showFunDot()
  }

  /** Worth a way once the first step of waiting is over. */
  showFunDot(): void {
    const { manorData } = Game.data
    const [first] = Game.tpl.getInfo(TplType.ManorHangUp)
    const left = first ? Number(first.time.split(':')[1]) * MINUTE - this.elapsed : Infinity
    DotTool.setDot(DotType.ManorWarehouseEnter, '庄园仓库', left <= 0)
    if (left > 0 && left < Infinity) TimerTool.once(left, this, this.showFunDot)
    manorData.DotList[this.id] = left <= 0
    manorData.showDot()
  }
}
