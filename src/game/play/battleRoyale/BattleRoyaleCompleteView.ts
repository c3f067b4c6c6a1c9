/*
 * Congratulates the player at the end of the event and shows the title won, if the prize gives
 * one. titleOf follows the prize from the event's row by way of the item to its decoration, and a
 * gap on that path hides the title.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { TitleImg } from '#game/base/ui/comp/TitleImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const DECORATING_PROP = 6
const TITLE = 4
const CONGRATULATION = 904726
const PRIZE = 904727

/** The title that a prize gives, if it gives one. */
function titleOf(configTid: number | undefined): number | null {
  const row = configTid && Game.tpl.getInfo(TplType.BattleRoyale, configTid)
  // Only the first item of the reward is looked at; a title further back would not be found.
  const [prize] = row ? ItemTool.splitStr2Arr(row.rwd) : []
  if (!prize || Game.tpl.getInfo(TplType.Prop, prize.tid)?.type !== DECORATING_PROP) return null
  const decoration = Game.tpl.getInfo(TplType.DecorateActiveItem, prize.tid)
  // The result is the decoration's itemId, not the tid of the prize.
  return decoration?.type === TITLE ? decoration.itemId : null
}

export class BattleRoyaleCompleteView extends UIView<{ configTid?: number } | null> {
  labTitle!: Label
  labPrize!: Label
  prize!: TitleImg
  btnSure!: Node

  override onOpen(param: { configTid?: number } | null): void {
    this.labTitle.string = LangTool.getStr(CONGRATULATION)
    this.labPrize.string = LangTool.getStr(PRIZE)
    const title = titleOf(param?.configTid)
    // A param of null ends up here as well and leaves just the two texts.
    this.prize.node.active = !!title
    if (title) this.prize.tid = title
  }

  override getActions(): ClickActions {
    return [
      [
        this.btnSure,
        () => {
          // Confirming closes the event's own window along with this one.
          Game.play.battleRoyale.close()
          this.emitClose()
        },
      ],
    ]
  }
}
