/*
 * Gives the windows after a fight the headline of its mode and the way back to that mode. Modes
 * that stand for a tower or a temple room get an entry made on the spot; the others come from a
 * fixed table. Titles and ways back are functions, so names and player data are read when a window
 * asks, not when the module loads.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DIVISION_RACE } from '#game/play/sports/messages'
import { ElementTempleCopyMan } from '#game/play/wild/elementTemple/ElementTempleCopyMan'
import type { BattleRecord } from '../record'
import { larderTower, templeRoom } from '../stage'

/** What the windows after a fight know of the mode it was fought in. */
export interface ResultMode {
  title(): string
  /** Opens the mode's own window where the fight was begun; the record may be gone. */
  back?(play?: BattleRecord | null): void
}

const SWEET_MAP = 904032
const TRIAL_ONE = 904038

/**
 * The key is the funcId. Some entries have no back, so callers have to check for it.
 */
const modes: Readonly<Record<number, ResultMode>> = {
  [FuncId.ZhuXian]: { title: () => '主线剧情', back: () => Game.play.zhuXian.open() },
  [FuncId.FindSweetMap]: { title: () => LangTool.getStr(SWEET_MAP), back: () => Game.play.findSweetMap.open() },
  [FuncId.WildTrialOne]: { title: () => LangTool.getStr(TRIAL_ONE), back: () => Game.play.wildTrial.open() },
  [FuncId.WildTrialAll]: {
    // The global data may be absent; the id is then undefined, which nameOf accepts.
    title: () => nameOf(TplType.TrialAllCopy, Game.data.wildTrialData.allGlobalData?.camp),
    back: () => Game.play.wildTrial.open(1),
  },
  [FuncId.DailyCopy]: { title: () => '日常副本', back: play => Game.play.dailyCopy.open(dungeonTab(play)) },
  [FuncId.WorldBoss]: { title: () => '世界首领', back: () => Game.play.worldBoss.open() },
  [FuncId.GuildBoss]: { title: () => '协会BOSS', back: () => Game.play.guildBoss.open() },
  [DIVISION_RACE]: { title: () => '段位赛', back: () => Game.play.SportStage.open() },
  [FuncId.Integral]: { title: () => '资格赛', back: () => Game.play.sportPoint.open() },
  [FuncId.QieCuo]: { title: () => '切磋' },
  [FuncId.BattleRoyale]: {
    title: () => nameOf(TplType.BattleRoyale, Game.data.battleRoyale.curBattle?.base.configTid),
  },
}

/**
 * Asks for a tower first, then a room, then the table, and gives undefined for a mode that none of
 * them knows. The tower or room found is kept by the functions, so going back opens that very one.
 */
export function resultModeOf(funcId: number): ResultMode | undefined {
  const tower = larderTower(funcId)
  if (tower) return { title: () => nameOf(TplType.LarderConfig, tower), back: () => Game.play.wildLarder.open(tower) }
  const room = templeRoom(funcId)
  if (!room) return modes[funcId]
  return {
    title: () => nameOf(TplType.ElementTemple, room),
    back: () => ElementTempleCopyMan.getIns().open(room),
  }
}

/**
 * Gives the position of the stage's type among the DailyCopyFun rows. If their ids were 5, 7 and
 * 9, a stage of type 7 would give 1. Without a record, a level or a stage row the answer is null.
 */
function dungeonTab(play?: BattleRecord | null): number | null {
  const stage = play?.story.level && Game.tpl.getInfo(TplType.DailyCopy, play.story.level)
  return stage ? Game.tpl.getInfo(TplType.DailyCopyFun).findIndex(({ id }) => id === stage.type) : null
}

function nameOf(
  table:
    | typeof TplType.LarderConfig
    | typeof TplType.ElementTemple
    | typeof TplType.TrialAllCopy
    | typeof TplType.BattleRoyale,
  id: number | undefined,
): string {
  // An id of 0 or undefined skips the lookup, and a missing row or name falls back to the same
  // empty text.
  return LangTool.getStr((id && Game.tpl.getInfo(table, id)?.name) || '')
}
