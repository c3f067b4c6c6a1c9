/*
 * Answers the requests about the towers: fighting a floor by hand, starting or stopping a climb
 * that runs by itself, sweeping, and claiming prizes for floors reached. One handler sorts the
 * first three after shared checks on the floor, on entry and on a climb under way. Progress sits
 * in the role's tower entries, while a running climb is kept apart and ends when the player
 * leaves.
 */
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { larderFights, larderFunction } from '#game/base/rules/larder'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { refusals } from '../../../../content/tables/texts'
import { hasTeams, showWaves } from '../../../battle/watched'
import type { Feature, Player, Role } from '../../../feature'
import { give, reward } from '../../../goods/bag'
import { refuse } from '../../../refuse'
import { findRow, globalNumber, rowOf } from '../../../rows'
import { countDeed } from '../../../tasks/groups'
import { attemptsOf, useOrBuyAttempt } from '../../buyNumToFunction/attempts'
import { dropRun, endRun, isClimbing, startRun, statusOf } from './runs'
import { type Floor, fightsOf, floorOf, mayEnter, pass, passesOf, towerOf, towers } from './towers'

/** Floors that a player has to pass before the tower can be climbed without looking. */
const AUTO_FROM = 471
/** The lists of the towers stand from here on. */
const RANKS = 1001

const recordOf = (role: Role, tower: number) => ({
  type: tower,
  ...towerOf(role, tower),
  autoStatus: statusOf(role, tower),
})

const tell = ({ role, send }: Player, tower: number) =>
  send(MsgSrvWild.LarderOneTowerRec, { tower: recordOf(role, tower) })

function challenge(player: Player, floor: Floor): void {
  const funcId = larderFights(floor.tower)
  showWaves(player, fightsOf(player.role, floor), (present, { reports, win, over }) => {
    // Nothing is counted or sent until the fights are reported as over.
    if (!over) return
    // The list can be empty even after a win, if the floor was counted as passed in the meantime.
    const items = win ? pass(present.role, floor, reports) : []
    // The window that tells of the victory asks how high the player is now.
    if (win) tell(present, floor.tower)
    present.send(MsgSrvWild.LarderChallengeResultsRec, { funcId, win, reward: { items }, reports })
    give(present, items)
  })
}

function climb(player: Player, floor: Floor): void {
  // Starts only if the player has teams for the waves of the floor.
  if (hasTeams(player, fightsOf(player.role, floor))) startRun(player, floor)
}

function sweep(player: Player, { tower, row }: Floor): void {
  // Must come first: without an attempt, neither the sweep nor its prize may count.
  if (!useOrBuyAttempt(player, larderFunction(tower))) return
  towerOf(player.role, tower).mopTimes++
  countDeed(player.role, 'larder')
  reward(player, row.reward)
  tell(player, tower)
}

function claim(player: Player, tid: number): void {
  const row = findRow(TplType.LarderReward, tid)
  if (!row) return void refuse(player)
  const { passedFloor, rewardGot } = towerOf(player.role, row.type)
  if (passedFloor < row.layer) return void refuse(player, refusals.notYet)
  if (rewardGot[tid]) return void refuse(player, refusals.alreadyDone)
  // Marked before paying, and keyed by the id of the prize, so a second request is refused.
  rewardGot[tid] = true
  reward(player, row.reward)
  player.send(MsgSrvWild.LarderGetTierBonusesRec, { tid })
}

/** Seven towers to climb, floor by floor, by hand or while the player does something else. */
export const larder: Feature = {
  newRole: role => {
    role.larder = { towers: {}, hasEntered: false }
  },
  newDay: ({ larder }) => {
    for (const tower of Object.values(larder.towers)) Object.assign(tower, { todayPassed: 0, mopTimes: 0 })
  },
  enter: ({ role, send }) =>
    send(MsgSrvWild.LarderAllDataRec, {
      towers: towers.map(tower => recordOf(role, tower)),
      playTimes: Object.fromEntries(
        [FuncId.LarderOpen, FuncId.LarderFourOpen].map(funcId => [funcId, attemptsOf(role, funcId)]),
      ),
      hasEntered: role.larder.hasEntered,
    }),
  // Stops the timer of a running climb; floors already passed have been paid, and no result is
  // sent.
  left: role => void dropRun(role),
  standings: { larderFloor: role => towerOf(role, 1).passedFloor },
  ranks: Object.fromEntries(towers.map(tower => [RANKS + tower, (role: Role) => towerOf(role, tower).passedFloor])),
  grow: (role, dice) => {
    role.larder.hasEntered = true
    // The first tower has to come first, because its height decides whether the others get any
    // floors.
    for (const tower of towers) {
      const { maxLayer, mainLayer } = rowOf(TplType.LarderConfig, tower)
      // At level 44 with a roll of 0.5, the first tower reaches 10 + 1.5, so floor 11, and the
      // others 5 + 1.5, so floor 6, before the limits of the tower apply.
      const reached = Math.floor((role.player.level - 14) / (tower === 1 ? 3 : 6) + 3 * dice.roll())
      if (towerOf(role, 1).passedFloor >= mainLayer)
        towerOf(role, tower).passedFloor = Math.max(0, Math.min(maxLayer, reached))
    }
  },
  handlers: {
    [MsgSrvWild.LarderChallengeReq]: (player, { type, floor, mop, auto }) => {
      // Also turns away unknown towers, before towerOf could create an entry for them.
      const found = floorOf(type, floor)
      if (!found) return void refuse(player)
      const { passedFloor } = towerOf(player.role, type)
      // A sweep repeats the highest passed floor and a fight takes the next: with 12 passed, that
      // is 12 or 13.
      const wanted = mop ? passedFloor : passedFloor + 1
      if (!mayEnter(player, type) || floor !== wanted) return void refuse(player, refusals.notYet)
      // A role has one climb at a time, so an automatic one is refused while any tower is being
      // climbed. A second would replace the first in the map and leave its timer running. By hand,
      // only the same tower is closed.
      if (isClimbing(player.role, auto ? undefined : type)) return void refuse(player, refusals.climbing)
      if (mop) sweep(player, found)
      else if (!auto) challenge(player, found)
      else if (passedFloor < globalNumber(AUTO_FROM)) refuse(player, refusals.notYet)
      else climb(player, found)
    },
    [MsgSrvWild.LarderCloseAutoChallengeReq]: (player, { type }) => {
      // Only the tower that is being climbed can be stopped; others are refused.
      if (statusOf(player.role, type).autoing) endRun(player)
      else refuse(player)
    },
    [MsgSrvWild.LarderGetTierBonusesReq]: (player, { tid }) => claim(player, tid),
    [MsgSrvWild.LarderRecordReq]: (player, { type, floor }) => {
      const found = floorOf(type, floor)
      if (found) player.send(MsgSrvWild.LarderRecordRec, { record: passesOf(player.world, found) })
      else refuse(player)
    },
    [MsgSrvWild.LarderFirstReq]: player => {
      const { larder } = player.role
      // Can be set once, and only after at least one floor of some tower is passed.
      if (larder.hasEntered) refuse(player, refusals.alreadyDone)
      else if (!towers.some(tower => larder.towers[tower]?.passedFloor)) refuse(player, refusals.notYet)
      else larder.hasEntered = true
    },
  },
}
