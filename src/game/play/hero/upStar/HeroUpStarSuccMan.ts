import { StandIn } from '#game/play/StandIn'

export class HeroUpStarSuccMan extends StandIn {}
