/*
 * Checks the hero atlas and its bonds as client state, fed with records and no server behind it.
 * tujianRec and tujianNewRec say who was met, tujianRewardRec marks a card active, and the yoke
 * calls do the like for bonds; counts, attributes and dots are then read back. Bond data has to
 * arrive before single bond updates count. The few cards and bonds are rebuilt before each test.
 */
import { beforeEach, expect, it } from 'vitest'
import type { TujianData } from '#game/base/data/tujian/TujianData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { startState } from '../data/state'

let state: ReturnType<typeof startState>
let atlas: TujianData

beforeEach(() => {
  const card = (id: number, type: number) => ({ id, type, cardId: id + 1, infoId: id + 1 })
  const hero = (protoId: number, star: number, camp: number, job: number) => {
    return { id: protoId + 1, name: 'h', protoId, star, camp, job, damage: 1 }
  }
  const bond = (id: number, sort: number, heroIds: string) => ({ id, sort, heroIds, attrUp: `1:${id}`, name: 'b' })
  state = startState({
    [TplType.Tujian]: [card(10, 2), card(20, 3), card(30, 2), card(40, 2)],
    [TplType.Hero]: [hero(10, 3, 2, 1), hero(20, 4, 1, 2), hero(30, 3, 1, 1), hero(40, 4, 6, 2)],
    [TplType.TujianYoke]: [bond(1, 3, '10#20'), bond(2, 1, '30'), bond(3, 3, '20#40')],
  })
  atlas = state.data.tujianData
})

const met = (...ids: number[]) => Object.fromEntries(ids.map(protoId => [protoId, { protoId, active: false }]))
const order = () => atlas.getDetailData().map(({ hero, idx, heroIdx }) => [hero.protoId, idx, heroIdx])
const dots = () => [DotType.HeroTujianTab, DotType.HeroYokeEnter, DotType.HeroEnter].map(DotTool.isShow)

it('shows the highest grade first, and in it star, then camp', () => {
  // Card 20 leads with type 3; among type 2, 40 has star 4, and 30 beats 10 by its lower camp. idx
  // skips 0 and 2, one place before each type, while heroIdx counts cards alone.
  expect(order()).toEqual([
    [20, 1, 0],
    [40, 3, 1],
    [30, 4, 2],
    [10, 5, 3],
  ])
  atlas.setFilterData({ job: 1 })
  expect(order().map(([protoId]) => protoId)).toEqual([30, 10])
  expect(atlas.isGotProtoIdHero(10)).toBe(false)
})

it('keeps who was met, and lights the dot for rewards among the cards shown', () => {
  atlas.tujianYokeRec({ yokeGots: {} })
  atlas.tujianRec({ data: { ...met(10), 20: { protoId: 20, active: true } } })
  expect([atlas.tujianStatus, atlas.tujianTotal, atlas.getProtoIdHeroNum()]).toEqual([{ 3: 1 }, { 2: 3, 3: 1 }, 2])
  expect(dots()[0]).toBe(true)
  atlas.tujianRewardRec({ protoId: 10 })
  expect([atlas.tujianStatus, atlas.getDetailData()[3]?.srv?.active]).toEqual([{ 2: 1, 3: 1 }, true])
  // Card 40 was never met, so the counts stay, though the message is raised again.
  atlas.tujianRewardRec({ protoId: 40 })
  expect(atlas.tujianStatus).toEqual({ 2: 1, 3: 1 })
  expect(state.raised.filter(([id]) => id === MsgCliHero.TujianRewardRec)).toHaveLength(2)

  for (const tid of [1, 2, 3]) for (const protoId of [10, 20, 30]) atlas.tujianYokeActiveRec({ tid, protoId })
  for (const tid of [1, 2]) atlas.tujianYokeRewardRec({ tid })
  atlas.tujianYokeRewardRec({ tid: 3 })
  expect(dots()).toEqual([false, false, false])
  // Card 30 has job 1, so its waiting reward lights nothing while job 2 is chosen.
  atlas.setFilterData({ job: 2 })
  atlas.tujianNewRec({ protoId: 30 })
  expect([atlas.isGotProtoIdHero(30), dots()[0]]).toEqual([true, false])
  atlas.setFilterData({})
  atlas.dotSHow()
  expect(dots()[0]).toBe(true)
})

it('asks for the bonds until it knows them, and judges by their members who is complete', () => {
  atlas.tujianRec({ data: met(10, 30) })
  expect(state.sent).toEqual([[MsgSrvHero.TujianYokeReq, null]])
  // An update that comes before the bond data is dropped.
  atlas.tujianYokeActiveRec({ tid: 1, protoId: 10 })
  expect([atlas.yokeData, atlas.getTujianTotalAttr()]).toEqual([undefined, []])

  const record = (tid: number, active: boolean, actives?: number[]) => ({ tid, active, got: false, actives })
  // The members decide, not the active flag: bond 2 has its one member 30 and counts as complete,
  // bond 3 lists none and does not. Bond 1 still adds 1:1 for member 10 alone.
  atlas.tujianYokeRec({ yokeGots: { 1: record(1, true, [10]), 2: record(2, false, [30]), 3: record(3, true) } })
  // Bonds 1 and 3 share a place.
  expect(atlas.yokeData?.map(({ id, srv }) => [id, srv?.active])).toEqual([
    [2, true],
    [3, false],
  ])
  expect([atlas.getTujianTotalAttr(), dots()[1]]).toEqual([['1:1', '1:2'], true])
  atlas.tujianYokeRewardRec({ tid: 2 })
  expect(dots()[1]).toBe(false)
  // Card 40 belongs to bond 3 and can now be activated there, which lights the dot until that is
  // done.
  atlas.tujianNewRec({ protoId: 40 })
  expect(dots()[1]).toBe(true)
  atlas.tujianYokeActiveRec({ tid: 3, protoId: 40 })
  expect([dots()[1], atlas.getTujianTotalAttr().length, state.sent.length]).toEqual([false, 3, 1])
})
