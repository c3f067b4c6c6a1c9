import { StandIn } from '#game/play/StandIn'

export class ElementTempleCopyMan extends StandIn {}
