/*
 * Lays out the popup for advancing equipment: the item, its attribute steps, three preconditions,
 * a bonus block, then cost and button. The precondition rows come from one factory and differ only
 * in their fixed words, while the view fills in value, image and state.
 */
import { type LayoutNode, prefab } from '#engine'
import { ConditionCell } from '#game/play/bag/equip/ConditionCell'
import { EquipGradeView } from '#game/play/bag/equip/EquipGradeView'
import {
  Area, attrStepCell, Button, Cell, Column, costCell, Frame, FullList, Image, ItemSpot, ListBox, Popup, Row, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 736

/**
 * Builds the prefab for one precondition row. The tick and the unmet text are both 16 from the
 * right edge, so a row should show just one of them. Without a hint the small text stays empty.
 */
const condition = (name: string, hint?: string) =>
  prefab(ConditionCell, view => (
    <Area width={WIDTH - 32} height={64}>
      <Row left={16} centerY={0} gap={12}>
        <Text>{name}</Text>
        <Text ref={view.labValue} look="number" size={30} />
        <Image ref={view.image} width={56} height={56} />
        <Text look="small">{hint}</Text>
      </Row>
      <Frame frame="tick" node={view.met} width={48} height={48} right={16} centerY={0} />
      <Text node={view.unmet} look="bad" right={16} centerY={0}>
        未达成
      </Text>
    </Area>
  ))

/**
 * Three prefabs instead of one, because the label is built in and has no ref through which a view
 * could set it.
 */
const level = condition('1.强化等级:')
const worn = condition('2.穿戴食灵:', '(需要某个食灵穿戴此装备)')
const camp = condition('3.阵营匹配:', '(印记需要与穿戴食灵阵营一致)')

const Head = ({ children }: { children: string }): LayoutNode => (
  <Text look="heading" size={28}>
    {children}
  </Text>
)

/**
 * The two captions are placed from the right edge, at 190 and 8, to head the value columns of the
 * step rows. Five rows bind to view.attrs and two to view.bonusAttrs, so the index lists must
 * match those arrays. The bonus block is one node and disappears with its heading.
 */
export default prefab(EquipGradeView, view => (
  <Popup title="装备进阶" close={view.close} width={WIDTH + 112} gap={16}>
    <Row gap={24}>
      <ItemSpot node={view.ctn} />
      <Text ref={view.labName} look="heading" />
    </Row>
    <ListBox width={WIDTH} pad={[16, 16, 20, 16]} gap={4}>
      <Head>【进阶属性】</Head>
      <Area width={560} height={40}>
        <Text look="note" right={190} centerY={0}>
          当前属性
        </Text>
        <Text look="note" right={8} centerY={0}>
          下一属性
        </Text>
      </Area>
      {[0, 1, 2, 3, 4].map(index => (
        <Cell of={attrStepCell} ref={view.attrs[index]} />
      ))}
    </ListBox>
    <ListBox width={WIDTH} pad={[16, 16, 20, 16]} gap={4}>
      <Head>【前置条件】</Head>
      <Cell of={level} ref={view.level} />
      <Cell of={worn} ref={view.worn} />
      <Cell of={camp} ref={view.camp} />
    </ListBox>
    <ListBox node={view.bonus} width={WIDTH} pad={[16, 16, 20, 16]} gap={4}>
      <Row gap={12}>
        <Head>【T3专属加成】</Head>
        <Text ref={view.labHero} look="note" />
      </Row>
      {[0, 1].map(index => (
        <Cell of={attrStepCell} ref={view.bonusAttrs[index]} />
      ))}
    </ListBox>
    <Column gap={12}>
      <FullList ref={view.cost} cell={costCell} gap={48} />
      <Button node={view.sure} size="large">
        进阶
      </Button>
    </Column>
  </Popup>
))
