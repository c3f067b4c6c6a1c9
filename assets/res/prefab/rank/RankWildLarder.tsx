/*
 * Lays out the star ranking, whose rows and the player's own line both add a star picture and a
 * chapter text to the shared ranking columns.
 */
import { prefab } from '#engine'
import { RankWildLarderCell, RankWildLarderView } from '#game/play/rank/RankWildLarderView'
import { Frame, Text } from '#kit'
import { COLUMNS, RankRow, RankScreen } from '../../rank/list'

const row = prefab(RankWildLarderCell, view => (
  <RankRow view={view}>
    <Frame frame="starOn" width={40} height={40} x={COLUMNS[2] - 64} />
    <Text ref={view.labChap} look="small" x={COLUMNS[2]} y={-38} />
  </RankRow>
))

/**
 * The inOwn pair repeats the offsets of the row above, so both places must move together to stay
 * aligned.
 */
export default prefab(RankWildLarderView, view => (
  <RankScreen
    view={view}
    title={view.labTitle}
    value="星数"
    cell={row}
    inOwn={[
      <Frame node={view.xing} frame="starOn" width={40} height={40} x={COLUMNS[2] - 64} />,
      <Text ref={view.labChap} look="small" x={COLUMNS[2]} y={-38} />,
    ]}
  />
))
