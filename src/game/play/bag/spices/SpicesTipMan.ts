import { StandIn } from '#game/play/StandIn'

export class SpicesTipMan extends StandIn {}
