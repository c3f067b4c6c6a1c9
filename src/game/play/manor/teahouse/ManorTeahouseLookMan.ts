import { StandIn } from '#game/play/StandIn'

export class ManorTeahouseLookMan extends StandIn {}
