/*
 * Lays out the badge strengthening popup. The upper part compares the current and next level,
 * attributes and skills; the lower part is a grid of materials with buttons to pick, clear and
 * confirm. Current values carry a SweepLight component, next values are plain text. The list cell
 * comes from the shared material module, so its size constants also set the popup's width.
 */
import { type LayoutNode, prefab, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import {
  BadgeStrengtheningCell,
  BadgeStrengtheningView,
} from '#game/play/bag/badge/strengthening/BadgeStrengtheningView'
import {
  Area, Column, Empty, Frame, ItemSpot, List, ListBox, Popup, Progress, Rich, Row, Text,
} from '#kit' // biome-ignore format: a list
import { BadgeGroup } from '../../../bag/badgeGroup'
import { MATERIAL, materialCell, PickButtons } from '../../../bag/material'

/**
 * Leaves room for five material columns once the list box has taken 8 of padding on either side.
 */
const WIDTH = 5 * MATERIAL.width + 16
/**
 * Two halves and the 16 gap between them equal WIDTH again, so the paired groups align with the
 * full-width one.
 */
const HALF = (WIDTH - 16) / 2
const material = materialCell(BadgeStrengtheningCell, 0.1)

const Arrow = (): LayoutNode => <Frame frame="arrow" width={34} height={36} />

/**
 * For the old level, current attributes and added attributes, the handle receives the SweepLight
 * component, not the label, so the view reaches those texts through it. The coloured hint is a
 * string in braces because its markup would not parse as JSX. The list shows 2.4 rows, and the
 * cut-off third row hints at scrolling. Nothing here hides the buttons or the maximum-level text;
 * the view decides which applies.
 */
export default prefab(BadgeStrengtheningView, view => (
  <Popup title="徽章强化" close={view.close} help={view.tip} width={WIDTH + 96} gap={16}>
    <Row gap={28} width={WIDTH} align="center">
      <ItemSpot node={view.icon} size={152} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" />
        <Row gap={12}>
          <Text>强化等级:</Text>
          <Text add={[use(SweepLight, {}, view.oldLevel)]} />
          <Arrow />
          <Text ref={view.newLevel} look="good" />
        </Row>
        <Progress ref={view.pre} label={view.numbers} width={520} />
      </Column>
    </Row>
    <Row gap={16}>
      <BadgeGroup title="【基础属性】" width={HALF} height={206}>
        {[0, 1].map(i => (
          <Row node={view.baseAttr[i]} gap={10}>
            <Text add={[use(SweepLight, {}, view.attNow[i])]} />
            <Arrow />
            <Text ref={view.attNext[i]} />
          </Row>
        ))}
      </BadgeGroup>
      <BadgeGroup title="【附加属性】" width={HALF} height={206}>
        {[0, 1, 2].map(i => (
          <Text size={26} add={[use(SweepLight, {}, view.addAttr[i])]} />
        ))}
      </BadgeGroup>
    </Row>
    <BadgeGroup title="【徽章技能】" width={WIDTH}>
      {[0, 1].map(i => (
        <Row node={view.skills[i]} gap={16}>
          <Text node={view.skillNow[i]} size={26} add={[use(SweepLight)]} />
          <Arrow />
          <Text node={view.skillNext[i]} size={26} />
        </Row>
      ))}
      <Rich look="note" size={24}>
        {'徽章强化达到<color=#2a9f94>+5、+10、+15</color>将提升1条徽章技能等级'}
      </Rich>
    </BadgeGroup>
    <ListBox pad={8}>
      <Area width={WIDTH - 16} height={2.4 * MATERIAL.height}>
        <List ref={view.list} cell={material} width={WIDTH - 16} height={2.4 * MATERIAL.height} renderMax={10} />
        <Empty node={view.no}>什么都没有</Empty>
      </Area>
    </ListBox>
    <PickButtons node={view.buttons} cancel={view.btnquit} more={view.btnoff} sure={view.btnSlice} />
    <Text node={view.isMax} look="heading">
      已强化到最高等级
    </Text>
  </Popup>
))
