import { StandIn } from '#game/play/StandIn'

/** The shop and the gifts that belong to a call for one hero. */
export const ActCUpCallPosterTool = {
  jumpToShopWindow: (_funcId: number) => StandIn.getIns().open(),
  jumpToGiftWindow: (_funcId: number) => StandIn.getIns().open(),
}
