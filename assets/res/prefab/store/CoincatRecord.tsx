/*
 * Lays out the draw history popup, a scrolling list of rich text lines with a notice for when
 * there is none.
 */
import { prefab } from '#engine'
import { STOCoincatRecordCell, STOCoincatRecordView } from '#game/play/store/coincat/STOCoincatRecordView'
import { Area, CloseHint, Empty, List, ListBox, Popup, Rich, skin } from '#kit'

/**
 * The 760 width is the list's 784 less two pads of 12. Eight rows with gaps also take 760 in
 * height, so a ninth shows partly.
 */
const line = prefab(STOCoincatRecordCell, view => (
  <Area width={760} height={88} add={[skin('row')]}>
    <Rich ref={view.text} size={27} left={24} centerY={2} />
  </Area>
))

export default prefab(STOCoincatRecordView, view => (
  <Popup title="招财历史" width={912}>
    <ListBox flow="free" width={800} height={860}>
      <List ref={view.list} cell={line} width={784} height={836} gap={8} pad={12} />
      <Empty node={view.empty}>猫还没开张，先招一次吧</Empty>
    </ListBox>
    <CloseHint />
  </Popup>
))
