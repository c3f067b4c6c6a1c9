import { StandIn } from '#game/play/StandIn'

export class ClassicGiftMan extends StandIn {}
