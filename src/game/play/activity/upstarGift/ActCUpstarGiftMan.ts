import { StandIn } from '#game/play/StandIn'

export class ActCUpstarGiftMan extends StandIn {}
