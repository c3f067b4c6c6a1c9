/*
 * Draws a guild's flag from a background and a pattern, each picked by its number, with the level
 * where the prefab has room for it.
 */
import type { Label, Node } from '#engine'
import type { GuildBanner } from '#game/base/data/guild/records'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'

/** A guild's flag; some show its level too. */
export class GuildFlagCell extends Cell<GuildBanner & { level?: number }> {
  back!: NativeImg
  icon!: NativeImg
  labLevel?: Label
  plate?: Node

  override updateData(): void {
    const { backgroundId, patternId, level } = this.data
    this.back.url = `img/guild/flag/back${backgroundId}`
    this.icon.url = `img/guild/flag/icon${patternId}`
    // Only a missing level hides the plate; level 0 still shows it.
    if (this.plate) this.plate.active = level !== undefined
    if (this.labLevel) this.labLevel.string = LangTool.getStr('{s0}级', [level])
  }
}
