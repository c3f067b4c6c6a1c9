import { StandIn } from '#game/play/StandIn'

export class ElementTempleMan extends StandIn {}
