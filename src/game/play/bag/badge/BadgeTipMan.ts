import { StandIn } from '#game/play/StandIn'

export class BadgeTipMan extends StandIn {}
