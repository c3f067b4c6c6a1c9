/*
 * Checks the server's side of furniture without a client: drawing pieces, paying for them, raising
 * them and taking them apart. Requests go through a TestPlayer, and the results are read from the
 * role's goods and from the messages the player was told.
 */
import { expect, test } from 'vitest'
import { MsgSrvHeroRoom, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { makeOf } from '../../content/furniture'
import { Dice } from '../../server/battle/dice'
import { drawFurniture } from '../../server/features/heroRoom/furniture'
import { give } from '../../server/goods/bag'
import { countOf, itemsOf } from '../../server/goods/owned'
import { TestPlayer } from '../server/player'

const [BLUEPRINT, PLANKS] = [100120, 100121]

test('of ten pieces one is better than the plainest, though most are plain', () => {
  // A fixed seed makes the draws the same on every run, so the share below cannot fail by chance.
  const dice = new Dice(7)
  const tens = Array.from({ length: 300 }, () => drawFurniture(dice, 10).map(makeOf))
  expect(tens.every(makes => makes.some(make => make > 0))).toBe(true)
  // 300 draws of ten make 3000 pieces.
  const plain = tens.flat().filter(make => make === 0).length / 3000
  expect(plain).toBeGreaterThan(0.7)
})

test('pieces are made for their price, and stages pay once on the way, then begin anew', () => {
  const one = new TestPlayer()
  const { player, role } = one
  const made = () => itemsOf(role, ItemType.Furniture).length
  one.ask(MsgSrvHeroRoom.GetFurReq, { type: 1 })
  // With an empty bag nothing is made, and the player is told of the shortage once.
  expect([made(), one.told(MsgSrvNotice.ShortageRec).length]).toEqual([0, 1])
  give(player, `3:${BLUEPRINT}:20`)
  one.ask(MsgSrvHeroRoom.GetFurReq, { type: 2 })
  // Ten pieces cost ten of the twenty blueprints, and each piece brings two planks along.
  expect([made(), countOf(role, ItemType.Prop, BLUEPRINT), countOf(role, ItemType.Prop, PLANKS)]).toEqual([10, 10, 20])
  expect(one.told(MsgSrvHeroRoom.GetFurDataRep)).toEqual([{ data: { gainCnt: 10 } }])
  role.furnitureDraws = 385
  one.ask(MsgSrvHeroRoom.GetFurReq, { type: 2 })
  // 385 and 10 make 395, of which 390 are taken off, leaving 5. The ten blueprints left are spent
  // on the draw, so the twenty now in the bag come from the stage passed on the way.
  expect([role.furnitureDraws, countOf(role, ItemType.Prop, BLUEPRINT)]).toEqual([5, 20])
})

test('what went into a piece comes back when it is taken apart, and too much at once too', () => {
  const one = new TestPlayer()
  const { player, role } = one
  give(player, `13:6001:1#13:6002:1#3:${PLANKS}:700`)
  const [piece, other] = itemsOf(role, ItemType.Furniture)
  const planks = () => countOf(role, ItemType.Prop, PLANKS)
  const items = [{ type: ItemType.Prop, tid: PLANKS, num: 600 }]
  const feed = () => one.ask(MsgSrvHeroRoom.FurUpLvReq, { uid: piece!.uid, costUids: [other!.uid], consume: { items } })
  // 15 levels take 6000: all the planks, so that the other piece comes back as planks.
  feed()
  // 700 planks less 600 leave 100, and the other piece returns as 5 more: 105.
  expect([piece!.level, piece!.exp, itemsOf(role, ItemType.Furniture).length, planks()]).toEqual([15, 0, 1, 105])
  feed()
  // The same request again costs nothing, as the piece already has its 15 levels.
  expect(planks()).toBe(105)
  one.ask(MsgSrvHeroRoom.FurRecoveryReq, { uids: [piece!.uid, 'nothing'] })
  // The piece gives back the 600 planks it was fed and 5 for itself, so 105 becomes 710. The
  // unknown uid is passed over without stopping the rest.
  expect([itemsOf(role, ItemType.Furniture), planks()]).toEqual([[], 710])
})
