/*
 * Checks which heroes fight in which mode, through the requests that save a formation and the
 * sides built from it. A player who has saved nothing fights with the first heroes; a saved story
 * team also serves the modes without one of their own. Saving, freeing and losing heroes all
 * change these teams, and the fight locks on the heroes follow. The last test is apart from this
 * and compares the power computed for enemy codes.
 */
import { beforeEach, expect, test } from 'vitest'
import type { Team } from '#game/base/data/position/PositionData'
import { MsgSrvBattle, MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { sideOf } from '../../server/battle/sides'
import { teamOf } from '../../server/features/position/formations'
import { give, put, remove } from '../../server/goods/bag'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from './player'

const STORY = 1000
const ARENA = 1090
const DEFENCE = 1091

let one: TestPlayer
let heroes: string[]
beforeEach(() => {
  one = new TestPlayer()
  heroes = one.role.heroes.map(({ uid }) => uid)
})

const team = (...grids: [uid: string, pos: number][]): Team => ({
  posNum: 1,
  tid: 1,
  grids: grids.map(([uid, pos]) => ({ uid, pos })),
})
/**
 * Gives the numbers of confirmations and of toasts: [1, 0] is a saved formation, [0, 1] a refused
 * one.
 */
const save = (funcId: number, ...positions: Team[]) => {
  one.ask(MsgSrvBattle.PositionUpdateReq, { funcPosition: { funcId, positions } })
  return [one.told(MsgSrvBattle.PositionUpdateRec).length, one.told(MsgSrvNotice.ToastRec).length]
}
/**
 * Without a funcId this is the story team.
 */
const fighting = (funcId?: number) => sideOf(one.role, funcId).fighters.map(({ hero, pos }) => [hero.uid, pos])

test('the first heroes fight by themselves, new ones join them until the player arranges the team', () => {
  expect(fighting().map(([uid]) => uid)).toEqual(heroes)
  // Whoever is content with them as they stand has arranged nothing.
  save(STORY, { ...teamOf(one.role), grids: teamOf(one.role).grids.toReversed() })
  const [fourth] = give(one.player, '1:40201:1')
  one.settle()
  expect(fighting()).toHaveLength(4)
  expect(one.told(MsgSrvBattle.PositionRec)).toHaveLength(1)
  expect(save(STORY, team([heroes[0]!, 3], [fourth!.uid, 8]))).toEqual([1, 0])
  // The team is arranged by now, so this hero stays out and the two saved ones fight alone.
  give(one.player, '1:10101:1')
  one.settle()
  expect(fighting()).toEqual([
    [heroes[0], 3],
    [fourth!.uid, 8],
  ])
  // Other modes begin with the same team, until they have one of their own.
  expect(fighting(DEFENCE)).toEqual(fighting())
  // The defence now has its own team, while the arena still follows the story.
  save(DEFENCE, team([heroes[2]!, 1]))
  expect([fighting(DEFENCE), fighting(ARENA)]).toEqual([[[heroes[2], 1]], fighting()])
})

test('only a formation that can stand is saved', () => {
  const [a, b] = heroes as [string, string, string]
  // The same hero under another uid, to show that two of a kind cannot stand together, even in
  // different teams.
  put(one.player, [{ ...one.role.heroes[0]!, uid: 'twin' }])
  put(one.player, [{ type: ItemType.Vehicle, tid: 8001, num: 1, uid: 'cart' }])
  const second = (rest: Partial<Team>) => ({ ...team([b, 2]), posNum: 2, ...rest })
  // In order: no team, an empty one, an unknown mode, a place the formation lacks, a shared place,
  // twins in one team and across two, a repeated posNum, an unknown formation, a vehicle not
  // owned, a hallowType that is refused, and one vehicle in two teams.
  const wrong: [number, ...Team[]][] = [
    [STORY],
    [STORY, team()],
    [77, team([a, 1])],
    [STORY, team([a, 4])],
    [STORY, team([a, 1], [b, 1])],
    [STORY, team([a, 1], ['twin', 2])],
    [STORY, team([a, 1]), second({ grids: [{ uid: 'twin', pos: 1 }] })],
    [STORY, team([a, 1]), team([b, 2])],
    [STORY, { ...team([a, 1]), tid: 99 }],
    [STORY, { ...team([a, 1]), vehicleUid: 'nobody' }],
    [STORY, { ...team([a, 1]), hallowType: 1 }],
    [STORY, { ...team([a, 1]), vehicleUid: 'cart' }, second({ vehicleUid: 'cart' })],
  ]
  // The positions stand on both sides of the comparison so that a failure shows which case it was.
  for (const [funcId, ...positions] of wrong)
    expect([positions, save(funcId, ...positions)]).toEqual([positions, [0, 1]])
  // Who left meanwhile is no reason to refuse the others.
  expect(save(STORY, { ...team([a, 1], ['gone', 2]), vehicleUid: 'cart' }, second({}))).toEqual([1, 0])
  // The missing hero is dropped from the grid, and the rest is kept as sent.
  expect(teamOf(one.role)).toMatchObject({ vehicleUid: 'cart', grids: [{ uid: a, pos: 1 }] })
})

test('heroes in a kept formation are held until they are freed; heroes that are gone leave all formations', () => {
  const [a, b, c] = heroes as [string, string, string]
  const held = () => one.role.heroes.filter(({ lock }) => lock?.heroFight).map(({ uid }) => uid)
  // Heroes that fight by themselves are held as well, before anything is saved.
  expect(held()).toEqual([a, b, c])
  save(STORY, team([a, 1], [b, 2]))
  // Only the hero whose lock changes is told; a and b stay held without a message.
  expect(one.told(MsgSrvHero.LockChangeRec)).toEqual([{ lock: { ownerUid: c, heroFight: false } }])
  save(DEFENCE, team([a, 1], [c, 2]))
  // One request takes the hero out of both formations, and the answer names them.
  one.ask(MsgSrvBattle.PositionOffOneHeroReq, { heroUid: a })
  expect(one.told(MsgSrvBattle.PositionOffOneHeroRec)).toEqual([{ heroUid: a, funcIds: [STORY, DEFENCE] }])
  expect(held()).toEqual([b, c])
  remove(one.player, [b])
  // The story has lost a and b and stays empty: it does not fall back to the first heroes.
  expect([fighting(), fighting(DEFENCE)]).toEqual([[], [[c, 2]]])
})

test('the power of enemies is told in the order of their line-ups, as the story recommends it', () => {
  one.ask(MsgSrvBattle.CalcEnemyCpReq, { codes: ['阵法=1&阵容=2:90100:30:0', '阵容=2:90100:1:0', '静态实例=1'] })
  const [{ powers }] = one.told(MsgSrvBattle.CalcEnemyCpRec) as [{ powers: number[] }]
  expect(powers[1]).toBeGreaterThan(0)
  expect(powers[0]).toBeGreaterThan(powers[1]!)
  expect(powers[2]).toBeGreaterThan(powers[0]!)
  // Codes and expected powers come from the same filtered rows, so they keep one order, and the
  // computed power must equal recPower exactly.
  const stages = rowsOf(TplType.ZhuXian).filter(({ id }) => [1, 200, 540].includes(id))
  one.ask(MsgSrvBattle.CalcEnemyCpReq, { codes: stages.map(({ enemy }) => String(enemy)) })
  expect(one.told(MsgSrvBattle.CalcEnemyCpRec)).toEqual([{ powers: stages.map(({ recPower }) => recPower) }])
})
