/*
 * Runs a monthly climb through divisions, in which a player fights one offered opponent at a time
 * for stars and prizes. tell sends the standing and makes sure there is an opponent; challenge
 * accepts just that one, and after the fight moves the stars, offers the next opponent and gives
 * the prize. All state sits in role.race, which newDay replaces when a month begins, after noting
 * what the old one earned.
 */
import { MsgSrvPoint } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DIVISION_RACE, MOST_STARS } from '#game/play/sports/messages'
import '../../../content/tables/sports/race'
import { luck } from '../../battle/dice'
import { sideOf } from '../../battle/sides'
import { countFight } from '../../battle/watched'
import { monthOf, startOfMonth } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { whenOpen } from '../../opened'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { globalOf, rowOf, rowsOf } from '../../rows'
import { attemptsLeft, mayTry, useAttemptOr } from '../buyNumToFunction/attempts'
import { sendMail } from '../mail/mail'
import { defenceOf } from './arena'

declare module '../../feature' {
  interface Role {
    race: {
      /**
       * Counts from 1, as offer subtracts 1 to find the division's townsfolk.
       */
      division: number
      stars: number
      /** Fights of this month. */
      fights: number
      /** Whom the player may challenge. */
      offered: string
    }
  }
}

const COUPON = 170003
/** Townsfolk in each division, the weakest in the first. */
const NEIGHBOURS = 10

/**
 * Builds a new object on each call, since move and offer change it in place and players mustn't
 * share one.
 */
const begin = (): Role['race'] => ({ division: 1, stars: 0, fights: 0, offered: '' })

function offer({ role, world }: Player): void {
  const { race } = role
  const town = world.people.townsfolk().toSorted((a, b) => a.player.level - b.player.level)
  // Division 2 takes places 10 to 19 of the townsfolk sorted by level.
  const neighbours = town.slice(NEIGHBOURS * (race.division - 1), NEIGHBOURS * race.division)
  // Other players join the pool once they have fought this month in the same division.
  const racers = world.roles
    .all()
    .filter(other => other !== role && other.race.fights && other.race.division === race.division)
  race.offered = luck.pick([...neighbours, ...racers], 1)[0]?.id ?? ''
}

function tell(player: Player): void {
  const { role, world, send } = player
  // Covers a player without an opponent as well as one whose opponent can't be found any more.
  if (!world.people.find(role.race.offered)) offer(player)
  // Read after offer, which may just have changed offered.
  const { division, stars, offered } = role.race
  const rival = world.people.find(offered)
  send(MsgSrvPoint.GetpsRec, {
    division,
    stars,
    free: attemptsLeft(role, DIVISION_RACE),
    opponent: rival ? { uid: offered, base: snapshotOf(rival).base } : null,
    endTime: startOfMonth(monthOf(world.now()) + 1),
  })
}

/** A victory with all stars leads up; nobody falls back, and at the top the stars stay. */
function move(race: Role['race'], win: boolean): void {
  const top = rowsOf(TplType.SportStageBase).length
  // A win at full stars opens the next division with 0 stars. Otherwise the stars go up or down by
  // one, held between 0 and MOST_STARS.
  if (win && race.stars === MOST_STARS && race.division < top)
    Object.assign(race, { division: race.division + 1, stars: 0 })
  else race.stars = Math.min(MOST_STARS, Math.max(0, race.stars + (win ? 1 : -1)))
}

function drawPrize(division: number): string {
  const prizes = rowsOf(TplType.SportStageReward).filter(row => row.division === division)
  // Takes weights off until nothing is left: with weights 1 and 3, a roll of 0.5 starts at 2,
  // leaves 1 after the first row and picks the second. A division needs at least one row.
  let left = luck.roll() * prizes.reduce((sum, { weight }) => sum + weight, 0)
  return prizes.find(({ weight }) => (left -= weight) <= 0)!.item
}

function challenge(player: Player, uid: string): void {
  const { role, world } = player
  const { race } = role
  const rival = uid && uid === race.offered ? world.people.find(uid) : null
  if (!rival) return void refuse(player)
  const coupon = globalOf(COUPON)
  // Checks without spending; the attempt or coupon is used once the fight has a result.
  if (!mayTry(player, DIVISION_RACE, coupon)) return
  const sides = [sideOf(role, FuncId.Integral), defenceOf(rival)] as const
  countFight(player, { story: { funcId: DIVISION_RACE }, sides: [...sides] }, ({ winner }) => {
    useAttemptOr(player, DIVISION_RACE, coupon)
    const win = winner === 1
    // Drawn before move, so the prize belongs to the division the fight took place in.
    const items = win ? parseItems(drawPrize(race.division)) : []
    move(race, win)
    race.fights++
    // Comes after move, so that a player who went up meets someone from the new division.
    offer(player)
    give(player, items)
    return watcher => {
      watcher.send(MsgSrvPoint.OkamiRep, { win, reward: { items } })
      tell(watcher)
    }
  })
}

/** Up through the divisions, star by star, from the first day of each month. */
export const race: Feature = {
  newRole: role => {
    role.race = begin()
  },
  newDay: (role, { month, world }) => {
    if (!month) return
    // Taken from the old race before it is replaced, as the letter depends on both. Who didn't
    // fight starts anew without a reward.
    const { fights, division } = role.race
    role.race = begin()
    if (!fights) return
    const { name, reward } = rowOf(TplType.SportStageBase, division)
    sendMail(world, role, { title: '段位奖励', text: `上个月你做到了“${name}”。工资和奖金都在这儿。`, items: reward })
  },
  enter: tell,
  handlers: {
    [MsgSrvPoint.GetpsReq]: tell,
    [MsgSrvPoint.OkamiReq]: whenOpen(FuncId.Integral, (player, { uid }) => challenge(player, uid)),
  },
}
