/*
 * Connects the hero filter to the atlas list. Opening the panel or changing the filter writes job,
 * damage and camp into tujianData before the list is rebuilt, because the list takes its groups
 * from there. A claimed reward redraws just one cell, so the list is not built again for it.
 */
import type { Node } from '#engine'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { HeroFilter } from '../filter/HeroFilter'
import type { TujianList } from './TujianList'
import { TujianYokeMan } from './yoke/TujianYokeMan'

/** Every character there is. */
export class TujianView extends TabPanelView {
  yokeBtn!: Node
  tujianList!: TujianList
  filter!: HeroFilter

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.TujianRewardRec]: ({ protoId }) => this.updateTujianItem(protoId),
      [UIEventType.UIManClose]: ({ prefab }) => {
        // The next visit begins with everybody.
        if (prefab === Game.play.hero.prefabName) this.filter.reset()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.yokeBtn, () => TujianYokeMan.getIns().open()]]
  }

  override onInit(): void {
    this.filter.selectHandler = new Handler(this.filterChange, this)
    this.filter.reset()
  }

  override onOpen(): void {
    this.refresh()
    // This must follow refresh: show may store the current scroll offset to return to, and
    // scrollToTop sets it back to 0.
    this.tujianList.scrollToTop()
  }

  private filterChange(): void {
    this.refresh()
  }

  private refresh(): void {
    const { job, damage, camp } = this.filter
    Game.data.tujianData.setFilterData({ job, damage, camp })
    this.tujianList.show()
  }

  private updateTujianItem(protoId: number): void {
    // A card that the filter hides isn't found here and needs no redraw, as it has no cell in the
    // list.
    const card = Game.data.tujianData.getDetailData().find(({ hero }) => hero.protoId === protoId)
    if (card) this.tujianList.updateItem(card)
  }
}
