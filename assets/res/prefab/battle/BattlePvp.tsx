import { type Label, type LayoutNode, local, prefab, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { BattlePvpView, PvpPlayer } from '#game/play/battle/pvp/BattlePvpView'
import { Area, Image, skin, Text } from '#kit'

/** Its node stands at the screen's edge, and everything reaches inwards from there. */
function Player({ side, ref }: { side: 1 | -1; ref: Sink<PvpPlayer> }): LayoutNode {
  const [btnMatrix, sex1, juese] = [local<NativeImg>(), local<NativeImg>(), local<NativeImg>()]
  const labName = local<Label>()
  return (
    <Area x={540 * side} add={[use(PvpPlayer, { btnMatrix, sex1, juese, labName }, ref)]}>
      <Area name="appear" x={-270 * side}>
        <Image ref={juese} name="juese" width={520} height={560} y={60} scaleX={-side} />
        <Area width={460} height={112} y={-250} add={[skin('veil')]}>
          <Image ref={btnMatrix} name="btnMatrix" width={88} height={88} x={-170} />
          <Text ref={labName} name="labName" look="title" size={40} width={240} fit align="center" x={10} />
          <Image ref={sex1} name="sex1" width={44} height={44} x={170} />
        </Area>
      </Area>
    </Area>
  )
}

const band = { width: 560, height: 760 }

export default prefab(BattlePvpView, view => (
  <Area width={1080} height={900} left={0} right={0}>
    <Area node={view.left} name="left" x={-540}>
      <Area {...band} x={260} color="#e8640c" add={[skin('white')]} />
    </Area>
    <Area node={view.right} name="right" x={540}>
      <Area {...band} x={-260} color="#7d3fb0" add={[skin('white')]} />
    </Area>
    <Player side={-1} ref={view.leftDetail} />
    <Player side={1} ref={view.rightDetail} />
    <Area node={view.vs} name="vs" />
  </Area>
))
