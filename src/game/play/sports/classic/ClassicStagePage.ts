/*
 * Draws the tournament's front tab from the shared Classic data and opens the windows around it.
 * An opening first paints what is already held, then asks the server for the leading ranks and for
 * the gift. The rank reply fills the podium through its handler, while the other handlers repaint
 * the step, the gift dot or the talk when their own message comes. The page keeps no tournament
 * state itself, so whoever updates the shared data must also send the message that repaints it.
 */
import type { Label, Node, RichText } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { MsgCliChat, MsgCliClassic, MsgCliPosition, MsgSrvClassic, MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ChatContentTool } from '../../chat/ChatContentTool'
import { PositionTool } from '../../position/PositionTool'
import { RankPointMan } from '../../rank/RankPointMan'
import type { RankTop } from '../../rank/RankTop'
import { shopId } from '../../shop/ShopMan'
import { SportsPrizeMan } from '../SportsPrizeMan'
import { placePrizes } from '../SportsPrizeView'
import { ClassicGiftMan } from './ClassicGiftMan'

const funcId = FuncId.SportClassic
const CLASSIC_RANK = 1040
/**
 * Serves both as the limit of the request and as the cut on the reply, so the two agree.
 */
const PODIUM = 3
/**
 * The record's period is the index here, so the order must follow it: period 2 gives '八强赛'. A
 * number past the end gives an empty label.
 */
const periods = ['已决出食神', '小组赛', '八强赛', '决赛']

/** Who leads, what comes next, and what people say about it. */
export class ClassicStagePage extends TabPanelView {
  top!: RankTop
  labPeriod!: Label
  labTime!: LabelCountDown
  labMine!: Label
  btnGift!: Node
  dotGift!: Node
  btnTeam!: Node
  btnReplays!: Node
  btnRank!: Node
  btnPrizes!: Node
  btnShop!: Node
  btnChat!: Node
  labChat!: RichText

  override getHandlers(): MsgHandlers {
    return {
      // The message names its board, and one for another rankId is ignored. A list shorter than
      // the podium passes as it is.
      [MsgSrvRank.RankOneDataRec]: ({ rankId, list, admireTimes }) => {
        if (rankId === CLASSIC_RANK) this.top.DataInit({ arr: list.slice(0, PODIUM), rankId, admireTimes })
      },
      [MsgCliClassic.InitData]: () => this.showStep(),
      // activeInHierarchy is also false when a parent node is hidden, so the page doesn't reopen
      // itself out of sight.
      [MsgCliClassic.ClassicChange]: () => {
        if (this.node.activeInHierarchy) this.open()
      },
      [MsgSrvClassic.ClassicDotRec]: () => this.showDot(),
      [MsgCliChat.updateChatPublicItem]: ({ channel }) => {
        if (channel === ChatData.TYPE_ELITE_PVP) this.showTalk()
      },
    }
  }

  override getActions(): ClickActions {
    const { video, shop, chat } = Game.play
    return [
      [this.btnGift, () => this.openGift()],
      [
        this.btnTeam,
        () => Game.msg.sendCli(MsgCliPosition.SettingOpen, { funcId, bg: PositionTool.getPositionBg(funcId) }),
      ],
      [this.btnReplays, () => video.open({ type0: 1, type1: 2 })],
      [this.btnRank, () => RankPointMan.getIns().open({ indexe: 1 })],
      [
        this.btnPrizes,
        () =>
          SportsPrizeMan.getIns().open({
            title: '名次奖励',
            prizes: placePrizes(Game.tpl.getInfo(TplType.SportClassicReward)),
          }),
      ],
      [this.btnShop, () => shop.open({ shopID: shopId.shop_sports })],
      [this.btnChat, () => chat.open({ channel: ChatData.TYPE_ELITE_PVP })],
    ]
  }

  override onOpen(): void {
    this.showStep()
    this.showDot()
    this.showTalk()
    // Empties the podium before asking, so that an earlier answer isn't passed off as the new one.
    this.top.DataInit({ arr: [], rankId: CLASSIC_RANK })
    Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId: CLASSIC_RANK, limit: PODIUM })
    Game.msg.sendSrv(MsgSrvClassic.ClassicGiftReq, { take: false })
  }

  private showStep(): void {
    const { data } = Game.data.SportsData.Classic
    // Until the first record has come there is nothing to draw, and the labels stay as they were.
    if (!data) return
    const { period, matchTime, endTime, rank, group } = data
    // Period 0 means that the tournament is over, so the clock runs to the next one's start;
    // periods 1 to 3 run to the next round.
    const next = period ? endTime : matchTime
    this.labPeriod.string = periods[period] ?? ''
    this.labTime.updateLeftTime(
      period ? '下一轮：[hh]:[mm]:[ss]' : '下一届：[hh]:[mm]:[ss]',
      next - Game.data.server.nowTime,
    )
    // Rank 0 is somebody who doesn't take part. Rank 5 with group 0 reads '第5名  第--组'.
    this.labMine.string = rank ? LangTool.getStr('第{s0}名  第{s1}组', [rank, group || '--']) : '本届未参赛'
    this.btnChat.active = Game.data.SportsData.Classic.getOpenByChat()
  }

  private showDot(): void {
    this.dotGift.active = Game.data.SportsData.Classic.waits.gift
  }

  private openGift(): void {
    ClassicGiftMan.getIns().open({ IsTrue: Game.data.SportsData.Classic.IsTween })
  }

  /** The last word in the tournament's channel. */
  private showTalk(): void {
    // An empty channel gives undefined here, which leads to the invitation below.
    const item = Game.data.chat.getChannelItems(ChatData.TYPE_ELITE_PVP).at(-1)
    // The item is spread after the default, so its own params win. Image tags are cut out, and a
    // message of nothing but images becomes empty and also gives way to the invitation.
    const words = item && ChatContentTool.showMessage({ params: [], ...item }, 30).str.replace(/<img[^>]*>/g, '')
    this.labChat.string = words || '还没人开口，来聊聊谁会赢'
  }
}
