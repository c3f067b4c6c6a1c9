import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** How far the player is with a condition, and where more can be done for it. */
export interface ValueQuery {
  /** With "{s0}" for how far the player is. */
  text: string | number
  value: number
  /** Leads to the place; null where there is none. */
  cell: (() => void) | null
  funName: string | number
  isOpen: boolean
  /** What the player needs first, while the place is closed. */
  noOpenText: string
}

interface Way {
  go: (() => void) | null
  funcId?: number
}

const ways: Readonly<Record<number, Way>> = {
  1: { go: () => Game.play.zhuXian.open() },
  2: { go: () => Game.play.wildLarder.open(), funcId: FuncId.LarderOpen },
  3: { go: null },
  4: { go: () => Game.play.manorInstituteMan.open() },
  5: { go: () => Game.play.friend.open() },
}

/** Answers for the conditions that raise the manor's output. */
export class ValueQueryTool {
  static getValue(id: number): ValueQuery {
    const { text, name } = Game.tpl.getInfo(TplType.ValueQuery, id)!
    const way = ways[id]
    if (!way) console.error(`nothing leads to condition ${id}`)
    const isOpen = !way?.funcId || Game.play.func.checkOpen(way.funcId, false)
    return {
      text,
      value: Game.data.manorData.data.conditions?.conditionMap[id] ?? 0,
      cell: way?.go ?? null,
      funName: name,
      isOpen,
      noOpenText: isOpen ? '' : ValueQueryTool.checkOneOpenText(way!.funcId!),
    }
  }

  /** The first thing that a closed feature waits for, on two lines. */
  static checkOneOpenText(funcId: number): string {
    const { level, vip, zhuXianId } = Game.tpl.getInfo(TplType.FuncOpen, funcId) ?? {}
    const { player, zhuXian } = Game.data
    if (level && player.level < level) return LangTool.getStr('主角等级{s0}级\n开启', [level])
    if (vip && player.vip < vip) return LangTool.getStr('vip等级{s0}级\n开启', [vip])
    if (zhuXianId && (zhuXian.id ?? 0) < zhuXianId)
      return LangTool.getStr('完成主线{s0}\n开启', [Game.tpl.getInfo(TplType.ZhuXian, zhuXianId)?.section ?? ''])
    return ''
  }
}
