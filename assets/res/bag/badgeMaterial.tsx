import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import type { BadgeMaterialCell, Giveable } from '#game/play/bag/badge/BadgeMaterialCell'
import { ItemSpot, ListRow } from '#kit'
import { ChosenMark } from './choose'

/** A badge in a list of those that can be given away. */
export const badgeMaterial = <Item extends Giveable>(cell: new () => BadgeMaterialCell<Item>) =>
  prefab(cell, view => (
    <ListRow width={160} height={152} add={[use(HoldDownClick)]}>
      <ItemSpot node={view.icon} top={4} centerX={0} />
      <ChosenMark node={view.mask} />
    </ListRow>
  ))
