/*
 * Shows the first list of hall entry 2002, without tabs.
 */
import { RankListView } from './RankListView'

export class RankManorView extends RankListView {
  protected readonly bigRankId = 2002
}
