import { StandIn } from '#game/play/StandIn'

export class ActCPointGoldRankMan extends StandIn {}
