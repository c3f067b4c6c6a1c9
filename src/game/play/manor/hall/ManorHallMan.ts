import { StandIn } from '#game/play/StandIn'

export class ManorHallMan extends StandIn {}
