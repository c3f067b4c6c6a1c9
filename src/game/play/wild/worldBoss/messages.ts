import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvWorldBoss } from '#game/base/msg/MsgDef'

/** The boss of the week, and the player's part in it. */
export interface WorldBossRecord {
  bossId: number
  /** When it leaves. */
  endTime: number
  /** The most damage of one fight. */
  best: number
  /** How often the heroes were encouraged. */
  buff: number
  /** Fights left today that need no ticket. */
  free: number
}

export interface WorldBossResult {
  damage: number
  /** Of all fights with this boss. */
  best: number
  reward: { items: ItemRecord[] }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWorldBoss.worldDataRec]: WorldBossRecord
    [MsgSrvWorldBoss.BattleResult]: WorldBossResult
  }
}
