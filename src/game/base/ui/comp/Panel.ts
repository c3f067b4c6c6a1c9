/*
 * All buttons share one touch handler, which finds the touched one by its node and shows the panel
 * at the same index. If the two lists differ in length, this is only logged at the start.
 */
import { Component, type Node, type TouchEvent, TouchType } from '#engine'
import type { ClickTarget } from '../UIView'

const nodeOf = (target: ClickTarget): Node | null => (target instanceof Component ? target.node : target) ?? null

/** Buttons that each show one panel and hide the others. */
export class Panel extends Component {
  /** In the order of their buttons. */
  panels: Node[] = []
  btns: ClickTarget[] = []

  start(): void {
    this.onclick()
  }

  private onclick(): void {
    this.btns.forEach((button, i) => {
      const node = nodeOf(button)
      if (node) node.on(TouchType.End, this.onClick, this)
      else console.log(`第${i + 1}个按钮为空！`)
    })
    const missing = this.panels.length - this.btns.length
    if (missing > 0) console.log(`按钮与面板无法对应！缺少${missing}个按钮`)
    else if (missing < 0) console.log(`按钮与面板无法对应！缺少${-missing}个面板`)
  }

  onClick(event: TouchEvent): void {
    for (const [i, button] of this.btns.entries()) {
      const panel = this.panels[i]
      const touched = nodeOf(button) === event.currentTarget
      if (!panel) {
        console.log(touched ? '点击的按钮对应面板不存在' : '未点击的按钮对应面板不存在')
        // Earlier panels are already switched by now: with two panels and three buttons, touching
        // the third hides both.
        return
      }
      panel.active = touched
    }
  }
}
