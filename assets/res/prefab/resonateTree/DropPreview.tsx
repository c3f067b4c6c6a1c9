/*
 * Lays out a popup of hourly drops as a list of lists: the outer one runs through titled groups,
 * and each group holds a sideways strip of item cells.
 */
import { prefab } from '#engine'
import { DropPreviewCell, DropPreviewView } from '#game/play/resonateTree/pray/DropPreviewView'
import { Area, CloseHint, List, ListBox, Popup, propCell, skin, Text } from '#kit'

/**
 * The strip is marked nested because it lies inside another list. The row's 816 width is what the
 * popup leaves: 848 less 8 at each side for the inset and 8 at each side for the padding.
 */
const cell = prefab(DropPreviewCell, view => (
  <Area width={816} height={248} add={[skin('row')]}>
    <Text ref={view.title} look="heading" size={30} top={16} centerX={0} />
    <List
      ref={view.list}
      center={view.center}
      cell={propCell}
      horizontal
      nested
      width={768}
      height={160}
      gap={16}
      pad={8}
      bottom={14}
      centerX={0}
    />
  </Area>
))

export default prefab(DropPreviewView, view => (
  <Popup title="掉落预览">
    <Text look="note">每小时可得</Text>
    <ListBox width={848} height={1000} flow="free">
      <List ref={view.list} cell={cell} gap={8} pad={[12, 8]} left={8} right={8} top={8} bottom={8} renderMax={1} />
    </ListBox>
    <CloseHint />
  </Popup>
))
