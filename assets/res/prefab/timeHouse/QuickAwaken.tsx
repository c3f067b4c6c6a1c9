/*
 * Shows a popup that lists awakening plans, one row for each, with a tick on the row and one
 * confirm button for the whole list. The view feeds the list and each row's cell fills its own
 * item spots.
 */
import { prefab } from '#engine'
import { QuickAwakenCell, QuickAwakenView } from '#game/play/timeHouse/awaken/QuickAwakenView'
import { Area, Button, Frame, ItemSpot, List, Popup, press, Row, skin, Text } from '#kit'

/**
 * The parts of a row are placed by hand and depend on each other. The main item ends at 20 + 128 =
 * 148, where the plus starts; five materials of 80 with gaps of 4 take 416 and run from 184 to
 * 600, just before the arrow at 606. A sixth material would run into the arrow and the result.
 */
const planCell = prefab(QuickAwakenCell, view => (
  <Area width={848} height={176} add={[skin('row')]}>
    <ItemSpot node={view.main} size={128} left={20} centerY={2} />
    <Frame frame="plus" width={36} height={38} left={148} centerY={2} />
    <Row left={184} centerY={2} gap={4}>
      {[0, 1, 2, 3, 4].map(index => (
        <ItemSpot node={view.materials[index]!} size={80} />
      ))}
    </Row>
    <Frame frame="arrow" width={44} height={46} left={606} centerY={2} />
    <ItemSpot node={view.result} size={112} left={648} centerY={2} />
    <Area node={view.tick} width={76} height={100} right={8} centerY={2} add={[press()]}>
      <Frame frame="checkOff" width={60} height={62}>
        <Frame frame="checkOn" node={view.gou} width={60} height={62} />
      </Frame>
    </Area>
  </Area>
))

/**
 * The list is 864 wide with a pad of 8 on both sides, which leaves exactly the 848 of a plan row.
 */
export default prefab(QuickAwakenView, view => (
  <Popup title="一键觉醒" close={view.close}>
    <Text look="note">一键觉醒可以快速觉醒所有四星食灵</Text>
    <Area width={864} height={760} add={[skin('list')]}>
      <List ref={view.list} cell={planCell} width={864} height={744} gap={8} pad={8} />
    </Area>
    <Button node={view.yesBtn}>确定</Button>
  </Popup>
))
