/*
 * Lets the player pick the three candidate skills of a lucky recast. Three slots on top hold the
 * choice, the scrolling list below offers the options, and cost and buttons follow. Slots and
 * options are separate prefabs of the same SLOT size.
 */
import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { BadgeLuckyRecastingView } from '#game/play/bag/badge/recasting/BadgeLuckyRecastingView'
import { BadgeLuckeChooseCell, BadgeLuckyRecastingCell } from '#game/play/bag/badge/recasting/luckyCells'
import { Area, Button, Cell, costCell, FullList, ItemSpot, List, ListBox, ListRow, Popup, Row, skin, Text } from '#kit'
import { ChosenMark, SLOT } from '../../../../bag/choose'

/**
 * Room for five options side by side.
 */
const WIDTH = 5 * SLOT.width

const option = prefab(BadgeLuckyRecastingCell, view => (
  <ListRow {...SLOT} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.icon} top={4} centerX={0} />
    <ChosenMark node={view.mask} />
    <Text ref={view.labName} look="note" width={168} fit align="center" bottom={8} centerX={0} />
  </ListRow>
))

/**
 * The question mark and the item icon take the same spot, top 4 and centred, so only one of them
 * is meant to be seen; none and icon are separate nodes for that.
 */
const choice = prefab(BadgeLuckeChooseCell, view => (
  <Area {...SLOT} add={[use(HoldDownClick)]}>
    <Area node={view.none} width={144} height={144} top={4} centerX={0} add={[skin('slot')]}>
      <Text look="faint" size={56}>
        ？
      </Text>
    </Area>
    <ItemSpot node={view.icon} top={4} centerX={0} />
    <Text ref={view.labName} look="note" width={168} fit align="center" bottom={8} centerX={0} />
  </Area>
))

/**
 * The view needs three slots: the non-null assertion only quiets the type check, and a missing
 * entry would reach Cell as undefined. A height of 3.4 rows cuts the fourth row, a sign that the
 * list scrolls.
 */
export default prefab(BadgeLuckyRecastingView, view => (
  <Popup title="幸运重铸" close={view.close} width={WIDTH + 112}>
    <Text look="note">触发幸运重铸时,从已选的3个技能中随机获得一个</Text>
    <Row gap={32}>
      {[0, 1, 2].map(index => (
        <Cell of={choice} ref={view.slots[index]!} />
      ))}
    </Row>
    <ListBox pad={[12, 8]}>
      <List ref={view.list} cell={option} width={WIDTH} height={3.4 * SLOT.height} renderMax={10} />
    </ListBox>
    <FullList ref={view.cost} cell={costCell} gap={48} />
    <Row gap={40}>
      <Button node={view.btnCancel} kind="quiet">
        取消重铸
      </Button>
      <Button node={view.btnSure}>确认重铸</Button>
    </Row>
  </Popup>
))
