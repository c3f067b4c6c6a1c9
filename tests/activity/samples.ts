import { FuncId } from '#game/base/util/def/FuncId'

export default {
  'activity/rankReward': () => ({ funcId: FuncId.PointGoldRank }),
}
