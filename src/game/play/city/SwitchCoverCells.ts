/*
 * Draws the entries of the two lists in SwitchCoverView: characters, and the looks of one
 * character. Both compare ids with the look now in use, so refreshing the lists after a change
 * moves the mark.
 */
import type { Label, Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { CoverHero, CoverSkin } from './covers'

/**
 * The id is that of a look, not of a character.
 */
const isInUse = (id: number) => id === Game.data.coverGirl.tid

export class SwitchCoverHeroCell extends ListCell<CoverHero> {
  camp!: NativeImg
  quality!: NativeImg
  icon!: NativeImg
  inUse!: Node
  lock!: Node

  override updateData(): void {
    const { heroTpl, list, lock } = this.data
    this.camp.url = `img/base/atlas/hero/camp${heroTpl.camp}`
    this.quality.url = `img/base/atlas/grid/hero_grid${heroTpl.quality}`
    this.icon.url = `img/icon/${heroTpl.icon}`
    // A character counts as in use when one of its looks is.
    this.inUse.active = list.some(({ id }) => isInUse(id))
    this.lock.active = !!lock
    // Called for both outcomes, so a cell that gets an available entry loses an earlier gray.
    UITool.setNodeGray(this.quality.node, !!lock)
  }
}

export class SwitchCoverSkinCell extends ListCell<CoverSkin> {
  labName!: Label
  inUse!: Node
  lock!: Node

  override updateData(): void {
    const { heroTpl, coverTpl } = this.data
    this.labName.string = LangTool.getStr(heroTpl.name)
    this.inUse.active = isInUse(coverTpl.id)
    this.lock.active = false
  }
}
