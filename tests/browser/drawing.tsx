/*
 * Lays out samples of sprites, masks, drawn shapes and texts at fixed places, so that a screenshot
 * can be checked point by point. The pictures are painted on canvases when the module loads,
 * Square puts the four-coloured one into a box, and the component draws a star into the Graphics
 * that the layout gives it. A box that moves needs its points in the test moved as well.
 */
import {
  Box,
  Component,
  Graphics,
  Label,
  Mask,
  type MaterialKind,
  prefab,
  RichText,
  Sprite,
  SpriteFrame,
  use,
} from '#engine'

/** A 40 x 40 picture with a quarter of each colour, and a frame of a 10 wide border. */
function paint(draw: (pen: OffscreenCanvasRenderingContext2D) => void): SpriteFrame {
  // Canvas coordinates start at the upper left with y down, while the layout counts y upwards.
  const canvas = new OffscreenCanvas(40, 40)
  draw(canvas.getContext('2d')!)
  const frame = new SpriteFrame('', 'painted')
  frame.width = frame.height = 40
  // The pixels are handed over directly, so there is nothing to fetch and the url stays empty.
  frame.source = { url: '', pixels: canvas }
  return frame
}

const quarters = paint(pen => {
  // The index gives column and row: 0 is red at the upper left, 1 green at the upper right, 2 blue
  // at the lower left, 3 yellow at the lower right. Four different quarters show at a glance
  // whether a picture is turned, mirrored or cut.
  for (const [i, color] of ['#ff0000', '#00ff00', '#0000ff', '#ffff00'].entries()) {
    pen.fillStyle = color
    pen.fillRect((i % 2) * 20, Math.floor(i / 2) * 20, 20, 20)
  }
})
const border = paint(pen => {
  pen.fillStyle = '#ffffff'
  pen.fillRect(0, 0, 40, 40)
  pen.fillStyle = '#804020'
  pen.fillRect(10, 10, 20, 20)
})
// Matches the white rim of 10 painted above. In the box of 500 by 90 centred at x -200, the left
// rim covers -450 to -440, and the brown middle stretches between the rims.
border.insets = [10, 10, 10, 10]
const disc = paint(pen => {
  // Seven radians are more than a full turn of about 6.28, so the circle closes. Outside of it the
  // canvas stays transparent, which gives the mask its shape: stretched to 140, the radius of 18
  // becomes 63.
  pen.arc(20, 20, 18, 0, 7)
  pen.fill()
})
const missing = new SpriteFrame('', 'missing')
missing.width = missing.height = 40
// Nothing is to be found at this path; the rest of the scene must be drawn all the same.
missing.source = { url: '/no/such/picture.png' }

/**
 * Lets the box decide the size: the 40 wide picture fills a square of 120, so each quarter covers
 * 60 by 60.
 */
const custom = { sizeMode: 'custom' } as const

class Drawing extends Component {
  star!: Graphics
  onLoad() {
    const { star } = this
    star.fillColor = '#3f9fe6'
    star.strokeColor = '#ffffff'
    star.lineWidth = 6
    for (let i = 0; i < 10; i++) {
      // Ten points, 36 degrees apart, start at the top; even ones reach 70 and odd ones 30, which
      // makes a star with five tips.
      const turn = (i * Math.PI) / 5
      const reach = i % 2 ? 30 : 70
      star.lineTo(Math.sin(turn) * reach, Math.cos(turn) * reach)
    }
    // Joins the tenth point to the first, so the outline has no gap.
    star.close()
    star.fill()
    star.stroke()
  }
}

/**
 * What belongs to the picture comes in `look`, and the other properties go to the Box. The type
 * names only a few of them; spreading an object literal, as the callers do with color or angle,
 * avoids the check for unknown properties.
 */
const Square = (p: { x: number; y: number; name: string; look?: object; children?: never } & object) => {
  // `look` is spread last into the Sprite and can override what stands before it. With fillStart 1
  // and fillRange -0.25 the square at x -100 is filled from its right edge at -40 back by 30, so
  // -50 shows the picture and -80 is empty.
  const { name, look, ...rest } = p
  return (
    <Box
      name={name}
      width={120}
      height={120}
      add={[use(Sprite, { spriteFrame: quarters, ...custom, ...look })]}
      {...rest}
    />
  )
}

/**
 * The index sets the place: normal at x -400, gray at -250, dark at -100. A new order here would
 * change which colour belongs to which point.
 */
const tones: MaterialKind[] = ['normal', 'gray', 'dark']

