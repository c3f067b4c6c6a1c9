/*
 * Lays out a bare column of attribute lines, with no popup frame or close button. The list makes
 * one toast-styled row per entry, and the cell view supplies its icon, name and value.
 */
import { prefab } from '#engine'
import { AttrAddCell } from '#game/play/attr/AttrAddCell'
import { AttrAddView } from '#game/play/attr/AttrAddView'
import { Area, FullList, Image, ListRow, Row, Text } from '#kit'

const attrAddCell = prefab(AttrAddCell, view => (
  <ListRow width={520} height={60} frame="toast">
    <Row gap={16}>
      <Image ref={view.imgType} width={44} height={44} />
      <Text ref={view.labType} look="count" size={34} />
      <Text ref={view.labValue} look="count" size={38} color="#a8f06a" />
    </Row>
  </ListRow>
))

/**
 * The outer area has no size of its own; y shifts the list 120 from that area's origin.
 */
export default prefab(AttrAddView, view => (
  <Area>
    <FullList ref={view.list} cell={attrAddCell} flow="column" gap={8} y={120} />
  </Area>
))
