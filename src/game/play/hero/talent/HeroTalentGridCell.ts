/*
 * Shows one talent slot of a hero and opens the window that fits its condition. `init` fixes the
 * slot number and loads its opening rule; after that the `state` getter derives the condition from
 * the hero on each use, and both the drawing and the tap depend on it. Nothing about the condition
 * is stored, so the two can't drift apart.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TalentSlot } from '#game/base/rules/talent'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HeroTalentOnMan } from './HeroTalentOnMan'
import { HeroTalentTipMan } from './HeroTalentTipMan'
import { HeroTalentUnlockMan } from './HeroTalentUnlockMan'
import { talentName } from './talentName'

/** A place for a talent: closed, to be paid for, empty or filled. */
export class HeroTalentGridCell extends Cell<HeroData> {
  pos: TalentSlot = 1
  openTpl: { needStar: number } | null = null
  icon!: NativeImg
  lock!: Node
  canUnlock!: Node
  plus!: Node
  labName!: Label
  dot!: Node

  /**
   * Slots count from 1 while the index counts from 0. It has to run before the first drawing, or
   * the cell would show slot 1 without a star limit.
   */
  init(index: number): void {
    this.pos = (index + 1) as TalentSlot
    this.openTpl = Game.tpl.getInfo(TplType.TalentGridOpen, this.pos)
  }

  onLoad(): void {
    this.node.on(TouchType.End, this.onTouchEnd, this)
  }

  /**
   * The order matters: stars are checked first, so a hero with 4 stars is `early` in a slot that
   * needs 5, whatever its talent data says. `mapPos` tells whether the slot is unlocked, `map`
   * which talent is in it. Without an opening rule the limit is 0.
   */
  private get state(): 'early' | 'locked' | 'empty' | 'worn' {
    const { talent, tpl } = this.data
    if (tpl.star < (this.openTpl?.needStar ?? 0)) return 'early'
    if (!talent?.mapPos[this.pos]) return 'locked'
    return talent.map[this.pos] ? 'worn' : 'empty'
  }

  override updateData(): void {
    const { state, pos, data: hero } = this
    // The `!` marks hold because `worn` implies both the talent data and a tid in this slot.
    const row = state === 'worn' ? Game.tpl.getInfo(TplType.Talent, hero.talent!.map[pos]!) : null
    this.lock.active = state === 'early'
    this.canUnlock.active = state === 'locked'
    this.plus.active = state === 'empty'
    this.icon.node.active = this.labName.node.active = !!row
    if (row) {
      this.icon.url = `img/icon/skill${row.icon}`
      this.labName.string = talentName(row)
    }
    // The dot marks a slot where the player can act now: a talent to put on, or enough to unlock
    // it.
    this.dot.active =
      (state === 'empty' && HeroTool.canTalentEquipOn(hero)) ||
      (state === 'locked' && HeroTool.talentUnlockEnough(hero, pos))
  }

  private onTouchEnd(): void {
    MusicTool.playSound(soundType.btn_base)
    const args = { heroData: this.data, pos: this.pos }
    const { state } = this
    if (state === 'worn') HeroTalentTipMan.getIns().open(args)
    else if (state === 'empty') HeroTalentOnMan.getIns().open(args)
    else if (state === 'locked') HeroTalentUnlockMan.getIns().open(args)
    else {
      const text = LangTool.getStr('食灵达到{s0}星开启', [this.openTpl?.needStar])
      Game.play.notice.showToast({ text })
    }
  }
}
