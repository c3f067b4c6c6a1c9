import { bundles, Graphics, Node, Skeleton, SkeletonAsset } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'
import { UILayer } from './UILayer'

/** Windows that are there sooner need no sign. */
const PATIENCE_MS = 400
const RADIUS = 120

/** These show the bowl themselves. */
const waitingScreens = ['preload/Preload', 'city/InitDataMask']

const screenWaits = () =>
  !!globalThis.kvgm_Boot?.node.isValid ||
  UILayer.getIns().uiStack.some(({ prefabName }) => waitingScreens.includes(prefabName))

/** A dark round, so that the bowl is seen on any window. */
function plate(): Node {
  const node = new Node('wait')
  const area = node.addComponent(Graphics, { fillColor: '#3b2013c0' })
  for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 24)
    area.lineTo(RADIUS * Math.cos(angle), RADIUS * Math.sin(angle))
  area.fill()
  return node
}

/** The launcher's steaming bowl, small, for as long as windows that the player asked for are on their way. */
export class WaitSign {
  private static readonly awaited = new Set<object>()
  private static node: Node | null = null

  static begin(window: object): void {
    if (!WaitSign.awaited.size) TimerTool.once(PATIENCE_MS, WaitSign, WaitSign.show)
    WaitSign.awaited.add(window)
  }

  static end(window: object): void {
    if (!WaitSign.awaited.delete(window) || WaitSign.awaited.size) return
    TimerTool.clear(WaitSign, WaitSign.show)
    WaitSign.node?.destroy()
    WaitSign.node = null
  }

  private static show(): void {
    bundles.get('resources')?.load('spine/ui', SkeletonAsset, (error, asset) => {
      if (error || !WaitSign.awaited.size || WaitSign.node || screenWaits()) return
      const node = plate()
      const bowl = node.addChild(new Node('bowl'))
      bowl.scale = 0.6
      bowl.y = -70
      const skeleton = bowl.addComponent(Skeleton)
      skeleton.asset = asset
      skeleton.setAnimation('default', true)
      WaitSign.node = UILayer.getIns().layer.addChild(node)
    })
  }
}
