/*
 * Holds the records of the chapter event and derives from the running one whether everything is
 * finished and whether the red dot shows. A full list, a single record or a single level comes in,
 * the stored data is changed first, and then the finish flag, the red dot and the client messages
 * follow from it. That order matters, since listeners may read this object as soon as they are
 * told.
 */
import { MsgCliBattleRoyale } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { EventRecord, LevelRecord } from '#game/play/battleRoyale/messages'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'

/** The event in which chapters of levels are fought for. */
export class BattleRoyaleData {
  private list: EventRecord[] = []
  /** The player's record of the event that runs. */
  curBattle: EventRecord | null = null
  funcId: number = FuncId.BattleRoyale
  /** The chapter ended while the player was away, and nobody has said so yet. */
  isExpire = false
  /** Every level that is open is beaten and its reward claimed. */
  allFinish = false

  initData(list: EventRecord[]): void {
    this.list = list
    this.updateCurBattle()
    this.updateFinish()
    this.checkRedDot()
  }

  private updateCurBattle(): void {
    const found = this.list.find(({ base }) => base.funcId === FuncId.BattleRoyale)
    if (!found) return
    this.curBattle = found
    this.funcId = found.base.funcId
    ETEnterManager.emitActiveState(this.funcId)
  }

  updateSingleData({ data, expire }: { data: EventRecord; expire: boolean }): void {
    // The slot is found by object identity, so it must be looked up before updateCurBattle points
    // curBattle at another record.
    const slot = this.curBattle ? this.list.indexOf(this.curBattle) : -1
    if (slot >= 0) this.list[slot] = data
    else this.list.push(data)
    this.funcId = data.base.funcId
    // Kept from before the switch, as the next call overwrites curBattle and the chapters could no
    // longer be compared.
    const before = this.curBattle?.chapter
    this.updateCurBattle()
    if (this.curBattle?.chapter !== before && !data.over) this.tell(MsgCliBattleRoyale.ChapterChange, null)
    this.isExpire = expire
    this.updateFinish()
    this.checkRedDot()
    if (!data.over) this.tell(MsgCliBattleRoyale.DataUpdate, null)
  }

  updateLevelData(record: LevelRecord): void {
    const levels = this.curBattle?.levels ?? []
    const index = levels.findIndex(({ level }) => level === record.level)
    // The levels array belongs to curBattle, so the stored event changes with it; a level it
    // doesn't contain is not added.
    if (index >= 0) levels[index] = record
    this.updateFinish()
    this.checkRedDot()
    this.tell(MsgCliBattleRoyale.LevelDataUpdate, record)
  }

  private updateFinish(): void {
    // Without an event this is false, but an event with an empty list of levels counts as
    // finished.
    this.allFinish = !!this.curBattle?.levels.every(({ rewardGot }) => rewardGot)
    this.tell(MsgCliBattleRoyale.AllLevelFinishNotice, this.allFinish)
  }

  checkRedDot(): void {
    const ready = !!this.curBattle?.levels.some(({ passed, rewardGot }) => passed && !rewardGot)
    const on = ready && Game.play.func.checkOpen(FuncId.BattleRoyale, false)
    DotTool.setDot(DotType.BattleRoyaleEnter, 'vezaz', on)
  }

  private tell<K extends (typeof MsgCliBattleRoyale)[keyof typeof MsgCliBattleRoyale]>(id: K, body: MsgBody<K>): void {
    Game.msg.sendCli(id, body)
  }
}
