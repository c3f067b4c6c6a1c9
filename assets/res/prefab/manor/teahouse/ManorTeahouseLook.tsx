/*
 * Lays out a popup that previews missions: a caption strip for the task and its reward, then a
 * list whose rows come from the shared missionCell. The view receives the list and the close
 * button.
 */
import { prefab } from '#engine'
import { ManorTeahouseLookView } from '#game/play/manor/teahouse/ManorTeahouseLookView'
import { Area, List, ListBox, Popup, Text } from '#kit'
import { missionCell, missionSize } from '../../../manor/mission'

/**
 * Row width. The list and its box are 16 wider, which the list's pad of 8 on both sides uses up
 * again, so a row keeps this width.
 */
const WIDTH = missionSize.width

export default prefab(ManorTeahouseLookView, view => (
  <Popup title="情报预览" close={view.btnClose} width={1072} pad={[88, 24, 40, 24]} gap={8}>
    <Area width={WIDTH} height={44}>
      <Text look="note" left={136} centerY={0}>
        情报任务
      </Text>
      <Text look="note" right={88} centerY={0}>
        奖励
      </Text>
    </Area>
    <ListBox flow="free" width={WIDTH + 16} height={1240}>
      <List ref={view.list} cell={missionCell} width={WIDTH + 16} height={1224} gap={8} pad={8} />
    </ListBox>
  </Popup>
))
