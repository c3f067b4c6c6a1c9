/*
 * Builds the hero information popup, from name, grade, level and power at the top down to
 * attributes, worn items, skills and talents. It computes nothing about the hero: each ref or node
 * hands an element to a field of HeroOBView. The lists also receive a cell prefab, whose elements
 * are handed to that cell's own class in the same way.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { HeroOBGridCell, HeroOBTalentCell } from '#game/play/hero/ob/cells'
import { HeroOBView } from '#game/play/hero/ob/HeroOBView'
import { Area, Button, Column, Frame, FullList, Image, ItemSpot, ListBox, Popup, Row, skin, Text } from '#kit'
import { skillCell } from '../../hero/skill'

/**
 * Width shared by the rows, so their edges line up. The popup is set 96 wider, at 944, to leave
 * room around them.
 */
const WIDTH = 848

/**
 * Makes a separate cell prefab on each call, so one cell class can serve lists of different sizes:
 * 112 for equipment and badges, 99 for spices. The size goes to both the slot and the ItemSpot,
 * which keeps the two equal.
 */
const place = (size: number) =>
  prefab(HeroOBGridCell, view => (
    <Area width={size} height={size} add={[skin('slot')]}>
      <ItemSpot node={view.ctn} size={size} />
    </Area>
  ))

/**
 * The lock comes after the icon so that it is drawn over it.
 */
const talentCell = prefab(HeroOBTalentCell, view => (
  <Area width={96} height={96} add={[skin('slot')]}>
    <Image ref={view.icon} width={84} height={84} />
    <Frame frame="lock" node={view.lock} />
  </Area>
))

const Section = ({ name, children }: { name: string; children: LayoutNode }): LayoutNode => (
  <Column gap={8} cross="start">
    <Text look="note">{name}</Text>
    {children}
  </Column>
)

/**
 * The type counts from 1, as the picture names do, while view.attrs counts from 0. Type 3
 * therefore shows attr3 and fills view.attrs[2]; a type of 0 would reach for index -1.
 */
const Attribute = ({ type, view }: { type: number; view: Fields<HeroOBView> }): LayoutNode => (
  <Area width={272} height={52}>
    <Image url={`img/base/atlas/attr/attr${type}`} width={40} height={40} left={0} centerY={0} />
    <Text ref={view.attrs[type - 1]} left={52} centerY={0} />
  </Area>
)

/**
 * The attribute columns hold 1 over 3 and 2 over 4, so read across, the order is 1, 2 and then 3,
 * 4.
 */
export default prefab(HeroOBView, view => (
  <Popup title="食灵信息" close={view.btnClose} width={WIDTH + 96}>
    <Row width={WIDTH} gap={28} cross="start">
      <ItemSpot node={view.ctn} size={186} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" width={620} fit />
        <Row gap={20}>
          <Text ref={view.labGrade} />
          <Text ref={view.labType} look="note" />
          <Row>
            <Text ref={view.labLevel} look="number" size={30} />
            <Text ref={view.labMaxLevel} look="note" />
          </Row>
        </Row>
        <Row gap={12}>
          <Text>战力</Text>
          <Text ref={view.labCP} look="number" />
        </Row>
      </Column>
    </Row>
    <ListBox width={WIDTH} flow="row" pad={[12, 28]} align="between">
      <Column gap={0}>
        <Attribute type={1} view={view} />
        <Attribute type={3} view={view} />
      </Column>
      <Column gap={0}>
        <Attribute type={2} view={view} />
        <Attribute type={4} view={view} />
      </Column>
      <Button node={view.btnAttr} kind="quiet" size="small">
        属性详情
      </Button>
    </ListBox>
    <Row width={WIDTH} align="between">
      <Section name="装备">
        <FullList ref={view.equips} cell={place(112)} gap={8} />
      </Section>
      <Section name="徽章">
        <FullList ref={view.badges} cell={place(112)} gap={8} />
      </Section>
    </Row>
    <Section name="香料">
      <FullList ref={view.spices} cell={place(99)} gap={8} />
    </Section>
    <Row width={WIDTH} align="between" cross="start">
      <Section name="技能">
        <FullList ref={view.skills} cell={skillCell} gap={0} />
      </Section>
      <Section name="天赋">
        <FullList ref={view.talents} cell={talentCell} flow="grid" width={200} gap={8} />
      </Section>
    </Row>
  </Popup>
))
