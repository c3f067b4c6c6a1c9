import { type Align, Label, type LayoutNode, RichText, type Sink, use, type VerticalAlign } from '#engine'
import { Area, type Place } from './place'
import { type TextStyle, textStyles } from './theme'

export type TextLook = keyof typeof textStyles

/** A loaded font's family is the last part of its path. */
const family = (font: string) => font.slice(font.lastIndexOf('/') + 1)

type Words = string | number | readonly (string | number)[]

export interface TextProps extends Omit<Place, 'children'> {
  ref?: Sink<Label>
  /** From the theme; "body" if nothing is said. */
  look?: TextLook
  /** Font size, where the look's own does not do. */
  size?: number
  align?: Align
  /** Where it stands in a `height` that is more than it needs. */
  valign?: VerticalAlign
  /**
   * Without a `width` a text is as long as its words. With one it wraps and grows downwards, or is cut at its `height`.
   * With `fit` it stays on one line, or within its height, and becomes smaller when it must.
   */
  fit?: boolean
  /** The words; views write them through `ref` otherwise. */
  children?: Words
}

/** A text in one of the theme's styles: `<Text look="note" ref={view.labTime}>剩余时间</Text>` */
export function Text({
  ref,
  look = 'body',
  size,
  align,
  valign,
  fit,
  children = '',
  add = [],
  ...place
}: TextProps): LayoutNode {
  const style: TextStyle = textStyles[look]
  const fontSize = size ?? style.size
  const boxed = place.width !== undefined || (place.left !== undefined && place.right !== undefined)
  const label = use(
    Label,
    {
      font: family(style.font),
      fontSize,
      outline: style.outline ?? null,
      overflow: !boxed ? 'none' : fit ? 'shrink' : place.height ? 'clamp' : 'height',
      align: align ?? (boxed ? 'left' : 'center'),
      verticalAlign: valign ?? 'center',
      string: Array.isArray(children) ? children.join('') : String(children),
    },
    ref,
  )
  const height = boxed && fit ? Math.round(fontSize * 1.25) : undefined
  return Area({ color: style.color, height, ...place, add: [label, ...add] })
}

export interface RichProps extends Omit<Place, 'children'> {
  ref?: Sink<RichText>
  look?: TextLook
  size?: number
  align?: Align
  /** Lines wrap at this width. */
  width?: number
  children?: Words
}

/** A text with colours, pictures and links in it: `<Rich width={600}>{'获得<color=#4ea72e>金币</color>'}</Rich>` */
export function Rich({
  ref,
  look = 'body',
  size,
  align = 'left',
  width,
  children = '',
  add = [],
  ...place
}: RichProps): LayoutNode {
  const style: TextStyle = textStyles[look]
  const string = Array.isArray(children) ? children.join('') : String(children)
  const text = use(RichText, { fontSize: size ?? style.size, maxWidth: width ?? 0, align, string }, ref)
  return Area({ color: style.color, width, ...place, add: [text, ...add] })
}
