/*
 * Hands both taps of a material cell to the handlers its material carries, passing the cell along.
 */
import { MaterialCell } from '../MaterialCell'
import type { EquipMaterial } from './materials'

export class EquipLevelCell extends MaterialCell<EquipMaterial> {
  protected more(): void {
    this.data.plusHandler(this)
  }

  protected putBack(): void {
    this.data.minusHandler(this)
  }
}
