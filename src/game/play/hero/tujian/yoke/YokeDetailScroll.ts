/*
 * Lays the members of one bond out as a horizontal strip. Setting `datas` rebuilds two parallel
 * layers, pictures below and names with buttons above, and hands both cells of a member the same
 * entry. A tap on the picture or on the button leads to the same preview.
 */
import { Component, type Label, type Node, type ScrollView, type Template, TouchType } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TujianAttrShowMan } from './TujianAttrShowMan'
import { type YokeHeroEntry, YokeState } from './yokeHero'

const LIT = '#ffffff'
const DARK = '#2d2d2d'
/** Where the first member stands: in the middle of the screen. */
const FIRST = 540

/** The members of a bond side by side; their names and buttons lie above all pictures. */
export class YokeDetailScroll extends Component {
  scrollView!: ScrollView
  content!: Node
  roles!: Node
  names!: Node
  /** Pictures and names are copies of these. */
  cell!: Template
  uiCell!: Template

  /**
   * With pictures 300 wide and offsets 0 and 20, the members stand at x 540 and 860, and the width
   * comes to 620.
   */
  set datas(entries: readonly YokeHeroEntry[]) {
    // The old copies must go first, because addChild only appends.
    for (const container of [this.roles, this.names]) container.destroyAllChildren()
    let x = FIRST
    let width = 0
    for (const entry of entries) {
      x += entry.offsetX
      const role = this.roles.addChild(this.cell.create())
      const name = this.names.addChild(this.uiCell.create())
      for (const node of [role, name]) node.setPosition(x, 0)
      role.getComponent(YokeDetailCell)!.data = entry
      name.getComponent(YokeDetailUICell)!.data = entry
      width += role.width + entry.offsetX
      x += role.width
    }
    for (const node of [this.content, this.roles, this.names]) node.width = width
    this.scrollView.scrollToLeft()
  }
}

const preview = ({ tid, protoId }: YokeHeroEntry) => TujianAttrShowMan.getIns().open({ tid, protoId })

/** A member's picture, dark until it was activated. */
export class YokeDetailCell extends Cell<YokeHeroEntry> {
  role!: NativeImg

  onLoad(): void {
    // The data is read at the tap, so one listener serves whatever entry the cell holds by then.
    this.role.node.on(TouchType.End, () => preview(this.data))
  }

  override updateData(): void {
    const { protoId, activeState, roleOffset, scale } = this.data
    const { node } = this.role
    this.role.url = `img/hero/${HeroTool.firstForm(Number(protoId))?.lihui}`
    // Ready and Unmet look the same here; only the button in the upper layer tells them apart.
    node.color = activeState === YokeState.Active ? LIT : DARK
    node.setPosition(roleOffset.x, roleOffset.y)
    node.scale = scale
  }
}

export class YokeDetailUICell extends Cell<YokeHeroEntry> {
  nameCtn!: Node
  labName!: Label
  btnActive!: Node

  onLoad(): void {
    this.btnActive.on(TouchType.End, () => preview(this.data))
  }

  override updateData(): void {
    const { protoId, activeState, nameOffset, btnOffset, scale } = this.data
    this.labName.string = LangTool.getStr(HeroTool.firstForm(Number(protoId))?.name)
    // This cell's node is not scaled, so its offsets are: x 100 at scale 0.8 becomes 80.
    this.nameCtn.setPosition(nameOffset.x * scale, nameOffset.y * scale)
    this.btnActive.active = activeState === YokeState.Ready
    this.btnActive.setPosition(btnOffset.x * scale, btnOffset.y * scale)
  }
}
