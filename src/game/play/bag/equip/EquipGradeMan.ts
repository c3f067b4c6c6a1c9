/*
 * Sets the prefab, layer and black backdrop of the window in which a piece is raised by a grade.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipGradeView } from './EquipGradeView'

/** Raises the grade of a piece. */
export class EquipGradeMan extends SingleUIMan<EquipGradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/equip/EquipGrade', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
