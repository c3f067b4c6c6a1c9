/*
 * Builds the coloured words that both the log list and the one-line label put into their
 * templates.
 */
import { escapeRichText } from '#engine'
import { coloured } from '#game/base/util/prizeColour'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { DrawLog } from '../messages'

const [NAME, LINK] = [0, 1]

/** Who drew what, and the link to the others' draws. */
export function logWords({ name, reward }: DrawLog): [name: string, prize: string, link: string] {
  // Only the first item of a reward is named; without a count it reads as "*1".
  const item = reward.items[0]!
  const { quality } = ItemTool.getData(item).tpl
  const prize = `${LangTool.getStr(ItemTool.getItemName(item))}*${item.num ?? 1}`
  // The name is escaped before colouring, so markup inside it shows as plain text.
  return [coloured(escapeRichText(name), NAME), coloured(prize, quality), coloured('查看', LINK)]
}
