import type { Label, Node } from '#engine'
import type { BattleRoyaleMissionRow } from '#game/base/data/battleRoyale/rows'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { LevelRecord } from './messages'

export interface Level {
  /** None until the player has got there. */
  record: LevelRecord | null
  tpl: BattleRoyaleMissionRow
  hero: Pick<HeroRow, 'icon' | 'name' | 'model'> | null
}

/** A level of the event's chapter, with the head of whoever guards it. */
export class BattleRoyaleBossCell extends ListCell<Level> {
  head!: NativeImg
  /** Both are there once the level is beaten. */
  beaten!: Node
  cover!: Node
  labStatus!: Label
  labLevel!: Label
  dot!: Node
  chosen!: Node

  override updateData(): void {
    const { record, tpl, hero } = this.data
    const passed = !!record?.passed
    this.head.url = hero ? `img/icon/${hero.icon}` : ''
    this.beaten.active = this.cover.active = passed
    this.labStatus.string = record?.rewardGot ? '已领取' : '已击败'
    this.dot.active = passed && !record.rewardGot
    this.labLevel.string = record ? LangTool.getStr('第{s0}关', [tpl.level]) : '未开启'
  }

  override updateSelect(): void {
    this.chosen.active = this.select
  }
}
