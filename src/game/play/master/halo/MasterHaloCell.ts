/*
 * Draws one halo of a list from an entry that already holds its state, so nothing is looked up
 * here. It also supplies the path of a halo's icon, which the window for a woken halo shares.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { bodyOf } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { MasterSpriteState } from '../MasterSpriteState'

export interface HaloEntry {
  id: number
  name: string | number
  unlock: boolean
  select: boolean
  /** Its next step can be paid. */
  ready: boolean
}

export class MasterHaloCell extends ListCell<HaloEntry> {
  icon!: NativeImg
  labName!: Label
  nameState!: MasterSpriteState
  chosen!: Node
  dot!: Node

  override appear(delay: number): void {
    const body = bodyOf(this)
    if (!body) return
    // A reused cell may still be moving; the old tween would work against the new one.
    stopTweens(body)
    // Hidden at once, since the tween sets its starting place only after the delay.
    body.opacity = 0
    tween(body).delay(delay).set({ y: 100 }).to(0.35, { y: 0, opacity: 255 }, 'backOut').start()
  }

  override updateData(): void {
    const { id, name, unlock, select, ready } = this.data
    this.icon.url = haloIcon(id, unlock)
    this.labName.string = LangTool.getStr(name)
    this.nameState.setState(unlock ? 1 : 0)
    this.chosen.active = select
    this.dot.active = ready
  }
}

/**
 * Ends in 2 for awake and 1 for asleep: id 7 awake gives haloIcon7_2.
 */
export const haloIcon = (id: number, awake: boolean): string => `img/master/halo/atlas/haloIcon${id}_${awake ? 2 : 1}`
