import { StandIn } from '#game/play/StandIn'

export class STOStoreMan extends StandIn {}
