import { Game } from '#game/Game'
import { TplType } from '../../tpl/TplType'

/** How the server sends what fills a text: 0 is the text itself, 1 a language id. */
export interface TextParam {
  type: number
  param: string | number
}

type Text = string | number | null | undefined

/** Texts are literals, or ids of the language table. "{s0}", "{s1}" … are filled from parameters. */
export const LangTool = {
  getStr(idOrText: Text, params: readonly unknown[] = []): string {
    const template = lookUp(idOrText)
    if (template === null) return missing
    // One after the other: a parameter may hold a later placeholder itself.
    return params.reduce<string>((text, param, i) => text.replaceAll(`{s${i}}`, () => String(param)), template)
  },

  /** Fills each placeholder once. */
  getStr1(idOrText: Text, params: readonly TextParam[] = []): string {
    const template = lookUp(idOrText)
    if (template === null) return missing
    return params.reduce((text, param, i) => text.replace(`{s${i}}`, () => LangTool.getParamStr(param)), template)
  },

  /** Fills all placeholders in one go: what stands within a parameter stays as it is. For words that players wrote. */
  fill(template: string, params: readonly unknown[]): string {
    return template.replace(/\{s(\d+)\}/g, (mark, i) => String(params[i] ?? mark))
  },

  getParamStr({ type, param }: TextParam): string {
    return type === 1 ? LangTool.getStr(param) : String(param)
  },
}

const missing = 'missing lang'

function lookUp(idOrText: Text): string | null {
  if (typeof idOrText !== 'number') return idOrText ?? ''
  const row = Game.tpl.getInfo(TplType.LangText, idOrText)
  return row && (row.text ?? '')
}
