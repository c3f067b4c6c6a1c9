/*
 * Offers the buffs of a run in a row of slots and closes itself when the run ends or a trial
 * battle opens. Opening it also opens the fighting overlay with the same run. The view only hands
 * out ids and positions; each cell sends its own pick.
 */
import { MsgCliBattle, MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import type { TrialRun } from './messages'
import { isTrial } from './run'
import type { TrialBuffChangeCell } from './TrialBuffChangeCell'
import { TrialFightingMan } from './TrialFightingMan'

export interface BuffOffer {
  battle: TrialRun
  /** Below "img/battle/bg/". */
  bg: string
}

/** Lets the player choose what helps from here on. */
export class TrialBuffChangeView extends UIView<BuffOffer> {
  bg!: NativeImg
  slots!: TrialBuffChangeCell[]

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialOver]: () => this.emitClose(),
      [MsgCliBattle.OnBattleOpen]: ({ funcId }) => {
        if (isTrial(funcId)) this.emitClose()
      },
    }
  }

  override onOpen({ battle, bg }: BuffOffer): void {
    TrialFightingMan.getIns().open({ data: battle })
    for (const [type, slot] of this.slots.entries()) {
      // A missing or zero id hides the slot: two options in three slots leave the last one
      // inactive, with its data untouched.
      const id = battle.optionIds[type]
      slot.node.active = !!id
      if (id) slot.data = { id, type }
    }
    this.bg.url = `img/battle/bg/${bg}`
  }
}
