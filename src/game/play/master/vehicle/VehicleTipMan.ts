import { StandIn } from '#game/play/StandIn'

export class VehicleTipMan extends StandIn {}
