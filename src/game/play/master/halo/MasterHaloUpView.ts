/*
 * Fills the window once, on opening, from a halo record: icon, name, old and new level, and the
 * attribute steps between the two. Type and level come from the record and the rest from
 * templates, so the player's own data is not asked.
 */
import type { Label } from '#engine'
import type { HaloRecord } from '#game/base/data/master/records'
import { haloAttr } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { attrSteps } from '../attrSteps'
import { haloIcon } from './MasterHaloCell'

/** Celebrates a new level of a halo. */
export class MasterHaloUpView extends UIView<HaloRecord> {
  icon!: NativeImg
  labName!: Label
  labOldLevel!: Label
  labNewLevel!: Label
  attrs!: FullList<AttrStep>

  override onOpen({ type, level }: HaloRecord): void {
    this.icon.url = haloIcon(type, true)
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.Halo, type)?.name)
    // The record carries the level just reached, so the old one is derived: level 5 shows 4 as
    // old.
    this.labOldLevel.string = LangTool.getStr('{s0}级', [level - 1])
    this.labNewLevel.string = LangTool.getStr('{s0}级', [level])
    this.attrs.datas = attrSteps(haloAttr(Game.tpl, type, level - 1), haloAttr(Game.tpl, type, level))
  }
}
