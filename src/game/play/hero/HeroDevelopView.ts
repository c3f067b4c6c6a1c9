/*
 * Shows one hero at a time with pages for level, star and talent, and steps through a given list
 * of uids. `showHero` is the way in for every change of hero: it cleans the list, hands the hero
 * to all three pages and then redraws the head, the dots and the tabs. Messages redraw only the
 * part they touch, always from the current hero, so the methods they call cope with there being
 * none. The remaining buttons lead to other windows about the same hero.
 */
import type { Label, Node, TouchEvent } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgCliNotice } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { PageTouch } from '#game/base/ui/comp/PageTouch'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { CampType, JobType } from '#game/base/util/def/Type'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { gearHandlers } from './gearHandlers'
import { showStars } from './HeroCardCell'
import { showRank } from './rank'
import type { HeroTalentView } from './talent/HeroTalentView'
import type { HeroUpLevelView } from './upLevel/HeroUpLevelView'
import type { HeroUpStarView } from './upStar/HeroUpStarView'

const SPICES_ABOVE_STAR = 800
/**
 * Positions of the pages in `tab`, used both for selecting one and for offering it.
 */
const [LEVEL, STAR, TALENT] = [0, 1, 2]

export interface HeroDevelopArgs {
  openUid: string
  /** The heroes to step through, in this order. */
  uids: string[]
  openTab?: number
}

export class HeroDevelopView extends UIView<HeroDevelopArgs> {
  imgBg!: NativeImg
  labName!: Label
  labName1!: Label
  stars!: NativeImg[]
  imgCamp!: NativeImg
  imgJob!: NativeImg
  imgPinji!: NativeImg
  model!: SpineEffect
  labCP!: Label
  tab!: Tab
  levelView!: HeroUpLevelView
  starView!: HeroUpStarView
  talentView!: HeroTalentView
  dotLevel!: Node
  dotStar!: Node
  dotTalent!: Node
  dotSpices!: Node
  dotCrest!: Node
  btnClose!: Node
  btnLeft!: Node
  btnRight!: Node
  btnCamp!: Node
  btnJob!: Node
  btnSpices!: Node
  btnCrest!: Node
  btnRoom!: Node
  swipe!: PageTouch
  /** Lets the lower part come in. */
  entrance!: HCUIAniScaleBig
  /** The screen is just opening: only then things move in. */
  firstOpen = false
  /**
   * Starts as the list given on opening and shrinks in `showHero` as heroes leave the bag.
   */
  private uids: string[] = []
  private hero: HeroData | null = null

