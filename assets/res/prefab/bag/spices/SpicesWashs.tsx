/*
 * Lays out the popup that rerolls a spice's random attributes, with the current pair above and the
 * rerolled pair below. Both pairs share one attribute layout, bound to two cell classes, and the
 * upper pair adds a lock toggle per attribute. The view receives the cells, toggles, prices and
 * buttons through its fields, and index 0 or 1 means the same line in before, after and toggles.
 */
import { type Component, type Fields, type LayoutNode, prefab, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { SpicesWashsView } from '#game/play/bag/spices/SpicesWashsView'
import { SpicesWashsAfterCell, SpicesWashsBeforeCell } from '#game/play/bag/spices/washCells'
import {
  Area, Button, Cell, Check, Column, costCell, FullList, Image, ItemSpot, ListBox, Popup, Progress, priceCell, Row, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 848
/**
 * Inner width of a list box: 848 less the side padding of 24 + 24 gives 800. An attribute of 560
 * and the gap of 24 leave 216 for the lock toggle.
 */
const ROW = WIDTH - 48

/**
 * Bindings of the upper cell, which also serve as the contract for the lower one: both classes
 * must offer the controls used in Attribute.
 */
type Controls = Fields<SpicesWashsBeforeCell>

/**
 * The known state and the unknown one lie over each other in the same area, so the view has to
 * show have or nohave, not both. The bar starts 212 from the left, after icon and name, and takes
 * the rest: 560 - 212 = 348. Changing one 212 means changing the other.
 */
const Attribute = ({ view, width }: { view: Omit<Controls, keyof Component>; width: number }): LayoutNode => (
  <Area width={width} height={64}>
    <Area node={view.have} width={width} height={64}>
      <Image ref={view.att} width={44} height={44} left={0} centerY={0} />
      <Text ref={view.labName} size={28} left={56} centerY={0} width={150} fit />
      <Area left={212} right={0} centerY={0} height={44}>
        <Progress ref={view.pro} width={width - 212} height={44} color="green" />
        <Row gap={8}>
          <Text look="count" add={[use(SweepLight, {}, view.num)]} />
          <Text node={view.max} look="count">
            (max)
          </Text>
        </Row>
      </Area>
    </Area>
    <Text node={view.nohave} look="note" left={0} centerY={0}>
      随机属性： ？？？
    </Text>
  </Area>
)

const before = prefab(SpicesWashsBeforeCell, view => <Attribute view={view} width={560} />)
/**
 * Same look as the upper cell, but bound to its own class, so it needs a prefab of its own.
 */
const after = prefab(SpicesWashsAfterCell, view => <Attribute view={view} width={560} />)

/**
 * The lock price sits in an area of fixed height, so hiding its node does not move the boxes
 * below.
 */
export default prefab(SpicesWashsView, view => (
  <Popup title="香料洗练" close={view.close} help={view.tip} width={WIDTH + 112} gap={16}>
    <Row width={WIDTH} gap={28}>
      <ItemSpot node={view.ctn} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" />
        <Text ref={view.number} look="note" />
      </Column>
    </Row>
    <ListBox width={WIDTH} pad={[16, 24, 20, 24]} cross="start">
      <Text look="heading" size={28}>
        随机属性【洗练前】
      </Text>
      {[0, 1].map(index => (
        <Row width={ROW} gap={24}>
          <Cell of={before} ref={view.before[index]} />
          <Check ref={view.toggles[index]}>锁定属性</Check>
        </Row>
      ))}
      <Area width={ROW} height={52}>
        <Row node={view.lockPrice} gap={12} right={0} centerY={0}>
          <Text look="note">锁定花费</Text>
          <Cell of={priceCell} ref={view.cost0} />
        </Row>
      </Area>
    </ListBox>
    <ListBox width={WIDTH} pad={[16, 24, 20, 24]} cross="start">
      <Text look="heading" size={28}>
        随机属性【洗练后】
      </Text>
      {[0, 1].map(index => (
        <Cell of={after} ref={view.after[index]} />
      ))}
    </ListBox>
    <Text look="note" width={WIDTH} align="center">
      已洗练至最大的属性不会下降，但在锁定的情况下不会改变类型
    </Text>
    <FullList ref={view.costs} cell={costCell} gap={48} />
    <Row gap={24}>
      <Button node={view.btnReset} kind="quiet">
        重置
      </Button>
      <Button node={view.btnSave} kind="quiet">
        保存
      </Button>
      <Button node={view.btnWashing}>洗练</Button>
    </Row>
  </Popup>
))
