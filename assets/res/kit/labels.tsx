import { Label, type LayoutNode, type Sink, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { LablePop } from '#game/base/ui/comp/LablePop'
import { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { ItemText } from '#game/play/notice/ItemText'
import { Rich, type RichProps, Text, type TextProps } from './text'

/** A text that counts down: the view calls `updateLeftTime('剩余[hh]:[mm]:[ss]', ms)`. */
export const CountDown = ({
  ref,
  add = [],
  ...text
}: Omit<TextProps, 'ref'> & { ref?: Sink<LabelCountDown> }): LayoutNode => (
  <Text look="note" {...text} add={[use(LabelCountDown, {}, ref), ...add]} />
)

/** A text that types itself: the view calls `startPlay(words)`. */
export function TypedText({ ref, ...props }: Omit<TextProps, 'ref'> & { ref?: Sink<LablePop> }): LayoutNode {
  const text = Text({ ...props, ref: ref as Sink<Label> | undefined })
  return { ...text, parts: text.parts.map(part => (part.type === Label ? { ...part, type: LablePop } : part)) }
}

/**
 * A text with links in it: `<on click="handler" param="0">…</on>`. The view writes `datas`, one for each param, and
 * listens to "richTextClick" ({ index, data }) on its node.
 */
export function LinkText<Data>({
  links,
  add = [],
  ...rich
}: RichProps & { links?: Sink<RichTextClick<Data>> }): LayoutNode {
  return <Rich {...rich} add={[use(RichTextClick<Data>, {}, links), ...add]} />
}

/** A text that speaks of items with their small pictures: the view calls `write(text, params)` of `items`. */
export const ItemRich = ({ items, add = [], ...rich }: RichProps & { items: Sink<ItemText> }): LayoutNode => (
  <Rich {...rich} add={[use(ItemText, {}, items), ...add]} />
)
