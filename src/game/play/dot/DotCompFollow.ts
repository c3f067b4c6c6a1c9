import { Component } from '#engine'
import { DotTool } from '#game/base/util/tool/DotTool'

/** Shows its node while any of several red dots is on. */
export class DotCompFollow extends Component {
  dotType: readonly number[] = []

  attached(): void {
    this.addDotType(this.dotType)
  }

  override end(): void {
    // Whatever was added since: nothing may hold on to a node that is gone.
    if (this.isValid) this.clearDotType()
    super.end()
  }

  addDotType(dotIds: readonly number[]): void {
    DotTool.regDotFollow(this.node, dotIds)
  }

  removeDotType(dotIds: readonly number[]): void {
    DotTool.unRegDotFollow(this.node, dotIds)
  }

  clearDotType(): void {
    DotTool.clearDotFollow(this.node)
  }
}
