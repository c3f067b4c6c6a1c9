import { StandIn } from '#game/play/StandIn'

export class RankGuildMan extends StandIn {}
