import { prefab } from '#engine'
import { GuildBossBattleView } from '#game/play/guild/boss/GuildBossBattleView'
import { Area, Progress, Row, skin, Text } from '#kit'

/** Stands below the head of the fight. */
export default prefab(GuildBossBattleView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area width={760} height={116} top={290} centerX={0} add={[skin('veil')]}>
      <Progress ref={view.health} label={view.labPercent} width={680} top={16} centerX={0} />
      <Row bottom={12} centerX={0}>
        <Text ref={view.labDamage} look="onDark" size={28} />
      </Row>
    </Area>
  </Area>
))
