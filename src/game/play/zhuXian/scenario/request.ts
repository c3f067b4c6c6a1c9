import type { MsgCliZhuXian } from '#game/base/msg/MsgDef'
import type { Handler } from '#game/base/util/Handler'

/** When the lines of a stage are said. */
export const Timing = { Before: 1, After: 2 } as const

export interface DialogueRequest {
  /** The stage. */
  task?: number
  timing: number
  /** Runs once, when all is said or skipped. */
  callback?: Handler
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliZhuXian.ScenarioStartPlay]: DialogueRequest
  }
}
