/*
 * Opens the dialogue for a stage when the table has lines for it at the given timing, and
 * otherwise runs the request's callback at once, so the caller goes on either way. Requests arrive
 * as a client message or by a direct call of open.
 */
import { MsgCliSocket, MsgCliZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { DialogueRequest } from './request'
import type { ScenarioView } from './ScenarioView'

/** What is said around the fights of the main story. */
export class ScenarioMan extends UIMan<ScenarioView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/Scenario',
      zIndex: UIZindex.Z2,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      bgClose: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliZhuXian.ScenarioStartPlay]: request => this.open(request),
      // The fight that should follow would not be seen any more.
      [MsgCliSocket.Close]: () => this.close(),
    }
  }

  override open(request: DialogueRequest): void {
    const { task, timing, callback } = request
    // A request without a task counts as one without lines, so the view can rely on task being
    // set.
    const lines = task ? Game.tpl.getInfo(TplType.ZhuXianScenario, null, { section: task, timing }) : []
    if (lines.length) super.open(request)
    else callback?.run()
  }
}
