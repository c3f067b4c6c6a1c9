import { StandIn } from '#game/play/StandIn'

export class SpaceMan extends StandIn {}
