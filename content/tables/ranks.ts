import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/rank/rows'
import { unbuilt } from '../opening'
import { defineTable } from '../table'

unbuilt(5300, '排行榜', 'podium_gold')

defineTable(TplType.RankOneAll, [
  { id: 1020, rankBigId: 3001, name: '试味台', funcId: FuncId.Integral, prize: null, dianZan: 1 },
  { id: 1040, rankBigId: 3001, name: '王者试味', funcId: FuncId.SportClassic, prize: null, dianZan: 1 },
  { id: 1061, rankBigId: 1061, name: '点石成金', funcId: FuncId.PointGoldRank, prize: null, dianZan: 1 },
])
