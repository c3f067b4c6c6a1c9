import { StandIn } from '#game/play/StandIn'

export class FamilyCrestMan extends StandIn {}
