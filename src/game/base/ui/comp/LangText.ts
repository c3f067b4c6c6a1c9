import { Component } from '#engine'
import { LangTool } from '#game/base/util/tool/LangTool'

/** Writes a text of the language table on its node. */
export abstract class LangText extends Component {
  /** 0: the node keeps the text of its layout. */
  id = 0
  params: readonly unknown[] | null = null

  protected abstract get shown(): { string: string } | null

  start(): void {
    this.refresh()
  }

  /** What is not given stays as it is. */
  setContent({ id, params }: { id?: number | null; params?: readonly unknown[] | null }): void {
    this.id = id ?? this.id
    this.params = params ?? this.params
    this.refresh()
  }

  refresh(): void {
    const { shown } = this
    if (this.id && shown) shown.string = LangTool.getStr(this.id, this.params ?? undefined)
  }
}
