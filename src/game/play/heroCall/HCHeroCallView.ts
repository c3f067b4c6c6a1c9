import type { Label, Node } from '#engine'
import { WISH_MALL } from '#game/base/data/heroCall/HeroCallData'
import { MsgSrvShop } from '#game/base/msg/MsgDef'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HCCallResultMan } from './CallResult/HCCallResultMan'

const callTabs = { base: 0, elite: 1, up1: 2, up2: 3 } as const

/** By `toTab`: the best pool, the friendship pool, the camps, and the two heroes of the week. */
const tabOf = [callTabs.base, callTabs.base, callTabs.elite, callTabs.up1, callTabs.up2]
const FRIENDSHIP = 1

export type HeroCallParam = { toTab?: number } | null

export class HCHeroCallView extends UIView<HeroCallParam> {
  btnBack!: Node
  tab!: Tab
  /** The captions of the tabs of the two heroes of the week, on both looks. */
  guests1!: Label[]
  guests2!: Label[]
  /** Keeps touches away while something plays that must not be left. */
  stopTouch!: Node

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  /** Tutorials point into the result's window before it first opens: they find it by its manager. */
  override onInit(): void {
    HCCallResultMan.getIns()
  }

  override onOpen(param: HeroCallParam): void {
    Game.msg.sendSrv(MsgSrvShop.ShopRefReq, { mallId: WISH_MALL, refreshType: 1 })
    this.stopTouch.active = false
    this.refUpCallTab()
    const toTab = param?.toTab ?? 0
    if (toTab === FRIENDSHIP) Game.play.heroCall.cache.openFriendCall = true
    const index = tabOf[toTab]!
    if (!this.tab.getCell(index)?.node.active) {
      Game.play.notice.showToast({ text: '活动尚未开启' })
      this.emitClose()
      return
    }
    this.tab.selectAnew(index)
  }

  refUpCallTab(): void {
    const { heroCall } = Game.play
    this.tab.activeCell(callTabs.up1, heroCall.getUpCallTabStateFunc1())
    this.tab.activeCell(callTabs.up2, heroCall.getUpCallTabStateFunc2())
    nameGuest(this.guests1, FuncId.HeroUpHeroCall)
    nameGuest(this.guests2, FuncId.HeroUpHeroCallEx)
  }
}

/** Two tabs for heroes of the week are told apart by whom they call. */
function nameGuest(captions: readonly Label[], funcId: number): void {
  const { heroUp } = Game.data.heroCallData
  if (!heroUp.getActivity(funcId)) return
  const name = LangTool.getStr(heroUp.getHeroTpl(funcId).name1)
  for (const caption of captions) caption.string = name
}
