import { MsgCliResonateTree } from '#game/base/msg/MsgDef'
import type { Attr, AttrDic } from '#game/base/rules/attrs'
import { blessingAttr, jobSkills, mainBlessing } from '#game/base/rules/tree'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { ItemRecord } from '../bag/records'
import type { ItemsCell } from '../rows/cells'

export interface TreeSlot {
  /** Empty while nobody sits there. */
  heroUid?: string
  /** When its cooldown ends, in server time; 0: none. */
  leftTime: number
  /** From 1. */
  pos: number
}

export interface ShareRecord {
  heroShare?: {
    /** The tree's level. */
    shareLvl: number
    /** Set in the second stage. */
    secondeGrade?: number | boolean
    /** How far the second stage can go now. */
    secondGradeMaxLevel: number
    /** The offering heroes of the first stage. */
    lst: string[]
    /** By slot; in the first stage the first six are the offering heroes'. */
    heroShareBag: Record<string, TreeSlot>
  }
  /** What fell from legends since the player last looked, by hero tid. */
  items?: Record<string, number>
}

export interface HangupRecord {
  data?: { lastHangGotTime: number }
}

export interface PrayBox {
  open: boolean
  /** 0: none. */
  noteId: number
  /** Empty while nothing is prayed for. */
  prizeId: string
  startTime: number
  endTime: number
}

export interface PrayRecord {
  /** By field, from 1. */
  data?: { boxes: Record<string, PrayBox> }
}

/** What one character gave to the tree, and its highest star so far. */
export interface Breath {
  itemsNum: number
  higestHeroTid?: number
}

export interface BlessingRecord {
  data?: { level: number; jobBlessingMap: Record<string, { job: number; level: number }> }
  /** By character. */
  items?: Record<string, Breath>
}

/** An item and its chance, as a text. */
export interface Chance {
  item: ItemRecord
  pro: string
}

const lastKey = (table: typeof TplType.TreeUp | typeof TplType.TreeBlessing | typeof TplType.TreeCampBl) =>
  Game.tpl.getInfo(table).at(-1)?.id ?? 0

/** The player's world tree: the seats below it, prayers in its branches, and its blessings for every hero. */
export class ResonateTreeData {
  private share: ShareRecord = {}
  HangupData: HangupRecord = {}
  ParyData: PrayRecord = {}
  BlessingData: BlessingRecord = {}
  /** The page of the seats lets its cells come in one by one. */
  IsTween = true
  /** A blessing just rose: its page celebrates once. */
  IsBule = false
  /** Waits to be shown. */
  items: Record<string, number> | null = null

  get data(): ShareRecord {
    return this.share
  }
  set data(record: ShareRecord) {
    if (record !== this.share) this.share = record
  }

  init(record: ShareRecord): void {
    this.data = record
    Game.msg.sendCli(MsgCliResonateTree.ResonateTreeInIt)
  }

  HangupInit(record: HangupRecord): void {
    this.HangupData = record
    Game.msg.sendCli(MsgCliResonateTree.HangupInIt)
  }

  ParyInit(record: PrayRecord): void {
    this.ParyData = record
    Game.msg.sendCli(MsgCliResonateTree.ParyInIt)
  }

  BlessingInit(record: BlessingRecord): void {
    this.BlessingData = record
  }

  // ---- levels --------------------------------------------------------------------------------------

  getTreeLv(): number {
    return this.data.heroShare?.shareLvl ?? 0
  }

  /** What it can reach at present. */
  getTreeMaxLv(): number {
    return this.data.heroShare?.secondGradeMaxLevel ?? 0
  }

  /** The highest level that there is. */
  getMaxLv(): number {
    return lastKey(TplType.TreeUp)
  }

  getMainBlessingLv(): number {
    return this.BlessingData.data?.level ?? 0
  }

  getMainLvMax(): number {
    return lastKey(TplType.TreeBlessing)
  }

  getJobLvMax(): number {
    return lastKey(TplType.TreeCampBl)
  }

  /** How far the main blessing lets those of jobs rise. */
  getJobMax(): number {
    return Game.tpl.getInfo(TplType.TreeBlessing, this.getMainBlessingLv())?.lvMax ?? 0
  }

  getJobData(job: number): { job: number; level: number } {
    const entries = Object.values(this.BlessingData.data?.jobBlessingMap ?? {})
    return entries.findLast(entry => entry.job === job) ?? { job, level: 0 }
  }

  /** Fields where a note could be hung now. */
  getPrayNum(): number {
    return Object.values(this.ParyData.data?.boxes ?? {}).filter(({ open, noteId }) => open && !noteId).length
  }

  // ---- what heroes get -----------------------------------------------------------------------------

  /** The ids of a job's skills that work. */
  getSkill(job: number): number[] {
    return jobSkills(Game.tpl, job, this.getJobData(job).level)
  }

  getBlessingAttr(): readonly Attr[]
  getBlessingAttr(job: number): AttrDic
  getBlessingAttr(job?: number): readonly Attr[] | AttrDic {
    const main = this.getMainBlessingLv()
    if (job === undefined) return mainBlessing(Game.tpl, main)
    return blessingAttr(Game.tpl, { main, job, jobLevel: this.getJobData(job).level })
  }

  // ---- prices and chances --------------------------------------------------------------------------

  getSeeReward(text: string | null | undefined, entrySep = '#', fieldSep = ':', chanceSep = '%'): Chance[] {
    if (!text) return []
    return text.split(entrySep).map(entry => {
      const [item = '', chance] = entry.split(chanceSep)
      return {
        item: ItemTool.parseItemStr(item, fieldSep),
        pro: LangTool.getStr('{s0}%', [(Number(chance) / 10).toFixed(1)]),
      }
    })
  }

  /** Whether the main blessing can rise now. */
  getMain(): boolean {
    const next = Game.tpl.getInfo(TplType.TreeBlessing, this.getMainBlessingLv() + 1)
    return !!next && this.getItemNum(next.consume)
  }

  /** Whether the player could pay for a job's next blessing; the main one may still hold it back. */
  getBlessing(job: number): boolean {
    const next = Game.tpl.getInfo(TplType.TreeCampBl, this.getJobData(job).level + 1)
    return !!next && this.getItemNum(next.upgradecon)
  }

  getItemNum(cost: ItemsCell | ItemRecord): boolean {
    const [item] = cost && typeof cost === 'object' ? [cost] : ItemTool.splitStr2Arr(cost)
    return !item || this.getHaveNum(item.type, item.tid) >= (item.num ?? 1)
  }

  getHaveNum(type: number, tid: number): number {
    return ItemTool.getNumByType(type, tid)
  }
}
