/*
 * Base for windows that explain a skill: `showSkill` fills the shared labels, the icon and the
 * list of effects from one table row. Subclasses call it first and may then overwrite single
 * labels.
 */
import type { Label, Node, RichText } from '#engine'
import type { SkillRow } from '#game/base/data/rows/skills'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { coolDown, skillIcon, skillKind } from './skillRef'

/** The `srcType` of skills that just lie on a team. */
const HALO = 101
const PASSIVE = 2

/** What all windows about one skill tell of it. */
export abstract class SkillInfoView<Param> extends UIView<Param> {
  icon!: NativeImg
  labName!: Label
  labLevel!: Label
  labType!: Label
  labCD!: RichText
  labUnlock!: RichText
  labDesc!: RichText
  buffNode!: Node
  buffs!: FullList<number>

  protected showSkill(tpl: SkillRow): void {
    // A halo has no level or release round to show, and counts as passive without cool-down,
    // whatever its row says.
    const halo = tpl.srcType === HALO
    this.icon.url = skillIcon(tpl)
    this.labName.string = LangTool.getStr(tpl.name)
    this.labLevel.node.active = !halo
    this.labLevel.string = LangTool.getStr('{s0}级', [tpl.level])
    this.labType.string = skillKind(halo ? PASSIVE : tpl.type)
    this.labCD.string = coolDown(halo ? 0 : tpl.cd)
    this.labUnlock.node.active = !!tpl.unlockRound && !halo
    this.labUnlock.string = LangTool.getStr('第<color=#008074>{s0}</c>回合释放', [tpl.unlockRound])
    this.labDesc.string = LangTool.getStr(tpl.desc)
    // The column may hold one number or several joined by `#`: 12 gives [12], and "12#15" gives
    // [12, 15]. An empty column hides the whole block.
    const buffs = tpl.showBuff ? String(tpl.showBuff).split('#').map(Number) : []
    this.buffNode.active = buffs.length > 0
    this.buffs.datas = buffs
  }
}
