/*
 * Runs the window for the first payments: it registers the entrance, keeps the dots of the tiers
 * in line with the server's data, and decides when the window offers itself. Two events can lead
 * to that: the first opening of the city, and the closing of the level-up window at the set level.
 * Both wait in offerWhenFree() and look at the payment data only when their callback runs.
 */
import type { AssetRef } from '#engine'
import { MsgCliCity, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIEventType, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { StorageTool, StorageTypeAccount } from '#game/base/util/StorageTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { OfferMan } from '../OfferMan'
import { picturesOf } from './FirstPayPage'
import type { STOFirstPayView } from './STOFirstPayView'

/** The tiers, with their red dots. */
const dots = [
  [1, DotType.StoreFirstPayTab1, 'needGot0'],
  [2, DotType.StoreFirstPayTab2, 'needGot1'],
] as const
/** From this level on the offer shows itself. */
const LEVEL = 25
const LEVEL_UP = 'master/MasterLevelUp'

/** Thanks for the first payments. It opens by itself, at most once a day. */
export class STOFirstPayMan extends OfferMan<STOFirstPayView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'store/FirstPay',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
      bottomBar: false,
    }
    ETEnterManager.regEnter({
      funcId: FuncId.FirstPay,
      onOpen: () => this.open(),
      dotFollowID: dots.map(([, dot]) => dot),
      isDisappear: () => this.isDisappear(),
    })
  }

  private get data() {
    return Game.data.store.firstPayData
  }

  /** Everything was claimed. */
  isDisappear(): boolean {
    // A tier must be both active and fully claimed. One without data counts as unfinished, so the
    // offer doesn't vanish before the server's info has come.
    return dots.every(([tier]) => this.data.data[tier]?.active && this.data.isAllGet(tier))
  }

  override checkOpen(): boolean {
    return !this.isDisappear()
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvStore.FirstPayInfoRec]: body => {
        const { data } = this
        // The data is filled first, because the dots and the check after them read it.
        data.init(body)
        for (const [tier, dot, reason] of dots)
          DotTool.setDot(dot, reason, data.isFullPay(tier) && data.getRewardTid(tier) !== null)
        if (dots.every(([tier]) => data.isAllGet(tier))) ETEnterManager.emitActiveState(FuncId.FirstPay)
      },
      [MsgCliCity.firstOpen]: () => this.offerWhenFree(() => this.openDaily()),
      [UIEventType.UIManClose]: ({ prefab }) => {
        // Tests for the exact level, so closing the same window at later levels doesn't bring the
        // offer up again.
        if (prefab === LEVEL_UP && Game.data.player.level === LEVEL) this.offerWhenFree(() => this.offerUnpaid())
      },
    }
  }

  /** Who comes along. */
  override getNeeds(): AssetRef[] {
    // Collects the portrait and quality image of the hero in each tier's row, through the same
    // picturesOf() that the pages use, so both name the same files.
    return Game.tpl.getInfo(TplType.StoreFirstPayBase).flatMap(row => {
      const { portrait, quality } = picturesOf(row)
      return [portrait, quality].flatMap(url => NativeImg.needs({ url }))
    })
  }

  private openDaily(): void {
    // Leaves before the time is stored, so a visit below the level doesn't use up the day: a
    // player who gets there later can still see the offer on the next first opening.
    if ((Game.data.player.level ?? 0) < LEVEL || this.isDisappear()) return
    const { instance } = StorageTool
    const key = StorageTypeAccount.firstPayWindowLastOpenTime
    const last = instance.getConfigData(key, 0) as number
    if (TimeTool.isToday(last)) return
    // Stored before it is clear whether anything opens. The day counts as used even if nothing can
    // be claimed and both tiers are paid.
    instance.setConfigData(key, Game.data.server.nowTime)
    if (this.data.isAnyThingCanGet()) this.open()
    else this.offerUnpaid()
  }

  private offerUnpaid(): void {
    // Finds the first tier not fully paid. Tabs count from 0 and tiers from 1: with tier 1 paid
    // and tier 2 not, toTab is 1. If both are paid, it is -1 and nothing opens.
    const toTab = dots.findIndex(([tier]) => !this.data.isFullPay(tier))
    if (toTab >= 0) this.open({ toTab })
  }
}
