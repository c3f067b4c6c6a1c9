/*
 * Builds a small scene of coloured squares and texts whose nodes can be changed by name from
 * outside. The exported prefab hands its nodes to the component, and onLoad turns them into a
 * table of steps that `change` on globalThis runs. The steps share one tree, so their order
 * matters: a later one starts from what the earlier ones left.
 */
import { Box, Component, Label, type Node, prefab, Sprite, SpriteFrame, use } from '#engine'
import { pictures } from '#engine/assets/pictures'

const svg =
  '<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10"><rect width="10" height="10" fill="#fff"/></svg>'

/** A white picture that is fetched when it is first drawn. */
function white(): SpriteFrame {
  const frame = new SpriteFrame('', 'white')
  frame.width = frame.height = 10
  // The '#' of the fill colour would begin a URL fragment if it were not encoded.
  frame.source = { url: `data:image/svg+xml,${encodeURIComponent(svg)}` }
  return frame
}

/** Red above blue, as large as a background; it is loaded as bundles load theirs. */
async function large(): Promise<SpriteFrame> {
  const canvas = new OffscreenCanvas(700, 700)
  const pen = canvas.getContext('2d')!
  for (const [color, y] of [
    ['#ff0000', 0],
    ['#0000ff', 350],
  ] as const) {
    pen.fillStyle = color
    pen.fillRect(0, y, 700, 350)
  }
  const frame = new SpriteFrame('', 'large')
  frame.width = frame.height = 700
  // The canvas hands over its content as an ImageBitmap, which lets a test tell this upload from
  // others by type.
  frame.source = { url: 'large', pixels: canvas.transferToImageBitmap() }
  await pictures.prepare(frame.source)
  return frame
}

/**
 * One frame for the squares that name none; the white is tinted by the colour of the Box.
 */
const shared = white()
const square = (frame = shared) => [use(Sprite, { spriteFrame: frame, sizeMode: 'custom' })]

class Changes extends Component {
  left!: Node
  right!: Node
  red!: Node
  blue!: Node
  text!: Node

  onLoad() {
    const { left, right, red, blue, text } = this
    /** Each changes the tree that an earlier one left. */
    const steps: Record<string, () => unknown> = {
      'a higher order lifts a node over its sibling': () => void (red.zIndex = 1),
      'a hidden node vanishes': () => void (red.active = false),
      'what changed while hidden shows later': () => {
        red.color = '#ffff00'
        red.active = true
      },
      'a node moves to another parent': () => right.addChild(red),
      'a detached node is gone': () => red.detach(),
      'and comes back as it was changed meanwhile': () => {
        // Blue is a child of red, so both change while neither is in the tree.
        red.color = '#ff00ff'
        blue.color = '#00ffff'
        left.addChild(red)
      },
      'a destroyed parent takes all along': () => left.destroy(),
      'a text goes': () => text.detach(),
      'a text comes back': () => this.node.addChild(text),
      'a large picture loads': async () => {
        const frame = await large()
        // This step exists only once the picture is prepared, so the loading step must be awaited
        // before it is asked for.
        steps['and is drawn'] = () => {
          // Centred at -500 and 700 high, it reaches from -850 to -150, with red above -500 and
          // blue below.
          this.node.addChild(prefab(null, () => <Box y={-500} width={700} height={700} add={square(frame)} />).create())
        }
      },
      'many pictures stand in a row': () => {
        // Makes 30 squares, from x -480 to 448, each with a frame of its own instead of the shared
        // one.
        for (let x = -480; x < 480; x += 32) this.node.addChild(single(x).create())
      },
      'a late picture appears by itself': () => void right.addChild(Late.create()),
    }
    // The result is passed on, so a caller can await a step that loads something. An unknown name
    // throws.
    Object.assign(globalThis, { change: (name: string) => steps[name]!() })
  }
}

/** With a picture of its own. */
const single = (x: number) =>
  prefab(null, () => <Box x={x} y={-300} width={20} height={20} color="#00ff00" add={square(white())} />)

const Late = prefab(null, () => <Box width={100} height={100} color="#0080ff" add={square(white())} />)

/** Two places, 400 apart, and squares that move between them. */
export default prefab(Changes, view => (
  <Box name="changes" width={1080} height={1920}>
    <Box node={view.left} x={-200}>
      <Box node={view.red} width={100} height={100} color="#ff0000" add={square()}>
        <Box node={view.blue} x={60} width={20} height={20} color="#0000ff" add={square()} />
      </Box>
      <Box width={100} height={100} color="#00ff00" add={square()} />
    </Box>
    <Box node={view.right} x={200} />
    <Box y={600} add={[use(Label, { string: '清晰' })]} />
    <Box node={view.text} y={500} add={[use(Label, { string: '清晰' })]} />
  </Box>
))
