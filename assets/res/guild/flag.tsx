import { prefab } from '#engine'
import { GuildFlagCell } from '#game/play/guild/GuildFlagCell'
import { Area, Image, Row, skin, Text } from '#kit'

/** A guild's flag: `<Cell of={guildFlag} ref={view.flag} />`; a `scale` makes it smaller. */
export const guildFlag = prefab(GuildFlagCell, view => (
  <Area width={180} height={220}>
    <Image ref={view.back} width={180} height={220} />
    <Image ref={view.icon} width={100} height={100} y={14} />
    <Row node={view.plate} pad={[0, 16]} bottom={4} centerX={0} add={[skin('currency')]}>
      <Text ref={view.labLevel} look="count" size={26} />
    </Row>
  </Area>
))
