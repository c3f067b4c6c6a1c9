/*
 * Registers the handlers for the server's answers about heroes and their gear, and routes each to
 * the store that holds the piece: the heroes if one wears it, otherwise the bag of its kind.
 * Stores are changed first; toasts, rewards and celebrations accompany that. Many answers also ask
 * for a fresh look at whether the main team can improve, which is put off and gathered into one
 * check that sets the red dots. Client messages that affect the same question feed into that check
 * too.
 */
import type { HeroBaseRecord } from '#game/base/data/bag/records'
import {
  MsgCliBag,
  MsgCliBattle,
  MsgCliFunc,
  MsgCliHero,
  MsgCliPlayer,
  MsgCliPosition,
  MsgSrvBag,
  MsgSrvGuild,
  MsgSrvHero,
} from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { AttrType, ItemType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { AttrAddMan } from '../attr/AttrAddMan'
import { CPAddMan } from '../cp/CPAddMan'
import type { HeroOpenArgs, HeroView } from './HeroView'
import { HeroUpGradeSuccMan } from './upGrade/HeroUpGradeSuccMan'
import { HeroUpStarSuccMan } from './upStar/HeroUpStarSuccMan'

/** Of the bottom bar. */
const HERO_TAB = 1
/**
 * The attributes listed after a level up, in this order.
 */
const GAINS = [AttrType.A1, AttrType.A2, AttrType.A3, AttrType.A4]

/** The heroes' window, and the receiver of every answer about heroes and what they wear. */
export class HeroMan extends UIMan<HeroView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/Hero', exclude: UIExclude.E11 }
  }

  override open(args: HeroOpenArgs = null): void {
    super.open(args)
    Game.play.bottomBar.selectType(HERO_TAB)
  }

  override getHandlers(): MsgHandlers {
    // The stores are picked up once, when the handlers are built, and the handlers keep these very
    // objects. Replacing a store later would leave them writing to the old one; `HeroInitRec`
    // therefore fills the existing one through `init`.
    const { bag, tujianData } = Game.data
    const { hero, equip, spirit, treasure, badge, spices } = bag
    /** Runs a handler, and then looks anew whether a hero can improve. */
    const improving =
      <B>(handle: (body: B) => void) =>
      (body: B) => {
        // The store has to be up to date before the check is asked for.
        handle(body)
        this.checkDotSoon()
      }
    const checkDot = () => this.checkDotSoon()
    /** Who holds the piece that an answer speaks of: the heroes, or the bag of its kind. */
    const holder = <W, K>({ heroUid }: { heroUid?: string }, worn: W, kept: K) => (heroUid ? worn : kept)

    return {
      [MsgSrvBag.HeroInitRec]: improving(({ data }) => hero.init(data)),
      [MsgSrvBag.HeroNewRec]: body => hero.addNew(body),
      [MsgSrvHero.UpdateBaseRec]: improving(body => this.updateBaseRec(body)),
      [MsgSrvHero.LockChangeRec]: body => hero.lockChange(body),
      // Opens the celebration only and changes no hero data here.
      [MsgSrvHero.StarUpRec]: body => HeroUpStarSuccMan.getIns().open(body),

      [MsgSrvHero.EquipOnRec]: improving(body => hero.equipOn(body)),
      [MsgSrvHero.EquipOffRec]: improving(body => hero.equipOff(body)),
      [MsgSrvHero.EquipLevelUpRec]: improving(body => {
        Game.play.notice.showToast({ text: '强化成功' })
        holder(body, hero, equip).equipLevelUp(body)
      }),
      [MsgSrvHero.EquipGradeUpRec]: improving(body => {
        Game.play.notice.showToast({ text: '进阶成功' })
        holder(body, hero, equip).equipGradeUp(body)
      }),
      [MsgSrvHero.EquipMarkRec]: body => holder(body, hero, equip).equipMark(body),
      [MsgSrvHero.EquipRemarkRec]: body => holder(body, hero, equip).equipRemark(body),

      [MsgSrvHero.SpiritOnRec]: improving(body => hero.spiritOn(body)),
      [MsgSrvHero.SpiritOffRec]: improving(body => hero.spiritOff(body)),
      [MsgSrvHero.SpiritLevelUpRec]: body => holder(body, hero, spirit).spiritLevelUp(body),
      [MsgSrvHero.TreasureOnRec]: improving(body => hero.treasureOn(body)),
      [MsgSrvHero.TreasureOffRec]: improving(body => hero.treasureOff(body)),
      // This answer names its wearers in a list instead of a `heroUid`. A missing or empty list
      // means that the treasure lies in the bag.
      [MsgSrvHero.TreasureLevelUpRec]: body => (body.data.herosOn?.length ? hero : treasure).treasureLevelUp(body),

      [MsgSrvHero.BadgeOnRec]: improving(body => hero.badgeOn(body)),
      [MsgSrvHero.BadgeOffRec]: improving(body => hero.badgeOff(body)),
      [MsgSrvHero.BadgeUpLvRec]: body => holder(body, hero, badge).badgeLvUp(body),
      [MsgSrvHero.BadgeBreakthroughRec]: body => {
        holder(body, hero, badge).badgeBreakthrough(body)
        // The reward window wants the kind under `type`, so `itemType` is split off and renamed,
        // with a badge assumed when it is missing. The other fields go along unchanged.
        const { itemType, ...rune } = body.rune
        Game.play.notice.showReward({ reward: { items: [{ ...rune, type: itemType ?? ItemType.Badge }] } })
      },
      [MsgSrvHero.BadgeRecastingRec]: body => holder(body, hero, badge).badgeRecastingRec(body),
      [MsgSrvHero.BadgeLockRec]: body => this.badgeLock(body),
      [MsgSrvHero.BadgeDataRec]: body => badge.badgeDataRec(body),
      [MsgSrvHero.BadgeSyntheticRec]: body => badge.badgeSyntheticRec(body),

      [MsgSrvHero.SpicesOnRec]: improving(body => hero.spicesOn(body)),
      [MsgSrvHero.SpicesOffRec]: improving(body => hero.spicesOff(body)),
      [MsgSrvHero.SpicesLevelUpRec]: improving(body => holder(body, hero, spices).spicesLvUp(body)),
      // Washing, saving a wash and resetting attributes all end in the same store method, so a
      // change to it affects all three answers.
      [MsgSrvHero.SpicesWashRec]: body => holder(body, hero, spices).spicesWashRec(body),
      [MsgSrvHero.SpicesWashSaveRec]: body => holder(body, hero, spices).spicesWashRec(body),
      [MsgSrvHero.SpicesAttResetRec]: body => holder(body, hero, spices).spicesWashRec(body),

      [MsgSrvHero.TujianRec]: body => tujianData.tujianRec(body),
      [MsgSrvHero.TujianNewRec]: body => tujianData.tujianNewRec(body),
      [MsgSrvHero.TujianYokeRec]: body => tujianData.tujianYokeRec(body),
      [MsgSrvHero.TujianRewardRec]: body => tujianData.tujianRewardRec(body),
      [MsgSrvHero.TujianYokeActiveRec]: body => tujianData.tujianYokeActiveRec(body),
      [MsgSrvHero.TujianYokeRewardRec]: body => tujianData.tujianYokeRewardRec(body),

      [MsgSrvHero.TransferRec]: improving(body => hero.transfer(body)),
      // This answer and the next aren't wrapped in `improving`; the client messages about talents
      // and their grid have entries of their own below that ask for the check.
      [MsgSrvGuild.TalentGridUnlockRes]: body => hero.talentGridUnlock(body),
      [MsgSrvGuild.HeroTalentUpdateRes]: body => hero.talentUpdate(body),

      [MsgCliFunc.Init]: () => tujianData.yokeDotShow(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        // Other functions opening have no bearing on this dot.
        if (funcId === FuncId.TujianYoke) tujianData.yokeDotShow()
      },
      [MsgCliBattle.PositionSetChange]: ({ funcId }) => {
        // The check looks at the main formation alone, so changes to other formations can't alter
        // its result.
        if (funcId === FuncId.ZhuXian) this.checkDotSoon()
      },
      // It holds crests back.
      [MsgCliPlayer.LevelChange]: checkDot,
      [MsgCliPosition.PositionDataInit]: checkDot,
      [MsgCliHero.SpicesChange]: checkDot,
      [MsgCliBag.ItemChangeNum]: checkDot,
      [MsgCliHero.FamilyCrestChange]: checkDot,
      [MsgCliHero.TalentUpdate]: checkDot,
      [MsgCliHero.TalentGridUnlock]: checkDot,
    }
  }

  private badgeLock(body: MsgBody<typeof MsgSrvHero.BadgeLockRec>): void {
    const { heroUid, pos } = body
    // A worn badge is found by its hero and position, so `pos` must be present whenever `heroUid`
    // is. A badge in the bag needs neither.
    if (heroUid) Game.data.bag.hero.badgeLock({ ...body, heroUid, pos: pos! })
    else Game.data.bag.badge.badgeLock(body)
  }

  /** Takes over level, grade and star, and celebrates what they brought. */
  updateBaseRec(body: HeroBaseRecord): void {
    const hero = Game.data.bag.hero.getItem(body.uid)
    // An answer about a hero that isn't in the bag is dropped without a word.
    if (!hero) return
    // Level, grade and power are noted before `updateBase`, because the comparisons below read the
    // new values from this same `hero` object. Taken afterwards, old and new would be equal and
    // nothing would be celebrated.
    const { level, grade } = hero
    const before = HeroTool.getAttrCP(hero)
    Game.data.bag.hero.updateBase(body)
    const after = HeroTool.getAttrCP(hero)
    // Going from 1200 to 1350 shows 1350 with a gain of 150. Equal or lower power opens nothing.
    if (after.cp > before.cp) CPAddMan.getIns().open({ cur: after.cp, add: after.cp - before.cp })
    if (hero.level > level) {
      // An attribute missing on either side counts as 0, so one that is new shows its full value.
      const gain = (type: number) => (after.attr[type] ?? 0) - (before.attr[type] ?? 0)
      AttrAddMan.getIns().open({ attrs: GAINS.map(type => ({ type, value: gain(type) })) })
    }
    // Independent of the tests above: one answer can open the windows for power, attributes and
    // grade together.
    if (hero.grade > grade) HeroUpGradeSuccMan.getIns().open({ heroData: hero, oldGrade: grade, newGrade: hero.grade })
  }

  /** One answer of the server may bring many changes, and a look through a full bag takes time: once a frame is enough. */
  private checkDotSoon(): void {
    TimerTool.frameOnce(1, this, this.checkHeroDevelopDot)
  }

  /** Lit while a hero of the main team can become stronger. */
  checkHeroDevelopDot(): void {
    // `canBetter` is passed on bare, so it has to work without `this`. The search stops at the
    // first hero that can improve, and an empty team gives false.
    const on = Game.data.position.getHerosInPosition(FuncId.ZhuXian, 1).some(HeroTool.canBetter)
    // Both dots are set either way, so they also go out once nobody can improve.
    for (const dot of [DotType.HeroBagTab, DotType.HeroEnter]) DotTool.setDot(dot, '英雄可提升', on)
  }
}
