import { StandIn } from '#game/play/StandIn'

export class RankManorMan extends StandIn {}
