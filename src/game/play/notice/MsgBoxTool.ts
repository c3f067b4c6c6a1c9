import type { Atlas } from '#engine'
import { ItemData } from '#game/base/data/bag/ItemData'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { BoxParam } from './messages'

/** Small item pictures for rich texts, named "kind-tid". */
export const ITEM_MARKS = 'img/notice/items'

export const MsgBoxTool = {
  /** Fills the markers "param0", "param1" … of a rich text, each once. */
  parseText(text: string, params: readonly BoxParam[] | null | undefined, atlas: Atlas | null): string {
    return (params ?? []).reduce((filled, param, i) => filled.replace(`param${i}`, () => filler(param, atlas)), text)
  },
}

/** An item's picture and count, or its name and count if there is no picture of it. */
function filler({ type, data }: BoxParam, atlas: Atlas | null): string {
  if (type !== 0 || !data) return ''
  const frame = `${data.type}-${data.tid}`
  if (atlas?.frames.has(frame)) return `<img src='${frame}' />${data.num}`
  const item = data instanceof ItemData ? data : ItemTool.getData(data)
  return `[${LangTool.getStr(item.name)}]*${item.num}`
}
