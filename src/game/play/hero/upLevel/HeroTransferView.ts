/*
 * Lets the player pick a hero that takes over the level of the source hero. Opening sets the
 * source, fills the list with the heroes that qualify and clears the last choice. Selecting in the
 * list shows the target beside the source, the button sends both uids, and the answer closes the
 * window.
 */
import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'

const RULES = 750132

/** Who can take a hero's level over. */
const transferTargets = (source: HeroData): HeroData[] =>
  Game.data.bag.hero.list.filter(
    ({ grade, shareLevel, level, tpl }) => !grade && !shareLevel && level < source.level && tpl.star >= source.tpl.star,
  )

/** Hands the level of one hero over to another. */
export class HeroTransferView extends UIView<{ heroData: HeroData }> {
  close!: Node
  srcCtn!: Node
  tarCtn!: Node
  list!: List<HeroData>
  none!: Node
  btnTransfer!: Node
  btnTip!: Node
  private source!: HeroData

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.Transfer]: () => this.emitClose() }
  }

  override getActions(): ClickActions {
    return [
      [this.close, () => this.emitClose()],
      [this.btnTransfer, () => this.transfer()],
      [this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.showTarget, this)
  }

  override onOpen({ heroData }: { heroData: HeroData }): void {
    this.source = heroData
    GridTool.addItemGrid(heroData, this.srcCtn).touchEnabled = false
    // For a source of level 200 and star 5, an ungraded hero of level 1 and star 5 qualifies, one
    // of star 4 does not. The source itself drops out, as its level is not below its own.
    const targets = transferTargets(heroData)
    this.list.datas = targets
    // An index left from an earlier opening would point at some other hero in the new list.
    this.list.selectIndex = -1
    // Called directly, so that the old target's icon goes even if no selection event is sent.
    this.showTarget()
    this.none.active = !targets.length
  }

  private showTarget(): void {
    const target = this.list.selectData
    if (target) GridTool.addItemGrid(target, this.tarCtn).touchEnabled = false
    else GridTool.removeGrid(this.tarCtn)?.destroy()
  }

  private transfer(): void {
    const target = this.list.selectData
    // The source gives its level, the target receives it; swapping the uids would turn the
    // transfer round.
    if (target) Game.msg.sendSrv(MsgSrvHero.TransferReq, { targetUid: target.uid!, sourceUid: this.source.uid! })
    else Game.play.notice.showToast({ text: '请先选择要转移的目标食灵' })
  }
}

export class HeroTransferCell extends ListCell<HeroData> {
  ctn!: Node
  mask!: Node

  override updateData(): void {
    GridTool.addItemGrid(this.data, this.ctn).touchEnabled = false
  }

  override updateSelect(): void {
    this.mask.active = this.select
  }
}
