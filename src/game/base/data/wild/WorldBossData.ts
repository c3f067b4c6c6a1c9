import { MsgCliWild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { WorldBossRecord } from '#game/play/wild/worldBoss/messages'
import type { WorldBossRow } from './worldBossRows'

/** The boss that everybody may hurt, and what the player did to it. */
export class WorldBossData {
  data: WorldBossRecord = { bossId: 0, endTime: 0, best: 0, buff: 0, free: 0 }
  isDot = false

  getBossID(): number {
    return this.data.bossId
  }

  get boss(): WorldBossRow | null {
    return Game.tpl.getInfo(TplType.WorldBossID, this.data.bossId)
  }

  /** Without free fights it takes a ticket. */
  get mayFight(): boolean {
    const { type, tid } = ItemTool.parseItemStr(this.boss?.ticket ?? '')
    return this.data.free > 0 || ItemTool.getNumByType(type, tid) > 0
  }

  /** Rewards for damage, the smallest first. */
  get rewards() {
    return Game.tpl.getInfo(TplType.WorldBossReward, null, { group: this.boss?.group ?? 0 })
  }

  /** How many reward boxes so much damage opens, how many there are, and what the next one takes. */
  boxesFor(damage: number): { opened: number; all: number; next: number | null } {
    const { rewards } = this
    const opened = rewards.filter(row => row.damage <= damage).length
    return { opened, all: rewards.length, next: rewards[opened]?.damage ?? null }
  }

  showDot(): void {
    this.isDot = this.data.free > 0 && Game.play.func.checkOpen(FuncId.WorldBoss, false)
    DotTool.setDot(DotType.WildWorldBoss, '世界首领', this.isDot)
    Game.msg.sendCli(MsgCliWild.WildShowDot)
  }
}
