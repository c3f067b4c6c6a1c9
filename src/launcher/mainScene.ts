import { bundles, Component, director, Graphics, Node, NodeEvent, Prefab, SafeArea, Widget } from '#engine'

declare global {
  /** The launcher's screen, which the preload window takes away. */
  var kvgm_Boot: { prefab: Prefab; node: Node } | undefined
}

const DESIGN_WIDTH = 1080
/** Some frames, so that the first one is on the screen. */
const SHOWN_SECONDS = 0.05
const RETRY_SECONDS = 5
/** Beyond the edge of any screen. */
const FAR = 3000

/** Starts the launcher, hands every frame to the game once it is there, and keeps the picture's frame. */
export class Main extends Component {
  /** The bars beside the playing area on wide screens. */
  left!: Node
  right!: Node
  windows!: Widget
  /** Whether to load and start the game; tests and tools bring it up themselves. */
  boot = false
  /** Called once the launcher's screen is drawn. */
  shown: (() => void) | null = null
  /** Called when it could not be loaded; that is tried again, but a script that failed comes only to a new page. */
  failed: (() => void) | null = null

  start(): void {
    this.node.on(NodeEvent.SizeChanged, this.onSizeChanged, this)
    this.onSizeChanged()
    if (this.boot) this.loadBoot()
  }

  update(): void {
    globalThis.kvgm_Game?.update()
  }

  onSizeChanged(): void {
    const rest = Math.max(0, this.node.width - DESIGN_WIDTH) / 2
    this.windows.left = this.windows.right = rest
    if (rest > 0) this.left.width = this.right.width = rest
  }

  private loadBoot(): void {
    const failed = (error: Error) => {
      console.error('boot', error)
      this.failed?.()
      this.scheduleOnce(() => this.loadBoot(), RETRY_SECONDS)
    }
    bundles.load('resources', (error, resources) => {
      if (error) return failed(error)
      resources.load('prefab/Boot', Prefab, (error, prefab) => {
        if (error) return failed(error)
        prefab.addRef()
        const pictures = prefab.needs().map(({ path }) => path)
        resources.preload(pictures, () => this.showBoot(prefab))
      })
    })
  }

  private showBoot(prefab: Prefab): void {
    const node = prefab.create()
    this.node.getChildByName('backGround')!.addChild(node)
    globalThis.kvgm_Boot = { prefab, node }
    if (this.shown) this.scheduleOnce(this.shown, SHOWN_SECONDS)
  }
}

const edges = { left: 0, right: 0, top: 0, bottom: 0 }

/** A plain area that reaches from `from` to `to` and beyond any screen's height. */
function curtain(name: string, color: string, from: number, to: number): Node {
  const node = new Node(name)
  const area = node.addComponent(Graphics, { fillColor: color })
  area.moveTo(from, -FAR)
  area.lineTo(to, -FAR)
  area.lineTo(to, FAR)
  area.lineTo(from, FAR)
  area.fill()
  return node
}

/** Stands outside of the playing area, so that it never covers a window. */
function sideBar(name: string, side: -1 | 1): Node {
  const bar = curtain(name, '#3b2013', 0, side * FAR)
  bar.setAnchor(side < 0 ? 1 : 0, 0.5)
  bar.x = (side * DESIGN_WIDTH) / 2
  bar.addComponent(Widget, { top: 0, bottom: 0 })
  return bar
}

/** Makes the one scene of the client and runs it. All windows stand on "UILayer". */
export function runMainScene({
  boot = false,
  shown = null,
  failed = null,
}: Partial<Pick<Main, 'boot' | 'shown' | 'failed'>> = {}): Node {
  const { width, height } = director.scene
  const scene = new Node('Scene')
  scene.setSize(width, height)
  const canvas = scene.addChild(new Node('Canvas'))
  canvas.addComponent(Widget, edges)
  canvas.setSize(width, height)
  canvas.setPosition(width / 2, height / 2)
  // Until the launcher's screen is there.
  if (boot) canvas.addChild(curtain('welcome', '#43296a', -FAR, FAR))
  canvas.addChild(new Node('backGround')).addComponent(Widget, edges)
  const safeArea = canvas.addChild(new Node('SafeArea'))
  safeArea.addComponent(SafeArea)
  const windows = safeArea.addChild(new Node('UILayer')).addComponent(Widget, edges)
  const left = canvas.addChild(sideBar('left', -1))
  const right = canvas.addChild(sideBar('right', 1))
  canvas.addChild(new Node('Main Camera'))
  canvas.addComponent(Main, { left, right, windows, boot, shown, failed })
  director.runScene(scene)
  director.arrange(0)
  return scene
}
