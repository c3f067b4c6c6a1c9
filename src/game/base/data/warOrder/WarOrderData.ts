/*
 * Declares a state class that inherits everything and adds nothing itself.
 */
import { StandInState } from '#game/base/data/StandInState'

export class WarOrderData extends StandInState {}
