/*
 * Fits the general rank list to damage values. In the cells and in the player's own row, the base
 * class fills everything first, and then the value is written again through num2Str.
 */
import { type Node, TouchType } from '#engine'
import { StrTool } from '#game/base/util/tool/StrTool'
import { BattleStatMan } from '../../battle/stat/BattleStatMan'
import type { RankEntry } from '../../rank/messages'
import { RankListCell } from '../../rank/RankListCell'
import { RankListView } from '../../rank/RankListView'

/** Also leads to what everybody did in the fight. */
export class WorldBossRankCell extends RankListCell {
  btnStat!: Node

  override onLoad(): void {
    super.onLoad()
    // The id is read at the touch, so a cell that has since got another entry opens that entry's
    // fight. It is present then, because updateData() hides the button without it.
    this.btnStat.on(TouchType.End, () => BattleStatMan.getIns().openById(this.data.rank.replayUid!))
  }

  override updateData(): void {
    super.updateData()
    const { value, replayUid } = this.data.rank
    this.labContent.string = StrTool.num2Str(value)
    this.btnStat.active = !!replayUid
  }
}

/** Who did the most damage to this week's boss. */
export class WorldBossRankView extends RankListView {
  /**
   * The same ranking whose dot WorldBossView shows on its rank button.
   */
  protected readonly bigRankId = 1060

  protected override showMine(place: number, mine: RankEntry | undefined): void {
    super.showMine(place, mine)
    // A player without an entry gets an empty value.
    this.labValue.string = mine ? StrTool.num2Str(mine.value) : ''
  }
}
