/*
 * Shows one way to get a resource as a row of a list: the row's data gives the title its text, and
 * a touch on the button closes the strategy window and then runs the action with the row's
 * `actId`.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GameAction } from '../../common/GameAction'
import { ZhuXianHeroStrategyMan } from './ZhuXianHeroStrategyMan'

/** A way to get something, and the door to it. */
export class ZhuXianResourceGetCell extends ListCell<{ tpl: { desc: string | number; actId: number } }> {
  labTitle!: Label
  btnGo!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, () => {
      ZhuXianHeroStrategyMan.getIns().close()
      // Read at the touch, not when the cell loads, so a cell that was given other data since
      // leads to where its title says.
      GameAction.do(this.data.tpl.actId)
    })
  }

  override updateData(): void {
    this.labTitle.string = LangTool.getStr(this.data.tpl.desc)
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
