/*
 * Builds one row of a star picture and a text, and puts the StarCondition component on it with
 * references to both. The caller receives that component through the condition sink and can style
 * it by look, pictures and colors.
 */
import { type Label, type LayoutNode, local, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { StarCondition } from '#game/play/wild/findSweetMap/stars'
import { Image, Row, Text, type TextLook } from '#kit'

interface Props {
  condition: Sink<StarCondition>
  look?: TextLook
  pictures?: StarCondition['pictures']
  colors?: StarCondition['colors']
}

/** A condition of a checkpoint after its star. */
export function StarLine({ condition, look = 'body', pictures, colors }: Props): LayoutNode {
  // Made anew for each call, so several lines on one screen don't share nodes.
  const [star, label] = [local<NativeImg>(), local<Label>()]
  return (
    <Row gap={16} add={[use(StarCondition, { star, label, pictures, colors }, condition)]}>
      <Image ref={star} width={48} height={48} />
      <Text ref={label} look={look} width={620} fit />
    </Row>
  )
}
