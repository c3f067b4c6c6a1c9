import { StandIn } from '#game/play/StandIn'

export class FgMan extends StandIn {}
