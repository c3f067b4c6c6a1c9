import { StandIn } from '#game/play/StandIn'

export class MasterLevelUpMan extends StandIn {
  override open(_rise?: unknown): void {}
}
