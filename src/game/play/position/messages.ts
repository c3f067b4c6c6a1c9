import type { Team } from '#game/base/data/position/PositionData'
import type { MsgCliPosition } from '#game/base/msg/MsgDef'
import type { PositionSetArgs } from './args'
import type { PositionSetRole } from './board/PositionSetRole'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliPosition.SettingOpen]: PositionSetArgs
    /** Heroes of the shown team came (false) or went (true): nobody cheers when somebody goes. */
    [MsgCliPosition.SettingChanged]: boolean
    /** A placed hero was tapped. */
    [MsgCliPosition.OffHero]: { role: PositionSetRole; group: Team }
    [MsgCliPosition.MatrixOpen]: number | null
    [MsgCliPosition.ChangeMatrix]: { tid: number }
    /** What the leader lends to the edited team; "" and 0 for nothing. */
    [MsgCliPosition.ChangeVehicle]: { id: string }
    [MsgCliPosition.ChangeHallow]: { id: number }
    [MsgCliPosition.ChangeHalo]: { id: number }
    /** The number of the team that changes places with the next one. */
    [MsgCliPosition.GroupExchange]: number
    [MsgCliPosition.GroupExchangeSave]: Team[]
  }
}
