/*
 * Asks the server directly, without a client, to open the lounge and appoint its keeper, each
 * twice. A repeated opening must not cost again, while a repeated appointment is still answered.
 */
import { expect, test } from 'vitest'
import { MsgSrvManor, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { give } from '../../server/goods/bag'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from '../server/player'

const LOUNGE = 101
const KEEPER = rowsOf(TplType.Hero).find(({ protoId, star }) => protoId === 20100 && star === 5)!.id

test('an appointment is answered also when everybody stays, and nothing is paid or opened twice', () => {
  const one = new TestPlayer()
  Object.assign(one.role, { stage: 30 })
  one.role.player.level = 60
  // Goods are written as type:tid:num and joined by "#": one hero and 20000 money.
  give(one.player, `1:${KEEPER}:1#0:0:20000`)
  one.settle()
  const money = () => one.role.items.find(({ type, tid }) => type === 0 && tid === 0)!.num
  // The first request takes 5000 and is answered; the second gets a toast instead, and the money
  // stays at 15000.
  for (const opened of [1, 0]) {
    one.ask(MsgSrvManor.ManorOpenReq, { buildingId: LOUNGE })
    expect([one.told(MsgSrvManor.ManorOpenRec).length, money()]).toEqual([opened, 15000])
  }
  expect(one.told(MsgSrvNotice.ToastRec).length).toBe(1)
  for (const _ of [1, 2]) {
    one.ask(MsgSrvManor.ManorMemberReq, { buildingId: LOUNGE, heroTids: [KEEPER] })
    expect(one.told(MsgSrvManor.ManorMemberRec)).toEqual([{ buildingId: LOUNGE, housekeeper: KEEPER, members: [] }])
  }
})
