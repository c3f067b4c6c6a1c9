/*
 * Lays out the popup that lists prayers one to a row, each with its possible rewards in a sideways
 * strip and its timer and button at the right.
 */
import { prefab } from '#engine'
import { ParyDeCell, ParyDetailsView } from '#game/play/resonateTree/pray/ParyDetailsView'
import { Area, Button, CloseHint, CountDown, Empty, List, ListBox, Popup, skin, Text } from '#kit'
import { chanceCell } from '../../resonateTree/pray'

/**
 * The strip starts at 20 and is 580 wide, so it ends at 600 of 816 and leaves the rest to the
 * timer and the button. The button's caption is bound to the view, so its text can follow the
 * state of the prayer.
 */
const cell = prefab(ParyDeCell, view => (
  <Area width={816} height={256} add={[skin('row')]}>
    <Text ref={view.title} look="heading" size={30} left={24} top={16} />
    <List
      ref={view.list}
      cell={chanceCell}
      horizontal
      nested
      width={580}
      height={176}
      left={20}
      bottom={14}
      gap={16}
      pad={8}
    />
    <CountDown ref={view.time} right={52} top={84} size={30} />
    <Button node={view.btn} label={view.btnText} size="small" right={20} bottom={36} />
  </Area>
))

/**
 * The empty notice is not hidden at the start, so the view has to turn it off when there are rows.
 */
export default prefab(ParyDetailsView, view => (
  <Popup title="祈愿详情">
    <ListBox width={848} height={1000} flow="free">
      <List ref={view.list} cell={cell} gap={8} pad={[12, 8]} left={8} right={8} top={8} bottom={8} renderMax={1} />
      <Empty node={view.Nothing}>什么都没有</Empty>
    </ListBox>
    <CloseHint />
  </Popup>
))
