/*
 * Times how long the engine takes to build a window from prefabs. `panel` includes `cell` 60
 * times, each with a root and four children, and `benchLayout` makes that panel again and again.
 */
import { Box, Component, Include, Label, prefab, Sprite, use } from '#engine'

class Cell extends Component {
  title!: Label
}

const cell = prefab(Cell, view => (
  <Box name="cell" width={200} height={60}>
    <Box name="frame" width={200} height={60} add={[use(Sprite, { type: 'sliced', sizeMode: 'custom' })]} />
    <Box name="title" y={10} add={[use(Label, { string: '每日任务', fontSize: 26 }, view.title)]} />
    <Box name="count" y={-10} add={[use(Label, { string: '3/10', fontSize: 22 })]} />
    <Box name="icon" x={-80} add={[use(Sprite)]} />
  </Box>
))

class Cells extends Component {
  cells!: Cell[]
}

const panel = prefab(Cells, view => (
  <Box name="panel" width={1080} height={1920}>
    {Array.from({ length: 60 }, (_, i) => (
      <Include prefab={cell} ref={view.cells[i]!} name={`cell${i}`} y={i * -60} />
    ))}
  </Box>
))

/** Milliseconds to make a window of 300 nodes with texts and pictures, without drawing it; the median. */
export function benchLayout(): number {
  const times = Array.from({ length: 201 }, () => {
    const start = performance.now()
    const node = panel.create()
    const spent = performance.now() - start
    // Comes after the time is taken, so that clearing away doesn't count.
    node.destroy()
    return spent
  })
  // Of 201 sorted times, index 100 has 100 on either side.
  return times.sort((a, b) => a - b)[100]!
}
