import { type Label, type LayoutNode, local, Mask, type Node, type Sink, use } from '#engine'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { Area, Column, type Place } from './place'
import { PrizeBox } from './prize'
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
  const [mask, target] = [local<Node>(), local<Node>()]
  const inner = width - 8
  const frame: FrameName = color === 'green' ? 'fillGreen' : 'fill'
  return (
    <Area {...place} width={width} height={height} add={[skin('track')]}>
      <Area
        width={inner}
        height={height - 8}
        y={1}
        node={target}
        add={[use(ProgressBar, { mask, target, progress }, ref)]}
      >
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
  /** Its `state` is 0 while it waits, 1 while it can be opened, 2 afterwards. */
  ref?: Sink<BoxPrize>
  /** What it takes to open it, below the chest. */
  label?: Sink<Label>
  children?: string | number
  opened?: boolean
}

/** A reward chest with what it takes below it. */
export const Chest = ({ ref, label, children, opened, ...place }: ChestProps): LayoutNode => (
  <Column gap={-4} {...place}>
    <PrizeBox ref={ref} opened={opened} />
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
  /** The chests and their nodes, in the same order. */
  boxes?: { readonly [index: number]: Sink<BoxPrize> }
  nodes?: { readonly [index: number]: Sink<Node> }
}

/** A bar with chests at its milestones. */
export function Milestones({
  ref,
  progress = 0,
  steps,
  boxes,
  nodes,
  width = 800,
  ...place
}: MilestonesProps): LayoutNode {
  const end = steps.at(-1) ?? 1
  return (
    <Area {...place} width={width} height={140}>
      <Progress ref={ref} progress={progress} width={width} height={30} y={10} />
      {steps.map((step, i) => (
        <Chest ref={boxes?.[i]} node={nodes?.[i]} opened={step / end < progress} x={(step / end - 0.5) * width}>
          {step}
        </Chest>
      ))}
    </Area>
  )
}
