/*
 * Reuses the CountTip layout for selling one item, adding a list of what the sale yields as its
 * children.
 */
import { prefab } from '#engine'
import { PropOneSellView } from '#game/play/bag/propsell/PropOneSellView'
import { FullList, namedItemCell, Text } from '#kit'
import { CountTip } from '../../bag/countTip'

export default prefab(PropOneSellView, view => (
  <CountTip view={view} button="出售">
    <Text look="note">【获得道具】</Text>
    <FullList ref={view.list} cell={namedItemCell} gap={16} />
  </CountTip>
))
