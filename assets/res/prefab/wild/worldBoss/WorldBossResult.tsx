/*
 * Shows the result of a boss fight inside the shared Victory frame, adding a strip with this
 * fight's damage, the best damage and the boxes, and two shortcuts.
 */
import { prefab } from '#engine'
import { WorldBossResultView } from '#game/play/wild/worldBoss/WorldBossResultView'
import { Column, Frame, IconButton, Row, Text, Veil } from '#kit'
import { Victory } from '../../../battle/victory'

/**
 * rewardY puts the prizes at -506, below the strip at -226. Since y grows upward, raising it too
 * far would make the two overlap.
 */
export default prefab(WorldBossResultView, view => (
  <Victory view={view} rewardY={-506}>
    <Veil width={944} height={88} pad={[8, 32]} align="between" y={-226}>
      <Row gap={16}>
        <Text look="onDark">本次伤害</Text>
        <Text ref={view.labDamage} look="count" size={44} />
      </Row>
      <Row gap={16}>
        <Text look="onDark">最高伤害</Text>
        <Text ref={view.labBest} look="count" size={34} />
      </Row>
      <Row gap={8}>
        <Frame frame="chest" width={60} height={56} />
        <Text ref={view.labBoxes} look="count" size={34} />
      </Row>
    </Veil>
    <Column right={48} y={280} gap={24}>
      <IconButton node={view.btnLeader} icon="img/city/atlas/tab_leader">
        主角培养
      </IconButton>
      <IconButton node={view.btnStrategy} icon="img/city/atlas/tab_story">
        我要变强
      </IconButton>
    </Column>
  </Victory>
))
