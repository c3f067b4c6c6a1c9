/*
 * Shows the three competitions as entries of one list. Each entry carries functions for its
 * window, its dot and, for two of them, the free challenges left, so these are worked out when a
 * cell asks and not when the module loads. Opening fills the list and plays the entrance, while
 * later refreshes fill it alone.
 */
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { WildMode } from '../wild/modes'

/**
 * Called twice: the first call fixes the dot type, the second looks up whether that dot shows now.
 */
const dot = (type: number) => () => ({ isDot: DotTool.isShow(type) })

const competitions: readonly WildMode[] = [
  {
    name: '资格赛',
    funcId: FuncId.Integral,
    picture: 'arena',
    // Behind a function, because Game.play is not to be read while the modules are still loading.
    window: () => Game.play.sportPoint,
    state: dot(DotType.Sprots_PointEnter),
    left: () => LangTool.getStr('剩余免费挑战:{s0}', [Game.data.SportsData.Point.data.free]),
  },
  {
    name: '王者赛',
    funcId: FuncId.SportClassic,
    picture: 'tournament',
    window: () => Game.play.sprotClassic,
    state: dot(DotType.Sprots_Classic),
  },
  {
    name: '段位赛',
    funcId: FuncId.Integral,
    picture: 'race',
    window: () => Game.play.SportStage,
    state: dot(DotType.Sprots_Stage_Enter),
    left: () => LangTool.getStr('剩余免费挑战:{s0}', [Game.data.SportsData.SportStage.data.free]),
  },
]

export class SportsView extends UIView {
  list!: FullList<WildMode>

  override onOpen(): void {
    this.updateAll()
    this.list.appearCell(0.05)
  }

  /**
   * Kept apart from onOpen so that SportsMan can refresh the hall without replaying the entrance.
   * The array is the same each time; what its functions return may differ.
   */
  updateAll(): void {
    this.list.datas = competitions
  }
}
