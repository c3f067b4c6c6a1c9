/*
 * Shows a title's picture through the inherited url and lays a label with its name over it, both
 * taken from the table row of the title's id. A new id and the loading of the component both lead
 * to showTitle. The label is made for the first title shown and kept for the later ones.
 */
import type { Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { NativeImg } from './NativeImg'

/** A player's title: its badge with its name on it. */
export class TitleImg extends NativeImg {
  private title: number | string | null = null
  private labName: Label | null = null

  get tid() {
    return this.title
  }
  set tid(tid: number | string | null) {
    if (tid === this.title) return
    this.title = tid
    this.showTitle()
  }

  override designedKeys(): readonly string[] {
    // Names tid alone, without the inherited keys, since url follows from it.
    return ['tid']
  }

  override onLoad(): void {
    super.onLoad()
    // An id set while there was no node has been stored but not shown.
    this.showTitle()
  }

  override onDestroy(): void {
    this.labName?.destroy()
    super.onDestroy()
  }

  private showTitle(): void {
    if (this.title === null || !this.node) return
    const row = Game.tpl.getInfo(TplType.Title, this.title)!
    this.url = `img/icon/${row.icon}`
    this.labName ??= this.makeLabel()
    // Written for each title, because the kept label still has the outline of the one before.
    this.labName.outline = { color: `#${row.lineColor}`, width: 3 }
    this.labName.string = LangTool.getStr(row.name)
  }

  private makeLabel(): Label {
    const label = UITool.getLabel({ color: '#ffffff', lineColor: '#000000', fontSize: 30 })
    // A copy of the node brings its label along.
    this.node.getChildByName(label.node.name)?.destroy()
    label.node.y = -3
    this.node.addChild(label.node)
    return label
  }
}
