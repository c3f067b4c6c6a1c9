import type {} from '#game/base/data/messages'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { idleFactors } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { WealthType } from '#game/base/util/def/Type'
import type { BattleRecord } from '#game/play/battle/record'
import type {} from '#game/play/zhuXian/messages'
import '../../../content/tables/vip'
import { refusals } from '../../../content/tables/texts'
import { sideOf } from '../../battle/sides'
import { stageFight } from '../../battle/teams'
import { showFight } from '../../battle/watched'
import { startOfDay } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { harvest, minutesSince } from '../../goods/income'
import { parseItems } from '../../goods/items'
import { riseBy } from '../../goods/leader'
import { isOpen } from '../../opened'
import { notePass, type PassedStage, recordsOf } from '../../passes'
import { refuse } from '../../refuse'
import { findRow, globalNumber, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { type AttemptLimits, attemptsOf, useOrBuyAttempt } from '../buyNumToFunction/attempts'
import { instituteFinds, manorBonuses } from '../manor/manor'
import { withRoomForNews } from '../manor/teahouse'
import { hasPrivilege } from '../store/privileges'

declare module '../../feature' {
  interface Role {
    /** The last stage of the main story that the player passed. */
    stage: number
    /** Stages whose extra reward the player took. */
    stagePrizes: number[]
    /** When the idle rewards were last collected. */
    idleSince: number
  }
}

const PROVISION_MINUTES = 1603
const FAST_PRIVILEGE = 3
const MORE_FREE = 120009
const MORE_TO_BUY = 120005

export function sendStory({ role, send }: Player): void {
  const { stage, stagePrizes, idleSince } = role
  send(MsgSrvZhuXian.DataRec, {
    data: {
      combatIdPassed: stage,
      passRewardGot: stagePrizes,
      playTimes: attemptsOf(role, FuncId.ZhuXianFast),
      lastHangGotTime: idleSince,
    },
  })
}

/** The next stage; once the story is told, the last one again: tasks go on asking for fights. */
function challenge(player: Player): void {
  const { role } = player
  const stage = Math.min(role.stage + 1, rowsOf(TplType.ZhuXian).length)
  showFight(player, stageFight(stage, sideOf(role)), settle)
}

/** A stage as people speak of it. */
const passed = (stage: number): PassedStage => ({
  key: `story-${stage}`,
  by: role => role.stage >= stage,
  fights: role => [stageFight(stage, sideOf(role))],
})

function settle(player: Player, record: BattleRecord): void {
  const { role, send } = player
  const { winner, story } = record
  const stage = story.level!
  const win = winner === 1
  // Each stage pays once.
  const further = win && stage > role.stage
  const items = further ? parseItems(String(rowOf(TplType.ZhuXian, stage).sectionRwd)) : []
  // The window of victory first: what follows from it is shown over or after it.
  send(MsgSrvZhuXian.BattleResultRec, { over: true, win, reward: { items }, combatId: stage })
  countDeed(role, 'fight')
  if (further) {
    role.stage = stage
    notePass(role, passed(stage).key, [record])
    give(player, items)
    sendStory(player)
  }
}

/** Hours of waiting for what a stage drops: the marked ones are rare. */
const dropHours = { newdropRwd: 10, dropRwd: 1 }

/** What waiting brought. */
function idleItems(role: Role, minutes: number) {
  const { stage, player } = role
  // New players get what the first stage gives, so that nobody opens an empty pot.
  const row = rowOf(TplType.ZhuXian, Math.max(stage, 1))
  const raised = idleFactors(rowOf(TplType.VipPrivilege, player.vip), manorBonuses(role))
  const drops = (['newdropRwd', 'dropRwd'] as const).flatMap(kind => {
    const times = harvest(role, `story ${kind}`, minutes / 60 / dropHours[kind])
    return times ? parseItems(row[kind]).map(item => ({ ...item, num: item.num! * times })) : []
  })
  return [
    ...parseItems(String(row.hangRwd)).map(item => ({
      ...item,
      num: harvest(role, `story ${item.tid}`, (item.num! * minutes * (raised[item.tid] ?? 10000)) / 10000),
    })),
    ...drops,
    ...instituteFinds(role, minutes),
  ]
}

function collectIdle(player: Player): void {
  const { role } = player
  const most = rowOf(TplType.VipPrivilege, role.player.vip).offlineTime ?? 0
  const minutes = minutesSince(player, role.idleSince, most)
  if (minutes < 1) return void refuse(player, refusals.nothingToClaim)
  role.idleSince = player.now()
  bringIdle(player, minutes)
  sendStory(player)
  countDeed(role, 'idleReward')
}

function bringIdle(player: Player, minutes: number): void {
  const { role, send } = player
  const items = withRoomForNews(role, idleItems(role, minutes))
  const learnt = items.reduce((sum, { type, tid, num = 0 }) => sum + (type || tid !== WealthType.W3 ? 0 : num), 0)
  // Its window comes first: a new level is celebrated afterwards.
  send(MsgSrvZhuXian.AdventureHangResp, { reward: { items }, ...riseBy(role, learnt), times: Math.floor(minutes) })
  give(player, items)
}

/** Fast provisions of a day. The privilege counts until its last day is over. */
function provisionLimits(role: Role): Partial<AttemptLimits> {
  if (!hasPrivilege(role, FAST_PRIVILEGE, startOfDay(role.day))) return {}
  const { freeNum, buyNum } = rowsOf(TplType.BuyNumToFinction).find(({ funId }) => funId === FuncId.ZhuXianFast)!
  return { free: (freeNum ?? 0) + globalNumber(MORE_FREE), buy: (buyNum ?? 0) + globalNumber(MORE_TO_BUY) }
}

/** The earnings of some hours at once. */
function provideFast(player: Player): void {
  const { role, send } = player
  if (!isOpen(player, FuncId.ZhuXianFast)) return void refuse(player, refusals.notYet)
  if (!useOrBuyAttempt(player, FuncId.ZhuXianFast)) return
  send(MsgSrvZhuXian.AdventurePlayTimesResp, { playTimes: attemptsOf(role, FuncId.ZhuXianFast) })
  // Only the whole record lets the client look anew whether a free one is left.
  sendStory(player)
  bringIdle(player, globalNumber(PROVISION_MINUTES))
  countDeed(role, 'fastProvision')
}

function takePrize(player: Player, stage: number): void {
  const { role } = player
  const prize = findRow(TplType.ZhuXian, stage)?.extraRwd
  if (!prize || stage > role.stage || role.stagePrizes.includes(stage))
    return void refuse(player, refusals.nothingToClaim)
  role.stagePrizes.push(stage)
  reward(player, parseItems(String(prize)))
  sendStory(player)
}

/** The stages of the main story, and what the kitchen earns meanwhile. */
export const story: Feature = {
  newRole: role => {
    role.stage = 0
    role.stagePrizes = []
    role.passes = {}
    role.idleSince = role.createTime
  },
  grow: role => {
    role.stage = Math.min(rowsOf(TplType.ZhuXian).length, Math.round(role.player.level * 2))
  },
  attempts: {
    [FuncId.ZhuXianFast]: role => provisionLimits(role),
  },
  // The fast provisions of the day are new, too.
  sentAtMidnight: true,
  clockBack: (role, now) => {
    noLater(now, 'idleSince', [role])
    noLater(now, 'passTime', Object.values(role.passes))
  },
  enter: sendStory,
  handlers: {
    [MsgSrvZhuXian.BattleReq]: challenge,
    [MsgSrvZhuXian.AdventureHangReq]: collectIdle,
    [MsgSrvZhuXian.QuickFightReq]: provideFast,
    [MsgSrvZhuXian.AdventurePassRewardReq]: (player, { id }) => takePrize(player, id),
    [MsgSrvZhuXian.AdventureRecordReq]: (player, { combatNum }) => {
      if (!findRow(TplType.ZhuXian, combatNum)) return void refuse(player)
      player.send(MsgSrvZhuXian.AdventureRecordResp, { record: recordsOf(player.world, passed(combatNum)) })
    },
  },
}
