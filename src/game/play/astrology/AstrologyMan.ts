import { StandIn } from '#game/play/StandIn'

export class AstrologyMan extends StandIn {}
