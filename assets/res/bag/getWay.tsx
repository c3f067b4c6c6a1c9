/*
 * Shows an item's sources as a scrolling list, where each row has a description, a recommended tag
 * and a button to go there.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { GetWayCell } from '#game/play/bag/getWay/GetWayCell'
import type { GetWayView } from '#game/play/bag/getWay/GetWayView'
import { Area, Button, List, ListBox, skin, Tag, Text, TIP_WIDTH } from '#kit'

/**
 * The list box pads 12 on both sides, so rows this wide fill it exactly.
 */
const WIDTH = TIP_WIDTH - 24

/**
 * The tag's right offset of 212 is the button's 20 + 172 plus a gap of 20; widening the button
 * means moving the tag too.
 */
const source = prefab(GetWayCell, view => (
  <Area width={WIDTH} height={108} add={[skin('row')]}>
    <Text ref={view.labDesc} left={32} centerY={2} width={360} fit />
    <Tag node={view.tagRec} right={212} centerY={2}>
      推荐
    </Tag>
    <Button node={view.btnGo} size="small" width={172} right={20} centerY={2}>
      前往
    </Button>
  </Area>
))

/** The places that an item comes from, each with the way there. */
export const Sources = ({ view }: { view: Pick<Fields<GetWayView>, 'list' | 'autoCenter'> }): LayoutNode => (
  <ListBox width={TIP_WIDTH} pad={12}>
    <List ref={view.list} center={view.autoCenter} cell={source} width={WIDTH} height={560} gap={4} />
  </ListBox>
)
