/*
 * Holds the player's own role: server records come in through baseDataInit and the update methods,
 * are stored, and go out again as client messages to whoever shows them. The accessors for level,
 * vip, vipExp and cp ignore an unchanged value and otherwise store first and tell afterwards. The
 * leader's own attributes and power are a cache, filled by updateMasterCp from level, grade, skin
 * and hallow data, and must be renewed when one of these changes. baseDataInit has to run before
 * the uid, name, sex and grade can be relied on.
 */
import { HallowData } from '#game/base/data/master/HallowData'
import { HaloData } from '#game/base/data/master/HaloData'
import { VehicleForgeData } from '#game/base/data/master/VehicleForgeData'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { leaderGradeAttr, leaderLevelAttr, leaderPower, leaderSkinAttr } from '#game/base/rules/leader'
import { TplType } from '#game/base/tpl/TplType'
import { StorageTool } from '#game/base/util/StorageTool'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import type { OwnedDecoration } from '../decorate/records'
import type { VipRow } from './rows'

/** A chosen head, frame, title or figure. */
export interface Decoration {
  tid: number
}

/** Honours by slot, 1 to 3. */
export type Pendants = Record<string, (Decoration & Partial<OwnedDecoration>) | null | undefined>

/**
 * Replaced as a whole by sysSettingRec; setRenames and setBlogConfig change one part and create
 * the rest if nothing has arrived yet.
 */
export interface SysSetting {
  blogConfig: { music: boolean; soundEffects: boolean; voice: boolean }
  modifyNameTime?: number
  /** How fast battles are watched: 1, 2 or 3. */
  playRate?: number
}

/**
 * The role as the server sends it. Some names differ in PlayerData: pendants becomes honor,
 * vipPoint becomes vipExp, and power becomes cp.
 */
export interface PlayerRecord {
  accountId: string
  srvId: number
  srvIdOrigin: number
  uid: string
  name: string
  sex: number
  grade: number
  headIcon: Decoration
  headFrame: Decoration
  title: Decoration
  avatar: Decoration
  province: number
  city: number
  pendants: Pendants
  leaderSkin: number
  exp: number
  level: number
  power: number
  vip: number
  vipPoint: number
}

/**
 * Searched in this order, so the lowest matching slot wins.
 */
const HONOR_SLOTS = [1, 2, 3]

/** The player's own role. Whoever changes it here tells everybody who shows it. */
export class PlayerData {
  accountId?: string
  srvId?: number
  /** The server on which the role was made. */
  srvIdOrigin?: number
  /**
   * Declared without a start value: this and the next three fields are undefined until
   * baseDataInit, although their types don't say so.
   */
  uid!: string
  name!: string
  sex!: number
  grade!: number
  vipTpl?: VipRow | null
  headIcon?: Decoration
  headFrame?: Decoration
  title?: Decoration
  avatar?: Decoration
  province?: number
  city?: number
  honor?: Pendants
  leaderSkin?: number
  /** Notes that the server keeps for the client. */
  noteBook: Record<string, unknown> = {}
  status?: { createTime?: number }
  sysSetting?: SysSetting
  readonly hallowData = new HallowData()
  readonly haloData = new HaloData()
  readonly vehicleForgeData = new VehicleForgeData()
  private _exp = 0
  private _level = 0
  /**
   * Undefined rather than 0 at first, so that a first VIP level of 0 still counts as a change,
   * loads its row and is told.
   */
  private _vip?: number
  private _vipExp?: number
  private _cp = 0
  private _masterAttr?: AttrDic
  private _masterCp = 0

  get exp(): number {
    return this._exp
  }

  /** Leader level. */
  get level(): number {
    return this._level
  }

  /**
   * A jump over several levels is one step: from 5 to 8 opens the window once, with oldLevel 5 and
   * newLevel 8. The old attributes must be taken before updateMasterCp replaces them, and the
   * message goes last so that listeners find the new ones.
   */
  set level(newLevel: number) {
    if (newLevel === this._level) return
    const oldLevel = this._level
    const oldAttr = this._masterAttr
    this._level = newLevel
    const tpl = Game.tpl.getInfo(TplType.MasterUpGrade, newLevel)
    this.updateMasterCp()
    MasterLevelUpMan.getIns().open({ oldLevel, newLevel, oldAttr, newAttr: this._masterAttr, tpl })
    Game.msg.sendCli(MsgCliPlayer.LevelChange, { init: false })
  }

  get vip(): number {
    return this._vip ?? 0
  }

  /**
   * The row is looked up before the message, so a listener finds the vipTpl that belongs to the
   * new level.
   */
  set vip(level: number) {
    if (level === this._vip) return
    this._vip = level
    this.vipTpl = Game.tpl.getInfo(TplType.VipPrivilege, level)
    Game.msg.sendCli(MsgCliPlayer.VipChange)
  }

