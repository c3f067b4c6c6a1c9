/*
 * Fills one rich text with the camp bonuses from a global parameter. It happens once, on load, so
 * the window needs no data to open.
 */
import type { RichText } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { colorOf } from './texts'

const BONUS_PARAM = 1301
const BONUS_TEXT = 750136

/** Which camp beats which, and what it gains by that. */
export class PositionCampTableView extends UIView<null> {
  desc!: RichText

  onLoad(): void {
    // Each type and value pair becomes a name and a coloured amount, and the joined list fills the
    // text's single argument.
    const bonus = AttrTool.splitStr2Arr(String(Game.tpl.getGlobal(BONUS_PARAM)))
      .map(
        ({ type, value }) =>
          `${AttrTool.getTypeStr(type)}<color=${colorOf(true)}>+${AttrTool.getValueStr(type, value)}</c>`,
      )
      .join('，')
    this.desc.string = LangTool.getStr(BONUS_TEXT, [bonus])
  }
}
