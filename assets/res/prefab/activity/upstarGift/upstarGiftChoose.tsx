/*
 * Lays out a popup for picking rewards into three slots. The slots act as tabs, and the list below
 * offers the options. The view class gets the tab component, the slot nodes and the two buttons.
 */
import { local, type Node, prefab, type Source, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell1 } from '#game/base/ui/comp/TabCell'
import { ActCUpstarGiftChooseView } from '#game/play/activity/upstarGift/ActCUpstarGiftChooseView'
import { STOChoosenItemCell } from '#game/play/store/STOChoosenItemCell'
import { Area, Button, CloseHint, Frame, ItemSpot, List, ListBox, Popup, Row, skin, Text } from '#kit'
import { ChosenMark } from '../../../bag/choose'

/**
 * Four options and three gaps of 24 take 4 * 176 + 3 * 24 = 776, which fits the list's width of
 * 848 - 24 = 824.
 */
const option = prefab(STOChoosenItemCell, view => (
  <Area width={176} height={176} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.ctx} />
    <ChosenMark node={view.mark} top={16} />
  </Area>
))

const SLOT = { width: 180, height: 180 }

export default prefab(ActCUpstarGiftChooseView, view => {
  // The Tab component on the row needs its cells before the children that carry them are built, so
  // local references stand in for them. They are made inside the callback, so a new build doesn't
  // reuse old ones.
  const slots = [0, 1, 2].map(index => ({ index, cell: local<TabCell1>(), on: local<Node>() }))
  // Index i ties together the tab cell, its highlight, view.hints[i] and view.ctns[i]. The cast to
  // Source<TabCell>[] changes the type alone and has no effect at run time.
  return (
    <Popup title="自选奖励">
      <Row gap={24} add={[use(Tab, { cells: slots.map(({ cell }) => cell) as Source<TabCell>[] }, view.tab)]}>
        {slots.map(({ index, cell, on }) => (
          <Area {...SLOT} add={[skin('row'), use(TabCell1, { selectNode: on }, cell)]}>
            <Area node={on} {...SLOT} add={[skin('rowOn')]} />
            <Frame node={view.hints[index]!} frame="plus" width={70} height={72} />
            <ItemSpot node={view.ctns[index]!} size={136} />
          </Area>
        ))}
      </Row>
      <Text look="note">选择任意一种奖励</Text>
      <ListBox flow="free" width={848} height={420}>
        <List ref={view.list} cell={option} left={12} right={12} top={12} bottom={12} gap={24} pad={[12, 0, 12, 24]} />
      </ListBox>
      <Row gap={40}>
        <Button node={view.btnCancel} kind="quiet">
          取消
        </Button>
        <Button node={view.btnConfirm}>确定</Button>
      </Row>
      <CloseHint />
    </Popup>
  )
})
