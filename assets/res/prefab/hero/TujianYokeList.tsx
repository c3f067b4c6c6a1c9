/*
 * Lays out the page that lists bonds, each row showing a picture, a name, progress and a red dot.
 * YokeView feeds the list, and a YokeCell fills each row.
 */
import { Mask, prefab, use } from '#engine'
import { YokeCell, YokeView } from '#game/play/hero/tujian/yoke/YokeView'
import { Area, Image, List, ListRow, Progress, press, RedDot, Text } from '#kit'

const CELL = { width: 976, height: 316 } as const

/**
 * The mask is 948 by 288 and trims 6 from every side of the 960 by 300 picture. It wraps the
 * picture alone, so the dot that overhangs the row's corner isn't cut.
 */
const yokeCell = prefab(YokeCell, view => (
  <ListRow {...CELL} frame="row" add={[press(undefined, 1.02)]}>
    <Area width={CELL.width - 28} height={CELL.height - 28} y={2} add={[use(Mask)]}>
      <Image ref={view.bg} width={960} height={300} />
    </Area>
    <Text ref={view.labName} look="title" size={44} left={48} top={60} />
    <Progress ref={view.bar} label={view.labProgress} width={320} left={48} bottom={52} />
    <RedDot node={view.dot} right={-4} top={-4} />
  </ListRow>
))

/** A page of the window of bonds. */
export default prefab(YokeView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <List ref={view.list} cell={yokeCell} gap={16} pad={[12, 24]} left={28} right={28} top={0} bottom={24} />
  </Area>
))
