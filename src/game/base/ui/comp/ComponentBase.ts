import { Component, RenderComponent } from '#engine'

/** Keeps what its node draws with in a member of its own. */
export class ComponentBase extends Component {
  variableName = ''

  onLoad(): void {
    const shown = this.getComponent(RenderComponent)
    if (this.variableName) Object.assign(this, { [this.variableName]: shown })
  }
}
