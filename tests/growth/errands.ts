/*
 * Holds the everyday errands of a simulated player: collecting, opening, inviting, clearing
 * dungeons, shopping and looking after the leader. Each takes a `Life`, reads the server's own
 * role and tables to see what is possible, and sends the request a client would send. As requests
 * change the role at once, loops compare the state before and after to learn whether one had any
 * effect. Choices that differ between kinds of players depend on `life.grows`.
 */
import type { HallowRecord } from '#game/base/data/master/records'
import {
  MsgSrvActivity,
  MsgSrvAstrology,
  MsgSrvBag,
  MsgSrvDailyCopy,
  MsgSrvFriend,
  MsgSrvHero,
  MsgSrvHeroCall,
  MsgSrvMail,
  MsgSrvMasterLu,
  MsgSrvPlayer,
  MsgSrvShop,
  MsgSrvTask,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import { hallowGrade, refiningsOf } from '#game/base/rules/hallows'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, PropType, WealthType } from '#game/base/util/def/Type'
import { propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { attemptsLeft } from '../../server/features/buyNumToFunction/attempts'
import { goodsOf } from '../../server/features/shop/malls'
import { isLocked } from '../../server/goods/chosen'
import { parseItems } from '../../server/goods/items'
import { heroRoom } from '../../server/goods/leader'
import { type OwnedHero, wornBy } from '../../server/goods/owned'
import { canPay } from '../../server/goods/pay'
import { isOpen } from '../../server/opened'
import { findRow, rowOf, rowsOf } from '../../server/rows'
import { taskOf, taskPlans } from '../../server/tasks/groups'
import { dress, fighters } from './heroes'
import type { Life } from './life'

const open = (life: Life, funcId: number) => isOpen(life.one.player, funcId)

/** Takes what is ready: presents, tasks, mail, what the kitchen earned. */
export function claim(life: Life): void {
  const { role } = life
  life.ask(MsgSrvZhuXian.AdventureHangReq, null)
  if (open(life, FuncId.ZhuXianFast) && attemptsLeft(role, FuncId.ZhuXianFast))
    life.ask(MsgSrvZhuXian.QuickFightReq, null)
  // Mails without a reward give an empty list, which `flatMap` drops, so they stay unread.
  const gifts = role.mails.flatMap(({ uid, reward }) => (reward ? uid : []))
  if (gifts.length) life.ask(MsgSrvMail.MailopoReq, { readList: gifts, gotList: gifts })
  // Only stages with an extra reward that are already reached and not yet paid out.
  for (const { id, extraRwd } of rowsOf(TplType.ZhuXian))
    if (extraRwd && id <= role.stage && !role.stagePrizes.includes(id))
      life.ask(MsgSrvZhuXian.AdventurePassRewardReq, { id })
  // One prize can bring the next task into the list, so the rounds go on until one of them changes
  // nothing.
  for (let claimed = true; claimed; ) {
    claimed = false
    for (const { funcId, tids, mayClaim } of taskPlans())
      for (const taskId of tids(role)) {
        const { done, rewardGot } = taskOf(role, funcId, taskId)
        if (!done || rewardGot || mayClaim?.(role, taskId) === false) continue
        life.ask(MsgSrvTask.OnePrizeReq, { funcId, taskId })
        // Success is read from the state: either the reward is marked as taken or the task has
        // made way for another. A refused request therefore doesn't keep the loop going.
        claimed ||= taskOf(role, funcId, taskId).rewardGot || !tids(role).includes(taskId)
      }
    // Remembered before the request. If the big prize moves the road on to a new stage, its tasks
    // are new and need another round.
    const { stage } = role.road
    const road = taskPlans().find(({ funcId }) => funcId === FuncId.MasterLu)!
    if (road.tids(role).every(tid => taskOf(role, FuncId.MasterLu, tid).done))
      life.ask(MsgSrvMasterLu.AllPrizeReq, { stageId: stage })
    claimed ||= role.road.stage !== stage
  }
  // Asked for without a look at the progress; whether a box is due is left to the server.
  for (const boxId of [1, 2, 3, 4]) {
    life.ask(MsgSrvTask.BoxPrizeReq, { boxId })
    life.ask(MsgSrvTask.WeekBoxPrizeReq, { boxId })
  }
}

const qualityAt = (hero: OwnedHero, slot: number) => {
  const piece = wornBy(hero, ItemType.Equip)[slot]
  // An empty slot counts as -1, below any real quality, so it is always among the first to be
  // filled.
  return piece ? rowOf(TplType.Equip, piece.tid).quality : -1
}

/** How many slots of a hero hold something as good as that. */
const finery = (hero: OwnedHero, quality: number) =>
  [1, 2, 3, 4].filter(slot => qualityAt(hero, slot) >= quality).length

/** Opens whatever can be opened. */
export function unpack(life: Life): void {
  const { role } = life
  // Walks over a copy, because opening something changes the bag.
  for (const { tid, type, num, uid } of [...role.items]) {
    const prop = type === ItemType.Prop ? rowOf(TplType.Prop, tid) : null
    if (!prop?.canUse) continue
    // Only props that allow it are opened as a whole stack, others one at a time.
    if (prop.type === PropType.Gift || prop.type === PropType.RandomGift)
      life.ask(MsgSrvBag.ItemUseReq, { type, tid, num: prop.batchUse ? num : 1 })
    if (prop.type === PropType.ChosenGift) life.ask(MsgSrvBag.ItemZXUseReq, { tid, indexes: [0], num: 1 })
    if (tid === propIds.growthGift) life.ask(MsgSrvBag.LianKaiLiBaoGetReq, { itemUid: uid })
    const crate = findRow(TplType.EquipBox, tid)
    for (let box = 0; crate && box < num && life.grows('gear'); box++) {
      // For whoever wears the least.
      const poorest = fighters(life).toSorted((a, b) => finery(a, crate.quality) - finery(b, crate.quality))[0]!
      // The first slot worse than the crate, or slot 1 if the hero has nothing to improve.
      const pos = [1, 2, 3, 4].find(slot => qualityAt(poorest, slot) < crate.quality) ?? 1
      const { job, camp } = rowOf(TplType.Hero, poorest.tid)
      // The mark goes no higher than 4, so heroes of camps beyond that ask for mark 4.
      life.ask(MsgSrvBag.PropEquipZxReq, { tid, job, pos, campMark: Math.min(camp, 4) })
      // Dressing after each crate matters: the next round looks at what is worn and would
      // otherwise choose the same slot again.
      dress(life)
    }
  }
  // A second walk over a fresh copy, so that fragments from the gifts just opened are included.
  for (const { tid, type, num } of [...role.items]) {
    const row = type === ItemType.Frag ? rowOf(TplType.Fragment, tid) : null
    // Fragments that belong to no hero are passed over. With 130 of them at a cost of 50, two
    // heroes are made and 30 fragments stay.
    if (row?.mergeHeroId && num >= row.costNum!)
      life.ask(MsgSrvBag.FragMergeReq, { id: tid, num: Math.floor(num / row.costNum!) })
  }
}

/** Answers whether anybody could be called. */
function callGuest(life: Life, type: number): boolean {
  // A refused call leaves the number of invitations as it was. The answer is then false, which
  // ends the loop in `invite`.
  const before = life.has(ItemType.Prop, propIds.grandInvitation)
  life.ask(MsgSrvHeroCall.HeroUpHeroCallReq, { funcId: FuncId.HeroUpHeroCall, type })
  return life.has(ItemType.Prop, propIds.grandInvitation) < before
}

/** From which camps to invite: whoever thinks of camps asks for more of the one that fights. */
function kinCalls(life: Life): number[] {
  const kin = (camp: number) => fighters(life).filter(({ tid }) => rowOf(TplType.Hero, tid).camp === camp).length
  const camps = [1, 2, 3, 4]
  // Whoever ignores camps takes them in turn, moved on by the number of camp calls so far: after 5
  // calls the order is 3, 4, 1, 2.
  const order = life.grows('camps')
    ? camps.toSorted((a, b) => kin(b) - kin(a))
    : camps.map(camp => ((camp + (life.role.deeds.campSummon ?? 0)) % 4) + 1)
  // Each camp has two kinds of call, so camp 2 gives 212 and then 211.
  return order.flatMap(camp => [192 + camp * 10, 191 + camp * 10])
}

/** Wishes for three of the rarest: those who get on with everybody, and one of the camp that fights. */
function wish(life: Life): void {
  const [own] = kinCalls(life)
  // Turns the first kind of call back into its camp: (212 - 192) / 10 = 2. As `kinCalls` yields
  // camps 1 to 4 only, it never coincides with 5 or 6.
  const camps = [5, 6, Math.floor((own! - 192) / 10)]
  const heros = camps.map(
    camp => rowsOf(TplType.HeroCallWish).find(({ tid }) => rowOf(TplType.Hero, tid).camp === camp)!.tid,
  )
  if (!life.role.summon.hasWished) life.ask(MsgSrvHeroCall.SuperCallDesiredHeros, { heros })
}

/** Invites as many heroes as there are invitations and seats for. */
export function invite(life: Life): void {
  wish(life)
  // The calls for ten come before the single ones of the same sort, which then use up the
  // remainder.
  const calls: [type: number, count: number][] = [
    [2, 10],
    [1, 1],
    [4, 10],
    [3, 1],
  ]
  const { role } = life
  const called = () => role.deeds.summon ?? 0
  // Goes on while calls are counted and there are seats for a whole call. Starting from -1 lets
  // the first round run even if nobody has been invited yet.
  for (const [type, count] of calls)
    for (let before = -1; before !== called() && heroRoom(role) >= count; ) {
      before = called()
      const { costId, costCount, costFS } = rowOf(TplType.HeroCall, type)
      // Kinds with an invitation are paid with that prop. The others need ten of W5 for each
      // guest, so a call for ten needs 100.
      const paid = costId
        ? life.has(ItemType.Prop, costId) >= costCount!
        : !!costFS && life.has(0, WealthType.W5) >= 10 * count
      // A free call needs no payment, and type 2 may also be paid with 2500 of W1.
      if (paid || role.summon.free[type] || (type === 2 && life.has(0, WealthType.W1) >= 2500))
        life.ask(MsgSrvHeroCall.CallReq, { type })
    }
  // The guest of the week, and whoever the stars bring.
  for (const [type, count] of [
    [2, 10],
    [1, 1],
  ] as const)
    while (
      life.has(ItemType.Prop, propIds.grandInvitation) >= count &&
      heroRoom(role) >= count &&
      callGuest(life, type)
    );
  for (const [type, prop] of [
    [2, propIds.starSand],
    [4, propIds.starCandy],
  ] as const) {
    const { cost } = rowOf(TplType.AstrologyType, type)
    // Stops when the prop no longer covers the price, or when a request has used none of it.
    for (
      let left = -1;
      left !== life.has(ItemType.Prop, prop) && life.has(ItemType.Prop, prop) >= parseItems(cost)[0]!.num!;
    ) {
      left = life.has(ItemType.Prop, prop)
      life.ask(MsgSrvAstrology.LuckyDrawDataReq, { type })
    }
  }
  // The order is worked out once, and each kind is called at most once in a visit.
  for (const type of kinCalls(life)) {
    const { count } = rowOf(TplType.HeroCall, type)
    if (life.has(ItemType.Prop, propIds.campInvitation) >= count && heroRoom(role) >= count)
      life.ask(MsgSrvHeroCall.CallReq, { type })
  }
}

/** Clears the dungeons as deep as it gets, and sweeps them. */
export function clean(life: Life): void {
  const { role } = life
  if (!open(life, FuncId.DailyCopy)) return
  for (const { id: type, openLv } of rowsOf(TplType.DailyCopyFun)) {
    if (role.player.level < openLv) continue
    // Climbs one level at a time. A lost fight, or a next level that isn't open, leaves `passed`
    // where it was and ends the loop; -1 lets a dungeon with nothing passed have its first try.
    for (let before = -1; role.dungeons[type]!.passed > before; ) {
      before = role.dungeons[type]!.passed
      if (role.dungeons[type]!.open > before)
        life.fight(MsgSrvDailyCopy.DailyCopyChallengeReq, { type, combatNum: before + 1, mop: false }, FuncId.DailyCopy)
    }
    // Attempts are kept for each dungeon apart, under the feature's id times ten plus the type.
    // Sweeping needs at least one level passed.
    if (role.dungeons[type]!.passed && attemptsLeft(role, FuncId.DailyCopy * 10 + type))
      life.ask(MsgSrvDailyCopy.DailyCopyAllSweepingReq, { type, pay: false })
  }
}

/** What a player of each kind would want from the market, the dearest wish first. */
export function shop(life: Life): void {
  if (!open(life, FuncId.shop)) return
  // The order decides who gets the money first. `keep` is what must be left after buying: with
  // 30000 to keep and a price of 5000, nothing is bought below 35000.
  const wishes: [mall: number, tid: number, keep: number][] = [
    [11, propIds.equipCrate, 0],
    [10, propIds.invitation, 30000],
    [11, propIds.equipCrateRandom, 20000],
    [11, propIds.oldAsh, 40000],
    [11, propIds.recipePage, 60000],
    [11, propIds.whetstone, 50000],
    [10, propIds.flame, 40000],
    [10, propIds.expBento, 40000],
  ]
  for (const [mallId, tid, keep] of wishes) {
    // Looks for the goods by the first item they contain. A wish has to name something its mall
    // really offers.
    const goods = goodsOf(mallId).find(({ goods }) => parseItems(goods)[0]!.tid === tid)!
    const [price] = parseItems(goods.cost)
    if (tid === propIds.equipCrateRandom && !life.grows('gear')) continue
    // The purse is checked anew before each purchase, as the one before may have emptied it. Goods
    // without a limit are bought once.
    for (let times = 0; times < (goods.limit ?? 1); times++)
      if (life.has(price!.type, price!.tid) >= keep + price!.num!)
        life.ask(MsgSrvShop.ShopRwfPur, { mallId, uid: String(goods.id), count: 1 })
  }
}

/** The leader's career, its hallows, halos and carts. */
export function lead(life: Life): void {
  if (!life.grows('leader')) return
  const { role } = life
  const { grade, level } = role.player
  const career = findRow(TplType.MasterGrade, grade + 1)
  // After the highest grade there is no further row, and the request is left out.
  if (career && level >= career.needLv! && canPay(role, career.cost)) life.ask(MsgSrvPlayer.UpgradeReq, null)
  for (const hallow of role.hallows) polish(life, hallow)
  for (const { type, lv, cost } of rowsOf(TplType.MasterHalo)) {
    // The level is read anew for each row, so only the one that directly follows is bought, and
    // one visit can climb several if the rows stand in rising order.
    const known = role.halos.find(halo => halo.type === type)?.level ?? 0
    // Most of the gold feeds heroes.
    if (lv !== known + 1 || !open(life, FuncId.halo) || !canPay(role, cost, lv > 1 ? 4 : 1)) continue
    // Level 0 means that the halo isn't there yet, and waking it is a different request from
    // raising it.
    life.ask(known ? MsgSrvPlayer.HaloUpgradeReq : MsgSrvPlayer.HaloUnlockReq, { type })
  }
  if (!open(life, FuncId.vehicle)) return
  for (const { id, lv, cost } of rowsOf(TplType.VehicleForge))
    if (role.forge.level >= lv && canPay(role, cost)) life.ask(MsgSrvPlayer.VehicleForgeReq, { tid: id })
}

function polish(life: Life, hallow: HallowRecord): void {
  const { role } = life
  const { type } = hallow
  // Ends when there is no further grade, when the refinings of this grade are done, or when the
  // price can't be paid. It counts on the request changing this same record, since `hallow` is not
  // fetched again.
  for (;;) {
    const step = hallowGrade(worldTables, type, hallow.grade)
    if (!step || hallow.times >= refiningsOf(step) || !canPay(role, step.cost)) break
    life.ask(MsgSrvPlayer.HallowRefiningReq, { type })
  }
  // A skill that is present but still without a choice gets the first option. The cost comes from
  // the row of the same type and grade.
  for (const { type: of, hGrade: level, cost } of rowsOf(TplType.HallowSkill))
    if (of === type && hallow.skills[level] && !hallow.skills[level].chooseSkill && canPay(role, cost))
      life.ask(MsgSrvPlayer.HallowUnlockSkillReq, { type, level, no: 1 })
}

/** A dish for everybody, and one from them. */
export function greet(life: Life): void {
  if (open(life, FuncId.Friends)) life.ask(MsgSrvFriend.Onekeygive, null)
}

/** The day's signature. */
export function sign(life: Life): void {
  // The set asks once for each day, even if a day has several rows. All days are tried, and the
  // server decides which one is due.
  const days = new Set(rowsOf(TplType.monthSignDaily).map(({ day }) => day))
  for (const day of days) life.ask(MsgSrvActivity.ActivityMonthSignReq, { funcId: FuncId.MonthSign, day })
}

/** When beds run out, those of whom there are many make room for others. */
export function dismiss(life: Life): void {
  if (!open(life, FuncId.TimeHous)) return
  // A function rather than a list, because the heroes change with each dismissal. Locked ones and
  // those above three stars are never among them.
  const plain = () => life.role.heroes.filter(hero => rowOf(TplType.Hero, hero.tid).star <= 3 && !isLocked(hero))
  // Both conditions are needed: fewer than 40 free beds and a full group of 20 to send away. Each
  // request has to remove its heroes, as nothing else ends the loop.
  while (heroRoom(life.role) < 40 && plain().length >= 20)
    life.ask(MsgSrvHero.ExileReq, {
      uids: plain()
        .slice(0, 20)
        .map(({ uid }) => uid),
    })
}
