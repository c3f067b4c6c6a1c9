import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import type { BattleRecord } from '#game/play/battle/record'
import type { LarderAutoStatus } from '#game/play/wild/larder/messages'
import { fightUnseen } from '../../../battle/watched'
import type { Player, Role } from '../../../feature'
import { give } from '../../../goods/bag'
import { sumItems } from '../../../goods/items'
import { features } from '../../../registry'
import type { World } from '../../../world'
import { type Floor, fightsOf, floorOf, pass } from './towers'

/** A player's teams climb a tower by themselves. */
interface Run {
  tower: number
  startFloor: number
  passFloor: number
  reward: ItemRecord[]
  /** The waves of the present floor that are beaten. */
  beaten: BattleRecord[]
  timer: NodeJS.Timeout
}

/** How long a wave takes, in milliseconds. */
export const WAVE = 10000

/** It lasts as long as its player is here: each floor is paid at once, so nothing is lost with it. */
const runs = new WeakMap<Role, Run>()

export const isClimbing = (role: Role, tower?: number): boolean => {
  const run = runs.get(role)
  return !!run && (!tower || run.tower === tower)
}

export function statusOf(role: Role, tower: number): LarderAutoStatus {
  const run = runs.get(role)
  if (!run || run.tower !== tower)
    return { type: tower, autoing: false, startFloor: 0, passFloor: 0, currentFloor: 0, reward: { items: [] } }
  const { startFloor, passFloor, reward } = run
  return {
    type: tower,
    autoing: true,
    startFloor,
    passFloor,
    currentFloor: startFloor + passFloor,
    reward: { items: reward },
  }
}

export function startRun(player: Player, { tower, row }: Floor): void {
  const { role, world } = player
  const timer = setInterval(() => fightOn(world, role), WAVE).unref()
  runs.set(role, { tower, startFloor: row.level, passFloor: 0, reward: [], beaten: [], timer })
  tell(player, tower)
}

const tell = ({ role, send }: Player, tower: number) =>
  send(MsgSrvWild.LarderAutoChallengeUpdateRec, { autoStatus: statusOf(role, tower) })

/** The next wave. A player who is just coming back finds the tower as it was. */
function fightOn(world: World, role: Role): void {
  const player = world.playerOf(role)
  const run = runs.get(role)
  if (!player || !run) return
  const floor = floorOf(run.tower, run.startFloor + run.passFloor)!
  const fights = fightsOf(role, floor)
  const record = fightUnseen(player, fights[run.beaten.length]!)
  if (record?.winner !== 1) endRun(player)
  else {
    run.beaten.push(record)
    if (run.beaten.length < fights.length) player.send(MsgSrvWild.LarderWaveRec, { posNum: run.beaten.length + 1 })
    else climb(player, run, floor)
  }
  for (const { settled } of features) settled?.(player)
  world.changed(role)
}

function climb(player: Player, run: Run, floor: Floor): void {
  const items = pass(player.role, floor, run.beaten)
  Object.assign(run, { passFloor: run.passFloor + 1, beaten: [], reward: sumItems([...run.reward, ...items]) })
  give(player, items)
  if (floorOf(run.tower, run.startFloor + run.passFloor)) tell(player, run.tower)
  else endRun(player)
}

export function endRun({ role, send }: Player): void {
  const run = dropRun(role)
  if (!run) return
  const { tower: type, startFloor, passFloor, reward } = run
  send(MsgSrvWild.LarderAutoChallengeResultsRec, { type, startFloor, passFloor, reward: { items: reward } })
}

/** Ends a run without a word. */
export function dropRun(role: Role): Run | undefined {
  const run = runs.get(role)
  clearInterval(run?.timer)
  runs.delete(role)
  return run
}
