/*
 * Popup with two boxes of attributes, one from the furniture itself and one from strengthening it.
 * Each box pairs a list with a note for when there is nothing to list.
 */
import { prefab } from '#engine'
import { FurAttrView } from '#game/play/heroRoom/FurAttr/FurAttrView'
import { CloseHint, Column, FullList, Heading, ListBox, Popup, Text } from '#kit'
import { furAttrCell } from '../../heroRoom/attr'

/**
 * The grid is 32 narrower, 808, which fits inside the 12 of padding on either side.
 */
const WIDTH = 840

/**
 * Index 0 binds arttList and none[0], index 1 strengthenList and none[1]. Swapping the titles
 * alone would put them over the wrong lists.
 */
export default prefab(FurAttrView, view => (
  <Popup title="属性详情">
    {(['基础属性', '家具强化属性'] as const).map((title, index) => (
      <ListBox width={WIDTH} pad={[16, 12, 24, 12]} gap={12}>
        <Heading>{title}</Heading>
        <FullList
          ref={index ? view.strengthenList : view.arttList}
          cell={furAttrCell}
          flow="grid"
          width={WIDTH - 32}
          gap={8}
        />
        <Column node={view.none[index]} pad={8}>
          <Text look="note">{index ? '强化过的家具会让房客更有劲' : '摆上适合房客的家具就有了'}</Text>
        </Column>
      </ListBox>
    ))}
    <CloseHint />
  </Popup>
))
