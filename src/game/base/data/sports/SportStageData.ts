/*
 * Keeps the player's state in the division race, counts the coupons in the bag and lights the red
 * dots while free fights remain. Star changes are applied locally and then announced to the
 * client.
 */
import { MsgCliStage } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { MOST_STARS, type RaceRecord } from '#game/play/sports/messages'

const COUPON = 170003

/** The division race. */
export class SportStageData {
  data: RaceRecord = { division: 1, stars: 0, free: 0, opponent: null, endTime: 0 }

  get coupon(): string {
    return String(Game.tpl.getGlobal(COUPON))
  }

  get coupons(): number {
    const { type, tid } = ItemTool.parseItemStr(this.coupon)
    return ItemTool.getNumByType(type, tid)
  }

  starChange(by: number): void {
    // Kept within 0 and MOST_STARS: losing 2 with 1 star left gives 0. The division isn't touched,
    // and the message goes out even if the stars stay the same.
    this.data.stars = Math.min(MOST_STARS, Math.max(0, this.data.stars + by))
    Game.msg.sendCli(MsgCliStage.StageChange)
  }

  showDot(): void {
    const on = this.data.free > 0 && Game.play.func.checkOpen(FuncId.Integral, false)
    const key = String(DotType.Sprots_Stage_Tab)
    for (const dot of [DotType.Sprots_Stage_Tab, DotType.Sprots_Stage_Enter, DotType.Sports_Enter])
      DotTool.setDot(dot, key, on)
  }
}
