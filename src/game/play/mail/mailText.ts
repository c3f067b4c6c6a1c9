import { escapeRichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { MailRecord } from './messages'

/** Null when no table knows the letter. */
export function titleOf({ contentId, title }: MailRecord): string | null {
  const row = contentId ? Game.tpl.getInfo(TplType.MailText, contentId) : { title }
  return row && `【${LangTool.getStr(row.title)}】`
}

/** A rich text. Names that fill a letter show as they stand. */
export function bodyOf({ contentId, paramList }: MailRecord): string {
  if (!contentId) return `    ${paramList[0]?.param ?? ''}`
  const params = paramList.map(({ type, param }) => ({ type, param: type === 0 ? escapeRichText(`${param}`) : param }))
  return `    ${LangTool.getStr1(Game.tpl.getInfo(TplType.MailText, contentId)?.con, params)}`
}
