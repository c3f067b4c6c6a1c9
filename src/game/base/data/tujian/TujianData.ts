/*
 * Keeps the server's records of collected characters and of bonds, and derives from them the
 * filtered card lists, the claim counts per grade and the red dots. Each message first changes the
 * records, then renews the derived lists, and then sets the dots or tells the windows. Cards and
 * bond entries hold references to the same record objects, so a change within a record shows at
 * once, while a new record object needs a rebuild. Card lists are cached until a rebuild is asked
 * for; the bond list is made anew on each request.
 */
import { MsgCliHero, MsgCliTujian, MsgSrvHero } from '#game/base/msg/MsgDef'
import { bondRate, membersOf } from '#game/base/rules/bonds'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { byStarThenCamp, type CardGroups, cardsByGrade, type HeroFilterValues, inOrder } from './cards'
import {
  type TujianCard,
  TujianRecItem,
  type TujianRecord,
  type YokeEntry,
  YokeRecItem,
  type YokeRecord,
} from './records'

/** By atlas grade. */
type Counts = Record<number, number>

/** Which characters the player has had, and the bonds between them. */
export class TujianData {
  /** By character; absent until the server has told. */
  tujianSrvData?: Record<string, TujianRecItem>
  /** Cards whose reward was claimed, and all cards. */
  tujianStatus: Counts = {}
  tujianTotal: Counts = {}
  filterData: HeroFilterValues = { job: 0, damage: 0, camp: 0 }
  cardshowData?: CardGroups
  /** The cards of all grades, in the order of the list. */
  detailData?: TujianCard[]
  /** By bond; absent until the server has told. */
  yokeSrvData?: Record<string, YokeRecItem>
  yokeData?: YokeEntry[]

  // ---- what the server says ------------------------------------------------------------------------

  tujianRec({ data }: { data?: Record<string, TujianRecord> }): void {
    if (!data) return
    this.tujianSrvData ??= {}
    // Records are merged by key, so characters that the message leaves out stay known.
    for (const [key, record] of Object.entries(data)) this.tujianSrvData[key] = new TujianRecItem().init(record)
    this.updateTujianStatus()
    // The cards still point to the record objects just replaced, or to none, so they must be
    // rebuilt before the dots read them.
    this.getCardshowData(true)
    this.dotSHow()
  }

  tujianNewRec({ protoId }: { protoId: number }): void {
    this.tujianSrvData ??= {}
    // The new record is unclaimed, so the claim counts stay as they are, but the character's card
    // has to be rebuilt to get its srv.
    this.tujianSrvData[protoId] = new TujianRecItem().init({ protoId, active: false })
    this.getCardshowData(true)
    this.dotSHow()
  }

  tujianRewardRec({ protoId }: { protoId: number }): void {
    const record = this.tujianSrvData?.[protoId]
    if (record) {
      // Changed in place: the cards share this object, so the dot below sees the claim without a
      // rebuild.
      record.active = true
      const row = Game.tpl.getInfo(TplType.Tujian, protoId)
      if (row) this.tujianStatus[row.type] = (this.tujianStatus[row.type] ?? 0) + 1
    }
    Game.msg.sendCli(MsgCliHero.TujianRewardRec, { protoId })
    this.tujianDotShow()
  }

  tujianYokeRec({ yokeGots }: { yokeGots?: Record<string, YokeRecord> }): void {
    if (!yokeGots) return
    // Unlike the cards, bonds are replaced as a whole, so a bond that the message leaves out loses
    // its record.
    this.yokeSrvData = {}
    for (const [key, record] of Object.entries(yokeGots)) this.yokeSrvData[key] = new YokeRecItem().init(record)
    this.getYokeData()
    this.yokeDotShow()
    Game.msg.sendCli(MsgCliTujian.TujianYokeUpdate)
  }

  tujianYokeActiveRec({ tid, protoId }: { tid: number; protoId: number }): void {
    if (!this.yokeSrvData) return
    this.yokeSrvData[tid] ??= new YokeRecItem().init({ tid, active: false, got: false })
    const { actives } = this.yokeSrvData[tid]
    // The id is made a number because includes() compares strictly; a repeated message then adds
    // no second entry, which would distort the member count in getYokeData.
    if (!actives.includes(Number(protoId))) actives.push(Number(protoId))
    // Brings yokeData and the active flags up to date before listeners of the message read them.
    this.getYokeData()
    Game.msg.sendCli(MsgCliHero.TujianYokeActiveRec)
    this.yokeDotShow()
  }

  tujianYokeRewardRec({ tid }: { tid: number }): void {
    const record = this.yokeSrvData?.[tid]
    if (!record) return
    record.got = true
    this.getYokeData()
    Game.msg.sendCli(MsgCliHero.TujianYokeRewardRec)
    this.yokeDotShow()
  }

  // ---- the cards -----------------------------------------------------------------------------------

  setFilterData(filter: Partial<HeroFilterValues> | null | undefined): void {
    if (!filter) return
    // A key that is left out falls back to 0, which filters nothing; the old value is not kept.
    const { job = 0, damage = 0, camp = 0 } = filter
    const old = this.filterData
    const changed = job !== old.job || damage !== old.damage || camp !== old.camp
    this.filterData = { job, damage, camp }
    this.getCardshowData(changed)
  }

