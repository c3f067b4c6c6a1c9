/*
 * Lets the player reorder the teams of a formation on a private copy. Opening copies the teams and
 * lists them; each GroupExchange message from a cell swaps two neighbours in the copy and redraws.
 * Only confirming passes the result on, to the server or to the client message GroupExchangeSave,
 * depending on `sure`.
 */
import type { Node } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import { MsgCliPosition, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { Game } from '#game/Game'
import type { TeamChoice } from './PositionAjustCell'
import type { AdjustArgs } from './PositionAjustMan'

/** Lets whole teams change places, with all that they carry. */
export class PositionAjustView extends UIView<AdjustArgs> {
  list!: FullList<TeamChoice>
  btnClose!: Node
  btnCancel!: Node
  btnConfirm!: Node
  private args!: AdjustArgs
  /** Copies: cancelling leaves everything as it was. */
  private teams: Team[] = []

  override getHandlers(): MsgHandlers {
    return { [MsgCliPosition.GroupExchange]: posNum => this.opened && this.exchange(posNum) }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnCancel, () => this.emitClose()],
      [this.btnConfirm, () => this.confirm()],
    ]
  }

  override onOpen(args: AdjustArgs): void {
    this.args = args
    this.teams = CommonTool.deepCopy(args.data.positions)
    this.show()
  }

  private show(): void {
    // Teams from index `total` on are shown locked: with groupNum 2, the third one is.
    const total = this.args.groupNum ?? this.teams.length
    this.list.datas = this.teams.map((position, index) => ({ position, total, lock: index >= total }))
  }

  /** With the team that follows. Each place keeps its number. */
  private exchange(posNum: number): void {
    const index = this.teams.findIndex(team => team.posNum === posNum)
    const other = this.teams.findIndex(team => team.posNum === posNum + 1)
    // Nothing happens if either number is missing, as for the last team.
    if (index < 0 || other < 0) return
    // Both are taken before either slot is overwritten. For posNum 1, the contents of team 2 are
    // spread into a new object numbered 1, and those of team 1 into one numbered 2, so everything
    // moves except the number.
    const [one, two] = [this.teams[index]!, this.teams[other]!]
    this.teams[index] = { ...two, posNum }
    this.teams[other] = { ...one, posNum: posNum + 1 }
    this.teams.sort((a, b) => a.posNum - b.posNum)
    this.show()
  }

  private confirm(): void {
    const { sure, data } = this.args
    const positions = this.teams
    if (sure) {
      const funcPosition = { funcId: data.funcId, positions }
      Game.msg.sendSrv(MsgSrvBattle.PositionUpdateReq, { funcPosition, notice: true })
    } else Game.msg.sendCli(MsgCliPosition.GroupExchangeSave, positions)
    // Closes on both paths without waiting for an answer from the server.
    this.emitClose()
  }
}
