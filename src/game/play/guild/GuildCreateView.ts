/*
 * Takes a name and a declaration, draws a flag by chance and asks the server to found the guild.
 * The window stays open after the request and closes when guild data with an id arrives. The drawn
 * flag is kept in `banner`, so what is sent is what the player sees.
 */
import type { EditBox, Label, Node } from '#engine'
import type { GuildBanner } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'
import type { GuildFlagCell } from './GuildFlagCell'

const FLAGS = 6
/** A global parameter. */
const PRICE = 10001

/** Founds a guild, under a flag that chance draws. */
export class GuildCreateView extends UIView {
  inputName!: EditBox
  inputDeclaration!: EditBox
  flag!: GuildFlagCell
  cost!: CostCell
  /** From which guest level on a player may found one; shown until then. */
  labVip!: Label
  btnFlag!: Node
  btnYes!: Node
  btnClose!: Node
  private banner!: GuildBanner

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvGuild.MyGuildDataRes]: ({ data }) => {
        // Data without an id means that the player still has no guild, so the window stays.
        if (data.uid) this.emitClose()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnFlag, () => this.drawFlag()],
      [this.btnYes, () => this.found()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    this.inputName.string = this.inputDeclaration.string = ''
    this.cost.data = String(Game.tpl.getGlobal(PRICE))
    this.drawFlag()
    // Takes the first row that allows founding, so the level named is the lowest only while the
    // table runs upward.
    const first = Game.tpl.getInfo(TplType.VipPrivilege).find(({ associationCreate }) => associationCreate)
    this.labVip.node.active = !Game.data.player.vipTpl?.associationCreate
    this.labVip.string = LangTool.getStr('VIP{s0}级起可以创建协会', [first?.id ?? ''])
  }

  private drawFlag(): void {
    // Background and pattern are drawn apart, so their numbers may differ.
    this.banner = { backgroundId: MathTool.randomInt(1, FLAGS), patternId: MathTool.randomInt(1, FLAGS) }
    this.flag.data = this.banner
  }

  private found(): void {
    const name = this.inputName.string.trim()
    // A name of spaces alone is empty after trimming: the player gets a toast and nothing is sent.
    if (!name) return void Game.play.notice.showToast({ text: '还没有取名字呢' })
    // An empty declaration is replaced by the placeholder that the player sees in the field.
    const declaration = this.inputDeclaration.string.trim() || this.inputDeclaration.placeholder
    Game.msg.sendSrv(MsgSrvGuild.CreateGuildReq, { name, declaration, ...this.banner })
  }
}
