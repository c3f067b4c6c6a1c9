/*
 * Builds the layout nodes of the controls a player types, ticks, drags or steps with. Each
 * function makes fresh `local` references and gives the same ones to the main part and to the
 * child elements, which ties that part to the nodes drawn beside it. The caller's `ref` goes to
 * the main part, not to the children. The stepper reuses the slide and passes a local as its
 * `ref`, so its own part reaches the slider inside.
 */
import { EditBox, type Label, type LayoutNode, local, type Node, type Sink, Slider, Toggle, use } from '#engine'
import { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { Button, RoundButton } from './button'
import { Area, type Place, Row } from './place'
import { Frame, skin } from './skin'
import { Text } from './text'

export interface InputProps extends Omit<Place, 'children'> {
  ref?: Sink<EditBox>
  placeholder?: string
  maxLength?: number
  /** Several lines; give a height. */
  multiline?: boolean
  password?: boolean
  autocomplete?: EditBox['autocomplete']
}

/** A field to type in. */
export function Input({
  ref,
  placeholder = '请输入',
  maxLength = 0,
  multiline = false,
  password,
  autocomplete = '',
  width = 480,
  height = 80,
  ...place
}: InputProps): LayoutNode {
  const label = local<Label>()
  const hint = local<Label>()
  // Shared by the typed text and the placeholder, so both fill the same box: 480 by 80 leaves 424
  // by 60.
  const text = { width: width - 56, height: height - 20, valign: multiline ? 'top' : 'center' } as const
  const typing = { maxLength, multiline, password, autocomplete }
  const box = use(EditBox, { placeholder, ...typing, label, placeholderLabel: hint }, ref)
  return (
    <Area {...place} width={width} height={height} add={[skin('input'), box]}>
      <Text ref={label} {...text} />
      <Text ref={hint} {...text} look="faint" />
    </Area>
  )
}

export interface CheckProps extends Omit<Place, 'children'> {
  ref?: Sink<Toggle>
  checked?: boolean
  children?: string
}

/** A tick box with its words; the words can be tapped as well. */
export function Check({ ref, checked = false, children, add = [], ...place }: CheckProps): LayoutNode {
  // Names the tick alone, which lies inside the empty box's picture, so hiding it leaves the box
  // in sight.
  const mark = local<Node>()
  return (
    <Row gap={12} {...place} add={[use(Toggle, { isChecked: checked, mark }, ref), ...add]}>
      <Frame frame="checkOff" width={60} height={62}>
        <Frame frame="checkOn" node={mark} width={60} height={62} />
      </Frame>
      {children && <Text>{children}</Text>}
    </Row>
  )
}

export interface SlideProps extends Omit<Place, 'children'> {
  ref?: Sink<Slider>
  progress?: number
}

/** A handle on a track, for a value between none and all. */
export function Slide({ ref, progress = 0, width = 480, ...place }: SlideProps): LayoutNode {
  const handle = local<Node>()
  const bar = local<Node>()
  // The fill is anchored at its left end, 4 inside the track: at width 480 the track begins at
  // -240 and the fill at -236. This needs the inner area, 448 wide here, to stay centred on the
  // track.
  return (
    <Area height={68} {...place} width={width}>
      <Frame frame="sliderTrack" width={width} height={28} />
      <Area width={width - 32} height={68} add={[use(Slider, { progress, handle, bar }, ref)]}>
        <Frame frame="sliderFill" node={bar} anchorX={0} x={4 - width / 2} width={0} height={20} y={1} />
        <Frame frame="sliderKnob" node={handle} width={64} height={68} />
      </Area>
    </Area>
  )
}

/** Picks a quantity: less, more, all, or by the slider. */
export function Stepper({
  ref,
  width = 720,
  ...place
}: Omit<Place, 'children'> & { ref?: Sink<SubAndAdd> }): LayoutNode {
  const [num, slider, progress] = [local<Label>(), local<Slider>(), local<ProgressBar>()]
  const [addbtn, reducebtn, maxbtn] = [local<Node>(), local<Node>(), local<Node>()]
  const picker = use(SubAndAdd, { num, slider, progress, addbtn, reducebtn, maxbtn }, ref)
  // The slider gets what the buttons and the three gaps of 12 leave: a width of 720 gives it 340.
  // Narrowing the stepper shrinks the slider alone.
  return (
    <Area height={140} {...place} width={width} add={[picker]}>
      <Text ref={num} look="number" top={0} centerX={0}>
        1
      </Text>
      <Row gap={12} bottom={0} centerX={0}>
        <RoundButton face="minus" node={reducebtn} />
        <Slide ref={slider} width={width - 380} />
        <RoundButton face="plus" node={addbtn} />
        <Button kind="quiet" size="small" width={136} node={maxbtn}>
          最大
        </Button>
      </Row>
      <Area add={[use(ProgressBar, {}, progress)]} />
    </Area>
  )
}
