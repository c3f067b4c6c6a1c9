import { MasterFucEnum } from '#game/base/data/position/PositionData'
import { MsgCliPosition } from '#game/base/msg/MsgDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { PositionTool } from '../PositionTool'
import { PositionMasterMan } from './PositionMasterMan'

const { Vehicle, Hallow } = MasterFucEnum

const questions = [
  '其他编队已配置了该载具，若要在此编队装备，则系统将自动卸下其他队伍的该载具，是否确定？',
  '其他编队已配置了该圣器，若要在此编队装备，则系统将自动卸下其他队伍的该圣器，是否确定？',
  '其他编队已配置了该光环，若要在此编队装备，则系统将自动卸下其他队伍的该光环，是否确定？',
]

/** Gives the edited team something of a kind of `MasterFucEnum`; "" or 0 takes it off. */
export function lend(kind: number, id: string | number): void {
  const { msg } = Game
  if (kind === Vehicle) msg.sendCli(MsgCliPosition.ChangeVehicle, { id: String(id) })
  else msg.sendCli(kind === Hallow ? MsgCliPosition.ChangeHallow : MsgCliPosition.ChangeHalo, { id: Number(id) })
}

/** The same; when another team has it, the player is asked first. `team`: that team's number, or -1. */
export function lendFrom(kind: number, id: string | number, team: number): void {
  const man = PositionMasterMan.getIns()
  if (team <= 0 || team === man.getPosNum()) {
    lend(kind, id)
    return
  }
  const yesCallback = () => {
    const remove = [PositionTool.removeVehicle, PositionTool.removeHallow, PositionTool.removeHalo][kind]!
    remove(team, man.getPositionList())
    lend(kind, id)
  }
  Game.play.notice.showMsgBox({ text: questions[kind]!, yesCallback })
}

export const teamText = (team: number): string =>
  team > 0 ? LangTool.getStr('（队伍{s0}）', [StrTool.getChineseNum(team)]) : ''
