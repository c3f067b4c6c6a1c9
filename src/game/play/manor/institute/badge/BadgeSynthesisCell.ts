/*
 * Passes the cell's choice on to the callback in its data.
 */
import { BadgeMaterialCell, type Giveable } from '../../../bag/badge/BadgeMaterialCell'

export class BadgeSynthesisCell extends BadgeMaterialCell<Giveable & { choose(): void }> {
  protected override choose(): void {
    this.data.choose()
  }
}
