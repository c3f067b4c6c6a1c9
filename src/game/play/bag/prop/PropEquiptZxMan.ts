import { StandIn } from '#game/play/StandIn'

export class PropEquiptZxMan extends StandIn {}
