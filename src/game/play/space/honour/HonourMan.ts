import { StandIn } from '#game/play/StandIn'

export class HonourMan extends StandIn {}
