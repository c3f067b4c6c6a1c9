import { StandIn } from '#game/play/StandIn'

export class TreasureSwitchMan extends StandIn {}
