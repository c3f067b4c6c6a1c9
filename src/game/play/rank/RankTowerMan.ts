import { StandIn } from '#game/play/StandIn'

export class RankTowerMan extends StandIn {}
