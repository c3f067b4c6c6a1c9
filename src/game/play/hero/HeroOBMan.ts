import { StandIn } from '#game/play/StandIn'

export class HeroOBMan extends StandIn {}
