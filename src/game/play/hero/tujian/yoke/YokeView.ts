/*
 * Lists the bonds with picture, progress and a dot. Opening and the update message play the cells'
 * entrance and set the data, while answers about an activation or a reward set the data alone. A
 * tap on a cell opens the detail window with that cell's bond.
 */
import { type Label, type Node, stopTweens, TouchType, tween } from '#engine'
import type { YokeEntry } from '#game/base/data/tujian/records'
import { MsgCliHero, MsgCliTujian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { membersOf } from '#game/base/rules/bonds'
import { bodyOf } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { YokeDetailMan } from './YokeDetailMan'

/** All bonds, each with how far the player has come. */
export class YokeView extends TabPanelView {
  list!: List<YokeEntry>

  override getHandlers(): MsgHandlers {
    // An activation makes the list of bonds anew.
    const renew = () => this.renew()
    return {
      [MsgCliTujian.TujianYokeUpdate]: () => this.refresh(),
      [MsgCliHero.TujianYokeActiveRec]: renew,
      [MsgCliHero.TujianYokeRewardRec]: renew,
    }
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    // Nothing happens while there are no records; TujianYokeUpdate calls this again.
    if (!Game.data.tujianData.yokeData) return
    this.list.appearCell(0.05)
    this.renew()
  }

  private renew(): void {
    const { yokeData } = Game.data.tujianData
    if (yokeData) this.list.datas = yokeData
  }
}

export class YokeCell extends ListCell<YokeEntry> {
  bg!: NativeImg
  labName!: Label
  bar!: ProgressBar
  labProgress!: Label
  dot!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => YokeDetailMan.getIns().open({ data: this.data }))
  }

  override updateData(): void {
    const { icon, name, srv } = this.data
    // A bond without a server record counts as zero activated. One of three members gives 0.333 on
    // the bar and "33%" in the label.
    const progress = (srv?.actives.length ?? 0) / membersOf(this.data).length
    this.bg.url = `img/hero/jb${icon}`
    this.labName.string = LangTool.getStr(name)
    this.bar.progress = progress
    this.labProgress.string = `${Math.round(progress * 100)}%`
    this.dot.active = Game.data.tujianData.isYokeWaiting(this.data)
  }

  /**
   * The body waits out its delay, jumps to y -400, rises to 50 while fading in, and settles at 0.
   * With a delay of 0.1 it rests after 0.35 seconds.
   */
  override appear(delay: number): void {
    const body = bodyOf(this)
    if (!body) return
    // A tween still running from before would fight the new one over position and opacity.
    stopTweens(body)
    // Hidden at once, or the body would stay visible in its old place during the delay.
    body.opacity = 0
    tween(body).delay(delay).set({ y: -400 }).to(0.15, { y: 50, opacity: 255 }).to(0.1, { y: 0 }).start()
  }
}
