import { Mask, Node, Sprite } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UITool } from '#game/base/util/tool/UITool'

/** Numbers on plates are written in the strong face. */
export const PLATE_FONT = 'NotoSerifCJKsc-Bold'

/** A picture on top of what the parent holds; without a size as large as it was painted. */
export function addImage(parent: Node, url: string, x = 0, y = 0, size = 0): NativeImg {
  const image = UITool.getImgNative()
  if (size) {
    image.getComponent(Sprite)!.sizeMode = 'custom'
    image.node.setSize(size, size)
  }
  image.node.setPosition(x, y)
  image.url = url
  parent.addChild(image.node)
  return image
}

/** Shows a mark that is made when it is first needed, or hides it when there is no picture to show. */
export function showImage(
  image: NativeImg | undefined,
  url: string | null | false,
  ...[parent, x, y, size]: [parent: Node, x?: number, y?: number, size?: number]
): NativeImg | undefined {
  if (!url) {
    if (image) image.node.active = false
    return image
  }
  if (!image) return addImage(parent, url, x, y, size)
  image.url = url
  image.node.active = true
  return image
}

/** An effect that plays for ever; the path decides which. */
export function addEffect(parent: Node, url: string): SpineEffect {
  const effect = UITool.getSpineEffect()
  effect.init({ loop: true })
  effect.url = url
  parent.addChild(effect.node)
  return effect
}

const HEAD_SIZE = 52

/** A round head in a ring. Answers the head; the ring is what shows and hides it. */
export function addHead(ring: NativeImg, width: number): NativeImg {
  const hole = new Node('head')
  hole.setSize(width, width)
  hole.addComponent(Mask, { type: 'ellipse' })
  ring.node.addChild(hole)
  return addImage(hole, '', 0, 0, HEAD_SIZE)
}
export { HEAD_SIZE }
