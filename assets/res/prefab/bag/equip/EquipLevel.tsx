/*
 * Lays out the popup for strengthening equipment by feeding it other items. Item, level, attribute
 * steps and experience stay on top; below them are the feeding area and the text for the highest
 * level, kept in two nodes so that one can replace the other.
 */
import { prefab, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { EquipLevelCell, EquipLevelView } from '#game/play/bag/equip/EquipLevelView'
import {
  Area, attrStepCell, Cell, Check, Column, costCell, Empty, Frame, ItemSpot, List, ListBox, Popup, Progress, Row, Text,
} from '#kit' // biome-ignore format: a list
import { MATERIAL, materialCell, PickButtons } from '../../../bag/material'

/**
 * Five material columns plus 16. The list box pads 8 on each side, so the list, at WIDTH - 16, is
 * again exactly five columns wide.
 */
const WIDTH = 5 * MATERIAL.width + 16
const material = materialCell(EquipLevelCell)

/**
 * The current level text has no ref: view.labLevel is bound to its SweepLight component instead.
 * Arrow and next level share the node next and can be hidden together. The cost cell sits in an
 * area of fixed height, so the buttons below don't move when it is hidden.
 */
export default prefab(EquipLevelView, view => (
  <Popup title="装备强化" close={view.close} width={WIDTH + 96} gap={16}>
    <Row gap={32}>
      <Column gap={12} width={260}>
        <ItemSpot node={view.ctn} size={176} />
        <Text ref={view.labName} width={260} fit align="center" />
      </Column>
      <Column gap={4} cross="start">
        <Row gap={16} pad={[4, 16]}>
          <Text>等级:</Text>
          <Text add={[use(SweepLight, {}, view.labLevel)]} />
          <Row node={view.next} gap={16}>
            <Frame frame="arrow" width={40} height={42} />
            <Text>强化等级:</Text>
            <Text ref={view.labNext} look="good" />
          </Row>
        </Row>
        {[0, 1, 2].map(index => (
          <Cell of={attrStepCell} ref={view.attrs[index]} />
        ))}
        <Row gap={16} pad={[8, 16]}>
          <Text>经验</Text>
          <Progress ref={view.progress} label={view.labProgress} width={450} />
        </Row>
      </Column>
    </Row>
    <Column node={view.nodeUnMax} gap={16}>
      <Check ref={view.check}>[永恒]装备无法被选中消耗</Check>
      <ListBox pad={8}>
        <List ref={view.list} cell={material} width={WIDTH - 16} height={3.4 * MATERIAL.height} renderMax={10} />
        <Empty node={view.no} centerX={0} centerY={0}>
          没有能喂给它的东西
        </Empty>
      </ListBox>
      <Area width={WIDTH} height={52}>
        <Cell of={costCell} ref={view.cost} />
      </Area>
      <PickButtons cancel={view.quickCancel} more={view.quickSelect} sure={view.sure} />
    </Column>
    <Text node={view.nodeMax} look="heading">
      已强化到最高等级
    </Text>
  </Popup>
))
