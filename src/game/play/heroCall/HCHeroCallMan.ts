import { StandIn } from '#game/play/StandIn'

export class HCHeroCallMan extends StandIn {}
