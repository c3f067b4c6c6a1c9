/*
 * Shows the card that TujianDetailMan points at, with a picture to zoom, two tab panels and arrows
 * to the neighbouring cards. The position lives in the manager: step moves its detailIdx and then
 * has this view and both panels read the card again. Clothes picked in the role panel arrive as
 * TujianOBSkin and change the picture and its offset, without touching the manager.
 */
import type { Label, Node } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { CampType, JobType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showRank } from '../rank'
import type { TujianSkinEntry } from './messages'
import type { PictureZoom } from './PictureZoom'
import type { TujianDetailInfoView } from './TujianDetailInfoView'
import { type TujianDetailArgs, TujianDetailMan } from './TujianDetailMan'
import type { TujianDetailRoleView } from './TujianDetailRoleView'

export class TujianDetailView extends UIView<TujianDetailArgs> {
  tab!: Tab
  btnBack!: Node
  heroName!: Label
  heroName1!: Label
  camp!: NativeImg
  job!: NativeImg
  tag!: NativeImg
  bg!: NativeImg
  roleImg!: NativeImg
  zoom!: PictureZoom
  leftBtn!: Node
  rightBtn!: Node
  infoView!: TujianDetailInfoView
  roleView!: TujianDetailRoleView

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.TujianOBSkin]: ({ skin }) => this.tryOn(skin) }
  }

  override getActions(): ClickActions {
    // Builds a click handler that looks up the card when clicked, so the tip fits the card shown
    // after stepping.
    const tip = (text: (hero: HeroRow) => number | undefined) => (event: Parameters<ClickActions[number][1]>[0]) => {
      const { hero } = this.man.card ?? {}
      if (hero) Game.play.notice.showTip({ text: text(hero) ?? '', event })
    }
    return [
      [this.btnBack, () => this.emitClose()],
      [this.leftBtn, () => this.step(-1)],
      [this.rightBtn, () => this.step(1)],
      [this.camp, tip(({ camp }) => CampType.getTip(camp))],
      [this.job, tip(({ job }) => JobType.getTip(job))],
    ]
  }

  override onInit(): void {
    // Each finger lifted from the picture ends up here, after a drag too, so this call passes
    // noInterrupt, unlike the one in refresh.
    this.zoom.tapped = () => this.speak(true)
  }

  private get man(): TujianDetailMan {
    return TujianDetailMan.getIns()
  }

  override onOpen(args: TujianDetailArgs | null): void {
    // Without arguments the window opens on tab 0 with the card that the manager remembers.
    this.tab.selectAnew(args?.type ?? 0)
    // The size is reset only on opening; stepping to another card keeps the player's zoom.
    this.zoom.resize(1)
    this.refresh()
  }

  private step(by: number): void {
    // The index stays within cards because refresh hides the left arrow at 0 and the right arrow
    // at the last card.
    this.man.detailIdx += by
    this.refresh()
    this.infoView.refresh()
    this.roleView.showCard()
  }

  private refresh(): void {
    const { card, cards, detailIdx, hideFuncBtn } = this.man
    if (!card) return
    const { name, name1, camp, job, pinji } = card.hero
    this.heroName.string = LangTool.getStr(name)
    this.heroName1.string = LangTool.getStr(name1)
    this.camp.url = `img/base/atlas/hero/camp_a${camp}`
    this.job.url = `img/base/atlas/hero/job${job}`
    this.roleImg.url = `img/hero/fullimg/${card.tujian.fullImg}`
    // The offset belongs to the card's picture, and placeAt also makes it the starting point of
    // the next drag.
    this.zoom.placeAt(card.tujian.offset)
    this.bg.url = `img/hero/tujian/bg_camp${camp}`
    this.speak()
    showRank(this.tag, pinji)
    // With three cards, index 0 shows only the right arrow, index 1 both, and index 2 only the
    // left one.
    this.leftBtn.active = !hideFuncBtn && detailIdx > 0
    this.rightBtn.active = !hideFuncBtn && detailIdx < cards.length - 1
  }

  private speak(noInterrupt = false): void {
    MusicTool.playVoice(String(this.man.card?.hero.voice ?? ''), noInterrupt)
  }

  /** Shows the character in other clothes, or in its own. */
  private tryOn(skin: TujianSkinEntry): void {
    if (!skin.tpl) {
      // The character's own clothes have no tpl, so the whole card is drawn again to bring back
      // fullImg and its offset; this plays the voice too.
      this.refresh()
      return
    }
    this.roleImg.url = `img/hero/fullimg/${skin.tpl.model}`
    this.zoom.placeAt(skin.tpl.offset)
  }
}
