import { StandIn } from '#game/play/StandIn'

export class FindSweetMapMan extends StandIn {}
