import { TplType } from '#game/base/tpl/TplType'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'

/** Rows of whole names that suit everybody. */
const EITHER_SEX = 2
const COMPOSED = 0.9

const draw = (rows: readonly { content: string }[]): string | null =>
  rows.length ? rows[MathTool.randomInt(0, rows.length - 1)]!.content : null

/** A surname with a given name, sometimes a whole name of its own kind; null when the tables have none for the sex. */
export function randomName(sex: number): string | null {
  const composed = () => {
    const surname = draw(Game.tpl.getInfo(TplType.SURNAME))
    const given = draw(Game.tpl.getInfo(TplType.NAME, null, { sex }))
    return surname && given && surname + given
  }
  const whole = () =>
    draw([
      ...Game.tpl.getInfo(TplType.WHOLE_NAME, null, { sex }),
      ...Game.tpl.getInfo(TplType.WHOLE_NAME, null, { sex: EITHER_SEX }),
    ])
  return Math.random() < COMPOSED ? composed() || whole() : whole() || composed()
}
