import type { MsgSrvStore } from '#game/base/msg/MsgDef'

/** What every timed activity's record begins with. */
export interface ActivityBase {
  /** The activity is found by this. */
  funcId: number
  /** Row of its own table of configurations. */
  configTid: number
  /** One run of it. */
  activityId: number
  /** In milliseconds, by the server's clock. */
  startTime: number
  endTime: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvStore.ActivityClose]: { funcIds: number[] }
  }
}
