/*
 * Holds the workshop's last record and the server-wide draw news, and derives from them the draws
 * that remain and the coloured lines of the log. Both setters take a whole message body and unwrap
 * it, while their getters return the bare value. Storing a record also refreshes the sweet map's
 * dot.
 */
import { escapeRichText } from '#engine'
import { freeDraws, goldDraws, takesGold, type WorkshopRecord } from '#game/base/rules/workshop'
import { TplType } from '#game/base/tpl/TplType'
import { coloured } from '#game/base/util/prizeColour'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** Somebody's draw, as the whole server sees it. */
export interface WorkshopNews {
  rewardId: number
  /** The grade of the workshop that it came from. */
  pos: number
  name: string
}

/** Of the store: more draws for gold. */
const PRIVILEGE = 4

/** The spice workshop as the server last told of it. */
export class SpicesMakingData {
  private record: Partial<WorkshopRecord> = {}
  private news: readonly WorkshopNews[] = []

  get data(): Partial<WorkshopRecord> {
    return this.record
  }
  set data({ data }: { data: WorkshopRecord }) {
    this.record = data
    Game.data.findSweetMapData.showDot()
  }

  get logs(): readonly WorkshopNews[] {
    return this.news
  }
  set logs({ logs }: { logs: readonly WorkshopNews[] }) {
    this.news = logs
  }

  getIsOpenGold(): boolean {
    return takesGold(Game.tpl)
  }

  getAllGoldUpdataNum(): number {
    return goldDraws(Game.tpl, Game.data.store.privilegeData.getState(PRIVILEGE) > 0)
  }

  getGoldUpdateNum(): number {
    // Before the first record nothing counts as used, so the full allowance shows; with 10 allowed
    // and 3 used, 7 remain.
    return this.getAllGoldUpdataNum() - (this.record.m0CallTime ?? 0)
  }

  /** None until the server has told. */
  getFreeUpdateNum(): number {
    const { freeCallTime } = this.record
    return freeCallTime === undefined ? 0 : freeDraws(Game.tpl) - freeCallTime
  }

  getMyLogSt(rewardId: number): string {
    return LangTool.getStr('获得     {s0}', [this.prizeOf(rewardId)])
  }

  getAllLogSt({ rewardId, pos, name }: WorkshopNews): string {
    const grade = LangTool.getStr(Game.tpl.getInfo(TplType.SpicesQuality, pos)?.qualityName)
    // The name is free text, so it is escaped before it enters rich text; otherwise markup in it
    // would be rendered. `pos` both finds the grade's name and picks its colour.
    return LangTool.fill('{s0}在{s1}研制时获得{s2}', [
      this.getColor(0, escapeRichText(name)),
      this.getColor(pos, `${grade}级`),
      this.prizeOf(rewardId),
    ])
  }

  getColor(index: number, text: string): string {
    return coloured(text, index)
  }

  private prizeOf(rewardId: number): string {
    // The reward id must exist in the table: a missing row throws here.
    const item = ItemTool.toData(Game.tpl.getInfo(TplType.SpicesMakingReward, rewardId)!.reward)
    return this.getColor(item.tpl.quality, `${LangTool.getStr(item.name)}*${item.num ?? 1}`)
  }
}
