import { StandIn } from '#game/play/StandIn'

export class ACTLoMan extends StandIn {}
