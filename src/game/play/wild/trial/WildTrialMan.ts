import { StandIn } from '#game/play/StandIn'

export class WildTrialMan extends StandIn {}
