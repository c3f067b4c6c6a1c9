/*
 * Holds the player's place in the main story and announces changes to it inside the client. A
 * record enters through `update`, whose setters each store a value and then send a message; the
 * handlers run before the setter returns. A handler of IDChange can therefore still meet the
 * reward list, counts and collection time of the record before. The dot for fast provision comes
 * last, because it is worked out from the new counts.
 */
import { MsgCliZhuXian } from '#game/base/msg/MsgDef'
import { idleFactors } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'

const FAST_PROVISION = 1003
const FAST_PRIVILEGE = 3
/**
 * Key of a global that is added to the free count, not a count itself.
 */
const FAST_PRIVILEGE_TIMES = 120009

/** Counts of the day. */
export interface PlayTimes {
  freeTimes?: Record<string, number>
  buyTimes?: Record<string, number>
}

export interface ZhuXianRecord {
  combatIdPassed: number
  passRewardGot: number[]
  playTimes: PlayTimes
  lastHangGotTime: number
}

/**
 * Adds up the counts whatever their keys: { a: 2, b: 1 } gives 3, and undefined gives 0.
 */
function total(times: Record<string, number> | undefined): number {
  return Object.values(times ?? {}).reduce((sum, count) => sum + (count ?? 0), 0)
}

/** How far the player is in the main story. */
export class ZhuXianData {
  /** Server time of the last idle collection. */
  lastHangGotTime?: number
  private _id?: number
  private _passRewardGot: number[] = []
  private _playTimes?: PlayTimes

  /** The highest stage passed. */
  get id(): number | undefined {
    return this._id
  }

  set id(id: number | undefined) {
    // An unchanged id stays silent; the two setters below announce every assignment, even of equal
    // values.
    if (id === this._id) return
    this._id = id
    Game.msg.sendCli(MsgCliZhuXian.IDChange)
  }

  set passRewardGot(stageIds: number[]) {
    this._passRewardGot = stageIds
    Game.msg.sendCli(MsgCliZhuXian.PassRewardStatusChange)
  }

  get playTimes(): PlayTimes | undefined {
    return this._playTimes
  }

  set playTimes(times: PlayTimes | undefined) {
    this._playTimes = times
    Game.msg.sendCli(MsgCliZhuXian.QuickFightTimesChange)
  }

  isPassRewardGot(stageId: number): boolean {
    return this._passRewardGot?.includes(stageId) ?? false
  }

  getTotalFreeTimes(): number {
    return total(this._playTimes?.freeTimes)
  }

  getTotalPayTimes(): number {
    return total(this._playTimes?.buyTimes)
  }

  getTotalTimes(): number {
    return this.getTotalFreeTimes() + this.getTotalPayTimes()
  }

  update(data: ZhuXianRecord): void {
    this.id = data.combatIdPassed
    this.passRewardGot = data.passRewardGot
    this.playTimes = data.playTimes
    this.lastHangGotTime = data.lastHangGotTime
    this.checkFastDot()
  }

  /** Marks the entry while a free fast provision is left today. */
  checkFastDot(): void {
    let free = Game.tpl.getInfo(TplType.BuyNumToFinction, null, { funId: FAST_PROVISION })[0]?.freeNum ?? 0
    if (Game.data.store.privilegeData.getState(FAST_PRIVILEGE) > 0) {
      free += Number.parseInt(String(Game.tpl.getGlobal(FAST_PRIVILEGE_TIMES)), 10)
    }
    // Bought times do not count here. With freeNum 1 and 2 more from the privilege, a sum of 2
    // leaves the dot on and 3 turns it off.
    const on = Game.play.func.checkOpen(FAST_PROVISION, false) && this.getTotalFreeTimes() < free
    DotTool.setDot(DotType.ZhuxianFast, '快速补给', on)
  }

  /** What idle rewards are multiplied by, in 1/10000, for each currency that anything raises. */
  getHangBonus(): Record<number, number> {
    const vip = Game.tpl.getInfo(TplType.VipPrivilege, Game.data.store.vipData.vipLevel)!
    return idleFactors(vip, Game.data.manorData.getAllBonusByIdToList())
  }
}
