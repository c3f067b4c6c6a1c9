/*
 * Fills the shared ranking screen with this view, a title, a heading for the value column and its
 * row cell.
 */
import { prefab } from '#engine'
import { ActCPointGoldRankCell, ActCPointGoldRankView } from '#game/play/activity/pointGold/ActCPointGoldRankView'
import { RankRow, RankScreen } from '../../../rank/list'

const place = prefab(ActCPointGoldRankCell, view => <RankRow view={view} />)

export default prefab(ActCPointGoldRankView, view => (
  <RankScreen view={view} title="点石成金" value="次数" cell={place} />
))
