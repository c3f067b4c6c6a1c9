/*
 * Shows test fights between two fixed teams, takes note when a player asks for a fight's result,
 * and keeps the playback rate on the role.
 */
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { fixedTeam, nobody } from '../../battle/teams'
import { fightSeen, showFight } from '../../battle/watched'
import type { Feature } from '../../feature'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'

const BATTLE_TEST = 1100

/** Test fights, and how players watch all others. */
export const battle: Feature = {
  handlers: {
    [MsgSrvBattle.TestBattleReq]: (player, { idA, idB }) => {
      // Ids without a row drop out and the rest move up, so a single unknown id leaves `two`
      // empty, whichever of the two it was.
      const [one, two] = [idA, idB].flatMap(id => {
        const row = findRow(TplType.BattleTest, id)
        return row ? { ...nobody(row.name, fixedTeam(id)), leader: true } : []
      })
      if (!one || !two) return void refuse(player)
      showFight(player, { story: { funcId: BATTLE_TEST }, sides: [one, two] })
    },
    [MsgSrvBattle.ResultReq]: (player, { funcId }) => fightSeen(player, funcId),
    [MsgSrvBattle.SetPlayRateReq]: (player, { playRate }) => {
      // Checked before storing, so that the role only gets the rates 1, 2 or 3 from here.
      if (![1, 2, 3].includes(playRate)) return void refuse(player)
      player.role.system.playRate = playRate
      player.send(MsgSrvBattle.SetPalyRateRec, { playRate })
    },
  },
}
