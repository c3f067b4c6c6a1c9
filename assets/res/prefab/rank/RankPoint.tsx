/*
 * Builds the points ranking on the shared RankScreen, with two tabs for the points and elite
 * contests.
 */
import { prefab } from '#engine'
import { RankPointCell, RankPointView } from '#game/play/rank/RankPointView'
import { Tabs, Text } from '#kit'
import { RankRow, RankScreen } from '../../rank/list'

/**
 * Extends the shared row with a small server label as a child, placed below the row's centre at y
 * -40.
 */
const place = prefab(RankPointCell, view => (
  <RankRow view={view}>
    <Text ref={view.labSever} look="small" x={-96} y={-40} />
  </RankRow>
))

export default prefab(RankPointView, view => (
  <RankScreen view={view} title={view.labTitle} value="积分" cell={place}>
    <Tabs ref={view.tab} labels={['积分赛', '精英赛']} left={16} top={16} />
  </RankScreen>
))
