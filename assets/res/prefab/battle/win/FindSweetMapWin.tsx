/*
 * Adds a veiled block of three star conditions to the shared Victory layout.
 */
import { prefab } from '#engine'
import { FindSweetMapWinView } from '#game/play/battle/win/FindSweetMapWinView'
import { Column, skin } from '#kit'
import { Victory } from '../../../battle/victory'
import { StarLine } from '../../../wild/starCondition'

/**
 * The block is centred at -268 and the rewards are set to -506, below it. `conditions` must hold
 * three entries, shown in index order.
 */
export default prefab(FindSweetMapWinView, view => (
  <Victory view={view} rewardY={-506}>
    <Column width={944} pad={[10, 32]} gap={0} cross="start" y={-268} add={[skin('veil')]}>
      {[0, 1, 2].map(index => (
        <StarLine
          condition={view.conditions[index]!}
          look="onDark"
          pictures={['xing7', 'xing6']}
          colors={['#88e754', '#ffffff']}
        />
      ))}
    </Column>
  </Victory>
))
