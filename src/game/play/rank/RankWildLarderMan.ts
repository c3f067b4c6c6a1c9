import { StandIn } from '#game/play/StandIn'

export class RankWildLarderMan extends StandIn {}
