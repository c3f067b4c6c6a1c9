import { UIView } from '#game/base/ui/UIView'

/** What the page of a hero of the week has in common with others of its kind. */
export abstract class HCUpCallPanelType extends UIView {
  funcId = 0

  onTabSelect(funcId: number): void {
    this.funcId = funcId
  }
}
