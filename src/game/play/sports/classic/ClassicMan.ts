import { StandIn } from '#game/play/StandIn'

export class ClassicMan extends StandIn {}
