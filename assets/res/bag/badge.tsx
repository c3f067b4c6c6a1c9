import { prefab } from '#engine'
import { BadgeSkillCell } from '#game/play/bag/badge/BadgeSkillCell'
import { Area, Column, ItemSpot, Rich, Row, skin, Text } from '#kit'

/** A skill with its words, on a row of that width. */
export const skillRow = (width: number, icon = 104, height = icon + 36) =>
  prefab(BadgeSkillCell, view => (
    <Area width={width} height={height} add={[skin('row')]}>
      <Text node={view.wenhao} look="faint" size={56}>
        ？
      </Text>
      <Row node={view.known} left={16} centerY={2} gap={16}>
        <ItemSpot node={view.icon} size={icon} />
        <Column gap={4} cross="start">
          <Text ref={view.labName} size={28} width={width - icon - 48} fit />
          <Rich ref={view.labDesc} look="note" size={24} width={width - icon - 48} />
        </Column>
      </Row>
    </Area>
  ))
