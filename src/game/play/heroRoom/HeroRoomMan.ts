import { StandIn } from '#game/play/StandIn'

export class HeroRoomMan extends StandIn {}
