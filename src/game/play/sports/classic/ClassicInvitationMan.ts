import { StandIn } from '#game/play/StandIn'

export class ClassicInvitationMan extends StandIn {}
