import { MsgCliGuild } from '#game/base/msg/MsgDef'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GuildTool } from '#game/play/guild/GuildTool'
import type { MyGuildRecord } from './records'
import type { TalentRow } from './rows'

const levelsOf = rowsBy(TplType.Talent, 'protoId')

const costsOf = ({ upWealth, upSkillBook }: TalentRow) => [upWealth, upSkillBook]

export interface GuildTalent {
  /** The level learned, or the first one. */
  talent: number
  /** Learned. */
  open: boolean
}

/** What the player learned in its guild; it strengthens every hero, and heroes of its job can wear it. */
export class TalentData {
  /** By talent: the row of the level learned, or -1. Absent without a guild. */
  talentDic?: Record<string, number>
  /** All that talents cost, as "type:tid". */
  private costs = new Set<string>()

  private get learned(): TalentRow[] {
    return Object.values(this.talentDic ?? {}).flatMap(tid => (tid > 0 && Game.tpl.getInfo(TplType.Talent, tid)) || [])
  }

  initTalentData({ talent }: MyGuildRecord): void {
    this.talentDic = talent?.talentMap
    Game.msg.sendCli(MsgCliGuild.TalentInit)
    const costs = Game.tpl
      .getInfo(TplType.Talent)
      .flatMap(costsOf)
      .flatMap(cost => ItemTool.splitStr2Arr(cost))
    this.costs = new Set(costs.map(({ type, tid }) => `${type}:${tid}`))
    this.checkRedDot()
  }

  updateTalentData(body: { tid: number; curTid: number }): void {
    const { tid, curTid } = body
    this.talentDic ??= {}
    const before = this.talentDic[tid] ?? -1
    this.talentDic[tid] = curTid
    if (before < curTid) Game.msg.sendCli(MsgCliGuild.TalentUpgrade, body)
    this.checkRedDot()
  }

  /** The next level can be paid for some talent. */
  checkRedDot(): void {
    const open = !!Game.data.guild.hasGuild && GuildTool.checkFuncOpen(GuildTool.FuncTalent, false)
    const on = open && Object.keys(this.talentDic ?? {}).some(protoId => this.checkTalentCanupgrade(Number(protoId)))
    for (const dot of [DotType.GuildTalent, DotType.GuildEnter]) DotTool.setDot(dot, '协会天赋', on)
  }

  /** Whether something changed in the bag that talents cost. */
  checkCostItemChanged({ type, list }: { type: number; list?: readonly number[] }): boolean {
    return !!list?.some(tid => this.costs.has(`${type}:${tid}`))
  }

  /** There is a next level, and the bag holds its price. */
  checkTalentCanupgrade(protoId: number): boolean {
    const learned = this.talentDic?.[protoId] ?? -1
    const next = Game.tpl.getInfo(TplType.Talent, (learned > 0 ? learned : protoId) + 1)
    if (next?.protoId !== protoId) return false
    return costsOf(next).every(cost => {
      const [price] = ItemTool.splitStr2Arr(cost)
      return !price || ItemTool.getNumByType(price.type, price.tid) >= (price.num ?? 0)
    })
  }

  getTalentAttr(): AttrDic {
    const sum: AttrDic = {}
    for (const { extraAttr } of this.learned) AttrTool.mergeStr2Dic(sum, extraAttr as string)
    return sum
  }

  getTotalTalentLv(): number {
    return this.learned.reduce((sum, { level }) => sum + level, 0)
  }

  getAllTalents(job: number): GuildTalent[] {
    return Object.entries(this.talentDic ?? {}).flatMap(([protoId, tid]) => {
      const first = levelsOf(Number(protoId))[0]
      if (first?.job !== job) return []
      return tid > 0 ? { talent: tid, open: true } : { talent: first.id, open: false }
    })
  }

  getUnlockTalents(job: number): number[] {
    return this.learned.filter(row => row.job === job).map(({ id }) => id)
  }
}
