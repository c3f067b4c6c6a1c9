import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

type Background = string | number | null | undefined

const rowOf = (table: string, id: unknown) =>
  (id ? Game.tpl.getInfo(table, id as number) : null) as Record<string, Background> | null

const arena = (funcId: number) => () => Game.tpl.getInfo(TplType.sports, null, { funcId })[0]?.backGround

const modes: Readonly<Record<number, (stage: number) => Background>> = {
  // After the last stage there is no next one.
  [FuncId.ZhuXian]: stage => (rowOf(TplType.ZhuXian, stage) ?? rowOf(TplType.ZhuXian, stage - 1))?.bg,
  [FuncId.Integral]: arena(FuncId.Integral),
  [FuncId.IntegralDefense]: arena(FuncId.Integral),
  [FuncId.SportClassic]: arena(FuncId.SportClassic),
  [FuncId.WorldBoss]: () => rowOf(TplType.WorldBossID, Game.data.worldBossData.getBossID())?.map,
  [FuncId.BattleRoyale]: () => rowOf(TplType.BattleRoyale, Game.data.battleRoyale.curBattle?.base.configTid)?.bg,
}

/** Where a fight of that kind takes place, as the formation window shows it; `stage` is the main story's next one. */
export const backgroundOf = (funcId: number, stage: number): string => String(modes[funcId]?.(stage) ?? '')
