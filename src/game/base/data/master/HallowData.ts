/*
 * Keeps the leader's hallows and sums the attributes they give. Records arrive through `init` and
 * `unlock` and are then reached by order in `items` and by type in `itemDics`; both hold the same
 * objects, so a change through one shows in the other. Refinings and unlocked skills end in
 * `changed`, which calls `updateMasterCp` and refreshes the dot.
 */
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import { type AttrDic, addAll } from '#game/base/rules/attrs'
import { hallowGrade, hallowLayer, refiningAttr, skillAt, skillAttr, skillsInUse } from '#game/base/rules/hallows'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { AttrAddMan } from '#game/play/attr/AttrAddMan'
import { MasterHallowUpgradeMan } from '#game/play/master/hallow/MasterHallowUpgradeMan'
import type { HallowLayer, HallowRecord } from './records'

export const HALLOW_SKILL_DOT = '圣器技能'
/**
 * Skills count from 1, so a number found is always truthy in `unlockSkill`.
 */
const SKILL_NUMBERS = [1, 2, 3]

/** The leader's hallows, as the server tells of them. */
export class HallowData {
  /** In the order in which they were won. */
  items: HallowRecord[] = []
  /** The same records by type. */
  itemDics: Record<number, HallowRecord | undefined> = {}

  init({ data }: { data: { items?: HallowRecord[] } }): void {
    this.items = data.items ?? []
    for (const hallow of this.items) this.itemDics[hallow.type] = hallow
    this.changed()
  }

  unlock({ data }: { data: HallowRecord }): void {
    this.items.push(data)
    this.itemDics[data.type] = data
    this.changed()
  }

  setRefiningData({ type, grade, times, gradeUp }: HallowRefined): void {
    const hallow = this.itemDics[type]
    if (hallow) {
      Object.assign(hallow, { grade, times })
      Game.msg.sendCli(MsgCliPlayer.HallowFiningTimesChange, { gradeUp })
    }
    if (gradeUp) MasterHallowUpgradeMan.getIns().open({ type, grade })
    // The gain belongs to the grade that was refined, and after a step up `grade` is already the
    // next one: from 3 to 4 the server sends 4, and row 3 is read.
    const refined = hallowGrade(Game.tpl, type, gradeUp ? grade - 1 : grade)
    if (refined) AttrAddMan.getIns().open({ attrs: AttrTool.splitStr2Arr(refined.upAttr) })
    this.changed()
  }

  unlockSkill({ data }: { data: HallowLayer }): void {
    const { type, level, unlockedSkills } = data
    const hallow = this.itemDics[type]
    if (hallow) {
      // Read before the layer is replaced below, or nothing would look new. With [1] known and [1,
      // 3] sent, 3 is announced; an unseen layer counts as having none.
      const known = hallow.skills[level]?.unlockedSkills ?? []
      const fresh = unlockedSkills.find(no => !known.includes(no))
      hallow.skills[level] = data
      const hallowSkillId = fresh ? skillAt(hallowLayer(Game.tpl, type, level), fresh) : 0
      if (hallowSkillId) Game.msg.sendCli(MsgCliPlayer.HallowUnlockSkill, { hallowSkillId })
    }
    this.changed()
  }

  chooseSkill({ data }: { data: HallowLayer }): void {
    const hallow = this.itemDics[data.type]
    if (!hallow) return
    hallow.skills[data.level] = data
    Game.msg.sendCli(MsgCliPlayer.HallowChooseSkill)
  }

  private changed(): void {
    Game.data.player.updateMasterCp()
    this.freshHallowDot()
  }

  getGradeUpAttr(): AttrDic {
    return this.sum(({ type, grade, times }) => refiningAttr(Game.tpl, type, grade, times))
  }

  getSkillAttr(): AttrDic {
    return this.sum(hallow => skillAttr(Game.tpl, hallow))
  }

  /**
   * Adds up into a fresh object: {1: 10} and {1: 5, 2: 3} give {1: 15, 2: 3}, and no hallows give
   * an empty one.
   */
  private sum(attrOf: (hallow: HallowRecord) => AttrDic): AttrDic {
    const attr: AttrDic = {}
    for (const hallow of this.items) addAll(attr, attrOf(hallow))
    return attr
  }

  /** The skills in use that act by themselves; also of another player's hallow. */
  getActiveSkills(hallow: HallowRecord): number[] {
    return skillsInUse(Game.tpl, hallow, true)
  }

  /** Whether a skill of the hallow can be unlocked now. */
  checkHallowDot({ type, skills }: HallowRecord): boolean {
    return Object.values(skills).some(({ level, unlockedSkills }) => {
      const row = hallowLayer(Game.tpl, type, level)
      // An empty slot does not count as unlearnt: with slots 1 and 2 filled and [1] unlocked, slot
      // 2 makes this true.
      const unlearnt = SKILL_NUMBERS.some(no => skillAt(row, no) && !unlockedSkills.includes(no))
      return !!row && unlearnt && ItemTool.checkEnough(row.cost)
    })
  }

  freshHallowDot(): void {
    const open = Game.play.func.checkOpen(FuncId.hallow, false)
    // While the function is closed no hallow is checked, and the dot goes off.
    const ready = open && this.items.some(hallow => this.checkHallowDot(hallow))
    DotTool.setDot(DotType.HallowEnter, HALLOW_SKILL_DOT, ready)
  }
}

/** What a refining brought; `grade` and `times` are the new ones. */
export interface HallowRefined {
  type: number
  grade: number
  times: number
  gradeUp: boolean
}
