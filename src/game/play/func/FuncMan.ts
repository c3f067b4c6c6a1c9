import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { MsgCliFunc, MsgCliPlayer, MsgCliZhuXian } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliFunc.Open]: { funcId: number }
  }
}

type Refusal = [text: string, value: unknown]

/** Knows which features are open to the player, and tells when another one opens. Features never close again. */
export class FuncMan extends MsgProxy {
  /** Absent until the leader level and the story progress are known. */
  funcIds?: Set<number>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.LevelChange]: () => this.refresh(),
      [MsgCliPlayer.VipChange]: () => this.refresh(),
      [MsgCliZhuXian.IDChange]: () => this.refresh(),
    }
  }

  private refresh(): void {
    if (this.funcIds) this.grow(this.funcIds)
    else this.build()
  }

  private build(): void {
    if (!Game.data.player.level || Game.data.zhuXian.id === undefined) return
    const open = Game.tpl.getInfo(TplType.FuncOpen).filter(row => this.checkOneOpen(row))
    this.funcIds = new Set(open.map(({ id }) => id))
    this.sendCli(MsgCliFunc.Init)
  }

  private grow(open: Set<number>): void {
    for (const row of Game.tpl.getInfo(TplType.FuncOpen)) {
      if (open.has(row.id) || !this.checkOneOpen(row)) continue
      open.add(row.id)
      this.sendCli(MsgCliFunc.Open, { funcId: row.id })
    }
  }

  /** Whether the player may use a feature; with `toast` a refusal names what is missing. */
  checkOpen(funcId: number, toast = true): boolean {
    if (!this.funcIds) return false
    if (this.funcIds.has(funcId)) return true
    const row = Game.tpl.getInfo(TplType.FuncOpen, funcId)
    return !row || this.checkOneOpen(row, toast)
  }

  checkOneOpen(row: FuncOpenRow, toast = false): boolean {
    const refusal = refusalOf(row)
    if (refusal && toast) Game.play.notice.showToast({ text: LangTool.getStr(refusal[0], [refusal[1]]) })
    return !refusal
  }
}

/** The first condition that the player does not meet. */
function refusalOf({ serverDay, level, vip, zhuXianId }: FuncOpenRow): Refusal | null {
  const { server, player, zhuXian } = Game.data
  if (serverDay && serverDay > server.openDay) return ['开服{s0}天开启', serverDay]
  if (level && player.level < level) return ['主角等级{s0}级开启', level]
  if (vip && player.vip < vip) return ['vip等级{s0}级开启', vip]
  if (zhuXianId && (zhuXian.id ?? 0) < zhuXianId)
    return ['完成主线{s0}开启', Game.tpl.getInfo(TplType.ZhuXian, zhuXianId)?.section ?? '']
  return null
}
