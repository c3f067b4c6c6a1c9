import { StandIn } from '#game/play/StandIn'

export class STOFirstPayMan extends StandIn {}
