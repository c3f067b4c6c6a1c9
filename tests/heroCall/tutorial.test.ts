/*
 * Follows the guide as a new player would: the first tasks are claimed, then the taps go wherever
 * the helper asks, through the first ten calls and back out of the summoning window. The steps
 * form one chain in a single test, and each of them needs the state that the one before left
 * behind.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/modules'
import { HCCallResultMan } from '#game/play/heroCall/CallResult/HCCallResultMan'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { startClient, type TestClient } from '../client'

let client: TestClient

beforeAll(async () => {
  client = await startClient()
  await client.connect('新来的', 'stage 2')
})
afterAll(() => client.stop())

const guide = () => Game.play.guide.ui!

/** Reads what the helper says, and taps where the hand points. */
async function follow(): Promise<void> {
  const { nodeTip, spot } = guide()
  // While the tip is visible it takes the tap; only without it does the tap go to the spot.
  client.tap(nodeTip.activeInHierarchy ? nodeTip : spot)
  await client.settle()
}

test('the helper leads a new player to the first ten heroes, and home again', async () => {
  const claim = async (taskId: number) => {
    Game.msg.sendSrv(MsgSrvTask.OnePrizeReq, { funcId: FuncId.MainTask, taskId })
    await client.settle()
    // The task may raise the leader's level, too.
    MasterLevelUpMan.getIns().close()
    // Windows left open by a claim would stand between the guide and the next tap, so both are
    // closed whether or not they came up.
    RewardMan.getIns().close()
    await client.settle()
  }
  // Claims the first three tasks in the order of the table, each one settled before the next is
  // asked for.
  for (const { id } of Game.tpl.getInfo(TplType.ZhuXianTask).slice(0, 3)) await claim(id)
  const heroes = () => Game.data.bag.hero.list.length
  const before = heroes()
  await follow()
  await follow()
  expect(Game.play.heroCall.opened).toBe(true)
  client.frames(1000)
  await follow()
  // At least ten, since the count covers every hero that reached the bag in between.
  expect(heroes()).toBeGreaterThanOrEqual(before + 10)

  const { layAni, btnConfirm } = HCCallResultMan.getIns().ui!
  for (let i = 0; i < 60 && !btnConfirm.active; i++) {
    client.frames(500)
    if (layAni.layerHero.node.active) client.tap(layAni.layerHero)
  }
  client.tap(btnConfirm)
  await client.settle()
  // While the rewards are on display the hand has to stay hidden; it is needed again only after
  // they are closed.
  expect([RewardMan.getIns().opened, guide().spot.active]).toEqual([true, false])
  RewardMan.getIns().close()
  await client.settle()
  client.frames(1000)
  await follow()
  // The last tap closes the summoning window, and the guide ends with it.
  expect([Game.play.heroCall.opened, Game.play.guide.opened]).toEqual([false, false])
})
