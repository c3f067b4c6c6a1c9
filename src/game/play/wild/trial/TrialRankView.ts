/*
 * Shows the ranking of one copy at a time: the first three, the list behind them and the player's
 * own line. Opening selects the tab of the open copy, the tab's change event sends a request, and
 * the reply fills the window through updateAll. Tab index, copy and rank id are the same choice
 * counted from 0, 1 and 1031.
 */
import type { Label, Node } from '#engine'
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { RankList } from '../../rank/messages'
import type { RankTop } from '../../rank/RankTop'
import { trialPlace } from './TrialAllRankCell'
import type { TrialPlace } from './TrialRankCell'
import { TrialRankRewardMan } from './TrialRankRewardMan'

/** Global parameter: players in a list. */
const LIMIT = 40008
/**
 * Rank id of the first copy; the others follow in tab order. Tab 2 asks for 1033, and updateAll
 * turns that back into copy 3.
 */
const FIRST_RANK = 1031
/**
 * Entries up to this place go to the podium and the rest to the list.
 */
const ON_PODIUM = 3

/** Who has got furthest in each copy. */
export class TrialRankView extends UIView {
  title!: Label
  tab!: Tab
  top!: RankTop
  list!: List<TrialPlace>
  no!: Node
  /** The player's own line, and what stands there without a place. */
  myYes!: Node
  myNo!: Node
  mySex!: NativeImg
  myName!: Label
  myPlace!: Label
  myPower!: Label
  myHead!: PlayerHeadCell
  myNum!: Label
  myIcon!: NativeImg
  btnReward!: Node
  close!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankOneDataRec]: reply => {
        // A reply for a tab the player has since left is dropped, or it would replace the ranking
        // now selected.
        if (this.opened && reply.rankId === this.rankId) this.updateAll(reply)
      },
    }
  }

  private get rankId(): number {
    return this.tab.selectIndex + FIRST_RANK
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  override onOpen(): void {
    // Copy 3 selects tab 2. The lower bound turns an openCopy of 0 into the first tab instead of
    // -1.
    this.tab.selectAnew(Math.max(Game.data.wildTrialData.openCopy - 1, 0))
  }

  private onTabSelect(index: number): void {
    // A negative index means that no tab is selected, and there is no ranking to ask for.
    if (index < 0) return
    Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId: this.rankId, limit: Number(Game.tpl.getGlobal(LIMIT)) })
  }

  private updateAll({ rankId, list, my, myRank }: RankList): void {
    this.title.string = LangTool.getStr(Game.tpl.getInfo(TplType.TrialAllCopy, rankId - FIRST_RANK + 1)?.name ?? '')
    this.top.DataInit({ arr: list.slice(0, ON_PODIUM), valStr: '{s0}场{s1}波' })
    // Places go on after the podium: of ten entries, seven are listed here, numbered 4 to 10.
    this.list.datas = list.slice(ON_PODIUM).map((rank, index) => ({ rank, num: ON_PODIUM + index + 1 }))
    // Also shown when the podium is full but nobody stands behind it.
    this.no.active = list.length <= ON_PODIUM
    this.myYes.active = !!my
    this.myNo.active = !my
    // Without an entry of their own the player sees myNo, and there is nothing to fill in below.
    if (!my) return
    const { sex, name, power } = my.owner.base
    this.mySex.url = `img/base/atlas/sex${sex}`
    this.myName.string = name
    this.myPlace.string = trialPlace(my)
    this.myPower.string = String(power)
    // The head takes the local player data, while name, sex and power come from the reply.
    this.myHead.data = Game.data.player.myPlayerData
    // Rank 2 shows its picture and no number, rank 8 only the number, and rank 0 neither.
    const medal = myRank >= 1 && myRank <= ON_PODIUM
    this.myIcon.node.active = medal
    if (medal) this.myIcon.url = `img/rank/sub/atlas/${myRank}`
    this.myNum.string = myRank > ON_PODIUM ? String(myRank) : ''
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnReward, () => TrialRankRewardMan.getIns().open(WildTrialType.All)],
    ]
  }
}
