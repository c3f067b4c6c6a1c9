/*
 * Shows random lines in a bubble, over and over. `talk` loads the lines of a tab, and `say` shows
 * one and calls itself at the end of its tween, until `hush` stops it.
 */
import { Component, type Label, stopTweens, tween } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'

/** What the host of a tab says now and then. */
export class SpeechBubble extends Component {
  text!: Label
  talking = false
  private lines: string[] = []

  /** Begins to say the lines of a tab, from 1. */
  talk(tab: number): void {
    // The ids are joined by '#': '12#15' gives two lines. A missing row gives one empty line, so
    // the list is never empty.
    this.lines = String(Game.tpl.getInfo(TplType.TimeHouseText, tab)?.timeText ?? '').split('#')
    this.talking = this.node.active = true
    this.say()
  }

  hush(): void {
    // This also drops the call at the end of the tween, which would start the next line.
    stopTweens(this.node)
    this.talking = this.node.active = false
  }

  private say(): void {
    const { node, lines } = this
    this.text.string = LangTool.getStr(Number(lines[MathTool.randomInt(0, lines.length - 1)]))
    // Drawn twice, so the line and the silence after it differ in length.
    const pause = () => MathTool.randomInt(5, 9)
    stopTweens(node)
    node.scale = 0
    tween(node)
      .to(0.2, { scale: 1 })
      .delay(pause())
      .to(0.3, { scale: 0 })
      .delay(pause())
      .call(() => this.say())
      .start()
  }
}
