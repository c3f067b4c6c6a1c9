/*
 * Keeps the hallows that a leader has won and handles refining them and unlocking and choosing
 * their skills. `winHallow` adds one, and `openLayers` gives it the skill layers that the leader's
 * grade allows; it runs again on entering and on settling, since the grade may have risen. Both
 * skill requests find their layer through `layerOf`. Attributes come from all hallows owned,
 * skills from the one a team carries.
 */
import type { HallowLayer, HallowRecord } from '#game/base/data/master/records'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import {
  hallowGrade,
  hallowLayer,
  refiningAttr,
  refiningsOf,
  skillAt,
  skillAttr,
  skillsInUse,
} from '#game/base/rules/hallows'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { HallowSkillChoice } from '#game/play/master/messages'
import { guides } from '../../../content/guides'
import { worldTables } from '../../../content/table'
import '../../../content/tables/hallows'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { pay } from '../../goods/pay'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { teach } from '../task/tasks'

declare module '../../feature' {
  interface Role {
    hallows: HallowRecord[]
  }
}

const find = (role: Role, type: number) => role.hallows.find(hallow => hallow.type === type)

/** Opens the layers that the leader's grade allows. Answers whether there were any. */
function openLayers({ hallows, player }: Role): boolean {
  let opened = false
  for (const { type, hGrade, mGrade } of rowsOf(TplType.HallowSkill)) {
    const skills = hallows.find(hallow => hallow.type === type)?.skills
    // Skips hallows not owned, layers already open and grades not reached. Because open layers are
    // left alone, this can run any number of times without wiping unlocked skills.
    if (!skills || skills[hGrade] || player.grade < mGrade) continue
    // A `chooseSkill` of 0 means that none is chosen yet.
    skills[hGrade] = { level: hGrade, type, unlockedSkills: [], chooseSkill: 0 }
    opened = true
  }
  return opened
}

/** Gives the leader a hallow; nobody has two of one. */
export function winHallow(player: Player, type: number): void {
  const { role, send } = player
  if (find(role, type)) return
  const data: HallowRecord = { type, grade: 1, times: 0, skills: {} }
  role.hallows.push(data)
  // `data` is the object now in the list, so layers opened here are part of the message below.
  openLayers(role)
  send(MsgSrvPlayer.HallowUnlockRec, { data })
  if (role.hallows.length === 1) teach(player, guides.firstHallow)
}

function refine(player: Player, type: number): void {
  const hallow = find(player.role, type)
  const row = hallow && hallowGrade(worldTables, type, hallow.grade)
  // Reaching a new grade sets `times` back to 0, so a full count remains only where no further
  // grade follows. A hallow the player lacks gets the same refusal.
  if (!row || hallow.times >= refiningsOf(row)) return void refuse(player, refusals.gearFinished)
  if (!pay(player, row.cost)) return
  hallow.times++
  // With 5 refinings to a grade, the fifth leads from grade 1 at 4 to grade 2 at 0. In the last
  // grade `times` stays at 5, and the check above refuses the sixth.
  const gradeUp = hallow.times >= refiningsOf(row) && !!hallowGrade(worldTables, type, hallow.grade + 1)
  if (gradeUp) Object.assign(hallow, { grade: hallow.grade + 1, times: 0 })
  const { grade, times } = hallow
  player.send(MsgSrvPlayer.HallowRefiningRec, { type, grade, times, gradeUp })
  countDeed(player.role, 'hallowRefining')
}

/** The layer of a choice, if there is such a skill in it. */
function layerOf(role: Role, { type, level, no }: HallowSkillChoice): HallowLayer | undefined {
  // The choice comes from a request, so its number and level are checked against the tables before
  // they are used to look into the role. The answer is still undefined if the hallow is not owned
  // or the layer not open.
  const known = [1, 2, 3].includes(no) && skillAt(hallowLayer(worldTables, type, level), no)
  return known ? find(role, type)?.skills[level] : undefined
}

function unlockSkill(player: Player, choice: HallowSkillChoice): void {
  const layer = layerOf(player.role, choice)
  const { type, level, no } = choice
  if (!layer || layer.unlockedSkills.includes(no)) return void refuse(player, refusals.alreadyDone)
  if (!pay(player, hallowLayer(worldTables, type, level)!.cost)) return
  // Has to precede the call of `chooseSkill`, which refuses what is not in this list.
  layer.unlockedSkills.push(no)
  player.send(MsgSrvPlayer.HallowUnlockSkillRec, { data: layer })
  // The first one is what the player came for.
  if (!layer.chooseSkill) chooseSkill(player, choice)
}

function chooseSkill(player: Player, choice: HallowSkillChoice): void {
  const layer = layerOf(player.role, choice)
  if (!layer?.unlockedSkills.includes(choice.no)) return void refuse(player, refusals.notYet)
  layer.chooseSkill = choice.no
  player.send(MsgSrvPlayer.HallowChooseSkillRec, { data: layer })
}

/** What the leader wins on its road: it strengthens the leader, and fights beside the team that carries it. */
export const hallows: Feature = {
  newRole: role => {
    role.hallows = []
  },
  enter: ({ role, send }) => {
    openLayers(role)
    send(MsgSrvPlayer.HallowDataRec, { data: { items: role.hallows } })
  },
  settled: ({ role, send }) => {
    // The whole list is sent, but only when a layer was added, so most settling stays silent.
    if (openLayers(role)) send(MsgSrvPlayer.HallowDataRec, { data: { items: role.hallows } })
  },
  leaderAttrs: ({ hallows }) =>
    hallows.flatMap(hallow => [
      skillAttr(worldTables, hallow),
      refiningAttr(worldTables, hallow.type, hallow.grade, hallow.times),
    ]),
  ownsLeaderGear: (role, gear, type) => gear === 'hallow' && !!find(role, type),
  // A team without a hallow asks for type 0, finds none and gets no skills.
  leaderSkills: (role, { hallowType = 0 }) => {
    const hallow = find(role, hallowType)
    // Skills in use with `active` false come first, then those with true.
    return hallow ? [false, true].flatMap(active => skillsInUse(worldTables, hallow, active)).map(tid => ({ tid })) : []
  },
  handlers: {
    [MsgSrvPlayer.HallowRefiningReq]: whenOpen(FuncId.hallow, (player, { type }) => refine(player, type)),
    [MsgSrvPlayer.HallowUnlockSkillReq]: whenOpen(FuncId.hallow, unlockSkill),
    [MsgSrvPlayer.HallowChooseSkillReq]: whenOpen(FuncId.hallow, chooseSkill),
  },
}
