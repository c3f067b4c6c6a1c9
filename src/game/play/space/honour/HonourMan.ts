/*
 * Describes the honours window to SingleUIMan and sorts the honour table into groups by typeName
 * for its list.
 */
import type { HonorRow } from '#game/base/data/decorate/records'
import { TplType } from '#game/base/tpl/TplType'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { HonourView } from './HonourView'

export interface HonourGroup {
  typeName: HonorRow['typeName']
  arr: HonorRow[]
}

/** All honours, worn, owned or still to be earned. */
export class HonourMan extends SingleUIMan<HonourView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/honour/Honour',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  /**
   * Filled at the first reading and kept as long as the manager. Callers get this very array, so
   * they must not change it.
   */
  private groups: HonourGroup[] | null = null

  /** In the order in which the table first names them. */
  get honourTypeList(): HonourGroup[] {
    if (this.groups) return this.groups
    const groups: HonourGroup[] = []
    for (const row of Game.tpl.getInfo(TplType.Honor)) {
      // Rows of one type needn't be neighbours: types A, B, A give two groups, A with two rows and
      // B with one.
      const group = groups.find(({ typeName }) => typeName === row.typeName)
      if (group) group.arr.push(row)
      else groups.push({ typeName: row.typeName, arr: [row] })
    }
    this.groups = groups
    return groups
  }
}
