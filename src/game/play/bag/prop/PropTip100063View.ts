import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import { attrsAt, attrsToCome, type HaloSkill, levelsOf, skillsOf } from './haloLevels'
import type { PropTipParam } from './PropTipMan'

/** The emblem of a halo tells what the halo does, now and at its next level. */
export class PropTip100063View extends ItemTipView<PropTipParam> {
  labLevel!: Label
  /** "Not active", or "at its last level". */
  labNote!: Label
  attrs!: FullList<AttrStep>
  nextNode!: Node
  labNext!: Label
  nextAttrs!: FullList<AttrStep>
  skills!: FullList<HaloSkill>

  override onOpen({ propData }: PropTipParam): void {
    this.showItem(propData)
    // The way to more emblems is open also for those that say nothing of theirs.
    if (this.btnGetWay) this.btnGetWay.active = true
    const halo = Game.tpl.getInfo(TplType.PropHaloTip, propData.tid)!.type
    this.showLevels(halo)
    this.skills.datas = skillsOf(halo)
  }

  private showLevels(halo: number): void {
    const owned = Game.data.player.haloData.itemDics[halo]
    const level = owned?.level ?? 0
    const active = levelsOf(halo).some(({ lv }) => lv === level)
    const next = levelsOf(halo).some(({ lv }) => lv === level + 1)
    const name = LangTool.getStr(Game.tpl.getInfo(TplType.Halo, halo)?.name)
    this.labLevel.string = LangTool.getStr('{s0}等级：Lv.{s1}', [name, level])
    this.labNote.string = !active ? '(未激活)' : next ? '' : '(已满级)'
    this.attrs.datas = owned ? attrsAt(halo, level) : attrsToCome(halo)
    this.nextNode.active = next
    this.labNext.string = LangTool.getStr('Lv.{s0}', [level + 1])
    this.nextAttrs.datas = next ? attrsAt(halo, level + 1) : []
  }
}
