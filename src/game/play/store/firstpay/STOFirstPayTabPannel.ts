/*
 * Lists the days of a tier in a scrolling row, with pulsing arrows towards days out of sight.
 * showDays() rebuilds the list and scrolls to the current day; showArrows() follows a few frames
 * later and on scrolling events.
 */
import { type Node, stopTweens, tween } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { TimerTool } from '#game/base/util/TimerTool'
import { dayRewards } from './dayRewards'
import { FirstPayPage } from './FirstPayPage'
import type { FirstPayDay } from './STOFirstPayMainListCell'

/** A tier whose days stand side by side, with arrows to those beyond the edges. */
export class STOFirstPayTabPannel extends FirstPayPage {
  list!: List<FirstPayDay>
  arrowLeft!: Node
  arrowRight!: Node

  override onInit(): void {
    super.onInit()
    this.list.node.on('scrolling', this.showArrows, this)
    for (const arrow of [this.arrowLeft, this.arrowRight]) {
      // Ends tweens already on the arrow, so that two endless ones don't fight over its opacity.
      stopTweens(arrow)
      tween(arrow).to(1, { opacity: 155 }).to(1, { opacity: 255 }).repeat().start()
    }
  }

  protected override showDays(): void {
    const { data, id } = this
    this.list.datas = data.rewardsOf(id).map(row => ({
      day: row.day,
      isGotted: data.isGot(row),
      isCanGet: data.isCanGet(id, row.day),
      reward: dayRewards(row),
    }))
    // Days count from 1 and the list from 0, so day 3 scrolls to index 2.
    this.list.scrollTo(data.getDay(id) - 1)
    // The list has its cells by then.
    TimerTool.frameOnce(3, this, this.showArrows)
  }

  private showArrows(): void {
    this.arrowLeft.active = this.list.getStartIndex() > 0
    // With 7 days, an end index of 5 shows the right arrow and one of 7 hides it.
    this.arrowRight.active = this.list.getEndIndex() < this.list.datas.length
  }
}
