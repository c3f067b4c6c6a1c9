import { StandIn } from '#game/play/StandIn'

export class TreasureTipMan extends StandIn {}
