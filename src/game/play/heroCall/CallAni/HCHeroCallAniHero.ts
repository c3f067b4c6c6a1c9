/*
 * Shows one summoned hero on a page of its own, with an entrance or at once. Both play and
 * playNoAni fill the page through show; play then grows the figure and keeps the page locked until
 * that is done, while playNoAni unlocks it immediately. A touch on the unlocked page hides it and
 * calls onClose, which is how a waiting reveal goes on, so the caller sets onClose before
 * starting.
 */
import { Component, type Label, type Node, stopTweens, type TouchEvent, TouchType, tween } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showRank } from '#game/play/hero/rank'
import { ChatContentTool } from '../../chat/ChatContentTool'
import { showStars } from '../../hero/HeroCardCell'
import { HeroRadarChartMan } from '../../hero/radarChart/HeroRadarChartMan'
import type { SkillCell } from '../../hero/skill/SkillCell'
import type { HCCallResultShare } from '../CallResult/share/HCCallResultShare'
import type { HCCallResultShareShow } from '../CallResult/share/HCCallResultShareShow'
import type { Summoned } from '../messages'

/** Without the plain blow. */
const SKILLS = 4
/** Seconds: the first star lights up as the burst clears, the others follow. */
const STARS = { from: 0.45, gap: 0.09 }

/** A great hero comes in person: a page over the whole screen, until the player has looked at it. */
export class HCHeroCallAniHero extends Component {
  /** What grows out of the burst. */
  hero!: Node
  /** In the colours of the hero's camp. */
  ground!: NativeImg
  labname!: Label
  labDetail!: Label
  stars!: NativeImg[]
  camp!: NativeImg
  job!: NativeImg
  pinji!: NativeImg
  model!: SpineEffect
  skills!: SkillCell[]
  btnState!: Node
  qianzou!: SpineEffect
  btnShare!: HCCallResultShare
  /** Who shared the hero. */
  layShare!: HCCallResultShareShow
  closeHint!: Node
  onClose: (() => void) | null = null
  /**
   * Locked from the start: until setClosable(true) runs, touches neither close the page nor open
   * the radar chart.
   */
  private isStopClose = true
  private heroData: HeroRow | null = null

  onLoad(): void {
    this.node.on(TouchType.End, this.close, this)
    // The touch is stopped here even while locked, or it would go on to the page and close it.
    // Once unlocked, show has already filled heroData.
    this.btnState.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      if (!this.isStopClose) HeroRadarChartMan.getIns().open({ protoId: this.heroData!.protoId })
    })
    for (const { node } of this.skills) node.on(TouchType.End, (event: TouchEvent) => event.stopPropagation())
  }

  private close(): void {
    if (this.isStopClose) return
    // Locks before the callback, so a second touch can't call onClose twice for one showing.
    this.isStopClose = true
    this.node.active = false
    this.onClose?.()
  }

  play(entry: Summoned): void {
    const { hero, btnShare, qianzou } = this
    this.show(entry)
    this.setClosable(false)
    btnShare.node.active = false
    qianzou.node.active = true
    qianzou.url = ''
    qianzou.init({ loop: true, animationSeq: [{ animation: 'bomb', loop: false }] })
    qianzou.url = 'ui/heroCall/qianzou'
    MusicTool.playSound('herocall/heroout')
    this.lightStars()
    // A tween left from an earlier showing would otherwise go on scaling the figure and unlock
    // this page too early.
    stopTweens(hero)
    hero.scale = 0
    // Voice, closing and sharing wait 0.3 + 0.5 = 0.8 seconds.
    tween(hero)
      .to(0.3, { scale: 1 }, 'quadIn')
      .delay(0.5)
      .call(() => {
        MusicTool.playVoice(String(this.heroData?.voice ?? ''))
        this.setClosable(true)
        btnShare.node.active = true
        btnShare.onChoose = channel => ChatContentTool.shareHeroCallGold(channel, entry)
      })
      .start()
  }

  /**
   * Each star starts 0.09 seconds after the one before: the fifth waits 0.45 + 4 × 0.09 = 0.81
   * seconds and settles at 1.05, when the page can already be closed.
   */
  private lightStars(): void {
    this.stars.forEach(({ node }, index) => {
      stopTweens(node)
      node.scale = 0
      tween(node)
        .delay(STARS.from + index * STARS.gap)
        .to(0.12, { scale: 1.5 }, 'quadOut')
        .to(0.12, { scale: 1 }, 'quadIn')
        .start()
    })
  }

  playNoAni(entry: Summoned): void {
    this.show(entry)
    stopTweens(this.hero)
    this.hero.scale = 1
    this.btnShare.node.active = this.qianzou.node.active = false
    this.setClosable(true)
  }

  showShare(name: string): void {
    this.layShare.show(name)
  }

  private setClosable(closable: boolean): void {
    this.isStopClose = !closable
    this.closeHint.active = closable
  }

  /**
   * Hides the sharer's name each time, so showShare has to come after playNoAni.
   */
  private show(entry: Summoned): void {
    this.draw(entry)
    this.node.active = true
    this.layShare.node.active = false
  }

  draw({ tid }: Summoned): void {
    const row = Game.tpl.getInfo(TplType.Hero, tid)!
    const { star, quality, camp, job, pinji, model } = row
    this.heroData = row
    this.ground.url = `img/hero/develop/bg_camp${camp}`
    this.labname.string = `${LangTool.getStr(row.name1)}·${LangTool.getStr(row.name)}`
    this.labDetail.string = LangTool.getStr(row.type)
    showStars(this.stars, star, `img/base/atlas/hero/star${quality}`)
    this.camp.url = `img/base/atlas/hero/camp_a${camp}`
    this.job.url = `img/base/atlas/hero/job${job}`
    showRank(this.pinji, pinji)
    this.model.url = `${model}/ui`
    this.drawSkills(row)
  }

  private drawSkills({ skill, xlSkill }: HeroRow): void {
    // The first id is dropped and at most four are kept: "1#2#3#4#5#6" gives 2, 3, 4, 5. Without a
    // skill text the list is empty.
    const ids = String(skill ?? '')
      .split('#')
      .slice(1, 1 + SKILLS)
      .map(Number)
    const special = xlSkill ? HeroTool.getSkillTplByLevel(xlSkill, 1) : null
    this.skills.forEach((cell, index) => {
      // Cells from the fifth on take the special skill. With fewer than four ids the spare cells
      // are hidden, and the special one doesn't move up.
      const tid = index < SKILLS ? ids[index] : special?.id
      cell.node.active = !!tid
      if (tid) cell.data = { tid }
    })
  }
}
