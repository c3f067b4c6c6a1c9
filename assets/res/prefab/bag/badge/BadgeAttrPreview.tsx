/*
 * Lays out a small popup that lists attribute lines in a column, one text per row, with a close
 * hint instead of a close button.
 */
import { prefab } from '#engine'
import { BadgeAttrPreviewCell, BadgeAttrPreviewView } from '#game/play/bag/badge/preView/BadgeAttrPreviewView'
import { Area, CloseHint, FullList, Popup, skin, Text } from '#kit'

const line = prefab(BadgeAttrPreviewCell, view => (
  <Area width={520} height={60} add={[skin('row')]}>
    <Text ref={view.st} centerY={2} />
  </Area>
))

export default prefab(BadgeAttrPreviewView, view => (
  <Popup title="进阶属性预览" width={720}>
    <FullList ref={view.con} cell={line} flow="column" gap={4} />
    <CloseHint />
  </Popup>
))
