import { StandIn } from '#game/play/StandIn'

export class ManorLoungeMan extends StandIn {}
