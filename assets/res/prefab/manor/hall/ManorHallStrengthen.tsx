/*
 * Lays out the popup for appointing heroes to a building: six seats on top, the resulting bonus,
 * and a list of candidates. Seats and candidates are separate cell prefabs, each bound to its own
 * class, and the view holds the seats as one array in which the position decides the role.
 */
import { prefab, type Sink } from '#engine'
import { ManorHallStrengthenCell } from '#game/play/manor/hall/ManorHallStrengthenCell'
import { ManorHallStrengthenIconCell } from '#game/play/manor/hall/ManorHallStrengthenIconCell'
import { ManorHallStrengthenView } from '#game/play/manor/hall/ManorHallStrengthenView'
import { Area, Button, Cell, Column, Frame, ItemSpot, List, ListBox, Popup, press, Row, skin, Tag, Text } from '#kit'
import { cardSize, HeroCard } from '../../../hero/card'

/**
 * The plus lies under the item spot, so whatever fills the spot covers it.
 */
const seatCell = prefab(ManorHallStrengthenIconCell, view => (
  <Area width={128} height={128} add={[skin('slot'), press()]}>
    <Frame node={view.plus} frame="plus" width={54} height={56} />
    <ItemSpot node={view.ctn} size={128} />
  </Area>
))

/**
 * The shared HeroCard gets the whole cell to bind its own parts, and the children are this popup's
 * additions. Their order matters: the dimming veil comes before the tick, and the state strip
 * comes last so that it lies over both.
 */
const candidateCell = prefab(ManorHallStrengthenCell, view => (
  <HeroCard view={view}>
    <Tag node={view.own} color="#e8640c" top={58} left={4}>
      专属管家
    </Tag>
    <Area node={view.chosen} width={cardSize.width} height={cardSize.height}>
      <Frame frame="veil" width={178} height={228} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    <Row node={view.state} width={180} height={44} align="center" centerY={0} add={[skin('veil')]}>
      <Text ref={view.labState} look="onDark" size={22} />
    </Row>
  </HeroCard>
))

/**
 * Keeps the cell prefab in one place for the first seat and the five others.
 */
const Seat = ({ seat }: { seat: Sink<ManorHallStrengthenIconCell> }) => <Cell of={seatCell} ref={seat} />

/**
 * Seat 0 is the butler and seats 1 to 5 are the members, so view.seats needs six entries in that
 * order. The members' row is exactly filled: 5 × 128 + 4 × 4 = 656.
 */
export default prefab(ManorHallStrengthenView, view => (
  <Popup title={view.title} close={view.btnClose} help={view.btnTip} width={1000}>
    <Row gap={32} cross="end">
      <Column gap={4}>
        <Text look="note">【管家】</Text>
        <Seat seat={view.seats[0]!} />
      </Column>
      <Column gap={4} cross="start">
        <Text look="note">【成员】</Text>
        <Row gap={4} width={656} height={128}>
          {[1, 2, 3, 4, 5].map(index => (
            <Seat seat={view.seats[index]!} />
          ))}
        </Row>
      </Column>
    </Row>
    <Text ref={view.labBonus} look="good" />
    <ListBox pad={12}>
      <List ref={view.list} cell={candidateCell} width={852} height={760} gap={[24, 12]} pad={[8, 8]} />
    </ListBox>
    <Row gap={32}>
      <Button node={view.btnAll} kind="quiet">
        一键任命
      </Button>
      <Button node={view.btnYes}>确定</Button>
    </Row>
  </Popup>
))