  get vipExp(): number {
    return this._vipExp ?? 0
  }

  set vipExp(points: number) {
    if (points === this._vipExp) return
    this._vipExp = points
    Game.msg.sendCli(MsgCliPlayer.VipChange)
  }

  /** Total combat power, as the server computes it. */
  get cp(): number {
    return this._cp
  }

  /**
   * Sends no body, which marks a mere change of power; baseDataInit writes the field directly to
   * send its own body instead.
   */
  set cp(power: number) {
    if (power === this._cp) return
    this._cp = power
    Game.msg.sendCli(MsgCliPlayer.CPChange)
  }

  baseDataInit({ data }: { data: PlayerRecord }): void {
    this.accountId = data.accountId
    this.srvId = data.srvId
    this.srvIdOrigin = data.srvIdOrigin
    this.uid = data.uid
    this.name = data.name
    this.sex = data.sex
    this.grade = data.grade
    this.headIcon = data.headIcon
    this.headFrame = data.headFrame
    this.title = data.title
    this.avatar = data.avatar
    this.province = data.province
    this.city = data.city
    this.honor = data.pendants
    this.leaderSkin = data.leaderSkin
    // Written past the level setter, which would open the level-up window on login.
    this._exp = data.exp
    this._level = data.level
    // A listener that runs within this call doesn't yet see the new power, VIP level or renewed
    // leader attributes; these follow below.
    Game.msg.sendCli(MsgCliPlayer.LevelChange, { init: true })
    Game.msg.sendCli(MsgCliPlayer.BaseDataInit)
    this._cp = data.power
    Game.msg.sendCli(MsgCliPlayer.CPChange, { init: true })
    this.vip = data.vip
    this.vipExp = data.vipPoint
    // Needs the level, grade and skin stored above.
    this.updateMasterCp()
    StorageTool.instance.setUserID(this.uid)
  }

  setProvinceCity(province: number, city: number): void {
    this.province = province
    this.city = city
    Game.msg.sendCli(MsgCliPlayer.AreaChange)
  }

  setHeadIcon(icon: Decoration): void {
    this.headIcon = icon
    Game.msg.sendCli(MsgCliPlayer.DecorateChange)
  }

  setHeadFrame(frame: Decoration): void {
    this.headFrame = frame
    Game.msg.sendCli(MsgCliPlayer.DecorateChange)
  }

  setTitle(title: Decoration): void {
    this.title = title
    Game.msg.sendCli(MsgCliPlayer.DecorateChange)
  }

  setAavatar(avatar: Decoration): void {
    this.avatar = avatar
    Game.msg.sendCli(MsgCliPlayer.DecorateChange)
  }

  setName(name: string): void {
    this.name = name
    Game.msg.sendCli(MsgCliPlayer.NameChange)
  }

  /** A reply without a number leaves the count of renames as it was. */
  setRenames(modifyNameTime: number | undefined): void {
    // A 0 is ignored as well.
    if (!modifyNameTime) return
    // The switches must be filled in here: once sysSetting exists, musicOn, soundOn and voiceOn
    // read a missing switch as off, while without any settings they answer true.
    this.sysSetting ??= { blogConfig: { music: true, soundEffects: true, voice: true } }
    this.sysSetting.modifyNameTime = modifyNameTime
  }

  setHonor(pendants: Pendants): void {
    this.honor = pendants
    Game.msg.sendCli(MsgCliPlayer.HonorChange)
  }

  isOnHonor(tid: number): boolean {
    return this.getHonorPos(tid) > 0
  }

  /** The slot of an honour, 0 when it isn't worn. */
  getHonorPos(tid: number): number {
    return HONOR_SLOTS.find(slot => this.honor?.[slot]?.tid === tid) ?? 0
  }

  /** The first free slot, or 0. */
  getHonorCanPos(): number {
    const { honor } = this
    // With slots 1 and 3 taken the answer is 2. It is 0 when all three are taken, but also while
    // no honours have been received. A tid of 0 counts as free.
    return (honor && HONOR_SLOTS.find(slot => !honor[slot]?.tid)) || 0
  }

  setNoteBook({ data }: { data: { book: Record<string, unknown> } }): void {
    this.noteBook = data.book
  }

  setStatus({ status }: { status: { createTime?: number } }): void {
    this.status = status
    Game.msg.sendCli(MsgCliPlayer.StatusDataInit)
  }

  /**
   * The local book changes at once, so readNoteBook gives the new value without waiting for the
   * server. No client message is sent.
   */
  writeNoteBook(key: string, value: unknown): void {
    this.noteBook[key] = value
    Game.msg.sendSrv(MsgSrvPlayer.NoteBookWriteReq, { key, value })
  }

  readNoteBook(key: string): unknown {
    // Looks at own keys only; a key such as "toString" would otherwise find what every object
    // inherits.
    return Object.hasOwn(this.noteBook, key) ? this.noteBook[key] : undefined
  }

