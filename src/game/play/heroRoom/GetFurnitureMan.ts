import { StandIn } from '#game/play/StandIn'

export class GetFurnitureMan extends StandIn {}
