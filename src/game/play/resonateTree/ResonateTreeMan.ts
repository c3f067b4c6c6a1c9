import { StandIn } from '#game/play/StandIn'

export class ResonateTreeMan extends StandIn {}
