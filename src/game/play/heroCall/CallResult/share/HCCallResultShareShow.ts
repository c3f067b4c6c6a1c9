/*
 * Heads a shared result with the name of the player it belongs to. A touch on `rh02` opens the
 * call window at tab 0 and closes the preview.
 */
import { Component, escapeRichText, type RichText, type TouchEvent, TouchType } from '#engine'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HCCallResultPreviewMan } from './HCCallResultPreviewMan'

/** Whose result it is, and the way to one of one's own. */
export class HCCallResultShareShow extends Component {
  rh01!: RichText
  rh02!: RichText

  onLoad(): void {
    this.rh02.node.on(TouchType.End, (event: TouchEvent) => {
      event.stopPropagation()
      MusicTool.playSound(soundType.btn_base)
      Game.play.heroCall.open({ toTab: 0 })
      HCCallResultPreviewMan.getIns().close()
    })
  }

  show(name: string): void {
    this.node.active = true
    // The name is free text from the chat, so it is escaped; a "<" in it could otherwise be read
    // as markup.
    this.rh01.string = LangTool.fill('<color=#28cfff>{s0}</color><color=#b5b6c7>的食灵召唤分享</color>', [
      escapeRichText(name),
    ])
  }
}
