/*
 * Draws one entrance icon and keeps its red dot and tutorial key registered. EtEnterComp calls
 * init at each refresh; a slot that gets another feature swaps picture, animation, dot and key,
 * and one that keeps its feature just claims its key again. Dot and key live in shared registries,
 * so the old ones are given up before new ones are taken, and onDestroy gives up the last.
 */
import { Component, type Label, type Node, type Template, TouchType } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { DotTool } from '#game/base/util/tool/DotTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { GuideTool } from '../guide/GuideTool'
import type { EnterData } from './ETEnterManager'

export interface EnterIcon {
  bgUrl: string
  nameID: string | number
  special: Template | null
  /** "name:x:y:scale" of an animation behind the icon. */
  effect?: string | null
  onClick(): void
  dotID?: number
  dotFollowID?: readonly number[]
  enterData: EnterData
}

/** One place for an entrance icon. */
export class EtEnterListCell extends Component {
  /** Holds a special icon. */
  ctn!: Node
  dot!: Node
  base!: NativeImg
  labName!: Label
  effect!: Node
  private funcId = 0
  private onClick: (() => void) | null = null
  /**
   * The single dot registered now; 0 when there is none or when several are followed instead.
   */
  private dotID = 0
  private guideKey = ''

  onLoad(): void {
    // Bound once; onClick is looked up at the tap, so init can replace it without binding again.
    this.node.on(TouchType.End, () => this.onClick?.())
  }

  onDestroy(): void {
    if (this.dotID) DotTool.unRegDot(this.dotID, this.dot)
    DotTool.clearDotFollow(this.dot)
    this.setGuideKey('')
  }

  /** A slot that shows the feature already keeps its looks. */
  init(icon: EnterIcon): void {
    const { enterData } = icon
    if (enterData.funcId === this.funcId) {
      // While the icon was away another slot may have held its key.
      if (this.guideKey) GuideTool.regItem(this.guideKey, this.node)
      return
    }
    this.funcId = enterData.funcId
    this.onClick = icon.onClick
    if (icon.special) this.showSpecial(icon.special)
    else this.showPicture(icon)
    // "glow:10:-5:0.8" gives ui/enter/glow at 10, -5 with scale 0.8. Missing or unreadable numbers
    // fall back to 0, 0 and 1, and a scale of 0 becomes 1 as well.
    const [name, x, y, scale] = icon.effect?.split(':') ?? []
    UITool.showSpineEffect(
      this.effect,
      name && `ui/enter/${name}`,
      true,
      Number(x) || 0,
      Number(y) || 0,
      Number(scale) || 1,
    )
    this.followDots(icon)
    this.setGuideKey(enterData.guideKey ?? '')
  }

  private setGuideKey(key: string): void {
    // An icon that moved up has given its key to another slot already.
    if (this.guideKey && GuideTool.getItem(this.guideKey) === this.node) GuideTool.unRegItem(this.guideKey)
    this.guideKey = key
    if (key) GuideTool.regItem(key, this.node)
  }

  private showSpecial(template: Template): void {
    const { ctn, base } = this
    base.node.active = false
    ctn.active = true
    // Goes over a copy, since destroying a child may change the list being walked.
    for (const child of [...ctn.children]) child.destroy()
    const special = ctn.addChild(template.create())
    // Fits the icon to the holder's width: 120 over 150 gives a scale of 0.8. A width of 0 is
    // skipped, as it would divide by zero.
    if (special.width) special.scale = ctn.width / special.width
  }

  private showPicture({ bgUrl, nameID }: EnterIcon): void {
    this.ctn.active = false
    this.base.node.active = true
    this.base.url = `img/enter/icon/${bgUrl}`
    this.labName.string = LangTool.getStr(nameID)
  }

  private followDots({ dotID = 0, dotFollowID }: EnterIcon): void {
    const { dot } = this
    // Needs the old dotID, so it has to come before the field is overwritten below.
    if (this.dotID) DotTool.unRegDot(this.dotID, dot)
    DotTool.clearDotFollow(dot)
    // A list of dots wins over a single one, even when the list is empty.
    this.dotID = dotFollowID ? 0 : dotID
    if (dotFollowID) DotTool.regDotFollow(dot, dotFollowID)
    else if (dotID) DotTool.regDot(dotID, dot)
    else dot.active = false
  }
}
