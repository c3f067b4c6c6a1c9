/*
 * Holds the rules of the towers that fights by hand and automatic climbs share. A tower and a
 * floor number are turned into a Floor, from which the fights are built, one for each wave. When
 * they are won, the floor is counted and its items are returned for the caller to hand out. The
 * same Floor also leads to the records of those who passed it.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { LarderFloorRow } from '#game/base/data/wild/larderRows'
import { floorTable, floorWaves, larderFights, larderFunction, TOWERS } from '#game/base/rules/larder'
import { TplType } from '#game/base/tpl/TplType'
import type { BattleRecord } from '#game/play/battle/record'
import type { LarderPasses, LarderTower } from '#game/play/wild/larder/messages'
import '../../../../content/tables/wild/larder'
import type { SideSetup } from '../../../battle/fight'
import { sideOf } from '../../../battle/sides'
import { nobody, stageTeam } from '../../../battle/teams'
import type { Player, Role } from '../../../feature'
import { parseItems } from '../../../goods/items'
import { isOpen } from '../../../opened'
import { notePass, type PassedStage, recordsOf } from '../../../passes'
import { findRow, rowOf } from '../../../rows'
import { countDeed } from '../../../tasks/groups'
import type { World } from '../../../world'

/**
 * Leaves out the type, which is the key in the map, and the status, which comes from the running
 * climb.
 */
export type TowerState = Omit<LarderTower, 'type' | 'autoStatus'>

declare module '../../../feature' {
  interface Role {
    larder: { towers: Record<number, TowerState>; hasEntered: boolean }
  }
}

export interface Floor {
  tower: number
  row: LarderFloorRow
}

export const towers = Array.from({ length: TOWERS }, (_, index) => index + 1)

/**
 * Creates the entry at its first use, even for a mere look, so callers should have checked the
 * tower number.
 */
export const towerOf = ({ larder }: Role, tower: number): TowerState =>
  (larder.towers[tower] ??= { passedFloor: 0, todayPassed: 0, mopTimes: 0, rewardGot: {} })

export function floorOf(tower: number, floor: number): Floor | null {
  const row = towers.includes(tower) && findRow(floorTable(tower), floor)
  return row ? { tower, row } : null
}

/** Climbing the first tower opens the others. */
export function mayEnter(player: Player, tower: number): boolean {
  // Holds for the first tower as well, which is measured against its own mainLayer.
  const climbed = towerOf(player.role, 1).passedFloor >= rowOf(TplType.LarderConfig, tower).mainLayer
  return isOpen(player, larderFunction(tower)) && climbed
}

/** A team for a tower, without those of other camps than its own. */
function sideIn(role: Role, tower: number, wave: number): SideSetup {
  const { camps } = rowOf(TplType.LarderConfig, tower)
  const side = sideOf(role, larderFights(tower), wave)
  return {
    ...side,
    fighters: side.fighters.filter(({ hero }) => !camps || rowOf(TplType.Hero, hero.tid).camp === camps),
  }
}

/** A team for each wave. */
export function fightsOf(role: Role, { tower, row }: Floor) {
  // Waves count from 1 and the index from 0, hence the + 1 when the team is looked up.
  return floorWaves(row).map((lineUp, index) => ({
    story: { funcId: larderFights(tower), level: row.level },
    sides: [sideIn(role, tower, index + 1), nobody('塔里的住户', stageTeam(lineUp))] as [SideSetup, SideSetup],
  }))
}

/** A floor as people speak of it. */
const fame = (floor: Floor): PassedStage => ({
  key: `larder-${floor.tower}-${floor.row.level}`,
  // Judged by progress, so a role that has climbed beyond the floor counts too.
  by: role => towerOf(role, floor.tower).passedFloor >= floor.row.level,
  fights: role => fightsOf(role, floor),
})

/** Counts a floor as passed, and answers what it brings: nothing if that had happened meanwhile. */
export function pass(role: Role, floor: Floor, records: readonly BattleRecord[]): ItemRecord[] {
  const state = towerOf(role, floor.tower)
  const { level, addReward, reward } = floor.row
  // Only the next floor counts. If floor 8 was passed by hand and is reported again, 8 is not 8 +
  // 1, so nothing is raised or paid twice.
  if (level !== state.passedFloor + 1) return []
  state.passedFloor = level
  state.todayPassed++
  notePass(role, fame(floor).key, records)
  countDeed(role, 'larder')
  // Items are only returned here; the caller must give them to the player.
  return [...parseItems(addReward), ...parseItems(reward)]
}

/** Each pass with the one thing that it is remembered for. */
export function passesOf(world: World, floor: Floor): LarderPasses {
  const { fast, low, early } = recordsOf(world, fame(floor))
  // The three records are shown together or not at all.
  if (!fast || !low || !early) return {}
  const of = ({ roleBase, replayUids }: typeof fast) => ({ roleBase, replayUids })
  return {
    fast: { ...of(fast), costTime: fast.costTime },
    low: { ...of(low), power: low.power },
    early: { ...of(early), passTime: early.passTime },
  }
}
