import type { ItemsCell } from '#game/base/data/rows/cells'
import { larderFights } from '#game/base/rules/larder'
import { TplType } from '#game/base/tpl/TplType'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { WildPrize } from '../WildPrizeCell'

export const towerName = (tower: number): string =>
  LangTool.getStr(Game.tpl.getInfo(TplType.LarderConfig, tower)?.name ?? '')

const floorName = (tower: number, floor: number): string => LangTool.getStr('{s0} {s1}层', [towerName(tower), floor])

/** Asks who shall go to a floor. */
export function lineUpFor(tower: number, floor: number, callback: () => void): void {
  const { wildLarderData } = Game.data
  const { camps = 0 } = Game.tpl.getInfo(TplType.LarderConfig, tower) ?? {}
  Game.play.positionSet.open({
    funcId: larderFights(tower),
    camps: [camps],
    enemy: wildLarderData.getMonsterList(tower, floor),
    enemyConfig: { name: floorName(tower, floor) },
    saveText: '挑战',
    bg: Game.tpl.getInfo(wildLarderData.getTpl(tower), floor)?.bg,
    callback: new Handler(callback),
  })
}

/** What a floor brings; `first` puts what comes only once before the rest. */
export function floorPrizes(tower: number, floor: number, first: boolean, touchScale = false): WildPrize[] {
  const row = Game.tpl.getInfo(Game.data.wildLarderData.getTpl(tower), floor)
  const of = (cell: ItemsCell | undefined, select: boolean) =>
    ItemTool.splitStr2Arr(cell).map(data => ({ data, select, touchScale }))
  return [...(first ? of(row?.addReward, true) : []), ...of(row?.reward, false)]
}
