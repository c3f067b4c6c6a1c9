import { MaterialCell } from '../MaterialCell'
import type { EquipMaterial } from './materials'

export class EquipLevelCell extends MaterialCell<EquipMaterial> {
  protected get item() {
    return this.data.itemData
  }

  protected more(): void {
    this.data.plusHandler(this)
  }

  protected putBack(): void {
    this.data.minusHandler(this)
  }
}
