/*
 * Shows one temple room: a clipped header with the boss picture and its attribute notes, a list of
 * stages below, and the remaining attempts over the navigation bar. The view fills the header once
 * it knows the room, and feeds the list, where each cell picks the action its stage offers. The
 * two blocks of notes are arrays of labels, so the view writes them line by line.
 */
import { Mask, prefab, use } from '#engine'
import { ElementTempleCopyCell } from '#game/play/wild/elementTemple/ElementTempleCopyCell'
import { ElementTempleCopyView } from '#game/play/wild/elementTemple/ElementTempleCopyView'
import {
  Area,
  Button,
  barHeights,
  Column,
  Frame,
  FullList,
  Image,
  itemCell,
  List,
  ListRow,
  NavBar,
  press,
  RoundButton,
  Row,
  Screen,
  skin,
  Tag,
  Text,
  Veil,
} from '#kit'

/**
 * The size of a stage row; the list takes its width from here, so both change together.
 */
const CELL = { width: 1000, height: 256 }
/**
 * Height of the header and also the top of the list. The header is raised by 12, so it ends at 508
 * and leaves a gap of 12 before the list.
 */
const HEAD = 520
/**
 * Lines under each of the two captions. `labList` and `attList` are read by index from 0 to 2, so
 * both must offer that many entries.
 */
const LINES = 3

/**
 * Challenge, sweep and lock are built into the same area of 240 by 104 and get no offset from each
 * other. The cell has to show one of them at a time, or they cover one another. Each of the two
 * buttons has a red dot of its own. The lock can be pressed as well, which lets the view answer a
 * tap on a closed stage.
 */
const stage = prefab(ElementTempleCopyCell, view => (
  <ListRow {...CELL} frame="row">
    <Area width={64} height={64} left={24} top={16} add={[skin('currency')]}>
      <Text ref={view.labLayer} look="count" size={34} />
    </Area>
    <Text ref={view.labTip} look="note" width={620} fit left={104} top={30} />
    <FullList ref={view.rewards} cell={itemCell} gap={12} left={28} bottom={20} />
    <Tag node={view.shoutong} left={8} bottom={132}>
      首通
    </Tag>
    <Area width={240} height={104} right={32} bottom={44}>
      <Button node={view.btnChallenge} dot={view.dotChallenge} width={240}>
        挑战
      </Button>
      <Button node={view.btnSweep} dot={view.dotSweep} kind="quiet" width={240}>
        扫荡
      </Button>
      <Area node={view.btnNo} width={120} height={104} add={[press()]}>
        <Frame frame="lock" width={72} height={72} />
      </Area>
    </Area>
  </ListRow>
))

/**
 * The mask cuts the pictures to the header, so a large figure cannot spill over the list. The list
 * ends 8 above the navigation bar. The row with the attempts comes after the bar and sits 36 above
 * the bottom, within the bar's own strip, with the plus button beside the number.
 */
export default prefab(ElementTempleCopyView, view => (
  <Screen topBar>
    <Area width={1080} height={HEAD} top={-12} centerX={0} add={[use(Mask)]}>
      <Image ref={view.bg1} backdrop width={1080} height={HEAD} />
      <Image ref={view.js1} />
      <Veil left={32} top={24} gap={16}>
        <Image ref={view.icon} />
        <Text ref={view.labName} look="title" size={38} />
      </Veil>
      <Veil flow="column" left={32} top={112} width={500} pad={[16, 28]} gap={6} cross="start">
        <Text ref={view.captions[0]} look="title" size={30}>
          属性克制
        </Text>
        <Column cross="start">
          {Array.from({ length: LINES }, (_, index) => (
            <Text ref={view.labList[index]} look="title" size={26} />
          ))}
        </Column>
        <Text ref={view.captions[1]} look="title" size={30}>
          BOSS属性加成
        </Text>
        <Column cross="start">
          {Array.from({ length: LINES }, (_, index) => (
            <Text ref={view.attList[index]} look="title" size={26} />
          ))}
        </Column>
      </Veil>
    </Area>
    <List
      ref={view.list}
      cell={stage}
      width={CELL.width}
      top={HEAD}
      bottom={barHeights.bottom + 8}
      centerX={0}
      gap={8}
      pad={[8, 0]}
    />
    <NavBar back={view.close} />
    <Row centerX={20} bottom={36} gap={16}>
      <Text look="onDark" size={32}>
        剩余挑战次数：
      </Text>
      <Text ref={view.num} look="title" />
      <RoundButton face="plus" node={view.btnAdd} scale={0.7} />
    </Row>
  </Screen>
))
