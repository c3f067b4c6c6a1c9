import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/rank/rows'
import { unbuilt } from '../opening'
import { defineTable } from '../table'

unbuilt(5300, '排行榜', 'podium_gold')

defineTable(TplType.RankOneAll, [
  { id: 1061, rankBigId: 1061, name: '点石成金', funcId: FuncId.PointGoldRank, prize: null, dianZan: 1 },
])
