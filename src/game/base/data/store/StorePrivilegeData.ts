/*
 * Holds the privilege rows from the server's last message and works out, against the server's
 * clock, whether each one is missing, running or close to its end. States are computed afresh on
 * every call, so they follow the clock without a new message.
 */
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import type { Privilege } from '#game/play/store/messages'

export const PrivilegeState = { None: 0, Expiring: 1, Active: 2 } as const
export type PrivilegeState = (typeof PrivilegeState)[keyof typeof PrivilegeState]

/** The privileges that the player bought, by their rows. */
export class StorePrivilegeData {
  items: Record<string, Privilege | undefined> = {}

  init({ privilege }: MsgBody<typeof MsgSrvStore.privilegeRec>): void {
    this.items = privilege.itemMap ?? {}
  }

  getState(id: number): PrivilegeState {
    const item = this.items[id]
    if (!item) return PrivilegeState.None
    // An expiry of 0 means no end, so it is tested before the comparison below, which would take 0
    // for long past.
    if (item.expiredTime === 0) return PrivilegeState.Active
    const { nowTime } = Game.data.server
    if (item.expiredTime < nowTime) return PrivilegeState.None
    // With remindTime 700 and expiredTime 1000, a clock of 800 or exactly 1000 gives Expiring, and
    // 1001 already gave None above.
    return item.remindTime < nowTime ? PrivilegeState.Expiring : PrivilegeState.Active
  }

  /**
   * Needs an id that has a row, since destructuring a missing one throws.
   */
  getLastDay(id: number): string {
    const { expiredTime } = this.items[id]!
    return expiredTime === 0 ? '永久' : TimeTool.getDistanceStr(expiredTime - Game.data.server.nowTime)
  }
}
