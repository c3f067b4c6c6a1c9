/*
 * Takes over the behaviour of StandIn whole and adds nothing.
 */
import { StandIn } from '#game/play/StandIn'

export class GuildMemberMan extends StandIn {}
