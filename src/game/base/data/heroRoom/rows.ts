import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, TextCell } from '../rows/cells'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** The places that a region of the room has, by place. */
    [TplType.FurFilter]: { id: number; region: number }
    /** One piece of a set that suits a job. The first row of a set speaks for all. */
    [TplType.FurRec]: {
      id: number
      job: number
      /** From 1 for each job. */
      group: number
      FurId: number
      att1: AttrsCell
      att2: AttrsCell
      att3: AttrsCell
      rec?: TextCell | null
      hero?: TextCell | null
    }
    /** The material that furniture is taken apart into and made better with, and what one is worth. */
    [TplType.FurRecovery]: { id: number; exp: number }
    /** By level: what is added to all that a piece gives, in hundredths, and the way from the level before. */
    [TplType.FurStrengthen]: { id: number; attr: number; exp: number }
    /** `here`: pieces for each price. */
    [TplType.GetFurMode]: { id: number; here: number; consume: string }
    /** `second`: the pieces that earn the reward. */
    [TplType.FurReward]: { id: number; second: number; reward: string }
  }
}
