import { StandIn } from '#game/play/StandIn'

export class FriendMan extends StandIn {}
