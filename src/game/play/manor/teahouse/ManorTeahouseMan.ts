import { StandIn } from '#game/play/StandIn'

export class ManorTeahouseMan extends StandIn {}
