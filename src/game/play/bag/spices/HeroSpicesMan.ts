import { StandIn } from '#game/play/StandIn'

export class HeroSpicesMan extends StandIn {}
