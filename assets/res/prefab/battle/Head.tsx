import { type Label, type LayoutNode, local, type Node, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { BattleHead, MatchMark } from '#game/play/battle/BattleHead'
import type { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Area, campColors, Image, type Place, palette, press, Row, skin, Text } from '#kit'
import { Leaves } from './Leaves'

interface SideProps {
  side: 1 | 2
  name: Sink<Label>
  sex: Sink<NativeImg>
  cp: Sink<Label>
  leaves: Sink<PositionSetBindingCell>
  button: Sink<Node>
}

/** Side 2 mirrors side 1. */
function Side({ side, name, sex, cp, leaves, button }: SideProps): LayoutNode {
  const edge = side === 1 ? 'left' : 'right'
  const at = (distance: number) => ({ [edge]: distance })
  const colour = side === 1 ? palette.main : campColors[6]
  const mark = <Image ref={sex} width={36} height={36} />
  const words = <Text ref={name} look="onDark" size={30} width={330} fit align={edge} />
  return (
    <Area {...at(16)} top={0} width={412} height={152}>
      <Area left={0} right={0} top={0} bottom={0} color={palette.shade} opacity={175} add={[skin('whiteRound')]} />
      <Area {...at(0)} top={14} bottom={14} width={8} color={colour} add={[skin('whiteRound')]} />
      {/* Enemies of the story have no mark beside their name. */}
      <Row gap={6} {...at(22)} top={12}>
        {side === 1 ? [mark, words] : [words, mark]}
      </Row>
      <Text ref={cp} look="onDark" size={26} color="#ffc94d" {...at(24)} top={52} width={374} fit align={edge} />
      <Area node={button} {...at(16)} bottom={12} width={256} height={48} add={[press()]}>
        <Leaves ref={leaves} />
      </Area>
    </Area>
  )
}

const PLACES = [0, 1, 2]

function Mark({ place, ref }: { place: number; ref: Sink<MatchMark> }): LayoutNode {
  const image = local<NativeImg>()
  const [num, win, fail] = [local<Node>(), local<Node>(), local<Node>()]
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

interface HeadProps extends Place {
  ref: Sink<BattleHead>
  btnJB1: Sink<Node>
  btnJB2: Sink<Node>
}

/** The two sides of a fight, and how far it has come. */
export function Head({ ref, btnJB1, btnJB2, ...place }: HeadProps): LayoutNode {
  const [labName1, labName2, cp1, cp2, labRound] = Array.from({ length: 5 }, () => local<Label>())
  const [sex1, sex2] = [local<NativeImg>(), local<NativeImg>()]
  const [topJB1, topJB2] = [local<PositionSetBindingCell>(), local<PositionSetBindingCell>()]
  const [nodeRound, nodeChang] = [local<Node>(), local<Node>()]
  const marks = PLACES.map(() => local<MatchMark>())
  const head = { labName1, labName2, cp1, cp2, labRound, nodeRound, sex1, sex2, topJB1, topJB2, nodeChang, marks }
  return (
    <Area height={160} {...place} add={[use(BattleHead, head as never, ref)]}>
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
