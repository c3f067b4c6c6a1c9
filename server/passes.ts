import type { BattleRecord } from '#game/play/battle/record'
import type { PassRecord, StageRecords } from '#game/play/zhuXian/messages'
import { type FightSetup, fight } from './battle/fight'
import { DAY } from './calendar'
import type { Role } from './feature'
import { shelfOf } from './features/video/shelf'
import { snapshotOf } from './people'
import type { World } from './world'

type Pass = Omit<PassRecord, 'roleBase'>

declare module './feature' {
  interface Role {
    /** How the player passed each stage, by the stage's key. */
    passes: Record<string, Pass>
  }
}

interface Deed extends Pass {
  role: Role
}

/** A stage that people pass: its name among all, who of the townsfolk did, and the fights that it took them. */
export interface PassedStage {
  key: string
  by(role: Role): boolean
  fights(role: Role): Pick<FightSetup, 'story' | 'sides'>[]
}

/** As many of the weakest and the strongest townsfolk are asked. */
const TRIES = 2

function passOf(records: readonly BattleRecord[], power: number, passTime: number): Pass {
  return {
    replayUids: records.map(({ uid }) => uid),
    costTime: records.reduce((sum, { startTime, endTime }) => sum + endTime - startTime, 0),
    power,
    passTime,
  }
}

/** Keeps how a player passed a stage. */
export function notePass(role: Role, key: string, records: readonly BattleRecord[]): void {
  const power = records.reduce((sum, { side1 }) => sum + side1.snapshot.base.power, 0)
  role.passes[key] = passOf(records, power, records.at(-1)!.endTime)
}

const known = new WeakMap<World, Map<string, Deed[]>>()

/** Townsfolk fight when somebody asks for them, once. */
function neighbours(world: World, stage: PassedStage): Deed[] {
  let deeds = known.get(world)
  if (!deeds) known.set(world, (deeds = new Map()))
  let found = deeds.get(stage.key)
  if (found) return found
  const people = world.people
    .townsfolk()
    .filter(role => stage.by(role))
    .sort((a, b) => a.player.power - b.player.power)
  found = [...new Set([...people.slice(0, TRIES), ...people.slice(-TRIES)])].flatMap(
    role => attempt(world, stage, role) ?? [],
  )
  deeds.set(stage.key, found)
  return found
}

function attempt(world: World, { key, fights }: PassedStage, role: Role): Deed | null {
  const seed = [...`${key}${role.id}`].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 2 ** 31, 7)
  const passTime = role.createTime + Math.round((DAY * (seed % 1000)) / 1000)
  const setups = fights(role).map((setup, index) => ({
    ...setup,
    uid: `${key}-${role.id}-${index + 1}`,
    seed,
    now: passTime,
  }))
  const records = setups.map(fight)
  if (!records.length || records.some(({ winner }) => winner !== 1)) return null
  shelfOf(world).lend(setups)
  const power = records.reduce((sum, { side1 }) => sum + side1.snapshot.base.power, 0)
  return { role, ...passOf(records, power, passTime) }
}

/** The quickest pass of a stage, the one with the least power, and the first. */
export function recordsOf(world: World, stage: PassedStage): StageRecords['record'] {
  const players = world.roles.all().flatMap(role => {
    const pass = role.passes[stage.key]
    return pass ? { role, ...pass } : []
  })
  const all = [...players, ...neighbours(world, stage)]
  const least = (of: 'costTime' | 'power' | 'passTime'): PassRecord | undefined => {
    const [best] = all.toSorted((a, b) => a[of] - b[of])
    if (!best) return undefined
    const { role, ...pass } = best
    return { roleBase: snapshotOf(role).base, ...pass }
  }
  if (!all.length) return {}
  return { fast: least('costTime')!, low: least('power')!, early: least('passTime')! }
}
