import type { EditBox, Node } from '#engine'
import type { GuildBanner } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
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
  btnFlag!: Node
  btnYes!: Node
  btnClose!: Node
  private banner!: GuildBanner

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvGuild.MyGuildDataRes]: ({ data }) => {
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
  }

  private drawFlag(): void {
    this.banner = { backgroundId: MathTool.randomInt(1, FLAGS), patternId: MathTool.randomInt(1, FLAGS) }
    this.flag.data = this.banner
  }

  private found(): void {
    const name = this.inputName.string.trim()
    if (!name) return void Game.play.notice.showToast({ text: '还没有取名字呢' })
    const declaration = this.inputDeclaration.string.trim() || this.inputDeclaration.placeholder
    Game.msg.sendSrv(MsgSrvGuild.CreateGuildReq, { name, declaration, ...this.banner })
  }
}
