import { StandInState } from '#game/base/data/StandInState'

export class ShopData extends StandInState {}
