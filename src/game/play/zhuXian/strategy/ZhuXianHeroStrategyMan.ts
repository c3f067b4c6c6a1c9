import { StandIn } from '#game/play/StandIn'

export class ZhuXianHeroStrategyMan extends StandIn {}
