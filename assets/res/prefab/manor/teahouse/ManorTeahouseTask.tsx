/*
 * Lays out the popup for sending heroes on one mission. The reward, name and hint stand at the
 * top, followed by the five slots for the chosen heroes and the star and camp demands. Below them
 * is the list to choose from, with a filter bar and two buttons, one for filling in automatically
 * and one for sending. The two cell prefabs here serve the slots and the list; the view holds the
 * handles that tie them together.
 */
import { prefab } from '#engine'
import { ManorTeahouseTaskCell, ManorTeahouseTaskUpCell } from '#game/play/manor/teahouse/ManorTeahouseTaskCell'
import { ManorTeahouseTaskView } from '#game/play/manor/teahouse/ManorTeahouseTaskView'
import {
  Area,
  Button,
  Cell,
  Column,
  Empty,
  Frame,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  Popup,
  press,
  Row,
  skin,
  Text,
} from '#kit'
import { HeroFilterBar } from '../../../hero/filter'

/**
 * Size of the hero list's box. The list itself is 16 shorter, 544, which leaves a small margin
 * inside the box.
 */
const [WIDTH, HEIGHT] = [960, 560]
/**
 * Side of a hero icon, in the list and in the slots. Six of them with gaps of 8 take 6 * 144 + 5 *
 * 8 = 904, which fits the 920 left between the list's side pads; a seventh would not.
 */
const ICON = 144

/**
 * The veil and the tick share the mask node, so they come and go together, and they follow the
 * icon in order to cover it.
 */
const heroCell = prefab(ManorTeahouseTaskCell, view => (
  <ListRow width={ICON} height={ICON}>
    <ItemSpot node={view.icon} />
    <Area node={view.mask} width={ICON} height={ICON}>
      <Frame frame="veil" width={138} height={138} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
  </ListRow>
))

/**
 * The plus sign comes before the icon, so an icon placed in the slot is drawn over it and an empty
 * slot shows the plus.
 */
const slotCell = prefab(ManorTeahouseTaskUpCell, view => (
  <Area width={ICON} height={ICON} add={[skin('slot'), press()]}>
    <Frame frame="plus" width={54} height={56} />
    <ItemSpot node={view.icon} />
  </Area>
))

/**
 * The view must offer five slots and six camp images, matching the fixed index lists below. The
 * empty notice shares the list's box, so the view has to show it just when the list has no heroes.
 */
export default prefab(ManorTeahouseTaskView, view => (
  <Popup title="任务详情" close={view.btnClose} width={1064}>
    <Row gap={24} width={WIDTH} align="start">
      <ItemSpot node={view.reward} />
      <Column gap={8} cross="start">
        <Text ref={view.taskName} look="heading" />
        <Text ref={view.taskTip} look="note" width={760} />
      </Column>
    </Row>
    <Text look="heading" size={30}>
      【派遣食灵】
    </Text>
    <Row gap={16}>
      {[0, 1, 2, 3, 4].map(index => (
        <Cell of={slotCell} ref={view.slots[index]!} />
      ))}
    </Row>
    <Row gap={16}>
      <Row node={view.starNode} gap={4}>
        <Image url="img/kit/atlas/star_on" width={44} height={44} />
        <Text ref={view.labStar} look="number" />
      </Row>
      {[0, 1, 2, 3, 4, 5].map(index => (
        <Image ref={view.camps[index]} width={60} height={60} />
      ))}
    </Row>
    <ListBox flow="free" width={WIDTH} height={HEIGHT}>
      <List ref={view.list} cell={heroCell} gap={8} pad={[12, 20]} width={WIDTH} height={HEIGHT - 16} renderMax={10} />
      <Empty node={view.none}>这件事还没有食灵去得了</Empty>
    </ListBox>
    <HeroFilterBar ref={view.filter} />
    <Row gap={40}>
      <Button node={view.btnAll} kind="quiet">
        一键派遣
      </Button>
      <Button node={view.btnYes}>派遣</Button>
    </Row>
  </Popup>
))
