/*
 * Builds the medal popup: three worn slots, a collection level panel and a scrolling overview of
 * medal groups. Prefabs nest here, as the overview list repeats groupCell and each group holds a
 * grid of honourCell. The worn slots are separate cells bound by index to view.worn.
 */
import { Mask, prefab, ScrollView, use } from '#engine'
import { HonourCell, HonourGroupCell, WornHonour } from '#game/play/space/honour/cells'
import { HonourView } from '#game/play/space/honour/HonourView'
import {
  Area,
  Cell,
  Column,
  FullList,
  Heading,
  Image,
  ListBox,
  Popup,
  PrizeBox,
  Progress,
  palette,
  press,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
} from '#kit'

/**
 * Four cards fill a grid line exactly: 4 × 196 plus 3 gaps of 20 is 844, the grid width in
 * groupCell. A wider card drops a column.
 */
const CARD = { width: 196, height: 282 }
const WIDTH = 872
/**
 * Height of the scroll viewport; half of it also places the content's top edge.
 */
const HEIGHT = 776

const honourCell = prefab(HonourCell, view => (
  <Area {...CARD} add={[skin('row'), press(undefined, 1.05, 'none')]}>
    <Image ref={view.icon} width={160} height={160} top={36} centerX={0} />
    <Text ref={view.labName} width={180} fit align="center" bottom={32} centerX={0} />
    <Tag node={view.inUse} color={palette.good} top={4} left={4}>
      使用中
    </Tag>
  </Area>
))

const groupCell = prefab(HonourGroupCell, view => (
  <Column width={WIDTH} gap={8} pad={[0, 0, 30, 0]}>
    <Text ref={view.labName} look="heading" height={62} />
    <FullList ref={view.list} cell={honourCell} flow="grid" width={844} gap={20} />
  </Column>
))

/**
 * The empty slot skin sits outside view.shown, so hiding that node clears the icon and name but
 * keeps the frame.
 */
const slot = prefab(WornHonour, view => (
  <Area width={264} height={244} add={[press(undefined, 1.05, 'none')]}>
    <Area width={180} height={180} top={0} centerX={0} add={[skin('slot')]} />
    <Area node={view.shown} width={264} height={244}>
      <Image ref={view.icon} width={160} height={160} top={10} centerX={0} />
      <Text ref={view.labName} look="heading" size={28} width={248} fit align="center" bottom={8} centerX={0} />
    </Area>
  </Area>
))

/**
 * With anchorY 1 and y at 776 / 2 = 388, the list's top edge meets the top of the viewport and the
 * content grows downwards.
 */
export default prefab(HonourView, view => (
  <Popup title="勋章挂件" close={view.btnClose} width={984} pad={[100, 48, 56, 48]} gap={16}>
    <Row gap={24}>
      {[0, 1, 2].map(index => (
        <Cell of={slot} ref={view.worn[index]!} />
      ))}
    </Row>
    <Area width={888} height={132} add={[skin('panel')]}>
      <Column left={32} centerY={4} gap={8} cross="start">
        <Row gap={20}>
          <Text ref={view.labLevel} look="heading" size={30} />
          <Text ref={view.labProgress} look="note" />
        </Row>
        <Progress ref={view.exp} label={view.labExp} width={600} />
      </Column>
      <RoundButton face="help" node={view.btnLevel} scale={0.7} right={140} centerY={4} />
      <PrizeBox ref={view.box} right={28} centerY={4} />
    </Area>
    <Heading>勋章总览</Heading>
    <ListBox flow="free" width={904} height={800}>
      <Area width={WIDTH} height={HEIGHT} add={[use(ScrollView, { vertical: true, horizontal: false }), use(Mask)]}>
        <FullList
          ref={view.groups}
          name="content"
          cell={groupCell}
          flow="column"
          width={WIDTH}
          pad={[15, 0, 0, 0]}
          anchorY={1}
          y={HEIGHT / 2}
        />
      </Area>
    </ListBox>
  </Popup>
))
