/*
 * Groups the hall's entries by tab and works out the red dots of the rank lists. The server sends
 * the ids of lists with something to claim; from them a dot climbs from list to entry, from entry
 * to tab, and from the tabs to the entrance of the hall. The dots are worked out anew when such a
 * message comes or when a feature opens that a list depends on.
 */
import type { RankHallRow } from '#game/base/data/rank/rows'
import { MsgCliFunc, MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { RankView } from './RankView'

/**
 * The order matters: position 0 belongs to tab type 1, position 1 to type 2, and so on.
 */
const typeDots = [DotType.RankType1, DotType.RankType2, DotType.RankType3]
const setDot = (dot: number, on: boolean) => DotTool.setDot(dot, String(dot), on)

/** The hall of all rank lists. It also knows which lists have something to claim. */
export class RankMan extends UIMan<RankView> {
  /**
   * Undefined until the server has sent its first dots; until then no list has one.
   */
  declare private rankDotData?: readonly number[]
  /**
   * Built on first use and kept, since it depends on the tables alone.
   */
  private groups: Map<number, { type: number; arr: RankHallRow[] }> | null = null

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'rank/Rank', exclude: UIExclude.E01, bottomBar: false, funcId: FuncId.Rank }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankRedDotDataRec]: ({ data }) => {
        this.rankDotData = data
        this.checkDot()
      },
      [MsgCliFunc.Open]: ({ funcId }) => {
        // A list that was closed may have had its reward held back, so its dot can appear now
        // without a new message.
        if (Game.tpl.getInfo(TplType.RankOneAll).some(row => row.funcId === funcId)) this.checkDot()
      },
    }
  }

  /** The hall's entries, by their tab. */
  get rankTpls(): ReadonlyMap<number, { type: number; arr: RankHallRow[] }> {
    if (this.groups) return this.groups
    const groups = new Map<number, { type: number; arr: RankHallRow[] }>()
    for (const row of Game.tpl.getInfo(TplType.Rank)) {
      const group = groups.get(row.type)
      if (group) group.arr.push(row)
      else groups.set(row.type, { type: row.type, arr: [row] })
    }
    this.groups = groups
    return groups
  }

  // ---- red dots ------------------------------------------------------------------------------------

  /** Whether a list has a reward to claim; nobody asks here if its feature is open. */
  getRankDot(rankId: number): boolean {
    return !!this.rankDotData?.includes(rankId)
  }

  /**
   * An entry lights up when one of its lists has a reward and that list's feature is open. A
   * reward in a closed list doesn't count, though getRankDot says true for it.
   */
  getBigRankDot({ id }: Pick<RankHallRow, 'id'>): boolean {
    const lists = Game.tpl.getInfo(TplType.RankOneAll, null, { rankBigId: id })
    return lists.some(list => this.getRankDot(list.id) && Game.play.func.checkOpen(list.funcId, false))
  }

  getTypeDot(type: number): boolean {
    // A type without entries has no dot.
    return !!this.rankTpls.get(type)?.arr.some(entry => this.getBigRankDot(entry))
  }

  private checkDot(): void {
    // While the hall is closed the dots are left as they are.
    if (!Game.play.func.checkOpen(FuncId.Rank, false)) return
    // If only an entry of type 2 has a reward, this gives false, true, false: the second tab and
    // the entrance light up.
    const on = typeDots.map((_, index) => this.getTypeDot(index + 1))
    setDot(DotType.RankEnter, on.includes(true))
    for (const [index, dot] of typeDots.entries()) setDot(dot, on[index]!)
  }
}
