/*
 * Moves a role through the stages of a road whose tasks come from one table and whose prizes from
 * another. The role stores just its stage and whether the last one is claimed; the record for the
 * client is worked out from that and the tasks each time. Claiming checks this record, advances
 * the stage and hands out the prizes. After entering and settling, the record goes out if it
 * differs from the last one sent.
 */
import { MsgSrvMasterLu } from '#game/base/msg/MsgDef'
import { leaderSkinAttr } from '#game/base/rules/leader'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { RoadRecord } from '#game/play/master/lu/MasterLuMan'
import type {} from '#game/play/master/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/leader'
import '../../../content/tables/road'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { claimTask, taskOf } from '../../tasks/groups'
import { tellPlayer } from '../player/player'
import { winHallow } from './hallows'

declare module '../../feature' {
  interface Role {
    /** The stage at which the leader is; `done`: its reward is claimed, and none follows. */
    road: { stage: number; done: boolean }
  }
}

const tidsOf = ({ road }: Role) => rowsOf(TplType.MasterLu).flatMap(({ id, level }) => (level === road.stage ? id : []))

/**
 * Takes the first row in table order with a greater id, so the table must be in ascending order;
 * -1 means that no stage follows.
 */
const nextStage = (stage: number) => rowsOf(TplType.MasterLuPrize).find(({ id }) => id > stage)?.id ?? -1

/**
 * A stage without tasks counts as finished, because `every` is true for an empty list.
 */
function record(role: Role): RoadRecord {
  const { stage, done } = role.road
  const tasks = tidsOf(role).map(tid => ({ ...taskOf(role, FuncId.MasterLu, tid), funcId: FuncId.MasterLu }))
  return {
    stageId: stage,
    nextStageId: nextStage(stage),
    finish: tasks.every(({ done }) => done),
    gotReward: done,
    gotNormalReward: done,
    tasks,
  }
}

/** What each client was last told. */
const told = new WeakMap<object, string>()

/**
 * The check for being open comes first: nothing is noted as told while the function is closed, so
 * the record goes out once it opens.
 */
function tell(player: Player): void {
  if (!isOpen(player, FuncId.MasterLu)) return
  const stage = record(player.role)
  const news = JSON.stringify(stage)
  if (told.get(player) === news) return
  told.set(player, news)
  player.send(MsgSrvMasterLu.NowDataRec, { stage })
}

/** Whoever has come to its end wears other clothes from then on. */
export function dress({ road, player, sex }: Role): void {
  const other = rowsOf(TplType.skin).find(row => row.gender === sex && !row.default)
  if (road.done && other) player.leaderSkin = other.id
}

function claimStage(player: Player, stageId: number): void {
  const { role, send } = player
  const { finish, gotReward, nextStageId } = record(role)
  // A repeated request names the old stage and is refused; at the last stage, which stays the
  // same, `gotReward` stops it.
  if (stageId !== role.road.stage || !finish || gotReward || !isOpen(player, FuncId.MasterLu))
    return void refuse(player, refusals.notYet)
  // Prizes that the player left lying would be lost with the stage.
  for (const tid of tidsOf(role)) claimTask(player, FuncId.MasterLu, tid)
  const { rwd, activeSq } = rowOf(TplType.MasterLuPrize, stageId)
  // With stages 1 and 2, claiming 1 leaves stage 2 open, and claiming 2 leaves stage 2 with `done`
  // set.
  role.road = nextStageId < 0 ? { stage: stageId, done: true } : { stage: nextStageId, done: false }
  if (activeSq) winHallow(player, activeSq)
  give(player, rwd)
  // Must follow the change of `role.road`, since `dress` looks at `done`; `tellPlayer` then sends
  // the new skin.
  dress(role)
  if (role.road.done) tellPlayer(player)
  send(MsgSrvMasterLu.AllPrizeRec, { hallowsType: activeSq ?? 0, reward: { items: parseItems(rwd) } })
}

/** The leader's road: stage by stage, with hallows on the way. */
export const road: Feature = {
  newRole: role => {
    role.road = { stage: rowsOf(TplType.MasterLuPrize)[0]!.id, done: false }
  },
  leaderAttrs: ({ player }) => [leaderSkinAttr(worldTables, player.leaderSkin)],
  taskGroups: [{ funcId: FuncId.MasterLu, tids: tidsOf }],
  enter: player => {
    // Forgets the last message, so that a client that enters again gets the record even if nothing
    // changed.
    told.delete(player)
    tell(player)
  },
  settled: tell,
  handlers: {
    [MsgSrvMasterLu.AllPrizeReq]: (player, { stageId }) => claimStage(player, stageId),
  },
}
