import { StandIn } from '#game/play/StandIn'

export class TimeHouseMan extends StandIn {}