  /**
   * Without rebuild the cached groups are returned as they are, even if the filter or records have
   * changed since.
   */
  getCardshowData(rebuild = false): CardGroups {
    if (this.cardshowData && !rebuild) return this.cardshowData
    this.cardshowData = cardsByGrade(this.filterData, this.tujianSrvData)
    this.cardshowSort()
    // Runs after the sort because inOrder gives each card its place from the sorted groups. It
    // calls back into getCardshowData, which returns at once since cardshowData is already set;
    // otherwise the two would call each other endlessly.
    this.getDetailData(rebuild)
    return this.cardshowData
  }

  cardshowSort(): void {
    for (const cards of Object.values(this.cardshowData ?? {})) cards.sort(byStarThenCamp)
  }

  getDetailData(rebuild = false): TujianCard[] {
    if (!this.detailData || rebuild) this.detailData = inOrder(this.getCardshowData())
    return this.detailData
  }

  updateTujianStatus(): void {
    this.tujianStatus = {}
    this.tujianTotal = {}
    for (const { id, type } of Game.tpl.getInfo(TplType.Tujian)) {
      this.tujianTotal[type] = (this.tujianTotal[type] ?? 0) + 1
      // Only claimed cards count here, while the total above counts every row, whatever the
      // filter. A grade with nothing claimed has no key, so readers must take undefined for 0.
      if (this.tujianSrvData?.[id]?.active) this.tujianStatus[type] = (this.tujianStatus[type] ?? 0) + 1
    }
  }

  /** Whether the player ever had the character. */
  isGotProtoIdHero(protoId: number): boolean {
    return !!this.tujianSrvData?.[protoId]
  }

  getProtoIdHeroNum(): number {
    return Object.keys(this.tujianSrvData ?? {}).length
  }

  // ---- the bonds -----------------------------------------------------------------------------------

  /** Makes the list of bonds anew and answers it; nothing while the server hasn't told of any. */
  getYokeData(): YokeEntry[] | undefined {
    const records = this.yokeSrvData
    if (!records) return undefined
    const places: YokeEntry[] = []
    for (const row of Game.tpl.getInfo(TplType.TujianYoke)) {
      const srv = records[row.id]
      // The sort value is the index, which orders the rows without a sort call. Rows with sort 1,
      // 3 and 3 leave holes at 0 and 2 and keep the later of the last two; the filter below closes
      // the holes.
      places[row.sort] = { ...row, srv }
    }
    this.yokeData = places.filter(entry => !!entry)
    // The flag is worked out from the members rather than taken from the server: with three
    // members, two activated give false and three give true. The entry shares its record, so this
    // writes into yokeSrvData too.
    for (const entry of this.yokeData)
      if (entry.srv) entry.srv.active = entry.srv.actives.length >= membersOf(entry).length
    return this.yokeData
  }

  /** The attribute string of each member activated in its bond. */
  getTujianTotalAttr(): string[] {
    const records = this.yokeSrvData
    if (!records) return []
    return Game.tpl.getInfo(TplType.TujianYoke).flatMap(row => {
      const members = membersOf(row)
      const actives = records[row.id]?.actives ?? []
      // Members are strings and actives are numbers, hence the conversion. Two activated members
      // of a bond yield its attrUp twice, and ids outside the bond yield nothing.
      return actives.filter(protoId => members.includes(String(protoId))).map(() => String(row.attrUp))
    })
  }

  /** From 0 to 1, as others see it of the player too. */
  getTotalYokeProgress(): number {
    return bondRate(Game.tpl, this.yokeSrvData)
  }

  // ---- red dots ------------------------------------------------------------------------------------

  dotSHow(): void {
    this.tujianDotShow()
    this.yokeDotShow()
  }

  /** A reward waits on one of the cards shown. */
  tujianDotShow(): void {
    // Looks only at cards that pass the current filter; a card without a record belongs to a
    // character never had and has nothing to claim.
    const on = !!this.tujianSrvData && this.getDetailData().some(({ srv }) => srv && !srv.active)
    DotTool.setDot(DotType.HeroTujianTab, 'newHeroReward', on)
    DotTool.setDot(DotType.HeroEnter, String(DotType.HeroTujianTab), on)
    DotTool.setDot(DotType.YangchengTab, String(DotType.HeroTujianTab), on)
  }

  /** A member can be activated, or the complete bond rewarded. */
  isYokeWaiting(entry: YokeEntry): boolean {
    const { srv } = entry
    if (srv?.active && !srv.got) return true
    // A bond without a record counts as waiting as soon as the player has had one of its members,
    // since the negated undefined is true.
    return membersOf(entry).some(id => this.isGotProtoIdHero(Number(id)) && !srv?.actives.includes(Number(id)))
  }

  /** Something waits in one of the bonds. */
  yokeDotShow(): void {
    const bonds = this.getYokeData()
    if (!bonds) {
      // Without records the dots stay as they are; tujianYokeRec comes back here once it has
      // stored some.
      Game.msg.sendSrv(MsgSrvHero.TujianYokeReq)
      return
    }
    // While the function is closed the dots go out, even if a bond has something waiting.
    const on = Game.play.func.checkOpen(FuncId.TujianYoke, false) && bonds.some(entry => this.isYokeWaiting(entry))
    DotTool.setDot(DotType.HeroYokeEnter, 'data', on)
    for (const dot of [DotType.HeroTujianTab, DotType.HeroEnter, DotType.YangchengTab])
      DotTool.setDot(dot, String(DotType.HeroYokeEnter), on)
  }
}
