/*
 * Binds the shared rank list view to big rank 1001.
 */
import { RankListView } from './RankListView'

export class RankZhuXianView extends RankListView {
  protected readonly bigRankId = 1001
}
