import { StandIn } from '#game/play/StandIn'

export class SpacePlayerMan extends StandIn {}
