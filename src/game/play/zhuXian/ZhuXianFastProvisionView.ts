/*
 * Offers some hours of idle income at once, for free, for a price, or not at all today.
 * updateInfo() reads counts, price and income anew on opening and whenever the number of used
 * times changes. showOffer() turns price and times left into the question and the look of the
 * button. provide() then asks about overflowing tea, checks whether the player can pay, and sends
 * the request or shows where to get what is missing.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliZhuXian, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GetWayMan } from '../bag/getWay/GetWayMan'
import { GameAction } from '../common/GameAction'
import type { ItemText } from '../notice/ItemText'
import { type ChanceDrop, chanceDrops, earningStage, idleIncome, unlessTeaOverflows } from './idle'
import { provisionLimits, provisionMinutes, provisionPrice, provisionsLeft } from './provisions'

const STORE_PRIVILEGES = 3204
const MINUTE = 60000

const USED = '今日加速次数{s0}/{s1}'
const PRIVILEGE =
  '激活快速补给特权:每天免费<color=#ffda59>{s0}</color>次， 额外购买<color=#ffda59>{s1}</color>次（<color=#61dd75><on click="handler" param="0">前往激活</on></color>)'
const USED_UP = '今天的快速补给用完了，明天再来，又有<color=#008074>{s0}小时</c>挂机收益:'
const FREE = '是否<color=#008074>免费</c>加速补给，可获得<color=#008074>{s0}小时</c>挂机收益:'
const PRICED = "是否消耗<color=#008074>{s0}</c><img src='0-{s1}' />加速补给，可获得<color=#008074>{s2}小时</c>挂机收益:"

/** The earnings of some hours at once: a few times a day, first for free, then for more and more. */
export class ZhuXianFastProvisionView extends UIView {
  labTimes!: RichText
  labPrivilege!: RichText
  question!: ItemText
  income!: List<CellItem | null>
  drops!: List<ChanceDrop>
  btnQuick!: Node
  labQuick!: Label
  cost!: CostCell1

  override onInit(): void {
    // The cell only shows the price; paying goes through btnQuick.
    this.cost.clickEnabled = false
    this.labPrivilege.node.on('richTextClick', this.activate, this)
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliZhuXian.QuickFightTimesChange]: () => this.updateInfo() }
  }

  override onOpen(): void {
    this.updateInfo()
  }

  private updateInfo(): void {
    const { free, buy } = provisionLimits()
    // With 1 free and 2 bought times allowed and 1 used, the label reads 1/3. Its colour follows
    // the times left.
    const used = Game.data.zhuXian.getTotalTimes()
    const left = provisionsLeft()
    const color = left > 0 ? '#008740' : '#A23948'
    this.labTimes.string = LangTool.getStr(USED, [`<color=${color}>${used}</color>`, free + buy])
    // Asked with true for the line that advertises the privilege, apart from the limits that hold
    // for the player now.
    const privileged = provisionLimits(true)
    this.labPrivilege.string = LangTool.getStr(PRIVILEGE, [privileged.free, privileged.buy])
    this.showOffer(provisionPrice(), left)
    // Income and drops are both taken from this one stage, so the two lists belong together.
    const stage = earningStage()
    this.income.datas = idleIncome(stage.hangRwd, provisionMinutes())
    this.drops.datas = chanceDrops(stage)
  }

  /**
   * Chooses among three texts. Used up is tested first, because a price may be given even when no
   * time is left. 120 minutes are written as 2 hours.
   */
  private showOffer(price: ItemRecord, left: number): void {
    const hours = provisionMinutes() / 60
    const priced = price.num! > 0
    if (left <= 0) this.question.write(LangTool.getStr(USED_UP, [hours]))
    else if (priced) this.question.write(LangTool.getStr(PRICED, [price.num, price.tid, hours]))
    else this.question.write(LangTool.getStr(FREE, [hours]))
    // Price and label take turns on the button: the price shows only when there is something to
    // pay and a time left, the label in the other cases.
    this.cost.node.active = priced && left > 0
    if (this.cost.node.active) this.cost.data = price
    this.labQuick.node.active = !this.cost.node.active
    this.labQuick.string = left > 0 ? '免费加速' : '快速补给'
    UITool.setNodeGray(this.btnQuick, left <= 0)
  }

  override getActions(): ClickActions {
    return [[this.btnQuick, () => this.provide()]]
  }

  private activate(): void {
    // This window closes before the action leads the player elsewhere.
    this.emitClose()
    GameAction.do(STORE_PRIVILEGES)
  }

  private provide(): void {
    // The earnings are treated as if they had begun this long ago: 120 minutes give a start
    // 7,200,000 ms before now.
    const since = Game.data.server.nowTime - provisionMinutes() * MINUTE
    // Closing, paying and sending all wait in the callback, so nothing happens unless it is run.
    unlessTeaOverflows(since, () => {
      this.emitClose()
      // Read again here and not taken from the last drawing, since the used times may have changed
      // while a question was open.
      const price = provisionPrice()
      // Nobody is sent for money that buys nothing: the server says that the day has no more.
      if (provisionsLeft() <= 0 || ItemTool.getNumByType(price.type, price.tid) >= price.num!)
        Game.msg.sendSrv(MsgSrvZhuXian.QuickFightReq)
      else GetWayMan.getIns().open(ItemTool.getData(price))
    })
  }
}
