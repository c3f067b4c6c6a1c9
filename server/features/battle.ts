/*
 * Plays a test fight between two fixed teams and confirms the playback rate that a player picks.
 * The fight is put on the world's replay shelf, and what the shelf returns goes straight to the
 * player.
 */
import { randomUUID } from 'node:crypto'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { fixedTeam, nobody } from '../battle/teams'
import type { Feature } from '../feature'
import { shelfOf } from '../replays/shelf'
import { rowOf } from '../rows'

const BATTLE_TEST = 1100

/** Test fights, and how fast a player watches all others. */
export const battle: Feature = {
  handlers: {
    [MsgSrvBattle.TestBattleReq]: (player, { idA, idB }) => {
      const sides = [idA, idB].map(id => ({
        ...nobody(rowOf(TplType.BattleTest, id).name, fixedTeam(id)),
        leader: true,
      }))
      // The seed is a whole number from 0 to 2147483647.
      const play = shelfOf(player.world).add(player.role, {
        uid: randomUUID(),
        story: { funcId: BATTLE_TEST },
        sides: [sides[0]!, sides[1]!],
        seed: Math.floor(Math.random() * 2 ** 31),
        now: player.now(),
      })
      player.send(MsgSrvBattle.PlayRec, { funcId: BATTLE_TEST, play })
    },
    [MsgSrvBattle.SetPlayRateReq]: (player, { playRate }) => {
      // Any other rate gets no answer at all.
      if ([1, 2, 3].includes(playRate)) player.send(MsgSrvBattle.SetPalyRateRec, { playRate })
    },
  },
}
