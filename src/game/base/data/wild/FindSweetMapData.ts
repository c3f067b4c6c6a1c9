import { MsgCliWild } from '#game/base/msg/MsgDef'
import { canOpenChest, newChapter, passedIn, type SweetChapter } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { SweetMapRecord, SweetMapResult } from '#game/play/wild/findSweetMap/messages'

const SWEEPS = 30003

/** The journey after scents: chapters of checkpoints, their stars and chests. */
export class FindSweetMapData {
  /** The chapter on the map; the record's is the furthest. */
  chapterOpen = 0
  /** The map comes in with its first entrance. */
  isOne = false
  isDot = false
  /** How the window of chests was opened: 1 from the map, 2 from the list of chapters. */
  goType?: number
  private record: SweetMapRecord = {
    chapterMap: {},
    chapterOpen: 1,
    todayMopTimes: 0,
    todayPassed: 0,
    combatNumPass: 0,
  }

  get data(): SweetMapRecord {
    return this.record
  }
  set data({ data }: { data: SweetMapRecord }) {
    if (data === this.record) return
    this.record = data
    if (!data.chapterMap[data.chapterOpen]) this.begin(data.chapterOpen)
    this.showDot()
  }

  /** The record of a chapter that the server opened comes with its first change; until then it is empty. */
  private begin(chapter: number): void {
    const row = Game.tpl.getInfo(TplType.FindSweetMapChapter, chapter)
    if (row && Game.data.server.openDay >= row.day) this.record.chapterMap[chapter] = newChapter(chapter)
  }

  updateOneChapter({ data }: { data: SweetChapter }): void {
    this.record.chapterMap[data.chapter] = data
    this.showDot()
  }

  updateAll({ chapterOpen, todayPassed, combatNumPass }: SweetMapResult): void {
    if (chapterOpen !== this.record.chapterOpen) this.begin(chapterOpen)
    Object.assign(this.record, { chapterOpen, todayPassed, combatNumPass })
    this.chapterOpen = chapterOpen
    this.showDot()
  }

  updateSweeping({ todayMopTimes }: { todayMopTimes: number }): void {
    this.record.todayMopTimes = todayMopTimes
    this.showDot()
  }

  /** The chapter on the map; until the day of a new one comes, the one before it. */
  get shown(): SweetChapter {
    const { chapterMap } = this.record
    return chapterMap[this.chapterOpen] ?? Object.values(chapterMap).at(-1) ?? newChapter(1)
  }

  getLayerLength(): number {
    return passedIn(this.shown)
  }

  getTplLength(): number {
    return Game.tpl.getInfo(TplType.FindSweetMapChapter).length
  }

  /** Sweeps left today, and all of them. */
  get sweeps(): { left: number; max: number } {
    const max = Number(Game.tpl.getGlobal(SWEEPS))
    return { left: max - this.record.todayMopTimes, max }
  }

  isSweep(): boolean {
    return this.sweeps.left !== 0
  }

  isBox(): boolean {
    const { chapterMap, chapterOpen } = this.record
    return Object.values(chapterMap).some(chapter => chapter.chapter <= chapterOpen && canOpenChest(Game.tpl, chapter))
  }

  /** Whether the spice workshop, whose door is here, grinds something for nothing. */
  isFree(): boolean {
    return Game.data.SpicesMaking.getFreeUpdateNum() > 0 && Game.play.func.checkOpen(FuncId.SpicesMaking, false)
  }

  showDot(): void {
    const active = Game.play.func.checkOpen(FuncId.FindSweetMap, false) && this.record.combatNumPass !== 0
    const [sweep, box, free] = [active && this.isSweep(), active && this.isBox(), this.isFree()]
    this.isDot = sweep || box || free
    DotTool.setDot(DotType.WildFindSweetMap, '寻香之旅入口', this.isDot)
    DotTool.setDot(DotType.WildFindSweetMapCheckpoint, '寻香章节入口', box)
    DotTool.setDot(DotType.WildFindSweetMapLayer, '寻香扫荡入口', sweep || free)
    DotTool.setDot(DotType.WildFindSweetMapSweep, '寻香扫荡', sweep)
    DotTool.setDot(DotType.WildFindSweetMapMaking, '寻香制作', free)
    Game.msg.sendCli(MsgCliWild.WildShowDot)
  }
}
