import type { MsgCliPosition } from '#game/base/msg/MsgDef'
import type { Handler } from '#game/base/util/Handler'

/** How a mode asks for a formation. Without `callback` the player only sets one up. */
export interface PositionSetArgs {
  funcId?: number
  /** Runs once the player is content with the formation. */
  callback?: Handler
  /** Below "img/battle/bg/". */
  bg?: string
  /** Of the button that ends it. */
  saveText?: string
  /** Enemy line-ups, one for each team. */
  enemy?: string | string[]
  enemyConfig?: { name: string; sex?: number }
  /** The stage of the main story that is described beside the board. */
  mission?: { tpl: unknown }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliPosition.SettingOpen]: PositionSetArgs
  }
}
