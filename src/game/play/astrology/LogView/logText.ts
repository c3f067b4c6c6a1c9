import { escapeRichText } from '#engine'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { DrawLog } from '../messages'

const palette = ['#A24F19', '#59a168', '#5879bc', '#a25fc5', '#d3935f', '#bd5963']
const [NAME, LINK] = [0, 1]

const coloured = (text: string, index: number) => `<color=${palette[index] ?? palette.at(-1)}>${text}</c>`

/** Who drew what, and the link to the others' draws. */
export function logWords({ name, reward }: DrawLog): [name: string, prize: string, link: string] {
  const item = reward.items[0]!
  const { quality } = ItemTool.getData(item).tpl
  const prize = `${LangTool.getStr(ItemTool.getItemName(item))}*${item.num ?? 1}`
  return [coloured(escapeRichText(name), NAME), coloured(prize, quality), coloured('查看', LINK)]
}
