import { StandIn } from '#game/play/StandIn'

export class PropBatchUseMan extends StandIn {}
