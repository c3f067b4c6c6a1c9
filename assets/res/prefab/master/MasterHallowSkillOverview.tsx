/*
 * Lays out a screen that lists the hallow skills in layers. A layer is one row with a type icon
 * and name, a lock notice and three skill cells, and the screen itself adds the title, back and
 * help handles around the list.
 */
import { prefab } from '#engine'
import { MasterHallowSkillOverviewCell } from '#game/play/master/hallow/MasterHallowSkillOverviewCell'
import { MasterHallowSkillOverviewView } from '#game/play/master/hallow/MasterHallowSkillOverviewView'
import { Area, Cell, Image, List, ListRow, RedDot, Rich, Row, Screen, skin, Text } from '#kit'
import { hallowSkill } from '../../master/hallowSkill'

/**
 * Shared by the list and its rows, so that a row spans the list exactly.
 */
const WIDTH = 1000

/**
 * Three skills are bound, at indices 0 to 2 of view.skills. The type label and the red dot start
 * inactive, so neither is seen unless something activates it. The lock text sits inside lockTip,
 * and hiding that node removes the veil behind the text as well.
 */
const layerCell = prefab(MasterHallowSkillOverviewCell, view => (
  <ListRow width={WIDTH} height={380} frame="panel">
    <Row left={44} top={32} gap={16}>
      <Area width={56} height={56}>
        <Image ref={view.typeImg} width={56} height={56} />
        <Text ref={view.labType} active={false} />
      </Area>
      <Text ref={view.labName} look="heading" size={38} />
    </Row>
    <Row node={view.lockTip} right={40} top={32} pad={[8, 20]} add={[skin('veil')]}>
      <Rich ref={view.labLock} look="onDark" size={26} />
    </Row>
    <Row centerX={0} bottom={56} gap={88}>
      {[0, 1, 2].map(index => (
        <Cell of={hallowSkill} ref={view.skills[index]} scale={1.5} />
      ))}
    </Row>
    <RedDot node={view.dot} active={false} right={0} top={0} />
  </ListRow>
))

export default prefab(MasterHallowSkillOverviewView, view => (
  <Screen topBar bottomBar title={view.labTitle} back={view.btnClose} help={view.btnTip}>
    <List ref={view.list} cell={layerCell} gap={16} pad={[16, 0]} top={8} bottom={8} width={WIDTH} centerX={0} />
  </Screen>
))
