/*
 * Counts the days on which a player comes during the run and opens reward rows up to that count,
 * on a free track claimed by request and a paid track sold for real purchases. The state per role
 * holds the day count and the ids already handed out, and openRows filters both tracks against it.
 * A claim or a sale records the id, gives the goods and then sends the new state. Free rows still
 * open when the run ends go out by mail.
 */
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/activity/login/messages'
import { LOGIN_DAYS, loginEdition } from '../../../content/tables/activities/login'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { sendMail } from '../mail/mail'
import { type ActivityPlan, runOf } from './activities'

interface Visits {
  days: number
  got: number[]
}

const { LoginWelfare } = FuncId
const [FREE, PAID] = [1, 2]

/**
 * A new state already counts its first day, so the rows of day 1 are open before newDay has run.
 */
const visitsOf = (role: Role, now: number) => runOf<Visits>(role, LoginWelfare, now, () => ({ days: 1, got: [] }))

/** What can be had by now, and wasn't yet. */
const openRows = ({ days, got }: Visits, type: number) =>
  rowsOf(TplType.sevenDayLogin).filter(row => row.type === type && row.day <= days && !got.includes(row.id))

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const visits = state as Visits
  const rows = openRows(visits, FREE)
  const items = rows.flatMap(({ reward }) => parseItems(reward))
  visits.got.push(...rows.map(({ id }) => id))
  if (items.length) sendMail(world, role, { title: '七日之约', text: '说好的七天，一天也没少你的。', items })
}

function tell({ role, now, send }: Player): void {
  const run = visitsOf(role, now())
  if (!run) return
  const gotMap = Object.fromEntries(run.state.got.map(id => [id, true]))
  const level = { loginDay: run.state.days, gotMap }
  // The spread must come first, so that loginEdition replaces the activityId of the run's base.
  const base = { ...run.base, activityId: loginEdition }
  // Both tracks get the same level, because one day count and one list of ids serve them both.
  send(MsgSrvActivity.ActivityLoginInfoRec, { activity: { base, levels: { [FREE]: level, [PAID]: level } } })
}

/** Rewards for the first seven days on which a player comes. */
export const loginWelfare: Feature = {
  activities: [{ funcId: LoginWelfare, configTids: [loginEdition], days: LOGIN_DAYS, once: true, ended: sendRest }],
  newDay: role => {
    const visits = role.runs[LoginWelfare]?.state as Visits | undefined
    if (visits) visits.days++
  },
  enter: tell,
  sells: (itemTid, role, now) => {
    const visits = visitsOf(role, now)?.state
    // A row of a later day, or one already bought, isn't found here, so it isn't offered for sale.
    const row = visits && openRows(visits, PAID).find(({ pay }) => pay === itemTid)
    return (
      row && {
        mayBuy: (_role, num) => num === 1,
        deliver: player => {
          visits.got.push(row.id)
          reward(player, row.reward)
          tell(player)
        },
      }
    )
  },
  handlers: {
    [MsgSrvActivity.ActivityLoginGetReq]: whenOpen(LoginWelfare, (player, { itemTid }) => {
      const visits = visitsOf(player.role, player.now())?.state
      const row = visits && openRows(visits, FREE).find(({ id }) => id === itemTid)
      if (!row) return void refuse(player, refusals.nothingToClaim)
      visits.got.push(row.id)
      reward(player, row.reward)
      tell(player)
    }),
  },
}
