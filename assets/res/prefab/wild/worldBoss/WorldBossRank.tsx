/*
 * Shows the boss damage ranking by handing RankScreen a row cell; the row is the shared RankRow
 * with a statistics button added.
 */
import { prefab } from '#engine'
import { WorldBossRankCell, WorldBossRankView } from '#game/play/wild/worldBoss/WorldBossRankView'
import { Button } from '#kit'
import { RankRow, RankScreen } from '../../../rank/list'

const place = prefab(WorldBossRankCell, view => (
  <RankRow view={view}>
    <Button node={view.btnStat} kind="quiet" size="small" width={132} scale={0.62} x={288}>
      统计
    </Button>
  </RankRow>
))

export default prefab(WorldBossRankView, view => (
  <RankScreen view={view} title="首领伤害排行" value="伤害" cell={place} />
))
