import { StandIn } from '#game/play/StandIn'

export class SpicesMakingMan extends StandIn {}
