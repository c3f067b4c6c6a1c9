import type { Handler } from '#game/base/util/Handler'
import { StandIn } from '#game/play/StandIn'

/** Nobody says anything yet, so whatever waits for the end of a dialogue goes on at once. */
export class ScenarioMan extends StandIn {
  override open({ callback }: { task?: number; timing: number; callback?: Handler }): void {
    callback?.run()
  }
}
