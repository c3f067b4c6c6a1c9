/*
 * Raises the leader's grade by one on request, with the level needed, the price and the reward all
 * taken from the row of the next grade.
 */
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { give } from '../../goods/bag'
import { gainExp } from '../../goods/leader'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'

function gradeUp(player: Player): void {
  const { role, send } = player
  const { grade: oldGrade, level } = role.player
  const next = findRow(TplType.MasterGrade, oldGrade + 1)
  if (!next) return void refuse(player, refusals.gradesDone)
  // A row without `needLv` asks for no level. This stands before `pay`, so a refusal costs
  // nothing.
  if (level < (next.needLv ?? 0)) return void refuse(player, refusals.notYet)
  if (!pay(player, next.cost)) return
  // The new grade must be in place before `gainExp` runs at the end, which is called with 0 just
  // to settle experience under it.
  role.player.grade = next.id
  send(MsgSrvPlayer.UpgradeRec, { oldGrade, newGrade: next.id })
  give(player, next.reward)
  // What was learnt at the old grade's last level counts now.
  gainExp(player, 0)
}

/** The leader's career. */
export const leader: Feature = {
  standings: { leaderGrade: ({ player }) => player.grade },
  handlers: { [MsgSrvPlayer.UpgradeReq]: gradeUp },
}
