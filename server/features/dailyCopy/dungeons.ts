/*
 * Runs dungeons that are climbed stage by stage. A challenge is a fight for the stage right after
 * the last one won; the result comes back through `settle`, which raises `passed` and pays. Stages
 * up to `passed` can be swept without a fight, for attempts that are counted per type. How far
 * level and power reach is kept in `open`, which `settled` raises later on. The handlers ask
 * `enters` before they touch this state, and changes end in `tell`, which sends the client the
 * record of that one type.
 */
import type { DailyCopyRow } from '#game/base/data/dailyCopy/rows'
import { MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleRecord } from '#game/play/battle/record'
import type { DungeonRecord } from '#game/play/dailyCopy/messages'
import '../../../content/tables/dungeons'
import '../../../content/tables/vip'
import { refusals } from '../../../content/tables/texts'
import { sideOf } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { showFight } from '../../battle/watched'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { globalNumber, rowOf, rowsOf, textOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { type AttemptLimits, attemptsOf, useAllAttempts, useOrBuyAttempt } from '../buyNumToFunction/attempts'

declare module '../../feature' {
  interface Role {
    /** By type, from 1. */
    dungeons: Record<number, DungeonState>
  }
}

interface DungeonState {
  /**
   * The last layer won, 0 for none. Layers are won one after the other, so it is also the number
   * of stages won.
   */
  passed: number
  /** The highest stage that level and power ever allowed. */
  open: number
  spendMark: boolean
}

/**
 * The key for `globalNumber`, not the number of tries itself.
 */
const FREE_TRIES = 50000

/**
 * The order of the rows counts: `openStages` counts from the first one and `sweepAll` takes layer
 * n at index n - 1, so a type's layers must stand in the table from 1 upwards without gaps.
 */
const stagesOf = (type: number) => rowsOf(TplType.DailyCopy).filter(row => row.type === type)
/**
 * Also read while this module loads, to build `attempts`, so the table has to be filled by then.
 */
const types = () => rowsOf(TplType.DailyCopyFun).map(({ id }) => id)
/** Each dungeon has sweeps of its own, which are counted under a number of its own. */
const sweepsOf = (type: number) => FuncId.DailyCopy * 10 + type

/**
 * The first stage's cost is the price for the whole type, so each type needs at least one stage.
 */
const sweepLimits = (type: number, { player }: Role): AttemptLimits => ({
  free: globalNumber(FREE_TRIES),
  buy: rowOf(TplType.VipPrivilege, player.vip).dungeonNum ?? 0,
  price: stagesOf(type)[0]!.cost,
})

/**
 * The state is made when it is first asked for, with `open` as it is at that moment; `settled`
 * therefore finds nothing new to tell about it.
 */
function stateOf(role: Role, type: number): DungeonState {
  role.dungeons[type] ??= { passed: 0, open: openStages(role, type), spendMark: false }
  return role.dungeons[type]
}

/** Up to which stage the player's level and power suffice. */
function openStages({ player }: Role, type: number): number {
  const stages = stagesOf(type)
  // The index of the first stage that is shut equals the number of open ones before it: shut at
  // index 3 means that stages 1 to 3 are open. With -1 none is shut, and all count.
  const shut = stages.findIndex(({ openLv, openPower }) => player.level < openLv || player.power < openPower)
  return shut < 0 ? stages.length : shut
}

function recordOf(role: Role, type: number): DungeonRecord {
  const { passed, open, spendMark } = stateOf(role, type)
  const playTimes = attemptsOf(role, sweepsOf(type))
  // Tries that nobody can use yet would keep the client's entrance lit for ever.
  return {
    type,
    combatNumPass: passed,
    combatNumOpen: Math.max(passed, open),
    playTimes: open ? playTimes : { ...playTimes, freeTimes: { 1: globalNumber(FREE_TRIES) } },
    spendMark,
  }
}

const tell = ({ role, send }: Player, type: number) =>
  send(MsgSrvDailyCopy.DailyCopyOneDataRec, { fb: recordOf(role, type) })

// ---- fights --------------------------------------------------------------------------------------

function challenge(player: Player, type: number, stage: DailyCopyRow): void {
  const { role } = player
  const { passed, open } = stateOf(role, type)
  // With 4 passed and 6 open, only layer 5 may be fought: 4 is won already, and 6 has to wait for
  // 5.
  if (stage.layer !== passed + 1 || stage.layer > open) return void refuse(player, refusals.notYet)
  const enemies = nobody(textOf(stage.nodeName), stageTeam(stage.monst))
  const story = { funcId: FuncId.DailyCopy, level: stage.id }
  showFight(player, { story, sides: [sideOf(role, FuncId.DailyCopy), enemies] }, settle)
}

/**
 * Gets the finished fight and finds the stage again by the row id that `challenge` put into
 * `story.level`. A lost fight is answered with no items and changes nothing.
 */
function settle(player: Player, { winner, story }: BattleRecord): void {
  const { type, layer, fiestReward } = rowOf(TplType.DailyCopy, story.level!)
  const win = winner === 1
  const items = win ? parseItems(String(fiestReward)) : []
  player.send(MsgSrvDailyCopy.DailyCopyChallengeRec, { win, reward: { items } })
  if (!win) return
  // Must come before `tell`, which reads it for the client's record.
  stateOf(player.role, type).passed = layer
  give(player, items)
  countDeed(player.role, 'dungeon')
  tell(player, type)
}

// ---- sweeps --------------------------------------------------------------------------------------

function sweep(player: Player, stage: DailyCopyRow): void {
  const { type, layer, sweepingReward } = stage
  if (layer > stateOf(player.role, type).passed) return void refuse(player, refusals.notYet)
  // The attempt is taken last, so that a sweep of a stage not yet won costs none.
  if (useOrBuyAttempt(player, sweepsOf(type))) swept(player, type, parseItems(sweepingReward), 1)
}

/** All sweeps that are left go to the deepest stage. */
function sweepAll(player: Player, type: number, paid: boolean): void {
  const { passed } = stateOf(player.role, type)
  // Without a stage won, the index `passed - 1` below would be -1.
  if (!passed) return void refuse(player, refusals.notYet)
  const times = useAllAttempts(player, sweepsOf(type), paid)
  if (times) swept(player, type, parseItems(stagesOf(type)[passed - 1]!.sweepingReward, times), times)
}

/**
 * Both kinds of sweep end here, once their attempts are used; `times` sweeps count as that many
 * deeds.
 */
function swept(player: Player, type: number, items: ReturnType<typeof parseItems>, times: number): void {
  countDeed(player.role, 'dungeon', times)
  reward(player, items)
  tell(player, type)
}

/** Whether the player may enter a dungeon. */
function enters(player: Player, type: number): boolean {
  const row = rowsOf(TplType.DailyCopyFun).find(({ id }) => id === type)
  // The player is told of the refusal here, so callers just return on a no.
  if (!row?.isOpen || !isOpen(player, FuncId.DailyCopy)) return refuse(player, refusals.notYet)
  return player.role.player.level >= row.openLv || refuse(player, refusals.notYet)
}

/** Dungeons whose stages are won once, and swept every day from then on. */
export const dungeons: Feature = {
  newRole: role => {
    role.dungeons = {}
  },
  attempts: Object.fromEntries(types().map(type => [sweepsOf(type), role => sweepLimits(type, role)])),
  // The sweeps of the day are new.
  sentAtMidnight: true,
  enter: ({ role, send }) =>
    send(MsgSrvDailyCopy.DailyCopyDataRec, { data: { fbList: types().map(type => recordOf(role, type)) } }),
  settled: player => {
    for (const type of types()) {
      const state = stateOf(player.role, type)
      const open = openStages(player.role, type)
      // `open` only grows: if it is 5 and lost power would now allow 3, it stays 5 and nothing is
      // sent.
      if (open <= state.open) continue
      state.open = open
      tell(player, type)
    }
  },
  handlers: {
    [MsgSrvDailyCopy.DailyCopyChallengeReq]: (player, { type, combatNum, mop }) => {
      // The client names a stage by its layer, not by its row id. An unknown type has no stages
      // and is refused here, too.
      const stage = stagesOf(type).find(({ layer }) => layer === combatNum)
      if (!stage) return void refuse(player, refusals.notYet)
      if (!enters(player, type)) return
      if (mop) sweep(player, stage)
      else challenge(player, type, stage)
    },
    [MsgSrvDailyCopy.DailyCopyAllSweepingReq]: (player, { type, pay }) => {
      if (enters(player, type)) sweepAll(player, type, !!pay)
    },
    [MsgSrvDailyCopy.DailyCopySpendMarkReq]: (player, { type, spendMark }) => {
      if (!enters(player, type)) return
      stateOf(player.role, type).spendMark = !!spendMark
      tell(player, type)
    },
  },
}
