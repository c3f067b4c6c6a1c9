import { LangTool } from '#game/base/util/tool/LangTool'

const names: Record<number, string> = {
  5: '所有技能：',
  6: '第一技能：',
  7: '第二技能：',
  8: '第三技能：',
  9: '第四技能：',
}

/** The skills that the next star after this one raises, if any. */
export function starSkills(star: number): { name: string; cur: string; next: string } | null {
  const name = names[star]
  if (!name) return null
  const [cur, next] = (star === 5 ? [1, 2] : [2, 3]).map(level => LangTool.getStr('{s0}级', [level]))
  return { name, cur: cur!, next: next! }
}
