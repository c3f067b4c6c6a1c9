import { prefab, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { PlayerHeadCell } from '#game/play/player/PlayerHeadCell'
import { Area, Image, Row, skin, Text } from '#kit'

/** A player's head: `<Cell of={playerHead} ref={view.head} />`; a `scale` makes it smaller. */
export const playerHead = prefab(PlayerHeadCell, view => (
  <Area width={128} height={128}>
    <Image ref={view.head} round width={105} height={105} />
    <Area width={128} height={128} add={[use(Sprite, { sizeMode: 'custom' }), use(NativeImg, {}, view.headFrame)]} />
    <Row node={view.levelAll} pad={[0, 14]} bottom={-6} centerX={0} add={[skin('currency')]}>
      <Text ref={view.level} look="count" size={24} />
    </Row>
  </Area>
))
