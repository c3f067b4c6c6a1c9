import { StandIn } from '#game/play/StandIn'

export class ACTMan extends StandIn {}
