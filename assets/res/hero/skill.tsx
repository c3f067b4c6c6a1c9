import { prefab } from '#engine'
import { SkillCell } from '#game/play/hero/skill/SkillCell'
import { Area, Image, press, Row, skin, Text } from '#kit'

/** A skill: `<Cell of={skillCell} ref={view.skills[0]} />`. Lists take the layout. */
export const skillCell = prefab(SkillCell, view => (
  <Area width={120} height={148} add={[press()]}>
    <Image ref={view.icon} width={112} height={112} top={0} centerX={0} />
    <Row pad={[0, 12]} right={0} top={78} add={[skin('currency')]}>
      <Text ref={view.labLevel} look="count" size={24} />
    </Row>
    <Area width={120} height={32} bottom={0} centerX={0}>
      <Text ref={view.labDesc} look="note" size={24} width={120} fit align="center" />
    </Area>
  </Area>
))
