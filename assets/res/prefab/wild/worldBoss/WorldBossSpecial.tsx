/*
 * Lays the total damage, the box count and a progress bar over the boss fight.
 */
import { prefab } from '#engine'
import { WorldBossSpecialView } from '#game/play/wild/worldBoss/WorldBossSpecialView'
import { Area, Frame, Progress, Row, skin, Text } from '#kit'

/**
 * The bar gets its caption through labNext. Its 656 width leaves 32 on both sides of the 720
 * strip, the same margin as the texts above it.
 */
export default prefab(WorldBossSpecialView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area width={720} height={148} top={188} centerX={0} add={[skin('veil')]}>
      <Row gap={16} left={32} top={20}>
        <Text look="onDark">总伤害</Text>
        <Text ref={view.labDamage} look="count" size={44} />
      </Row>
      <Row gap={8} right={32} top={16}>
        <Frame frame="chest" width={60} height={56} />
        <Text ref={view.labBoxes} look="count" size={36} />
      </Row>
      <Progress ref={view.bar} label={view.labNext} width={656} height={40} bottom={16} centerX={0} />
    </Area>
  </Area>
))
