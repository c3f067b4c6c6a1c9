import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ActCCallUpGiftMan } from '../callUpGift/ActCCallUpGiftMan'
import { ActCCallUpShopMan } from '../callUpShop/ActCCallUpShopMan'
import type { ActivityRecord } from '../messages'

const toast = (text: string) => Game.play.notice.showToast({ text })

interface Target {
  record: ActivityRecord | null
  /** The page that the window is made for. */
  page: string
  open(param: { funcId: number }): void
}

function jump(funcId: number, { record, page, open }: Target): void {
  if (!record) toast('活动尚未开启')
  else if (Game.data.heroCallData.heroUp.getUsePage(funcId, record.base.configTid) === page) open({ funcId })
  else toast('未找到的活动页面')
}

/** From a poster to the gifts and the shop that belong to its hero. */
export const ActCUpCallPosterTool = {
  exchangeFuncIdToGift(funcId: number): number {
    if (funcId === FuncId.HeroUpPoster) return FuncId.HeroUpStarGift
    return funcId === FuncId.HeroUpPosterEx ? FuncId.HeroUpStarGiftEx : funcId
  },

  exchangeFuncIdToShop(funcId: number): number {
    if (funcId === FuncId.HeroUpPoster) return FuncId.HeroUpLimitShop
    return funcId === FuncId.HeroUpPosterEx ? FuncId.HeroUpLimitShopEx : funcId
  },

  /** `funcId`: the poster's, or that of the gifts. */
  jumpToGiftWindow(funcId: number): void {
    const id = ActCUpCallPosterTool.exchangeFuncIdToGift(funcId)
    const record = Game.data.activity.callUpGift.getActivity(id)
    jump(id, { record, page: 'callUpGift', open: param => ActCCallUpGiftMan.getIns().open(param) })
  },

  /** `funcId`: the poster's, or that of the shop. */
  jumpToShopWindow(funcId: number): void {
    const id = ActCUpCallPosterTool.exchangeFuncIdToShop(funcId)
    const record = Game.data.activity.callUpShop.getActivity(id)
    jump(id, { record, page: 'callUpShop', open: param => ActCCallUpShopMan.getIns().open(param) })
  },
}
