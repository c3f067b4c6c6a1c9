import { StandIn } from '#game/play/StandIn'

export class RankElementTempleMan extends StandIn {}
