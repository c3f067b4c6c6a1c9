/*
 * Lets the player choose a talent for one slot of a hero. `onOpen` builds the choices from the
 * guild's talents for the hero's job, selecting a row fills the detail part, and the button sends
 * the request. The window doesn't close on sending but when `TalentUpdate` arrives, so it stays
 * open until then.
 */
import type { Label, Node, RichText } from '#engine'
import type { TalentRow } from '#game/base/data/guild/rows'
import { MsgCliHero, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type TalentArgs, talentName } from './talentName'

export interface TalentChoice {
  tid: number
  tpl: TalentRow
  /** The hero wears it already. */
  on: boolean
  /** The guild has yet to learn it. */
  open: boolean
}

export class HeroTalentOnView extends UIView<TalentArgs> {
  list!: List<TalentChoice>
  detail!: Node
  icon!: NativeImg
  labName!: Label
  labDesc!: RichText
  none!: Node
  sure!: ScaleBtn
  btnClose!: Node
  private args!: TalentArgs

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.TalentUpdate]: () => this.emitClose() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.sure, () => this.sureClick()],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.showDetail, this)
  }

  override onOpen(args: TalentArgs): void {
    this.args = args
    const { tpl, talent } = args.heroData
    // Covers all slots of this hero, so a talent worn in another slot is marked too.
    const worn = Object.values(talent?.map ?? {})
    // `open` is turned round here: the guild's data says that a talent is open, a choice says that
    // it is still closed, which is what the cell's lock shows.
    const choices = Game.data.guild.myGuildData.talent.getAllTalents(tpl.job).map(({ talent: tid, open }) => ({
      tid,
      tpl: Game.tpl.getInfo(TplType.Talent, tid)!,
      on: worn.includes(tid),
      open: !open,
    }))
    const some = choices.length > 0
    this.list.node.active = this.detail.active = some
    this.none.active = !some
    this.sure.disabled = !some
    this.list.datas = choices
    // Going through -1 makes row 0 a new selection even if it was selected at the last opening;
    // otherwise the details could stay those of the previous hero.
    this.list.selectIndex = -1
    if (some) this.list.selectIndex = 0
  }

  private showDetail(): void {
    const choice = this.list.selectData
    // Clearing the selection leaves nothing to show, and the old details stay until the next one.
    if (!choice) return
    this.icon.url = `img/icon/skill${choice.tpl.icon}`
    this.labName.string = talentName(choice.tpl)
    // The text comes from the skill table, under the same tid as the talent row.
    this.labDesc.string = LangTool.getStr(Game.tpl.getInfo(TplType.Skill, choice.tid)?.desc)
  }

  private sureClick(): void {
    const choice = this.list.selectData
    // Checks `disabled` itself, so a click that still gets here with an empty list sends nothing.
    if (this.sure.disabled || !choice) return
    const { heroData, pos } = this.args
    // The request carries the row's `protoId`, not the `tid` of the choice.
    Game.msg.sendSrv(MsgSrvGuild.TalentOnReq, { uid: heroData.uid!, pos, tid: choice.tpl.protoId })
  }
}

export class HeroTalentOnCell extends ListCell<TalentChoice> {
  icon!: NativeImg
  labName!: Label
  worn!: Node
  lock!: Node

  override updateData(): void {
    const { tpl, on, open } = this.data
    this.icon.url = `img/icon/skill${tpl.icon}`
    this.labName.string = talentName(tpl)
    this.worn.active = on
    // Here `open` means not yet learned, so it switches the lock on.
    this.lock.active = open
  }
}
