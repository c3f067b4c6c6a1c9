/*
 * Runs the city screen: it shows the lobby character on its street, leads from the buttons to
 * their features and keeps what is visible in line with the player's data. Loading sets the
 * character; initialisation then records where four buttons rest, opens the two bars and takes
 * over the hidden state kept by CityMan. Opening replays the entrance of the top bar and of those
 * buttons. Messages about the character, level or grade redraw just the part they concern, with
 * values read afresh from Game.data.
 */
import { clock, type Node, type Point } from '#engine'
import { MsgCliChat, MsgCliCity, MsgCliCoverGirl, MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { GuildEnvelopeMan } from '#game/play/guild/envelope/GuildEnvelopeMan'
import { MasterAttrFullMan } from '#game/play/master/MasterAttrFullMan'
import { SwingIn } from './SwingIn'

/** What the four buttons at the lower right swing around, in their parent. */
const SWING_CENTER = { x: 121, y: 0 }

export class CityView extends UIView {
  gm!: Node
  battleTest!: Node
  /** The character that greets the player, and what lies behind it. */
  model!: SpineEffect
  modelBg!: SpineEffect
  /** Everything but the character. */
  uiNode!: Node
  mainTaskNode!: Node
  chat!: Node
  mail!: Node
  task!: Node
  video!: Node
  rank!: Node
  friend!: Node
  /** Red packets of the guild. */
  hongbao!: Node
  /** Summoning. */
  zhaohuan!: Node
  bag!: Node
  tree!: Node
  astrology!: Node
  shop!: Node
  timeHouse!: Node
  store!: Node
  firstPay!: Node
  btnMaxLevel!: Node
  /** Where the four buttons at the lower right rest. */
  rightDownPos: Point[] = []
  private swing!: SwingIn

  /** Before the first frame that shows the street. */
  onLoad(): void {
    this.showCharacter()
  }

  override onInit(): void {
    const swinging = [this.timeHouse, this.shop, this.astrology, this.tree]
    // Copies the coordinates before the first swing moves the nodes. SwingIn works out every
    // position from these copies, so a replay cannot drift, whatever point the last one had
    // reached.
    this.rightDownPos = swinging.map(({ x, y }) => ({ x, y }))
    this.swing = new SwingIn(swinging, this.rightDownPos, SWING_CENTER)
    Game.play.topBar.open()
    Game.play.bottomBar.open()
    this.gm.active = this.battleTest.active = kvcfg.debug
    // CityMan's setter reaches the view only if there is one, so a new view has to fetch the
    // current state itself.
    this.hideUI(Game.play.city.hideUI)
    this.showMaxLevel()
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliCoverGirl.CoverGilrChange]: () => this.showCharacter(),
      [MsgCliPlayer.LevelChange]: () => this.showMaxLevel(),
      [MsgCliPlayer.GradeChange]: () => this.showMaxLevel(),
    }
  }

  override onOpen(): void {
    Game.play.topBar.playAni()
    this.swing.start()
    MusicTool.setMusicActive(Game.data.player.musicOn)
    // What follows happens at the first opening of the run only. The flag lives in CityMan, so a
    // rebuilt view does not send the message again.
    if (Game.play.city.isFirstOpened) return
    Game.play.city.isFirstOpened = true
    Game.msg.sendCli(MsgCliCity.firstOpen)
  }

  /**
   * Ends a swing under way with the buttons in place and opaque, and leaves no timer moving hidden
   * nodes. The swing is missing if the view is disabled before onInit has made it.
   */
  onDisable(): void {
    this.swing?.stop()
  }

  // ---- buttons -----------------------------------------------------------------------------------

  override getActions(): ClickActions {
    const { play } = Game
    return [
      [this.mail, () => play.mail.open()],
      [this.friend, () => play.friend.open()],
      [this.chat, () => Game.msg.sendCli(MsgCliChat.Open)],
      [this.task, () => play.task.open()],
      [this.rank, () => play.rank.open()],
      [this.video, () => play.video.open()],
      [this.bag, () => play.bag.open()],
      [this.zhaohuan, () => play.heroCall.open()],
      [this.store, () => play.store.open()],
      [this.firstPay, () => play.firstPay.open()],
      [this.hongbao, openRedPackets],
      [this.timeHouse, () => play.timeHouse.open()],
      [this.shop, () => play.shop.open()],
      [this.astrology, () => play.astrology.open()],
      [this.tree, () => play.resonateTree.open()],
      [this.btnMaxLevel, () => MasterAttrFullMan.getIns().open()],
      [this.gm, () => play.gm.open()],
      [this.battleTest, () => play.battleTest.open()],
    ]
  }

  // ---- what it shows -----------------------------------------------------------------------------

  hideUI(hide: boolean): void {
    this.uiNode.active = !hide
  }

  /**
   * The street is set even without a row for the character; the model then keeps what it showed
   * before.
   */
  private showCharacter(): void {
    const { row, street } = Game.data.coverGirl
    this.modelBg.url = street
    if (row) this.model.url = `${row.res}/kanban`
  }

  private showMaxLevel(): void {
    this.btnMaxLevel.active = Game.data.player.isMaxLevel()
  }

  /** Somebody mentioned the player in a message not read yet. */
  showBtnChatGetAt(on: boolean): void {
    // The mark is made at the first call and found by its name from then on, so repeated calls
    // share one node.
    let mark = this.chat.getChildByName('getat')
    if (!mark) {
      const image = UITool.getImgNative()
      mark = this.chat.addChild(image.node)
      mark.name = 'getat'
      mark.setPosition(this.chat.width / 2, this.chat.height / 2)
      image.url = 'img/base/atlas/hero/filter5'
    }
    // Cleared in both cases: switching off ends the pulse, and switching on twice leaves a single
    // loop.
    TimerTool.clear(this, this.pulseMention)
    mark.active = on
    if (on) TimerTool.loop(100, this, this.pulseMention)
  }

  /**
   * Grows and shrinks the mark once a second, in a straight line each way: scale 1 at 0 ms, 1.05
   * at 250, 1.1 at 500, and 1.05 again at 750.
   */
  private pulseMention(): void {
    const time = clock.now() % 1000
    this.chat.getChildByName('getat')!.scale = 1 + (time < 500 ? time : 1000 - time) / 5000
  }
}

/**
 * Membership is checked first, so a player without a guild gets the toast and checkOpen is not
 * asked.
 */
function openRedPackets(): void {
  MusicTool.playSound(soundType.btn_base)
  if (!Game.data.guild.myGuildData.uid) Game.play.notice.showToast({ text: '你暂未加入任何协会' })
  else if (Game.play.func.checkOpen(FuncId.Guild)) GuildEnvelopeMan.getIns().open({ index: 1 })
}
