import { type Label, type LayoutNode, local, Mask, type Node, ProgressBar, type Sink, use } from '#engine'
import { Area, Column, type Place } from './place'
import { Frame, type FrameName, skin } from './skin'
import { Text } from './text'

export interface ProgressProps extends Omit<Place, 'children'> {
  ref?: Sink<ProgressBar>
  /** The text over the bar: "30/100". */
  label?: Sink<Label>
  children?: string
  /** "green" for what is good or done, for example health. */
  color?: 'orange' | 'green'
  /** 0 to 1. */
  progress?: number
}

/** How far something is. Views write `progress` through `ref`. */
export function Progress({
  ref,
  label,
  children,
  color = 'orange',
  progress = 0,
  width = 400,
  height = 34,
  ...place
}: ProgressProps): LayoutNode {
  const mask = local<Node>()
  const inner = width - 8
  const frame: FrameName = color === 'green' ? 'fillGreen' : 'fill'
  return (
    <Area {...place} width={width} height={height} add={[skin('track')]}>
      <Area width={inner} height={height - 8} y={1} add={[use(ProgressBar, { bar: mask, progress }, ref)]}>
        <Area node={mask} anchorX={0} x={-inner / 2} height={height - 8} add={[use(Mask)]}>
          <Frame frame={frame} anchorX={0} width={inner} height={height - 8} />
        </Area>
      </Area>
      {(label || children) && (
        <Text ref={label} look="count" size={Math.round(height * 0.72)} y={2}>
          {children}
        </Text>
      )}
    </Area>
  )
}

export interface ChestProps extends Omit<Place, 'children'> {
  /** What it takes to open it, below the chest. */
  label?: Sink<Label>
  children?: string | number
  state?: 'shut' | 'ready' | 'open'
}

const chests = { shut: 'chest', ready: 'chestReady', open: 'chestOpen' } as const

/** A reward at the end of some way. */
export const Chest = ({ label, children, state = 'shut', ...place }: ChestProps): LayoutNode => (
  <Column gap={-4} {...place}>
    <Frame frame={chests[state]} width={104} height={100} />
    <Text ref={label} look="note">
      {children}
    </Text>
  </Column>
)

export interface MilestonesProps extends Omit<Place, 'children'> {
  ref?: Sink<ProgressBar>
  progress?: number
  /** Where the chests stand, in the unit that the player earns; the last one is the bar's end. */
  steps: readonly number[]
  /** The chests' nodes, in the same order. */
  boxes?: { readonly [index: number]: Sink<Node> }
  states?: readonly ChestProps['state'][]
}

/** A bar with chests at its milestones. */
export function Milestones({
  ref,
  progress,
  steps,
  boxes,
  states = [],
  width = 800,
  ...place
}: MilestonesProps): LayoutNode {
  const end = steps.at(-1) ?? 1
  return (
    <Area {...place} width={width} height={140}>
      <Progress ref={ref} progress={progress} width={width} height={30} y={10} />
      {steps.map((step, i) => (
        <Chest node={boxes?.[i]} state={states[i]} x={(step / end - 0.5) * width} y={0}>
          {step}
        </Chest>
      ))}
    </Area>
  )
}
