import { StandIn } from '#game/play/StandIn'

export class WarorderMan extends StandIn {}
