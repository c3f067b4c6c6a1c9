/*
 * Fills a window with the portrait, names, camp and story of the card that TujianDetailMan points
 * at. It takes no arguments, so the manager must have its card chosen before this opens.
 */
import type { Label, RichText } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { CampType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TujianDetailMan } from './TujianDetailMan'

/** Who the character is, in a few words. */
export class TujianArchivesView extends UIView {
  icon!: NativeImg
  labName!: Label
  labCamp!: Label
  labDish!: Label
  labDesc!: RichText

  override onOpen(): void {
    const { card } = TujianDetailMan.getIns()
    // With no card at the remembered index, the labels keep what they held.
    if (!card) return
    const { portrait, name, name1, camp } = card.hero
    this.icon.url = `img/hero/${portrait}`
    this.labName.string = LangTool.getStr(name)
    this.labCamp.string = CampType.getName(camp) ?? ''
    this.labDish.string = LangTool.getStr(name1)
    const story = LangTool.getStr(card.tujian.desc)
    this.labDesc.string = `<color=#2b2b2b><size=48>人物小记</size></c><br/>${story}`
  }
}
