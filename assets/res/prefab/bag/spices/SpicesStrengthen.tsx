/*
 * Lays out the popup for levelling a spice by feeding it materials. The head shows item, level and
 * progress, the middle compares two attributes before and after, and the lower part offers the
 * materials. At the highest level the text in grown is there to take the place of the growing
 * column.
 */
import { prefab, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { SpicesAttrLine } from '#game/play/bag/spices/SpicesAttrLine'
import { SpicesStrengthenCell, SpicesStrengthenView } from '#game/play/bag/spices/SpicesStrengthenView'
import {
  Area, Button, Cell, Column, Empty, Frame, Image, ItemSpot, List, ListBox, Popup, Progress, Row, Text,
} from '#kit' // biome-ignore format: a list
import { MATERIAL, materialCell } from '../../../bag/material'

/**
 * Five material columns plus the 8 of padding on each side of the list box.
 */
const WIDTH = 5 * MATERIAL.width + 16
/**
 * The fourth row is cut at 0.4 of its height, which hints at more below.
 */
const LIST_HEIGHT = 3.4 * MATERIAL.height
const material = materialCell(SpicesStrengthenCell, 0.1)

/**
 * Builds an attribute line with or without a sweep of light. Only the shining kind binds
 * view.light, so code that plays the effect must not count on it in the other.
 */
const attribute = (shines: boolean) =>
  prefab(SpicesAttrLine, view => (
    <Row width={390} height={48} gap={12}>
      <Image ref={view.icon} width={40} height={40} />
      <Text ref={view.number} size={28} add={shines ? [use(SweepLight, {}, view.light)] : []} />
      <Text ref={view.tips} look="note" size={24} />
    </Row>
  ))
/**
 * Two prefabs, because the light component is decided when the prefab is built: the old values
 * shine, the new ones don't.
 */
const [before, after] = [attribute(true), attribute(false)]

/**
 * Old and new lines are paired by index, two of each. The cancel button stands in an area of fixed
 * size, so hiding the button leaves its space and the other two stay put. The empty text lies over
 * the list in the same box.
 */
export default prefab(SpicesStrengthenView, view => (
  <Popup title="香料升级" close={view.close} help={view.tip} width={WIDTH + 96} gap={16}>
    <Row width={WIDTH} gap={28}>
      <ItemSpot node={view.ctn} />
      <Column gap={12} cross="start">
        <Row gap={20}>
          <Text ref={view.labName} look="heading" />
          <Text ref={view.lv} look="number" size={32} />
        </Row>
        <Progress ref={view.pre} label={view.numbers} width={680} height={40} />
      </Column>
    </Row>
    <ListBox width={WIDTH} pad={[16, 24, 20, 24]}>
      <Text look="heading" size={28}>
        【基础属性】
      </Text>
      <Row gap={8} cross="start">
        <Column gap={4} cross="start" width={390}>
          <Text look="note">升级前</Text>
          <Cell of={before} ref={view.old[0]} />
          <Cell of={before} ref={view.old[1]} />
        </Column>
        <Frame frame="arrow" width={40} height={42} />
        <Column gap={4} cross="start" width={390}>
          <Text look="note">升级后</Text>
          <Cell of={after} ref={view.new[0]} />
          <Cell of={after} ref={view.new[1]} />
        </Column>
      </Row>
    </ListBox>
    <Column node={view.growing} gap={16}>
      <Text look="note">选择要吞噬的材料：</Text>
      <ListBox pad={8}>
        <List ref={view.list} cell={material} width={WIDTH - 16} height={LIST_HEIGHT} renderMax={10} />
        <Empty node={view.no} centerX={0} centerY={0}>
          什么都没有
        </Empty>
      </ListBox>
      <Row gap={32}>
        <Area width={264} height={104}>
          <Button node={view.btnCancel} kind="quiet">
            取消放入
          </Button>
        </Area>
        <Button node={view.btnAKey} kind="quiet">
          一键放入
        </Button>
        <Button node={view.btnUp}>吞噬升级</Button>
      </Row>
    </Column>
    <Text node={view.grown} look="heading">
      已满级
    </Text>
  </Popup>
))
