import { Component, director, Node, SafeArea, Widget } from '#engine'

/** Hands every frame to the game, once it is there. */
class Main extends Component {
  update(): void {
    globalThis.kvgm_Game?.update()
  }
}

const edges = { left: 0, right: 0, top: 0, bottom: 0 }

/** Makes the one scene of the client and runs it. All windows stand on "UILayer". */
export function runMainScene(): Node {
  const { width, height } = director.scene
  const scene = new Node('Scene')
  scene.setSize(width, height)
  const canvas = scene.addChild(new Node('Canvas'))
  canvas.addComponent(Widget, edges)
  canvas.addComponent(Main)
  canvas.setSize(width, height)
  canvas.setPosition(width / 2, height / 2)
  const safeArea = canvas.addChild(new Node('SafeArea'))
  safeArea.addComponent(SafeArea)
  safeArea.addChild(new Node('UILayer')).addComponent(Widget, edges)
  canvas.addChild(new Node('Main Camera'))
  director.runScene(scene)
  director.arrange(0)
  return scene
}
