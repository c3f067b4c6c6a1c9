import type { Label, LayoutNode, Node, Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Area, Frame, Image, press, Row, Text } from '#kit'
import { Leaves } from './leaves'

export interface SideProps {
  side: 1 | 2
  name: Sink<Label>
  sex: Sink<NativeImg>
  cp: Sink<Label>
  leaves: Sink<PositionSetBindingCell>
  button: Sink<Node>
  glow?: boolean
}

/** The beam on which both sides stand, up to the edge of any screen. */
export const SidesBeam = (): LayoutNode => <Frame frame="topBar" left={0} right={0} top={-240} bottom={-20} />

/** Who fights, how strong they are, and which camps they are of. Side 2 mirrors side 1. */
export function Side({ side, name, sex, cp, leaves, button, glow }: SideProps): LayoutNode {
  const edge = side === 1 ? 'left' : 'right'
  const at = (distance: number) => ({ [edge]: distance })
  const mark = <Image ref={sex} width={36} height={36} />
  const words = <Text ref={name} look="onDark" size={30} width={330} fit align={edge} />
  return (
    <Area {...at(16)} top={0} width={412} height={152}>
      {/* Enemies of the story have no mark beside their name. */}
      <Row gap={6} {...at(22)} top={12}>
        {side === 1 ? [mark, words] : [words, mark]}
      </Row>
      <Text ref={cp} look="onDark" size={26} color="#ffc94d" {...at(24)} top={52} width={374} fit align={edge} />
      <Area node={button} {...at(16)} bottom={12} width={256} height={48} add={[press()]}>
        <Leaves ref={leaves} glow={glow} />
      </Area>
    </Area>
  )
}
