import { StandIn } from '#game/play/StandIn'

export class SportsMan extends StandIn {}
