/*
 * Lets the player pick a hero by camp and sends the id of that hero's fragment to the server. The
 * filter's handler builds the list, a tap on an entry stores the id in chosen, and confirm() sends
 * it and closes the view. Since chosen lives outside the list, it survives a change of camp and is
 * marked again when its entry comes back.
 */
import type { Node } from '#engine'
import type { FragData } from '#game/base/data/bag/items'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { HeroCampFilter } from '#game/play/hero/filter/HeroCampFilter'
import type { CheapHero } from './STOHeroCheapChooseCell'

/** Light and dark heroes are not among them. */
const CLOSED = [5, 6]

export class STOHeroCheapChooseView extends UIView {
  heroCampFilter!: HeroCampFilter
  list!: List<CheapHero>
  btnClose!: Node
  btnConfirm!: Node
  private chosen: number | null = null

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnConfirm, () => this.confirm()],
    ]
  }

  override onOpen(): void {
    this.chosen = null
    this.heroCampFilter.setCampOpen(CLOSED, false)
    // Nothing else here fills the list, so the handler has to be in place before the filter is
    // reset.
    this.heroCampFilter.selectHandler = new Handler(() => this.build())
    this.heroCampFilter.reset()
  }

  private build(): void {
    const { camp } = this.heroCampFilter
    // A camp of 0 lets all rows through.
    this.list.datas = Game.tpl
      .getInfo(TplType.heroCheapChoose)
      .map(({ hero }) => ItemTool.getData({ type: ItemType.Frag, tid: hero }) as FragData)
      .filter(({ tpl }) => !camp || tpl.camp === camp)
      .map(item => ({
        item,
        mask: item.tid === this.chosen,
        onClick: () => {
          this.chosen = item.tid
          // Marks move within the existing entries, so one tap needs no rebuilding of the list;
          // just one entry can stay marked.
          for (const entry of this.list.datas) entry.mask = entry.item.tid === item.tid
          this.list.refresh()
        },
      }))
  }

  private confirm(): void {
    if (this.chosen === null) return void Game.play.notice.showToast({ text: '请选择一个道具~' })
    Game.msg.sendSrv(MsgSrvStore.HeroCheapSetHero, { wishID: this.chosen })
    this.emitClose()
  }
}
