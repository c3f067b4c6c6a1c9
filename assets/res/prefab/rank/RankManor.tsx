/*
 * Shows the manor ranking by level, using the shared RankScreen and rankRow with a fixed title.
 */
import { prefab } from '#engine'
import { RankManorView } from '#game/play/rank/RankManorView'
import { RankScreen, rankRow } from '../../rank/list'

export default prefab(RankManorView, view => <RankScreen view={view} title="庄园" value="等级" cell={rankRow} />)
