/*
 * Builds the texts about bindings that the windows share. A row brings either a skill, looked up
 * in the skill table, or attributes, written out as a list; the line texts put the row's condition
 * before that.
 */
import type { PositionBindingRow } from '#game/base/data/position/rows'
import type { AttrsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** Of a line about a binding, as it is active or not. */
export const colorOf = (active: boolean) => (active ? '#008074' : '#62646e')

/** "攻击+5%，生命+5%" */
export const attrsText = (attr?: AttrsCell): string =>
  AttrTool.splitStr2Arr(attr)
    .map(({ type, value }) => `${AttrTool.getTypeStr(type)}+${AttrTool.getValueStr(type, value)}`)
    .join('，')

/**
 * A row without a skill gives null and no lookup takes place, which is why the callers read the
 * result with `?.`.
 */
const skillOf = ({ skill }: PositionBindingRow) => (skill ? Game.tpl.getInfo(TplType.Skill, skill) : null)

export const skillName = (row: PositionBindingRow): string => LangTool.getStr(skillOf(row)?.name)

/** When it is earned, and what it brings. */
export const skillText = (row: PositionBindingRow): string =>
  `${LangTool.getStr(row.ruleDesc)}:${LangTool.getStr(skillOf(row)?.desc)}`

export const attrText = (row: PositionBindingRow): string => `${LangTool.getStr(row.ruleDesc)}:${attrsText(row.attr)}`
