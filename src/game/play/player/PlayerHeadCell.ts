import { type AssetRef, type Label, type Node, TouchType } from '#engine'
import type { Decoration } from '#game/base/data/player/PlayerData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { SpacePlayerMan } from '#game/play/space/SpacePlayerMan'

/** How any player is shown to others. */
export interface PlayerHead {
  base?: {
    uid?: string
    name?: string
    level?: number
    headIcon?: Decoration
    headFrame?: Decoration
  }
  /** A sample or a robot, whom nobody can visit. */
  unreal?: boolean
}

/** Shown for a head that the tables don't know. */
const FIRST_HEAD = 1001

/** A player's head, frame and level, wherever players are listed. A touch opens the player's page. */
export class PlayerHeadCell extends Cell<PlayerHead> {
  head!: NativeImg
  headFrame!: NativeImg
  level: Label | null = null
  /** Holds the level and its plate. */
  levelAll: Node | null = null
  canClick = true

  onLoad(): void {
    this.node.on(TouchType.End, this.onTouch, this)
  }

  set hideLv(hide: boolean) {
    if (this.levelAll) this.levelAll.active = !hide
  }

  override updateData(): void {
    const { head, headFrame, level } = this
    head.node.active = headFrame.node.active = false
    const base = this.data?.base
    if (!base) return
    if (level) level.string = String(base.level ?? '')
    const { face, ring } = picturesOf(base)
    if (face) show(head, face)
    if (ring) show(headFrame, ring)
  }

  /** For windows that open with these players on them. */
  static needsOf(players: readonly PlayerHead['base'][]): AssetRef[] {
    return players.flatMap(base => {
      const { face, ring } = picturesOf(base ?? {})
      return [face, ring].flatMap(url => NativeImg.needs({ ...(url && { url }) }))
    })
  }

  private onTouch(): void {
    if (!this.canClick) return
    MusicTool.playSound(soundType.btn_box)
    const { base, unreal } = this.data ?? {}
    if (!base?.uid || unreal) Game.play.notice.showToast({ text: '神秘人' })
    else if (base.uid === Game.data.player.uid) Game.play.notice.showToast({ text: '自己都不认识了...' })
    else SpacePlayerMan.getIns().open(base)
  }
}

function picturesOf({ headIcon, headFrame }: NonNullable<PlayerHead['base']>): { face?: string; ring?: string } {
  const face = Game.tpl.getInfo(TplType.Head, headIcon?.tid ?? 0) ?? Game.tpl.getInfo(TplType.Head, FIRST_HEAD)
  const ring = headFrame?.tid && Game.tpl.getInfo(TplType.Frame, headFrame.tid)
  return { ...(face && { face: `img/icon/${face.icon}` }), ...(ring && { ring: `img/icon/${ring.icon}` }) }
}

function show(image: NativeImg, url: string): void {
  image.node.active = true
  image.url = url
}
