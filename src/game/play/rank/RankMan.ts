import { StandIn } from '#game/play/StandIn'

export class RankMan extends StandIn {}