/** Everything that can be drawn, once, at known places. */
export default prefab(Drawing, view => (
  <Box name="drawing" width={1080} height={1920}>
    {tones.map((material, i) => (
      <Square name={material} x={-400 + i * 150} y={800} look={{ material }} />
    ))}
    <Square name="tinted" x={50} y={800} {...{ color: '#ff0000' }} />
    <Square name="faded" x={200} y={800} {...{ opacity: 128 }} />
    <Square name="turned" x={350} y={800} {...{ angle: 30 }} />
    <Square name="leaning" x={-400} y={620} {...{ skewX: 20 }} />
    <Square name="left half" x={-250} y={620} look={{ type: 'horizontal', fillRange: 0.5 }} />
    <Square name="right quarter" x={-100} y={620} look={{ type: 'horizontal', fillStart: 1, fillRange: -0.25 }} />
    <Square name="lower half" x={50} y={620} look={{ type: 'vertical', fillRange: 0.5 }} />
    <Square name="radial" x={200} y={620} look={{ type: 'radial', fillRange: 0.6 }} />
    <Square name="radial back" x={350} y={620} look={{ type: 'radial', fillStart: 0.25, fillRange: -0.4 }} />
    <Box
      name="sliced"
      x={-200}
      y={480}
      width={500}
      height={90}
      add={[use(Sprite, { spriteFrame: border, type: 'sliced', ...custom })]}
    />
    <Box name="missing" x={200} y={480} add={[use(Sprite, { spriteFrame: missing })]} />
    <Box name="star" x={350} y={470} add={[use(Graphics, {}, view.star)]} />
    <Box name="clip" x={-350} y={300} width={120} height={120} add={[use(Mask)]}>
      <Square name="inside" x={60} y={60} {...{ scale: 1.5 }} />
    </Box>
    <Box name="ellipse" x={-150} y={300} width={160} height={120} add={[use(Mask, { type: 'ellipse' })]}>
      <Square name="inside" x={0} y={0} {...{ scale: 2 }} />
    </Box>
    <Box name="hole" x={50} y={300} width={60} height={60} add={[use(Mask, { type: 'ellipse', inverted: true })]}>
      <Square name="inside" x={0} y={0} />
    </Box>
    <Box
      name="stencil"
      x={230}
      y={300}
      width={140}
      height={140}
      add={[use(Mask, { type: 'picture', spriteFrame: disc })]}
    >
      <Square name="inside" x={0} y={0} {...{ scale: 2 }} />
    </Box>
    <Box name="turned clip" x={400} y={300} width={100} height={100} angle={45} add={[use(Mask)]}>
      <Square name="inside" x={0} y={0} {...{ scale: 2, angle: -45 }} />
    </Box>
    <Box
      name="title"
      y={150}
      color="#fff6e4"
      add={[
        use(Label, { string: '英雄集结 Lv.128', font: 'serif', fontSize: 64, outline: { color: '#7a4222', width: 4 } }),
      ]}
    />
    <Box
      name="gradient"
      y={50}
      add={[
        use(Label, {
          string: '恭喜获得 +9,999',
          fontSize: 56,
          gradient: ['#ff9a1f', '#ff9a1f', '#fff6a0', '#fff6a0'],
          shadow: { color: '#ff0000', x: 0, y: 0, blur: 6 },
        }),
      ]}
    />
    <Box
      name="wrapped"
      y={-80}
      width={600}
      color="#ffffff"
      add={[
        use(Label, {
          string: '每日登录即可领取丰厚奖励，集齐全部成员后解锁羁绊。Reward 2,000 x2 (Limited)',
          overflow: 'height',
          align: 'left',
          fontSize: 30,
        }),
      ]}
    />
    <Box
      name="clamp"
      x={-300}
      y={-230}
      width={300}
      height={80}
      add={[
        use(Label, {
          string: '很长的文字会被截断不会超出边框继续很长',
          overflow: 'clamp',
          fontSize: 30,
          material: 'gray',
        }),
      ]}
    />
    <Box
      name="shrink"
      x={200}
      y={-230}
      width={300}
      height={50}
      add={[use(Label, { string: '很长的文字会缩小直到放得下为止', overflow: 'shrink', fontSize: 40 })]}
    />
    <Box
      name="rich"
      y={-330}
      add={[
        use(RichText, {
          string:
            '<color=#ff9a1f>橙色</c>与<outline color=#2d2d2d width=3><color=#62b83f>描边</color></outline>和<u>下划线</u><size=48>大字</size>',
          fontSize: 36,
        }),
      ]}
    />
    <Box name="small" y={-420} add={[use(Label, { string: '小字号也要清晰：剩余时间 03:25:18', fontSize: 22 })]} />
  </Box>
))
