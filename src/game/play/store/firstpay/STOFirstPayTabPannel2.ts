/*
 * Shows the days of a tier as a row of marks and lists the rewards of the chosen one. showDays()
 * updates the marks and then selects the current day; since a refresh message leads there too, a
 * day chosen by touch gives way to the current one. Touches and refreshes share select().
 */
import { Component, type Label, type Node, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { dayRewards } from './dayRewards'
import { FirstPayPage } from './FirstPayPage'

const dayText = (day: number) => LangTool.getStr('第{s0}天', [day])

/** A day in the row of all. */
export class FirstPayDayMark extends Component {
  labDay!: Label
  ctx!: Node
  /** Claimed. */
  mask!: Node
  /** Can be claimed. */
  shouchong!: Node
  xuanzhong!: Node
}

/** A tier whose days stand in a row; the chosen one shows all that it brings. */
export class STOFirstPayTabPannel2 extends FirstPayPage {
  days!: FirstPayDayMark[]
  labDay!: Label
  list!: List<ItemRecord>
  center!: ListAutoCenter
  private selectDay = 0

  override onInit(): void {
    super.onInit()
    for (const [index, { node }] of this.days.entries()) node.on(TouchType.End, () => this.select(index), this)
  }

  protected override showDays(): void {
    const { data, id } = this
    for (const [index, mark] of this.days.entries()) {
      // Marks and rows are matched by position, and a mark without a row is hidden.
      const row = data.rewardsOf(id)[index]
      mark.node.active = !!row
      if (!row) continue
      mark.labDay.string = dayText(row.day)
      // A mark shows the first reward of its day, so a row needs at least one. Touches are left to
      // the mark, which selects the day.
      const grid = GridTool.addItemGrid(dayRewards(row)[0]!, mark.ctx)
      grid.touchEnabled = false
      grid.hideBg()
      mark.mask.active = data.isGot(row)
      mark.shouchong.active = data.isCanGet(id, row.day)
    }
    // getDay() counts from 1, the marks from 0.
    this.select(data.getDay(id) - 1)
  }

  private select(index: number): void {
    this.selectDay = index
    for (const [i, { xuanzhong }] of this.days.entries()) xuanzhong.active = i === this.selectDay
    // For an index without a row the highlight still moves, but the label and the list keep what
    // they showed before.
    const row = this.data.rewardsOf(this.id)[index]
    if (!row) return
    this.labDay.string = dayText(row.day)
    const items = dayRewards(row)
    this.center.updateLength(items.length)
    this.list.datas = items
  }
}
