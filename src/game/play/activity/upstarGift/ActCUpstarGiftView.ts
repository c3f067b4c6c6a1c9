/*
 * Shows the star gifts by camp, then by hero, then by star. Selections run down that chain: a
 * camp's tab fills the hero list, and a selected hero sets the look and fills the list of stars.
 * The data stays in the shared `upstarGift` object, and claims and purchases are only requests.
 * When the server answers with a new base record, the handler rebuilds the lists from that object.
 */
import type { Label, Node } from '#engine'
import type { ChosenSlot } from '#game/base/data/activity/ActCUpstarGiftData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showLook } from '../callUpGift/look'
import { type PackItem, type StarStep, starSteps } from '../callUpGift/stars'
import { countDown } from '../timeLeft'
import { ActCUpstarGiftChooseMan } from './ActCUpstarGiftChooseMan'
import type { UpstarRow } from './messages'

/**
 * The text that the tip button shows.
 */
const RULES = 750205
const funcId = FuncId.UpstarGift
/** In the columns `choosen0` to `choosen2`. */
const FIXED = 0

/**
 * The first row for the character, or undefined if there is none, which is why its users write
 * `hero?.`.
 */
const heroOf = (protoId: number) => Game.tpl.getInfo(TplType.Hero, null, { protoId })[0]

/** One of the heroes whose stars are rewarded. */
export class ActCUpstarGiftHeroCell extends ListCell<number> {
  head!: NativeImg
  labName!: Label
  dot!: Node
  light!: Node

  override updateData(): void {
    const hero = heroOf(this.data)
    this.labName.string = LangTool.getStr(hero?.name)
    this.head.url = `img/hero/${hero?.tx}`
    this.dot.active = Game.data.activity.upstarGift.isAnyThingToGetByHero(this.data)
  }

  override updateSelect(): void {
    this.light.active = this.select
  }
}

/** What the stars of several heroes bring, a tab for each camp. */
export class ActCUpstarGiftView extends UIView {
  bg!: NativeImg
  role!: NativeImg
  /** The title, and the hero's name. */
  titles!: Label[]
  labTime!: LabelCountDown
  tab!: Tab
  heroes!: List<number>
  list!: List<StarStep>
  btnTip!: Node
  btnBack!: Node

  private get gifts() {
    return Game.data.activity.upstarGift
  }

  override getHandlers(): MsgHandlers {
    return {
      // Unlike `showHero`, this doesn't scroll to the top or replay the cells' entry, so a claim
      // doesn't throw the player back to the first star.
      [MsgSrvActivity.UpstarGiftBaseRec]: () => {
        this.heroes.datas = this.gifts.getCampHeros(this.tab.selectIndex + 1)
        this.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnTip, event => Game.play.notice.showTip({ text: RULES, event })],
      [this.btnBack, () => this.emitClose()],
    ]
  }

  /**
   * The listeners have to exist before `onOpen` selects a tab, as the whole page is filled through
   * them.
   */
  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showCamp, this)
    this.heroes.node.on(UIEventType.UISelectChange, this.showHero, this)
  }

  override onOpen(): void {
    const record = this.gifts.getActivity()
    if (record) {
      const left = record.base.endTime - Game.data.server.nowTime
      countDown(this.labTime, left, () => this.emitClose(), '活动已结束，点击确认返回大厅')
    }
    const camps = this.gifts.getOpenCamps()
    // Tabs of closed camps are hidden first, so that the next line can pick the first one left.
    // With camps 3 and 5 open, cells 2 and 4 stay and index 2 is selected.
    for (const index of this.tab.cells.keys()) this.tab.activeCell(index, camps.has(index + 1))
    this.tab.selectAnew(this.tab.cells.findIndex(({ node }) => node.active))
  }

  private showCamp(index: number): void {
    // `findIndex` gives -1 when no camp is open.
    if (index < 0) return
    this.heroes.datas = this.gifts.getCampHeros(index + 1)
    // Selecting the first hero leads on to `showHero`, so the heroes must be in the list by then.
    this.heroes.selectAnew(0)
  }

  /**
   * Runs for a newly selected hero: sets the picture and name, then the stars, and only then
   * scrolls and animates the filled list.
   */
  private showHero(): void {
    const protoId = this.heroes.selectData
    if (protoId === null) return
    showLook(this, this.gifts.getUsePageData(protoId))
    this.titles[1]!.string = LangTool.getStr(heroOf(protoId)?.name1)
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  /**
   * Rebuilds all steps of the selected hero, and does nothing without a selection. The callbacks
   * give `starSteps` this activity's state and requests, so it needs to know nothing of either.
   */
  private refresh(): void {
    const { gifts } = this
    const protoId = this.heroes.selectData
    if (protoId === null) return
    this.list.datas = starSteps(gifts.getTplDatas(protoId), {
      isComplete: tid => gifts.isComplete(tid),
      getFreeState: tid => gifts.getFreeState(tid),
      getGiftBuyTime: tid => gifts.getGiftBuyTime(tid),
      getGiftBuyState: tid => gifts.getGiftBuyState(tid),
      items: row => this.packOf(row),
      claim: tid => Game.msg.sendSrv(MsgSrvActivity.UpstarGiftGetFreeReq, { funcId, tid }),
      // Each purchase asks for one pack. Nothing is changed locally; the new state comes with
      // `UpstarGiftBaseRec`.
      buy: tid => Game.msg.sendSrv(MsgSrvActivity.UpstarGiftBuyReq, { funcId, tid, num: 1 }),
    })
  }

  /** What is fixed comes first. */
  private packOf({ id, choosen0, choosen1, choosen2, gift0, gift1, gift2 }: UpstarRow): PackItem[] {
    // Pairs each kind with its gift column, so that both are read by the same slot.
    const fixed = [
      [choosen0, gift0],
      [choosen1, gift1],
      [choosen2, gift2],
    ] as const
    // What is passed as `heroId` is the row's id, the hero at that star, not the character in the
    // row's own `heroId` column.
    const choose = () => ActCUpstarGiftChooseMan.getIns().open({ heroId: id })
    // If `choosen0` is 0 and the other two aren't, the items of `gift0` come first and can't be
    // changed. The slots to choose follow, each opening the chooser; an unfilled slot stays in the
    // list without an item.
    return [
      ...fixed.flatMap(([kind, gift]) => (kind === FIXED ? ItemTool.toDatas(gift).map(item => ({ item })) : [])),
      ...(this.gifts.getHeroData(id) ?? []).map(({ choosen }: ChosenSlot) => ({ item: choosen, choose })),
    ]
  }
}
