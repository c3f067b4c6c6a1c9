import type { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** A way out of the city. */
export interface WildMode {
  name: string
  funcId: number
  /** Below "img/wild/hub/". */
  picture: string
  window(): Pick<UIMan, 'open'>
  state(): { isDot: boolean }
  /** What is left of today, for who may go there. */
  left?(): string
}

export const wildModes: readonly WildMode[] = [
  {
    name: '美食神殿',
    funcId: FuncId.LarderOpen,
    picture: 'larder',
    window: () => Game.play.wildLarder,
    state: () => Game.data.wildLarderData,
  },
  {
    name: '寻香之旅',
    funcId: FuncId.FindSweetMap,
    picture: 'findSweetMap',
    window: () => Game.play.findSweetMap,
    state: () => Game.data.findSweetMapData,
    left: () => {
      const { left, max } = Game.data.findSweetMapData.sweeps
      return LangTool.getStr('剩余扫荡次数:{s0}/{s1}', [left, max])
    },
  },
  {
    name: '试炼之都',
    funcId: FuncId.WildTrialOne,
    picture: 'trial',
    window: () => Game.play.wildTrial,
    state: () => Game.data.wildTrialData,
  },
  {
    name: '元素圣殿',
    funcId: FuncId.ElementTemple,
    picture: 'elementTemple',
    window: () => Game.play.elementTemple,
    state: () => Game.data.elementTempleData,
    left: () => {
      const { cunNum, max } = Game.data.elementTempleData.getTzNum()
      return LangTool.getStr('剩余挑战次数:{s0}/{s1}', [cunNum, max])
    },
  },
  {
    name: '世界首领',
    funcId: FuncId.WorldBoss,
    picture: 'worldBoss',
    window: () => Game.play.worldBoss,
    state: () => Game.data.worldBossData,
    left: () => LangTool.getStr('今日免费:{s0}', [Game.data.worldBossData.data.free]),
  },
]
