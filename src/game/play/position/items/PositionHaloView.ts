/*
 * Lists the halos of the table in the order of their `sort` column, each joined with the player's
 * own halo of that type and with the team that uses it.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { Game } from '#game/Game'
import { PositionTool } from '../PositionTool'
import type { HaloChoice } from './PositionHaloCell'
import { PositionMasterMan } from './PositionMasterMan'
import { PositionMasterPanel } from './PositionMasterPanel'

export class PositionHaloView extends PositionMasterPanel {
  list!: List<HaloChoice>

  override setUsingId(current: number): void {
    const teams = PositionMasterMan.getIns().getPositionList()
    const { items } = Game.data.player.haloData
    this.list.datas = Game.tpl
      .getInfo(TplType.Halo)
      .sort((a, b) => Number(a.sort) - Number(b.sort))
      .map(row => {
        // Made a number, as the strict comparisons below would miss a string.
        const type = Number(row.id)
        const owned = items.find(halo => halo.type === type)
        // A halo that isn't owned still appears, at level 1.
        return {
          data: owned ?? { type, level: 1 },
          inUse: type === current,
          unlock: !!owned,
          team: PositionTool.getHaloPosNum(teams, type),
        }
      })
  }
}
