/*
 * Builds the lines that explain a building's output: one for appointments if the building has a
 * record, one for the manor's level, then one for each group of other additions. Each builder
 * reads the present state and returns finished rich text together with the action that leads
 * onward. A line is therefore a snapshot, and has to be built again after the state changes.
 */
import { ManorAddType } from '#game/base/data/manor/ManorEnum'
import type { ManorOtherAdditionRow } from '#game/base/data/manor/rows'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { stepOf } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { ValueQueryTool } from '#game/base/util/tool/ValueQueryTool'
import { Game } from '#game/Game'
import { percent } from '../texts'
import { ManorHallLevelUpMan } from './ManorHallLevelUpMan'

/** One thing that raises a building's output, and how to get more of it. */
export interface BonusLine {
  type: (typeof ManorAddType)[keyof typeof ManorAddType]
  title: string
  next: string
  now: string
  /** Leads to where it is raised; null where nothing does, or not yet. */
  go: (() => void) | null
  /** What is to be done before that place opens. */
  closed: string
  dot: boolean
  /** The window stays until the way has an answer. */
  stays?: boolean
}

const colored = (color: string, text: string | number) => `<color=${color}>${text}</c>`
export const good = (text: string | number) => colored('#138a7f', text)
const count = (text: string | number) => colored('#c63636', text)
const FINISHED = '提升已满级'
/**
 * Leaves out the bracket only when `next` is undefined, which stands for the last step; a next
 * bonus of 0 is still printed.
 */
const gain = (bonus: number, next?: number) =>
  `当前加成:${good(percent(bonus))}${next === undefined ? '' : `(下级${good(percent(next))})`}`

function appointmentLine(id: number): BonusLine | null {
  const { manorData } = Game.data
  const record = manorData.getDataById(id)
  if (!record) return null
  // Empty seats are 0 and drop out here, so only real template ids are looked up below. A
  // housekeeper 0 with members [11, 0, 12] leaves two serving, and their stars are added up for
  // the title.
  const serving = [record.housekeeper, ...record.members].filter(Boolean)
  const stars = serving.reduce((sum, tid) => sum + Game.tpl.getInfo(TplType.Hero, tid)!.star, 0)
  const bonus = good(percent(manorData.getAppointmentBonusByIdInTpl(id)))
  return {
    type: ManorAddType.Housekeeper,
    title: `任命强化${stars}星`,
    next: '专属管家可以额外提升产出',
    now: `当前加成:${bonus}（成员:${serving.length}/${record.enabledGrids}）`,
    go: () => Game.msg.sendSrv(MsgSrvManor.ManorHighestHeroDataReq),
    closed: '',
    dot: !!manorData.HallDotList?.[id],
    stays: true,
  }
}

function levelLine(id: number): BonusLine {
  const { manorData } = Game.data
  const { level } = manorData.data
  const last = level >= manorData.maxLv
  // A level without a bonus counts as 0. At the last level the next one isn't asked for at all.
  const at = (level: number) => manorData.getBasisBonusByIdInTpl(id, level) ?? 0
  return {
    type: ManorAddType.Basis,
    title: `庄园等级加成Lv.${level}`,
    next: last ? FINISHED : `下级提升:庄园等级加成Lv.${level + 1}`,
    now: gain(at(level), last ? undefined : at(level + 1)),
    go: () => ManorHallLevelUpMan.getIns().open(),
    closed: '',
    dot: false,
  }
}

function conditionLine(group: readonly ManorOtherAdditionRow[]): BonusLine {
  // The first row speaks for its whole group: its bonusId fetches the value and the texts. An
  // empty group would throw here.
  const { value, text, funName, cell, isOpen, noOpenText } = ValueQueryTool.getValue(group[0]!.bonusId)
  // Before the first step `reached` is missing, which gives Lv.0 and a bonus of 0; after the last
  // step `next` is missing, which gives the finished text.
  const { reached, next } = stepOf(group, value)
  return {
    type: ManorAddType.Other,
    title: `${LangTool.getStr(funName)}Lv.${reached?.lv ?? 0}`,
    next: next ? `下级提升:${LangTool.getStr(text, [`${count(value)}/${next.conditionsOk}`])}` : FINISHED,
    now: gain(reached?.conditionsNum ?? 0, next?.conditionsNum),
    go: isOpen ? cell : null,
    closed: noOpenText,
    dot: false,
  }
}

/** All that raises a building's output. Nobody can be appointed to a building without a record. */
export function bonusLines(id: number): BonusLine[] {
  const appointment = appointmentLine(id)
  const conditions = Game.data.manorData.getOtherBonusTplList(id).map(conditionLine)
  return [...(appointment ? [appointment] : []), levelLine(id), ...conditions]
}
