import { MsgCliTask } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'

/** Runs when tasks of a function that `matters` changed, or when all came anew, as they do with each new day. */
export const onTasks = (matters: (funcId: number) => boolean, run: () => void): MsgHandlers => ({
  [MsgCliTask.TaskInit]: run,
  [MsgCliTask.TaskChange]: ({ funcId }) => {
    if (matters(funcId)) run()
  },
})