  override getHandlers(): MsgHandlers {
    const power = () => this.showPower()
    /** Whatever makes a dot go may have made the hero stronger, too. */
    const dot = (show: () => void) => () => {
      show()
      this.showPower()
    }
    // The method is called inside an arrow function, so `this` stays bound when the wrapper runs
    // it.
    const spices = dot(() => this.showSpicesDot())
    const talent = dot(() => this.showTalentDot())
    return {
      ...gearHandlers(power),
      [MsgCliHero.BaseChange]: ({ uid }) => {
        // The bag may report any hero, and only the one on screen needs drawing.
        if (uid === this.hero?.uid) this.refreshHero()
      },
      // Redraws whichever hero is shown, without asking whom the message is about.
      [MsgCliHero.Transfer]: () => this.refreshHero(),
      [MsgCliHero.SpicesChange]: spices,
      [MsgCliHero.SpicesOn]: spices,
      [MsgCliHero.SpicesOff]: spices,
      [MsgCliHero.SpicesLvUp]: spices,
      [MsgCliHero.FamilyCrestChange]: dot(() => this.showCrestDot()),
      [MsgCliHero.TalentGridUnlock]: talent,
      [MsgCliHero.TalentUpdate]: talent,
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnLeft, () => this.switchHero(true)],
      [this.btnRight, () => this.switchHero(false)],
      [this.btnSpices, () => this.turnTo(heroData => Game.play.heroSpices.open({ heroData }))],
      [this.btnCrest, () => this.turnTo(({ tpl }) => Game.play.familyCrest.open(tpl.camp))],
      [this.btnRoom, () => this.visitRoom()],
      [this.btnCamp, event => this.showTip(CampType.getTip(this.hero!.tpl.camp), event)],
      [this.btnJob, event => this.showTip(JobType.getTip(this.hero!.tpl.job), event)],
      [this.swipe, () => MusicTool.playVoice(String(this.hero?.tpl.voice ?? ''), true)],
    ]
  }

  override onInit(): void {
    // A swipe runs against the buttons: swiping left brings the next hero, while the left button
    // brings the previous one.
    this.swipe.leftCallback = () => this.switchHero(false)
    this.swipe.rightCallBack = () => this.switchHero(true)
    this.tab.node.on(UIEventType.UISelectChange, this.onTab, this)
  }

  override onOpen({ openUid, uids, openTab = LEVEL }: HeroDevelopArgs): void {
    this.uids = uids
    // Clears the selection, so that setting `openTab` below is a change even if that tab was the
    // last one open. It also keeps `offerTab` from falling back to the level tab while `showHero`
    // runs.
    this.tab.selectIndex = -1
    // The hero comes before the tab, so the pages already have their data when one is selected.
    this.showHero(openUid)
    // The flag covers just the assignment that follows, so `onTab` has to be called within it for
    // the entrance to play. Later selections by the player find it false.
    this.firstOpen = true
    this.tab.selectIndex = openTab
    this.firstOpen = false
  }

  private onTab(index: number): void {
    // Off first, so that switching it on below is a real change even if it was left on.
    this.entrance.enabled = false
    if (index === LEVEL && this.firstOpen) this.entrance.enabled = true
  }

  // ---- which hero ----------------------------------------------------------------------------------

  private showHero(uid: string): void {
    const { hero: bag } = Game.data.bag
    // Heroes may have left the bag since the list was made. If b is gone from a, b, c, the list
    // becomes a, c, and a request for b shows a instead.
    this.uids = this.uids.filter(owned => bag.getItem(owned))
    const shown = this.uids.includes(uid) ? uid : this.uids[0]
    // With none left there is nothing to draw, so it returns before the pages or arrows are
    // touched.
    if (!shown) {
      Game.msg.sendCli(MsgCliNotice.Toast, { text: '没有可供查看的英雄' })
      return
    }
    const hero = bag.getItem(shown)!
    this.hero = hero
    // The pages get the hero before `refreshHero`, which may switch to the level tab when this
    // hero lacks the current one.
    for (const page of [this.levelView, this.starView, this.talentView]) page.setData(hero)
    this.refreshHero()
    // The list doesn't wrap round, so each arrow disappears at its end.
    this.btnLeft.active = shown !== this.uids[0]
    this.btnRight.active = shown !== this.uids.at(-1)
    MusicTool.playVoice(String(hero.tpl.voice ?? ''))
  }

  private switchHero(previous: boolean): void {
    const index = this.uids.indexOf(this.hero?.uid ?? '')
    // Swiping still works where an arrow is hidden, so the ends are caught here: before the first
    // and after the last the lookup gives undefined, and nothing happens. Without the test for a
    // negative index, an unknown hero plus one would land on the first.
    const next = index < 0 ? undefined : this.uids[previous ? index - 1 : index + 1]
    if (next) this.showHero(next)
  }

  // ---- how it looks --------------------------------------------------------------------------------

  private refreshHero(): void {
    // A message can arrive before any hero was chosen.
    if (!this.hero) return
    const { camp, job, name, name1, star, quality, pinji, model } = this.hero.tpl
    this.imgBg.url = `img/hero/develop/bg_camp${camp}`
    this.labName.string = LangTool.getStr(name)
    this.labName1.string = LangTool.getStr(name1)
    showStars(this.stars, star, `img/base/atlas/hero/star${quality}`)
    this.imgCamp.url = `img/base/atlas/hero/camp_a${camp}`
    this.imgJob.url = `img/base/atlas/hero/job${job}`
    showRank(this.imgPinji, pinji)
    this.model.url = `${model}/ui`
    this.showPower()
    this.dotLevel.active = HeroTool.canLevelOrGradeUp(this.hero)
    this.dotStar.active = HeroTool.canUpStar(this.hero)
    this.showCrestDot()
    this.showSpicesDot()
    this.showTalentDot()
    this.refreshTab()
  }

  /** Offers only what this hero can have. */
  private refreshTab(): void {
    const hero = this.hero!
    // A hero without a `nextId` has no further star to rise to, so the page is withdrawn.
    this.offerTab(STAR, !!hero.tpl.nextId)
    this.offerTab(TALENT, HeroTool.checkCanTalentOn(hero))
    // The star has to lie above the global value, not just reach it: with a value of 10, a hero
    // needs 11. It needs an `xlSkill` as well.
    this.btnSpices.active = hero.tpl.star > Number(Game.tpl.getGlobal(SPICES_ABOVE_STAR)) && !!hero.tpl.xlSkill
  }

  private offerTab(index: number, offered: boolean): void {
    this.tab.activeCell(index, offered)
    // If the withdrawn page is the one on show, the level page takes over. That one is a sure
    // fallback, since only star and talent are ever passed in here.
    if (!offered && this.tab.selectIndex === index) this.tab.selectIndex = LEVEL
  }

  private showPower(): void {
    if (this.hero) this.labCP.string = String(HeroTool.getAttrCP(this.hero).cp)
  }

  private showCrestDot(): void {
    // Crests are judged by camp, so heroes of the same camp share this answer.
    if (this.hero) this.dotCrest.active = HeroTool.canFamilyCrestBetter(this.hero.tpl.camp)
  }

  private showSpicesDot(): void {
    if (this.hero) this.dotSpices.active = HeroTool.canSpicesBetter(this.hero)
  }

  private showTalentDot(): void {
    if (this.hero) this.dotTalent.active = HeroTool.canTalentBetter(this.hero)
  }

  // ---- where its buttons lead ----------------------------------------------------------------------

  private turnTo(open: (hero: HeroData) => void): void {
    // The page sound plays at the press, before the other window opens.
    MusicTool.playSound(soundType.btn_page)
    if (this.hero) open(this.hero)
  }

  private visitRoom(): void {
    const { heroRoom } = Game.play
    heroRoom.open({ source: 'hero', heroData: this.hero })
    // Whoever isn't let in stays here.
    if (heroRoom.opening || heroRoom.opened) this.emitClose()
  }

  private showTip(text: number | undefined, event: TouchEvent): void {
    // A missing tip becomes an empty text.
    Game.play.notice.showTip({ text: text ?? '', event })
  }
}
