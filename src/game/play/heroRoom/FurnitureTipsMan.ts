import { StandIn } from '#game/play/StandIn'

export class FurnitureTipsMan extends StandIn {}
