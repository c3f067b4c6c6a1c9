/*
 * Draws the result of a wait once, when the window opens. onOpen takes the server's message apart:
 * time, leader level and experience go to labels and a bar, the items to a list.
 */
import type { Label } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { IdleReward } from './messages'
import { ownHead } from './ownHead'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** What waiting brought, and what it did for the leader. */
export class ZhuXianHangRewardView extends UIView<{ data: IdleReward }> {
  labTime!: Label
  head!: NativeImg
  labLevel!: Label
  barExp!: ProgressBar
  labExp!: Label
  list!: List<ItemRecord>

  override onOpen({ data: { reward, exp, level, times } }: { data: IdleReward }): void {
    // times counts minutes, and the seconds are fixed text: 135 becomes 2:15:00.
    this.labTime.string = `${Math.floor(times / 60)}:${twoDigits(times % 60)}:00`
    this.head.url = ownHead()
    this.showLeader(level, exp)
    this.list.datas = reward.items
    this.list.appearCell(0.1)
  }

  private showLeader(level: number, exp: number): void {
    const highest = Game.tpl.getInfo(TplType.MasterGrade, Game.data.player.grade)?.nextLV ?? level
    // The grade's nextLV caps the target: level 29 under a cap of 30 reads LV.29/30, level 30
    // reads LV.30/30.
    this.labLevel.string = `LV.${level}/${Math.min(level + 1, highest)}`
    // A level without a row gives -1, which fills the bar and skips the division.
    const needed = Game.tpl.getInfo(TplType.MasterUpGrade, level)?.exp ?? -1
    this.barExp.progress = needed < 0 ? 1 : exp / needed
    this.labExp.string = needed < 0 ? '0/0' : `${exp}/${needed}`
  }
}
