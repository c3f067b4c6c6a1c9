import { StandIn } from '#game/play/StandIn'

export class RankZhuXianMan extends StandIn {}
