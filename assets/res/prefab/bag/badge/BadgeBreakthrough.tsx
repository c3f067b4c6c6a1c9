/*
 * Lays out the badge breakthrough popup from top to bottom: the badge before and after, the
 * attribute and skill changes, the badges to consume, the other costs and the confirm button.
 * Before and after values sit in paired handles with the same index, joined by an arrow. The view
 * fills the pairs and the lists; the unlock levels are fixed text.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { BadgeBreakthroughCell } from '#game/play/bag/badge/breakthrough/BadgeBreakthroughCell'
import { BadgeBreakthroughView } from '#game/play/bag/badge/breakthrough/BadgeBreakthroughView'
import {
  Area, Button, Column, costCell, Empty, Frame, FullList, Image, ItemSpot, List, ListBox, Popup, Rich, Row, Text,
} from '#kit' // biome-ignore format: a list
import { BadgeGroup } from '../../../bag/badgeGroup'
import { badgeMaterial } from '../../../bag/badgeMaterial'

const WIDTH = 848
/**
 * Two halves of 416 and the gap of 16 fill the 848 width.
 */
const HALF = (WIDTH - 16) / 2
/**
 * Two sides of 372, an arrow of 64 and two gaps of 20 add up to 848, so the badge row spans the
 * content exactly.
 */
const SIDE = 372

const material = badgeMaterial(BadgeBreakthroughCell)

/**
 * Takes sinks instead of values: the caller passes view handles, and the created node and label
 * are stored there for the view to fill.
 */
const Badge = ({ icon, name }: { icon: Sink<Node>; name: Sink<Label> }): LayoutNode => (
  <Column gap={8} width={SIDE}>
    <ItemSpot node={icon} />
    <Text ref={name} look="heading" size={30} />
  </Column>
)

/**
 * Returns rich-text markup, so it must be rendered by Rich; Text would not be given coloured
 * parts. For '+5' the level lands in the middle, green span.
 */
const gift = (level: string) =>
  `<color=#62646e>强化等级</color><color=#008074>${level}</color><color=#62646e>解锁附加属性</color>`

/**
 * Attribute and skill rows are generated for indexes 0 and 1, and the row handle lets the view
 * treat a whole pair as one unit. The placeholder shares the area with the material list, so it
 * appears in the list's place. The list is 832 wide, which is the content width less 8 padding on
 * either side.
 */
export default prefab(BadgeBreakthroughView, view => (
  <Popup title="徽章突破" close={view.close} help={view.tip} width={WIDTH + 112} gap={16}>
    <Row gap={20}>
      <Badge icon={view.lIcon} name={view.lName} />
      <Frame frame="arrow" width={64} height={67} />
      <Badge icon={view.rIcon} name={view.rName} />
    </Row>
    <BadgeGroup title="【基础属性】" width={WIDTH}>
      <Row width={WIDTH - 40} align="between">
        <Text look="note">突破前</Text>
        <Text look="note">突破后</Text>
      </Row>
      {[0, 1].map(i => (
        <Area node={view.attrs[i]} width={WIDTH - 40} height={48}>
          <Image ref={view.attImages[i]} width={40} height={40} left={0} centerY={0} />
          <Text ref={view.attNow[i]} left={52} centerY={0} />
          <Frame frame="arrow" width={36} height={38} />
          <Text ref={view.attNext[i]} right={0} centerY={0} />
        </Area>
      ))}
    </BadgeGroup>
    <Row gap={16}>
      <BadgeGroup title="【徽章技能】" width={HALF} height={206}>
        {[0, 1].map(i => (
          <Row node={view.skills[i]} gap={10}>
            <Text node={view.skillNow[i]} size={26} />
            <Frame frame="arrow" width={34} height={36} />
            <Text node={view.skillNext[i]} size={26} />
          </Row>
        ))}
      </BadgeGroup>
      <BadgeGroup title="【附加属性】" width={HALF} height={206}>
        {['+5', '+10', '+15'].map(level => (
          <Rich size={26}>{gift(level)}</Rich>
        ))}
      </BadgeGroup>
    </Row>
    <Row gap={8}>
      <Text>突破需要消耗神话徽章：</Text>
      <Text ref={view.num} look="number" size={32} />
    </Row>
    <ListBox pad={8}>
      <Area width={WIDTH - 16} height={312}>
        <List ref={view.list} cell={material} width={WIDTH - 16} height={312} gap={[8, 4]} renderMax={10} />
        <Empty node={view.no}>什么都没有</Empty>
      </Area>
    </ListBox>
    <FullList ref={view.costItem} cell={costCell} gap={48} />
    <Button node={view.btnReset} size="large">
      突破
    </Button>
  </Popup>
))
