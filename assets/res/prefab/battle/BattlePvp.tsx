/*
 * Brings two players face to face over a background split by a slanted line. Player and Half take
 * a side, -1 for left and 1 for right, and multiply their main horizontal offsets by it, so one
 * description serves both. The halves are declared before the players and so lie beneath them.
 */
import { type Label, type LayoutNode, local, type Node, prefab, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { BattlePvpView, PvpPlayer } from '#game/play/battle/pvp/BattlePvpView'
import { Area, campColors, Image, palette, skin, Text } from '#kit'

/** Its node stands at the screen's edge, and everything reaches inwards from there. */
function Player({ side, ref }: { side: 1 | -1; ref: Sink<PvpPlayer> }): LayoutNode {
  // These handles are filled by the images below and passed to PvpPlayer under the same names. For
  // side 1 the figure stands at 540 - 270 = 270, the middle of the right half, and scaleX of -1
  // mirrors it. The plate's own offsets ignore the side, so btnMatrix is on its left for both
  // players.
  const [btnMatrix, sex1, juese] = [local<NativeImg>(), local<NativeImg>(), local<NativeImg>()]
  const labName = local<Label>()
  return (
    <Area x={540 * side} add={[use(PvpPlayer, { btnMatrix, sex1, juese, labName }, ref)]}>
      <Area name="appear" x={-270 * side}>
        <Image ref={juese} name="juese" width={520} height={560} y={70} scaleX={-side} />
        <Area width={460} height={112} y={-250} add={[skin('veil')]}>
          <Image ref={btnMatrix} name="btnMatrix" width={88} height={88} x={-170} />
          <Text ref={labName} name="labName" look="title" size={40} width={240} fit align="center" x={10} />
          <Image ref={sex1} name="sex1" width={44} height={44} x={170} />
        </Area>
      </Area>
    </Area>
  )
}

/**
 * Not multiplied by the side: both halves lean the same way, which keeps their inner edges
 * parallel.
 */
const SLANT = -10

/** Half of the meeting place: its inner edge leans over the middle. */
function Half({ node, side, color }: { node: Sink<Node>; side: 1 | -1; color: string }): LayoutNode {
  // Shared by the three layers; a height written after the spread replaces 720. Before the slant,
  // on side 1, the cream layer begins at 540 - 155 - 380 = 5 and the coloured one at 15, so 10 of
  // cream shows along the inner edge, and 10 above and below.
  const band = { height: 720, skewX: SLANT }
  return (
    <Area node={node} x={540 * side}>
      <Area {...band} width={760} x={-155 * side} color={palette.cream} add={[skin('white')]} />
      <Area {...band} width={760} height={700} x={-145 * side} color={color} add={[skin('white')]} />
      <Area {...band} width={300} height={700} x={-270 * side} color="#ffffff" opacity={36} add={[skin('white')]} />
    </Area>
  )
}

/**
 * The empty `vs` node comes last, so what is put into it appears over both players.
 */
export default prefab(BattlePvpView, view => (
  <Area width={1080} height={900} left={0} right={0}>
    <Half node={view.left} side={-1} color={palette.main} />
    <Half node={view.right} side={1} color={campColors[6]} />
    <Player side={-1} ref={view.leftDetail} />
    <Player side={1} ref={view.rightDetail} />
    <Area node={view.vs} name="vs" />
  </Area>
))
