import { MsgCliPosition } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { StandIn } from '#game/play/StandIn'
import type { PositionSetArgs } from './args'

/** The server sends a player's first heroes, so whoever only waits for a formation goes on at once. */
export class PositionSetMan extends StandIn {
  override getHandlers(): MsgHandlers {
    return { [MsgCliPosition.SettingOpen]: args => this.open(args) }
  }

  override open(args?: PositionSetArgs): void {
    if (args?.callback) args.callback.run()
    else super.open()
  }
}
