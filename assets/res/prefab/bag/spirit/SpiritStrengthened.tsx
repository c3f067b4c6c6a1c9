/*
 * Compares a spirit before and after its next star: items, base attributes and skill stand in
 * pairs, with the old on the left and the new on the right. One skill prefab and one attribute
 * column serve both sides, each given different view fields. Below them the view shows either the
 * costs with the upgrade button, or the notice of full level.
 */
import { type LayoutNode, prefab, type Sink } from '#engine'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { SpiritSkillCell } from '#game/play/bag/spirit/SpiritSkillCell'
import { SpiritStrengthenedView } from '#game/play/bag/spirit/SpiritStrengthenedView'
import {
  Area, attrCell, Button, Cell, CloseHint, Column, costGridCell, Frame, Image, ItemSpot, ListBox, Popup, press, Rich, Row,
  Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 880
/**
 * Two halves and the gap of 16 take 816, within the 832 left by the box's padding.
 */
const HALF = 400

/**
 * The filled column and the word for an empty skill are separate nodes in one area of fixed size,
 * so the two sides stay level even if one has no skill.
 */
const skill = prefab(SpiritSkillCell, view => (
  <Area width={HALF} height={200}>
    <Column node={view.have} width={HALF} gap={6} cross="start" left={0} top={0}>
      <Row gap={16}>
        <Area width={96} height={96} add={[press()]}>
          <Image ref={view.icon} width={96} height={96} />
        </Area>
        <Column gap={4} cross="start">
          <Text ref={view.labName} size={28} />
          <Text ref={view.labActive} look="bad" size={24} />
        </Column>
      </Row>
      <Rich ref={view.desc} look="note" width={HALF} />
    </Column>
    <Text node={view.empty} look="note">
      空
    </Text>
  </Area>
))

/**
 * Takes the places for its cells from the caller and builds one attribute cell for each, in the
 * order given.
 */
const Attributes = ({ title, cells }: { title: string; cells: readonly Sink<AttrCell>[] }): LayoutNode => (
  <Column width={HALF} gap={4}>
    <Text look="note">{title}</Text>
    {cells.map(cell => (
      <Cell of={attrCell} ref={cell} />
    ))}
  </Column>
)

/**
 * The exclamation marks tell the type checker that the view has both entries; the column expects
 * definite places to fill. Costs and button hang on growing, so one switch hides them together.
 */
export default prefab(SpiritStrengthenedView, view => (
  <Popup title="灵器强化" width={WIDTH + 112} gap={16}>
    <Row gap={64}>
      <ItemSpot node={view.left} size={160} />
      <Frame frame="arrow" width={56} height={58} />
      <ItemSpot node={view.right} size={160} />
    </Row>
    <ListBox width={WIDTH} pad={[16, 24, 24, 24]}>
      <Text look="heading" size={28}>
        【基础属性】
      </Text>
      <Row gap={16} cross="start">
        <Attributes title="强化前" cells={[view.old[0]!, view.old[1]!]} />
        <Attributes title="强化后" cells={[view.new[0]!, view.new[1]!]} />
      </Row>
    </ListBox>
    <ListBox width={WIDTH} pad={[16, 24, 20, 24]}>
      <Text look="heading" size={28}>
        【灵器技能】
      </Text>
      <Row gap={16} cross="start">
        <Cell of={skill} ref={view.skillOld} />
        <Cell of={skill} ref={view.skillNew} />
      </Row>
    </ListBox>
    <Column node={view.growing} gap={16}>
      <Row gap={48}>
        <Cell of={costGridCell} ref={view.copies} />
        <Cell of={costGridCell} ref={view.price} />
      </Row>
      <Button node={view.btnUp}>升星</Button>
    </Column>
    <Text node={view.grown} look="heading">
      已满级
    </Text>
    <CloseHint />
  </Popup>
))
