import type { Label, Node } from '#engine'
import type { RankListRow } from '#game/base/data/rank/rows'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '#game/play/player/PlayerHeadCell'
import type { RankEntry, RankList } from './messages'
import type { RankRow } from './RankListCell'
import { RankPrizeMan } from './RankPrizeMan'
import type { Podium, RankTop } from './RankTop'

const LIMIT = 100
const ON_PODIUM = 3

/** A window that shows a rank list: the first three on a podium, the others below, and the player's own place. */
export abstract class RankListView extends UIView {
  top!: RankTop
  list!: List<RankRow>
  noneImg!: Node
  labMyNum!: Label
  labNoRank!: Label
  labMyName!: Label
  myHead!: PlayerHeadCell
  labValue!: Label
  labMyAdmireNum!: Label
  btnRwd!: Node
  hongdian!: Node
  btnClose!: Node
  /** Names the list, in windows that show several. */
  labTitle: Label | null = null
  /** The entry of the hall whose lists are shown. */
  protected abstract readonly bigRankId: number
  /** Lists that have come since the window opened. */
  protected readonly rankDataDic = new Map<number, RankList>()

  protected get rankIdTpls(): readonly RankListRow[] {
    return Game.tpl.getInfo(TplType.RankOneAll, null, { rankBigId: this.bigRankId })
  }

  /** The list that is shown. */
  protected get tplRank(): RankListRow {
    return this.rankIdTpls[0]!
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankOneDataRec]: reply => {
        if (!this.node.activeInHierarchy || reply.rankId !== this.tplRank.id) return
        this.rankDataDic.set(reply.rankId, reply)
        this.draw(true)
      },
      [MsgSrvRank.RankGiveLikeRec]: ({ rankId, rank, admireTimes }) => {
        const data = this.rankDataDic.get(rankId)
        if (!data || !this.node.activeInHierarchy) return
        const liked = data.list[rank - 1]
        if (liked) liked.admireNum++
        data.admireTimes = admireTimes
        this.draw(false)
      },
      [MsgSrvRank.RankRedDotDataRec]: () => this.showDots(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnRwd, () => this.showRewards(this.tplRank.id)],
    ]
  }

  override onOpen(_param?: unknown): void {
    this.showList()
  }

  protected showRewards(rankId: number): void {
    RankPrizeMan.getIns().open({ rankId })
  }

  override onClose(): void {
    this.rankDataDic.clear()
  }

  /** Shows the current list, and asks for it when it hasn't come yet. */
  protected showList(): void {
    const rankId = this.tplRank.id
    if (this.rankDataDic.has(rankId)) this.draw(true)
    else Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId, limit: LIMIT })
    this.showDots()
  }

  protected showDots(): void {
    if (this.node.activeInHierarchy) this.hongdian.active = Game.play.rank.getRankDot(this.tplRank.id)
  }

  private draw(appear: boolean): void {
    const { id: rankId, name, prize } = this.tplRank
    const data = this.rankDataDic.get(rankId)
    if (!data) return
    this.showRanking(data, { rankId }, appear)
    this.btnRwd.active = !!prize
    if (this.labTitle) this.labTitle.string = name
    if (appear) this.showDots()
  }

  /** `podium`: the list in which players can be liked, or how their values read. */
  protected showRanking(
    { list, admireTimes, myRank, my }: Omit<RankList, 'rankId'>,
    podium: Pick<Podium, 'rankId' | 'valStr'>,
    appear = true,
  ): void {
    const { rankId = 0 } = podium
    this.top.DataInit({ arr: list.slice(0, ON_PODIUM), admireTimes, ...podium })
    const rows = list.slice(ON_PODIUM).map((rank, index) => ({ index: ON_PODIUM + index + 1, rankId, rank }))
    this.showRows(rows, appear)
    this.showMine(myRank, my)
  }

  /** Those behind the first three. */
  protected showRows(rows: RankRow[], appear: boolean): void {
    this.list.datas = rows
    if (appear) this.list.appearCell(0.03, 1)
    this.noneImg.active = !rows.length
  }

  /** The player's own line. */
  protected showMine(place: number, mine: RankEntry | undefined): void {
    const { player } = Game.data
    this.labNoRank.string = place > 0 ? '' : '未上榜'
    this.labMyNum.string = place > 0 ? String(place) : ''
    this.myHead.data = player.myPlayerData
    this.labMyName.string = player.name
    this.labValue.string = String(mine?.value ?? '')
    this.labMyAdmireNum.string = String(mine?.admireNum ?? '')
  }
}
