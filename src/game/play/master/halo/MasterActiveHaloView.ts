/*
 * Shows a woken halo's icon, name and description with a light that comes in once and then loops.
 * The row is found by the id in the arguments.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { enter } from '../enter'
import { haloIcon } from './MasterHaloCell'

/** Presents a halo that the leader has woken. */
export class MasterActiveHaloView extends UIView<{ haloId: number } | null> {
  light!: SpineEffect
  icon!: NativeImg
  labName!: Label
  labDesc!: Label

  override onOpen(args: { haloId: number } | null): void {
    const row = args && Game.tpl.getInfo(TplType.Halo, args.haloId)
    // Without arguments or a known halo, nothing is redrawn or played.
    if (!row) return
    enter(this.light, 'ui/hero/3')
    // The awake picture is fixed here, whatever the player's records say.
    this.icon.url = haloIcon(row.id, true)
    this.labName.string = LangTool.getStr(row.name)
    this.labDesc.string = LangTool.getStr(row.desc)
  }
}
