/*
 * Holds the dungeon records, answers how many sweeps are left today and keeps the red dot of the
 * entrance in step. Records arrive all at once through the setter or singly through updateData,
 * and both refresh the dot. Counts are looked up by index, while templates and messages use the
 * type, which is one higher.
 */
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { DungeonRecord } from '#game/play/dailyCopy/messages'

/**
 * The key of a global setting that holds the number of free tries, not the number itself.
 */
const FREE_TRIES = 50000
/** Counts stand under this key. */
const TODAY = 1

interface Dungeons {
  fbList: DungeonRecord[]
}

/** The daily dungeons. Each is asked for by its type less 1. */
export class DailyCopyData {
  private dungeons: Dungeons | null = null

  get data(): Dungeons | null {
    return this.dungeons
  }
  set data({ data }: { data: Dungeons }) {
    // Compared by identity: a list that was changed in place and handed in again doesn't refresh
    // the dot.
    if (data === this.dungeons) return
    this.dungeons = data
    this.showDot()
  }

  updateData({ fb }: { fb: DungeonRecord }): void {
    // A single record is dropped until the whole list has come. Afterwards type 3 replaces index
    // 2.
    if (!this.dungeons) return
    this.dungeons.fbList[fb.type - 1] = fb
    this.showDot()
  }

  getDungeon(index: number): DungeonRecord | undefined {
    return this.dungeons?.fbList[index]
  }

  // ---- sweeps of the day ---------------------------------------------------------------------------

  getFreeNum(index: number): number {
    return this.getDungeon(index)?.playTimes.freeTimes[TODAY] ?? 0
  }

  getBuyNum(index: number): number {
    return this.getDungeon(index)?.playTimes.buyTimes[TODAY] ?? 0
  }

  getFreeRemainingNum(index: number): number {
    return Number(Game.tpl.getGlobal(FREE_TRIES)) - this.getFreeNum(index)
  }

  getBuyRemainingNum(index: number): number {
    const { vipLevel } = Game.data.store.vipData
    // The allowance comes from the VIP level's row, and a missing row allows none. With 5 allowed
    // and 2 bought, 3 remain.
    return (Game.tpl.getInfo(TplType.VipPrivilege, vipLevel)?.dungeonNum ?? 0) - this.getBuyNum(index)
  }

  getRemainingNum(index: number): number {
    return this.getFreeRemainingNum(index) + this.getBuyRemainingNum(index)
  }

  // ---- red dots ------------------------------------------------------------------------------------

  /** Whether a stage waits for its first victory. */
  hasNewStage(type: number): boolean {
    const dungeon = this.getDungeon(type - 1)
    if (!dungeon) return false
    const { combatNumPass, combatNumOpen } = dungeon
    // With 3 layers passed and 5 open, layers 4 and 5 are waiting; with both numbers equal none
    // is.
    return Game.tpl
      .getInfo(TplType.DailyCopy, null, { type })
      .some(({ layer }) => layer > combatNumPass && layer <= combatNumOpen)
  }

  showDot(): void {
    if (!this.dungeons || !Game.play.func.checkOpen(FuncId.DailyCopy, false)) return
    const rows = Game.tpl.getInfo(TplType.DailyCopyFun)
    // The record must exist, because a missing one counts as 0 used and would make all its free
    // tries look available.
    const free = rows.some(({ id }) => !!this.getDungeon(id - 1) && this.getFreeRemainingNum(id - 1) > 0)
    const fresh = rows.some(
      ({ id, isOpen, openLv }) => !!isOpen && Game.data.player.level >= openLv && this.hasNewStage(id),
    )
    DotTool.setDot(DotType.DailyCopyEnter, 'DailyCopyEnter', free || fresh)
  }
}
