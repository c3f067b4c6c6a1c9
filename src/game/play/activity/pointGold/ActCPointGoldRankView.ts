import { RankListCell } from '#game/play/rank/RankListCell'
import { RankListView } from '#game/play/rank/RankListView'

export class ActCPointGoldRankCell extends RankListCell {}

/** Who reached most, of all who take part. */
export class ActCPointGoldRankView extends RankListView {
  protected readonly bigRankId = 1061
}
