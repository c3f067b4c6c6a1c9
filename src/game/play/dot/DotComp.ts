import { Component } from '#engine'
import { DotTool } from '#game/base/util/tool/DotTool'

/** Shows its node while one red dot is on: `<RedDot add={[use(DotComp, { dotType: DotType.MailEnter })]} />` */
export class DotComp extends Component {
  /** 0: none; the node is left alone. */
  dotType = 0
  private registered = 0

  /** Not only once it loads: a dot that is hidden from the start would never load. */
  attached(): void {
    this.updateType(this.dotType)
  }

  override end(): void {
    if (this.isValid) this.updateType(0)
    super.end()
  }

  updateType(dotId: number): void {
    this.dotType = dotId
    if (dotId === this.registered) return
    if (this.registered) DotTool.unRegDot(this.registered, this.node)
    this.registered = dotId
    if (dotId) DotTool.regDot(dotId, this.node)
  }
}
