/*
 * Builds the strip at the top of a fight, with both sides' names, power and camps, the round, and
 * a mark for each of three matches. Head creates the handles, gives them to the elements and
 * passes the same ones to BattleHead. The two button sinks come from the caller instead, so those
 * nodes end up with the caller and not in BattleHead.
 */
import { type Label, type LayoutNode, local, type Node, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { BattleHead, MatchMark } from '#game/play/battle/BattleHead'
import type { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Area, Image, type Place, Row, skin, Text } from '#kit'
import { Side, SidesBeam } from '../../position/side'

/**
 * Counted from zero for the node names, chang0 to chang2, while the marks print 1 to 3.
 */
const PLACES = [0, 1, 2]

/**
 * The number and the two results lie on the same spot and all start active, so it is up to
 * MatchMark which of them is seen.
 */
function Mark({ place, ref }: { place: number; ref: Sink<MatchMark> }): LayoutNode {
  const image = local<NativeImg>()
  const [num, win, fail] = [local<Node>(), local<Node>(), local<Node>()]
  // Without `as const`, `look` would widen to string and no longer pass for one of Text's named
  // looks.
  const text = { look: 'count', size: 24 } as const
  return (
    <Area name={`chang${place}`} width={72} height={40} add={[use(MatchMark, { image, num, win, fail }, ref)]}>
      <Image ref={image} width={72} height={40} />
      <Text node={num} name="num" {...text}>
        {place + 1}
      </Text>
      <Text node={win} name="win" {...text}>
        胜
      </Text>
      <Text node={fail} name="fail" {...text}>
        败
      </Text>
    </Area>
  )
}

/**
 * The position props go to the outer Area after its height, so a caller may also replace the 160.
 */
interface HeadProps extends Place {
  ref: Sink<BattleHead>
  btnJB1: Sink<Node>
  btnJB2: Sink<Node>
}

/** The two sides of a fight, and how far it has come. */
export function Head({ ref, btnJB1, btnJB2, ...place }: HeadProps): LayoutNode {
  // The callback runs once for each place, giving five separate handles. Names taken from an array
  // of this kind may be typed as possibly undefined, hence the `!` where they are used.
  const [labName1, labName2, cp1, cp2, labRound] = Array.from({ length: 5 }, () => local<Label>())
  const [sex1, sex2] = [local<NativeImg>(), local<NativeImg>()]
  const [topJB1, topJB2] = [local<PositionSetBindingCell>(), local<PositionSetBindingCell>()]
  const [nodeRound, nodeChang] = [local<Node>(), local<Node>()]
  const marks = PLACES.map(() => local<MatchMark>())
  // The keys have to match BattleHead's field names. The cast to never in `use` turns type
  // checking off for this object, so a misspelt key isn't reported.
  const head = { labName1, labName2, cp1, cp2, labRound, nodeRound, sex1, sex2, topJB1, topJB2, nodeChang, marks }
  return (
    <Area height={160} {...place} add={[use(BattleHead, head as never, ref)]}>
      <SidesBeam />
      <Side side={1} name={labName1!} sex={sex1} cp={cp1!} leaves={topJB1} button={btnJB1} />
      <Side side={2} name={labName2!} sex={sex2} cp={cp2!} leaves={topJB2} button={btnJB2} />
      <Text look="title" size={72} top={-8} centerX={0}>
        vs
      </Text>
      <Area node={nodeRound} width={196} height={52} top={96} centerX={0} add={[skin('veil')]}>
        <Text ref={labRound!} look="onDark" size={26} width={184} fit align="center" />
      </Area>
      <Row node={nodeChang} name="nodeChang" gap={4} top={168} centerX={0}>
        {PLACES.map(place => (
          <Mark place={place} ref={marks[place]!} />
        ))}
      </Row>
    </Area>
  )
}
