import { StandIn } from '#game/play/StandIn'

export class RankPrizeMan extends StandIn {}
