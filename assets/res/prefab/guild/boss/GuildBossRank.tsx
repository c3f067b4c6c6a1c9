/*
 * Shows today's boss damage through the common ranking screen.
 */
import { prefab } from '#engine'
import { GuildBossRankView } from '#game/play/guild/boss/GuildBossRankView'
import { RankListCell } from '#game/play/rank/RankListCell'
import { RankRow, RankScreen } from '../../../rank/list'

/**
 * The plain flag is set here and again on RankScreen; keep both alike.
 */
const memberRow = prefab(RankListCell, view => <RankRow view={view} plain />)

export default prefab(GuildBossRankView, view => (
  <RankScreen view={view} title="今日伤害" value="伤害" cell={memberRow} plain />
))
