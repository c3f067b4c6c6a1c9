/*
 * Runs a set of rooms in which a player passes stages in order, one fight at a time, or sweeps
 * stages already passed. A request is checked for its stage, the open function and the weekday,
 * then goes to a fight or a sweep, both of which use up an attempt. The only lasting state is the
 * highest stage of each room; the room messages, the ranks and the weekly prizes all build on it.
 */
import type { TempleStageRow } from '#game/base/data/wild/elementTempleRows'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { readAttrs } from '#game/base/rules/attrs'
import { heroPower, heroState } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { TempleRecord } from '#game/play/wild/elementTemple/messages'
import { memberOf } from '../../../content/enemies'
import { enemyAt } from '../../../content/stars'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { templePlan } from '../../../content/tables/wild/elementTemple'
import type { SideSetup } from '../../battle/fight'
import { sideOf } from '../../battle/sides'
import { nobody, stageTeam } from '../../battle/teams'
import { countFight } from '../../battle/watched'
import { weekdayOf, weekOf } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { attemptsOf, useOrBuyAttempt } from '../buyNumToFunction/attempts'
import { inPlace, type PlaceLetter, rewardPlaces } from '../rank/ranks'
import '../../../content/tables/wild/trial'

declare module '../../feature' {
  interface Role {
    /** The highest stage passed in each room. */
    temple: Record<number, number>
  }
}

const funcId = FuncId.ElementTemple
const ROOMS = [1, 2, 3, 4, 5, 6]
/** The list of each room stands under this number and the room's. */
const RANKS = 1050

/**
 * A room missing from the record counts as 0 passed, so new roles need no entries.
 */
const roomOf = ({ temple }: Role, type: number) => {
  const passed = temple[type] ?? 0
  return { roomId: type, roundPass: passed, passMax: passed }
}

const partOf = (role: Role, curRoomId = 0): Omit<TempleRecord, 'fbList'> => ({
  fighting: false,
  playTimes: attemptsOf(role, funcId),
  curRoomId,
})

/** Guests take turns, a week each. */
const planOf = (type: number, now: number) => templePlan(type, weekOf(now) % 2)

// ---- fights --------------------------------------------------------------------------------------

/** The room's guest sits in the middle of the enemies, and is stronger than others of its kind. */
function enemiesOf({ type, enemy }: TempleStageRow, now: number): SideSetup {
  // The first enemy of the stage lends the guest its level and its place; the others stay as they
  // are.
  const [first, ...others] = stageTeam(enemy)
  const { proId, att } = rowOf(TplType.ElementTempleBoss, planOf(type, now))
  const boss = memberOf(proId)
  const hero = { uid: 'guest', ...enemyAt(boss, first!.hero.level!) }
  // Attributes are keyed by type, so if a type is listed twice the last value holds.
  const extra = Object.fromEntries(readAttrs(String(att)).map(({ type, value }) => [type, value]))
  const { attr } = heroPower(worldTables, heroState(hero), { attrs: [extra] })
  return nobody(boss.title, [{ ...first!, hero, attrs: attr }, ...others])
}

/**
 * Only the stage right after the highest passed one may be fought: with 3 passed, layer 4 goes on
 * and layers 3 and 5 are refused.
 */
function challenge(player: Player, row: TempleStageRow): void {
  const { role } = player
  const { type, layer, camp, num } = row
  if (layer !== (role.temple[type] ?? 0) + 1) return void refuse(player, refusals.notYet)
  const side = sideOf(role, funcId + type)
  // The team needs at least this many heroes of the stage's camp; the rest may come from others.
  if (side.fighters.filter(({ hero }) => rowOf(TplType.Hero, hero.tid).camp === camp).length < num)
    return void refuse(player, refusals.wrongCamps)
  // The attempt is used after the checks on stage and team, so a refusal there costs nothing. A
  // lost fight does cost one.
  if (!useOrBuyAttempt(player, funcId)) return
  countFight(
    player,
    { story: { funcId: funcId + type, level: row.id }, sides: [side, enemiesOf(row, player.now())] },
    ({ winner }) => {
      // Sides are numbered from 1, and the player's side is passed first.
      const win = winner === 1
      const items = win ? parseItems(row.firstReward) : []
      if (win) {
        // Progress and prizes are written here, while the messages wait in the function that is
        // returned. That one uses the player handed to it, not the one who began the fight.
        role.temple[type] = layer
        countDeed(role, 'elementTemple')
        give(player, items)
      }
      return present => {
        // The room's new state goes out ahead of the result.
        tell(present, type)
        present.send(MsgSrvWild.ElementTempleChallengeRec, { win, funcId: funcId + type, reward: { items } })
      }
    },
  )
}

function tell({ role, send }: Player, type: number): void {
  send(MsgSrvWild.ElementTempleOneDataRec, { fb: roomOf(role, type) })
  send(MsgSrvWild.ElementTemplePartDataRec, partOf(role, type))
}

function sweep(player: Player, { type, layer, reward: prize }: TempleStageRow): void {
  // Every stage up to the highest passed one may be swept, not just the last: with 3 passed,
  // layers 1 to 3 will do.
  if (layer > (player.role.temple[type] ?? 0)) return void refuse(player, refusals.notYet)
  if (!useOrBuyAttempt(player, funcId)) return
  countDeed(player.role, 'elementTemple')
  reward(player, prize)
  tell(player, type)
}

const letter: PlaceLetter = {
  title: '元素圣殿排行奖励',
  text: inPlace,
  prizes: rowsOf(TplType.ElementTempleRankReward),
}

/** Rooms of stages for heroes of one camp each, open on some days of the week. */
export const elementTemple: Feature = {
  newRole: role => {
    role.temple = {}
  },
  // Rooms open, attempts come back.
  sentAtMidnight: true,
  sharedDay: (_shared, turn) => {
    // Prizes are due only when the turn of the day is also a turn of the week. The lists are 1051
    // to 1056, the same numbers under which the ranks are kept.
    if (turn.week) for (const type of ROOMS) rewardPlaces(turn, RANKS + type, [letter])
  },
  enter: ({ role, send, now }) => {
    send(MsgSrvWild.ElementTempleBossRec, {
      status: { roomList: ROOMS.map(id => ({ id, bossPlanId: planOf(id, now()) })) },
    })
    send(MsgSrvWild.ElementTempleDataRec, {
      data: { fbList: ROOMS.map(type => roomOf(role, type)), ...partOf(role) },
    })
  },
  ranks: Object.fromEntries(ROOMS.map(type => [RANKS + type, ({ temple }: Role) => temple[type] ?? 0])),
  grow: (role, dice) => {
    // At level 54 with a roll of 0.5 this gives 3 + 1.5, rounded down to 4. The bounds keep low
    // levels from falling below 0 and high ones from passing 15.
    for (const type of ROOMS)
      role.temple[type] = Math.max(0, Math.min(15, Math.floor((role.player.level - 24) / 10 + 3 * dice.roll())))
  },
  handlers: {
    [MsgSrvWild.ElementTempleAttCopyReq]: (player, { type, stage, mop }) => {
      const row = rowsOf(TplType.ElementTempleLayer).find(row => row.type === type && row.layer === stage)
      if (!row) return void refuse(player)
      const { openTime } = rowOf(TplType.ElementTemple, row.type)
      // The days are a list such as '1#3#5', split and compared whole, so the day has to match an
      // entry exactly.
      if (!isOpen(player, funcId) || !openTime.split('#').includes(String(weekdayOf(player.now()))))
        return void refuse(player, refusals.notYet)
      if (mop) sweep(player, row)
      else challenge(player, row)
    },
  },
}
