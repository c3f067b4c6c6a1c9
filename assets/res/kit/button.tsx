import type { Label, LayoutNode, Node, Sink } from '#engine'
import { use } from '#engine'
import { scaleSoundType } from '#game/base/ui/comp/buttonLook'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { Image } from './image'
import { Dot, RedDot } from './mark'
import { Area, type Place, Row } from './place'
import { type FrameName, skin } from './skin'
import { Text, type TextLook } from './text'

/** Feedback to a finger. Small things grow more than wide ones. */
export const press = (
  ref?: Sink<ScaleBtn>,
  scaleRate = 1.06,
  sound: keyof typeof scaleSoundType = 'btn_base',
  disabled?: boolean,
) => use(ScaleBtn, { scaleRate, scaleSoundType: scaleSoundType[sound], disabled }, ref)

const kinds = {
  /** The one thing that the player most likely wants: at most one for each card or window foot. */
  main: ['button', 'button'],
  /** Any other choice. */
  quiet: ['buttonQuiet', 'buttonQuiet'],
  /** Loses or spends something for good. */
  danger: ['buttonDanger', 'buttonDanger'],
} as const satisfies Record<string, [FrameName, TextLook]>

const sizes = {
  large: { width: 320, height: 120, text: 40 },
  normal: { width: 264, height: 104, text: 34 },
  small: { width: 184, height: 84, text: 28 },
} as const

export interface ButtonProps extends Omit<Place, 'children'> {
  kind?: keyof typeof kinds
  size?: keyof typeof sizes
  /** The view hears touches on `node`; `ref` greys the button out and changes its caption. */
  ref?: Sink<ScaleBtn>
  label?: Sink<Label>
  /** Grey and without feedback from the start; views change it through `ref`. */
  disabled?: boolean
  /** A small picture before the caption. */
  icon?: string
  /** Names the button's red dot, hidden until the view shows it. */
  dot?: Sink<Node>
  /** Red dots that light up on it by themselves. */
  dotTypes?: readonly number[]
  children?: string
}

/** `<Button node={view.btnGet} kind="main">领取</Button>` */
export function Button({
  kind = 'main',
  size = 'normal',
  ref,
  label,
  disabled,
  icon,
  dot,
  dotTypes,
  children,
  add = [],
  ...place
}: ButtonProps): LayoutNode {
  const [frame, look] = kinds[kind]
  const { text, ...box } = sizes[size]
  const room = (place.width ?? box.width) - 48
  const caption = (
    <Text look={look} size={text} ref={label} {...(icon ? {} : { width: room, fit: true, align: 'center', y: 5 })}>
      {children}
    </Text>
  )
  return (
    <Area {...box} {...place} add={[skin(frame), press(ref, 1.06, 'btn_base', disabled), ...add]}>
      {icon ? (
        <Row y={5} gap={8}>
          <Image url={icon} width={text + 12} height={text + 12} />
          {caption}
        </Row>
      ) : (
        caption
      )}
      {dot && <RedDot node={dot} active={false} right={-2} top={-4} />}
      {dotTypes && <Dot dots={dotTypes} right={-2} top={-4} />}
    </Area>
  )
}

export interface RoundButtonProps extends Omit<Place, 'children'> {
  /** One of the round pictures of the theme. */
  face?: 'close' | 'back' | 'help' | 'plus' | 'minus' | 'arrow' | 'search' | 'settings' | 'round' | 'roundQuiet'
  /** A small picture on a "round" or "roundQuiet" button. */
  icon?: string
  ref?: Sink<ScaleBtn>
  dot?: Sink<Node>
}

/** A round button with a mark. Without a size it is 92 wide; `scale` makes it smaller. */
export const RoundButton = ({
  face = 'roundQuiet',
  icon,
  ref,
  dot,
  add = [],
  ...place
}: RoundButtonProps): LayoutNode => (
  <Area
    width={92}
    height={96}
    {...place}
    add={[skin(face), press(ref, 1.12, face === 'close' || face === 'back' ? 'btn_close' : 'btn_coin'), ...add]}
  >
    {icon && <Image url={icon} width={52} height={52} y={6} />}
    {dot && <RedDot node={dot} active={false} right={-2} top={-2} />}
  </Area>
)

export interface IconButtonProps extends Omit<Place, 'children'> {
  icon: string
  ref?: Sink<ScaleBtn>
  dot?: Sink<Node>
  label?: Sink<Label>
  children?: string
}

/** A picture with its name below: ways into other windows. */
export const IconButton = ({ icon, ref, dot, label, children, add = [], ...place }: IconButtonProps): LayoutNode => (
  <Area width={120} height={132} {...place} add={[press(ref, 1.12, 'btn_coin'), ...add]}>
    <Image url={icon} width={96} height={96} top={0} centerX={0} />
    <Text look="count" size={26} ref={label} bottom={0} centerX={0}>
      {children}
    </Text>
    {dot && <RedDot node={dot} active={false} right={4} top={-2} />}
  </Area>
)
