/*
 * Fills the shared ranking screen with a fixed title and plain rows.
 */
import { prefab } from '#engine'
import { RankZhuXianView } from '#game/play/rank/RankZhuXianView'
import { RankScreen, rankRow } from '../../rank/list'

export default prefab(RankZhuXianView, view => <RankScreen view={view} title="主线排行" value="关卡" cell={rankRow} />)
