/*
 * Draws the loading picture, skeleton, progress bar and label, and hands the last two to the
 * caller through sinks. Further components from the caller go onto the root node, after the widget
 * that stretches it to its parent's edges.
 */
import {
  Box,
  type BoxProps,
  Label,
  type LayoutNode,
  local,
  type Node,
  ProgressBar,
  type Sink,
  type SpriteType,
  use,
  Widget,
} from '#engine'
import { ResourceSkeleton, ResourceSprite } from '../../src/launcher/resources'

/**
 * Length of the full bar; its trough is 12 wider and higher, a rim of 6 all round.
 */
const WIDTH = 720
const edges = use(Widget, { left: 0, right: 0, top: 0, bottom: 0 })

/**
 * The custom size mode keeps the box's size instead of taking the picture's.
 */
const shown = (path: string, type: SpriteType = 'sliced') => [use(ResourceSprite, { path, type, sizeMode: 'custom' })]

interface LoadingProps extends BoxProps {
  prog: Sink<ProgressBar>
  lab: Sink<Label>
}

/** A steaming bowl over a bar: shown while the client loads. It uses nothing but the launcher's own bundle. */
export function LoadingScreen({ prog, lab, add = [], ...props }: LoadingProps): LayoutNode {
  // Anchored at its left end, at -360, so that it grows to the right only.
  const bar = local<Node>()
  return (
    <Box width={1080} height={1920} {...props} add={[edges, ...add]}>
      <Box add={[use(Widget, { left: 0, right: 0, top: -200, bottom: -200 }), ...shown('img/dusk', 'simple')]} />
      <Box y={40} add={[use(ResourceSkeleton, { path: 'spine/ui' })]} />
      <Box y={-120} width={WIDTH + 12} height={38} add={shown('img/jdtd')}>
        <Box width={WIDTH} height={26} add={[use(ProgressBar, { bar }, prog)]}>
          <Box node={bar} x={-WIDTH / 2} anchorX={0} height={26} add={shown('img/jdt')} />
        </Box>
      </Box>
      <Box y={-180} color="#ffe9c4" add={[use(Label, { fontSize: 28 }, lab)]} />
    </Box>
  )
}
