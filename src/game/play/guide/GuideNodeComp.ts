import { Component } from '#engine'
import { GuideTool } from './GuideTool'

/** Makes its node a place that a tutorial can point at. */
export class GuideNodeComp extends Component {
  guideKey = ''

  onLoad(): void {
    if (this.guideKey) GuideTool.regItem(this.guideKey, this.node)
  }

  onDestroy(): void {
    if (this.guideKey) GuideTool.unRegItem(this.guideKey)
  }
}