  getLevelAttr(): AttrDic {
    return leaderLevelAttr(Game.tpl, this._level)
  }

  getGradeAttr(): AttrDic {
    return leaderGradeAttr(Game.tpl, this.grade)
  }

  getSkinAttr(): AttrDic {
    return leaderSkinAttr(Game.tpl, this.leaderSkin ?? 0)
  }

  lvExpChange({ exp, level }: { exp: number; level: number }): void {
    // Set before the level, because the level setter opens the window and sends a message, and
    // both should find the new experience. LevelExpChange goes out even if the level stayed the
    // same.
    this._exp = exp
    this.level = level
    Game.msg.sendCli(MsgCliPlayer.LevelExpChange)
  }

  upgrade({ oldGrade, newGrade }: { oldGrade: number; newGrade: number }): void {
    // Taken before updateMasterCp puts the new attributes in this field; the message needs both.
    const oldAttr = this._masterAttr
    this.grade = newGrade
    const rewardStr = Game.tpl.getInfo(TplType.MasterGrade, newGrade)?.reward
    this.updateMasterCp()
    Game.msg.sendCli(MsgCliPlayer.GradeChange, {
      grade: [oldGrade, newGrade],
      attrDic: [oldAttr, this._masterAttr],
      rewardStr,
    })
  }

  upgradeVip({ vipLevel, vipPoint }: { vipLevel: number; vipPoint: number }): void {
    // Two setters, so up to two VipChange messages; at the first one the points are still the old
    // ones.
    this.vip = vipLevel
    this.vipExp = vipPoint
  }

  /** The player's own head, in the form of other players' records. */
  get myPlayerData() {
    const { uid, name, level, sex, headIcon, headFrame } = this
    return { base: { uid, name, level, sex, headIcon, headFrame } }
  }

  /**
   * Experience for passing all levels up to and including this one. If levels 1 to 3 ask for 10,
   * 20 and 30, level 3 gives 60. The negative value of the last level is left out instead of
   * lowering the sum.
   */
  getTotalExp(level: number): number {
    return Game.tpl
      .getInfo(TplType.MasterUpGrade)
      .filter(({ id, exp }) => id >= 1 && id <= level && exp > 0)
      .reduce((sum, { exp }) => sum + exp, 0)
  }

  /** Whether only a grade holds the level back. */
  isMaxLevel(): boolean {
    const now = Game.tpl.getInfo(TplType.MasterGrade, this.grade)
    const next = Game.tpl.getInfo(TplType.MasterGrade, this.grade + 1)
    // With nextLV 20 and a further grade in the table, level 20 gives true and 19 false. At the
    // last grade it is false at any level, since no grade can lift the limit.
    return !!now && !!next && this._level >= now.nextLV
  }

  sysSettingRec({ system }: { system: SysSetting }): void {
    this.sysSetting = system
  }

  setBlogConfig(config: SysSetting['blogConfig']): void {
    // Changes the switches only, so the count of renames and the battle speed survive.
    if (this.sysSetting) this.sysSetting.blogConfig = config
    else this.sysSetting = { blogConfig: config }
  }

  get musicOn(): boolean {
    return this.sysSetting ? !!this.sysSetting.blogConfig?.music : true
  }

  get soundOn(): boolean {
    return this.sysSetting ? !!this.sysSetting.blogConfig?.soundEffects : true
  }

  get voiceOn(): boolean {
    return this.sysSetting ? !!this.sysSetting.blogConfig?.voice : true
  }

  /** Renews the leader's own attributes; nothing before the level is known. */
  updateMasterCp(): void {
    // A level of 0 means that no role has arrived; the cached values stay as they are.
    if (!this._level) return
    // The level's attributes go in apart from the other sources. Nothing here notices a new
    // leaderSkin or changed hallow data, so whoever changes them has to call this method
    // afterwards.
    const { attr, cp } = leaderPower(Game.tpl, this.getLevelAttr(), [
      this.getGradeAttr(),
      this.getSkinAttr(),
      this.hallowData.getSkillAttr(),
      this.hallowData.getGradeUpAttr(),
    ])
    this._masterAttr = attr
    this._masterCp = cp
  }

  get masterAttr(): AttrDic | undefined {
    // Fills the cache on first use; still undefined while the level is 0.
    if (!this._masterAttr) this.updateMasterCp()
    return this._masterAttr
  }

  get masterCp(): number {
    // Also catches NaN. As long as the power isn't above 0, each read calculates again.
    if (!(this._masterCp > 0)) this.updateMasterCp()
    return this._masterCp
  }

  /**
   * Overrides the power until the next updateMasterCp, leaves the attributes alone and sends no
   * message.
   */
  set masterCp(cp: number) {
    this._masterCp = cp
  }
}
