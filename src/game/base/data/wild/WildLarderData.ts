/*
 * Keeps what is known of each larder tower in a map by tower number, and the attempts by function
 * id, and derives sweeps, claimable rewards and two red dots from them. Full news, single towers,
 * attempts, automatic runs and claimed rewards each have their own entry method. Automatic runs
 * pass through climbed, which turns the progress of a run into the highest floor. Changes to
 * towers or attempts end in showDot, so the dots follow the latest state.
 */
import { MsgCliWild, type MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { type FloorTable, floorTable, floorWaves, larderFunction, TOWERS } from '#game/base/rules/larder'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { Attempts } from '#game/play/buyNumToFunction/messages'
import type { LarderAutoEnd, LarderTower } from '#game/play/wild/larder/messages'
import { attemptsOf } from './attempts'

const REASON = '美食神殿'

/** The towers of the larder temple, and how high the player has climbed each. */
export class WildLarderData {
  readonly maxType = TOWERS
  isDot = false
  /** The player has seen what the first floors bring. */
  hasEntered = true
  /** The wave that an automatic run fights. */
  wareNum = 0
  private readonly towers = new Map<number, LarderTower>()
  private playTimes: Record<number, Attempts> = {}

  // ---- towers --------------------------------------------------------------------------------------

  getWower(tower: number): LarderTower | null {
    return this.towers.get(tower) ?? null
  }

  getPassFloor(tower: number): number {
    // A tower without a record counts as not climbed, floor 0.
    return this.getWower(tower)?.passedFloor ?? 0
  }

  /** The floor table of a tower, 1 to 7. */
  getTpl(tower: number): FloorTable {
    return floorTable(tower)
  }

  /** The line-ups of a floor, one a wave. */
  getMonsterList(tower: number, floor: number): string[] {
    const row = Game.tpl.getInfo(this.getTpl(tower), floor)
    return row ? floorWaves(row) : []
  }

  /** Whether the player has climbed the first tower that high. */
  isLayer(floor: number): boolean {
    return this.getPassFloor(1) >= floor
  }

  getFunctionOpenNum(tower: number): number {
    return larderFunction(tower)
  }

  // ---- sweeps --------------------------------------------------------------------------------------

  private attemptsAt(tower: number) {
    // Attempts are filed under the function id of the tower, not under its number. Without an
    // entry attemptsOf takes nothing as used and returns the full free count.
    const funcId = larderFunction(tower)
    return attemptsOf(funcId, this.playTimes[funcId])
  }

  getSweepNum(tower: number): number {
    return this.attemptsAt(tower).left
  }

  getCanBuyNum(tower: number): number {
    return this.attemptsAt(tower).canBuy
  }

  // ---- news ----------------------------------------------------------------------------------------

  setAll({ towers, playTimes, hasEntered }: MsgBody<typeof MsgSrvWild.LarderAllDataRec>): void {
    // Towers are added or replaced one by one, so a tower missing from this news keeps its old
    // record, while playTimes is replaced as a whole.
    for (const tower of towers) this.towers.set(tower.type, tower)
    this.playTimes = playTimes
    this.hasEntered = hasEntered
    this.showDot()
  }

  setTower(tower: LarderTower): void {
    this.towers.set(tower.type, tower)
    this.showDot()
  }

  setPlayTimes(funcId: number, playTimes: Attempts): void {
    this.playTimes[funcId] = playTimes
    this.showDot()
  }

  updateAuto({ autoStatus }: MsgBody<typeof MsgSrvWild.LarderAutoChallengeUpdateRec>): void {
    const tower = this.getWower(autoStatus.type)
    if (!tower) return
    this.wareNum = 1
    // Stored before the message goes out, so a listener that looks the tower up finds the new
    // status and floor.
    tower.autoStatus = autoStatus
    this.climbed(tower, autoStatus)
    Game.msg.sendCli(MsgCliWild.AutoChallengeUpdateRec, { autoStatus })
  }

  endAuto(end: LarderAutoEnd): void {
    const tower = this.getWower(end.type)
    if (!tower) return
    // A copy is changed here, because updateAuto sent the stored object along with its message,
    // and whoever kept that one should not see it change.
    tower.autoStatus = { ...tower.autoStatus, autoing: false }
    this.climbed(tower, end)
  }

  private climbed(
    tower: LarderTower,
    { startFloor, passFloor }: Pick<LarderAutoEnd, 'startFloor' | 'passFloor'>,
  ): void {
    // passFloor counts the floors of the whole run, with startFloor as the first. A run from floor
    // 11 that passed 3 has reached 13; one that passed none gives 10, the floor before the start.
    const reached = startFloor + passFloor - 1
    // Adds only the floors gained since the last news, so repeated news of one run is not counted
    // twice: after 13, news of 15 adds 2. It needs the old passedFloor and must stay above the
    // next line.
    tower.todayPassed += reached - tower.passedFloor
    tower.passedFloor = reached
    this.showDot()
  }

  setWave(posNum: number): void {
    this.wareNum = posNum
    Game.msg.sendCli(MsgCliWild.AutoWareUpdateRec)
  }

  rewardGot(tid: number): void {
    const row = Game.tpl.getInfo(TplType.LarderReward, tid)
    // The reward row tells which tower it belongs to; an unknown reward or a tower without a
    // record leaves everything as it is.
    const tower = row && this.getWower(row.type)
    if (!tower) return
    tower.rewardGot[tid] = true
    Game.msg.sendCli(MsgCliWild.LarderRewardRec)
    this.showDot()
  }

  // ---- dots ----------------------------------------------------------------------------------------

  /** Whether a tier reward of a tower waits to be claimed. */
  isRewardDot(tower: number): boolean {
    // The defaults let an unknown tower pass as one with floor 0 and nothing claimed.
    const { rewardGot = {}, passedFloor = 0 } = this.getWower(tower) ?? {}
    return Game.tpl
      .getInfo(TplType.LarderReward, null, { type: tower })
      .some(({ id, layer }) => !rewardGot[id] && layer <= passedFloor)
  }

  showDot(): void {
    const open = Game.play.func.checkOpen(FuncId.LarderOpen, false)
    const all = open ? [...this.towers.keys()] : []
    const reward = all.some(tower => this.isRewardDot(tower))
    // Sweeps count only in a tower with at least one passed floor, so free attempts alone light
    // nothing before the first climb. A waiting reward lights this dot as well as its own.
    this.isDot = reward || all.some(tower => this.getPassFloor(tower) > 0 && this.getSweepNum(tower) > 0)
    DotTool.setDot(DotType.WildLarderReward, REASON, reward)
    DotTool.setDot(DotType.WildLarder, REASON, this.isDot)
    Game.msg.sendCli(MsgCliWild.WildShowDot)
  }
}
