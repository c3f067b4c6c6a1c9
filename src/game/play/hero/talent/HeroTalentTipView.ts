/*
 * Explains the talent in one slot of a hero and offers to remove or replace it. The slot and hero
 * from `onOpen` are kept in `args`, which both buttons use later. Either button closes the window.
 */
import type { Label, Node, RichText } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { coolDown, skillIcon, skillKind } from '../skill/skillRef'
import { HeroTalentOnMan } from './HeroTalentOnMan'
import type { TalentArgs } from './talentName'

export class HeroTalentTipView extends UIView<TalentArgs> {
  icon!: NativeImg
  labName!: Label
  labLevel!: Label
  labType!: Label
  labCD!: RichText
  labDesc!: RichText
  btnOff!: Node
  btnChange!: Node
  private args!: TalentArgs

  override getActions(): ClickActions {
    return [
      [this.btnOff, () => this.takeOff()],
      [this.btnChange, () => this.change()],
    ]
  }

  override onOpen(args: TalentArgs): void {
    this.args = args
    const tid = args.heroData.talent?.map[args.pos]
    // The talent's tid is also the key of its skill row, which has the level, kind and cool-down.
    // An empty slot or unknown skill leaves the labels untouched.
    const skill = tid ? Game.tpl.getInfo(TplType.Skill, tid) : null
    if (!skill) return
    const { name, level, type, cd, desc } = skill
    this.icon.url = skillIcon(skill)
    this.labName.string = LangTool.getStr(name)
    this.labLevel.string = LangTool.getStr('{s0}级', [level])
    this.labType.string = skillKind(type)
    this.labCD.string = coolDown(cd)
    this.labDesc.string = LangTool.getStr(desc)
  }

  private takeOff(): void {
    const { heroData, pos } = this.args
    Game.msg.sendSrv(MsgSrvGuild.TalentOffReq, { uid: heroData.uid!, pos })
    // Closes without waiting for the answer.
    this.emitClose()
  }

  private change(): void {
    // Hands on the same hero and slot, so the choice replaces this talent without taking it off
    // first.
    HeroTalentOnMan.getIns().open(this.args)
    this.emitClose()
  }
}
