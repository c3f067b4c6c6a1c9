import { type AssetRef, bundles, type LayoutNode, Sprite, SpriteFrame, use } from '#engine'
import { Area, type Place } from './place'
import { frames } from './theme'

/** Frames that the whole game shares stay loaded, so that windows open with their frames in place. */
const kept = new Set<SpriteFrame>()

function keep(frame: SpriteFrame): SpriteFrame {
  if (!kept.has(frame)) kept.add(frame.addRef())
  return frame
}

/** Shows one of the kit's own pictures, at once when it is loaded already. Pictures that change are for `Image`. */
export class Skin extends Sprite {
  private _path = ''

  static needs({ path }: { path?: string }): AssetRef[] {
    return path ? [{ bundle: 'res', path, type: SpriteFrame }] : []
  }

  get path() {
    return this._path
  }
  set path(path: string) {
    this._path = path
    this.show(false)
  }

  override attached(): void {
    super.attached()
    this.show(false)
  }

  onLoad(): void {
    this.show(true)
  }

  private show(load: boolean): void {
    const path = this._path
    const bundle = bundles.get('res')
    if (!path || !bundle || !this.node || this.spriteFrame?.path === path) return
    const frame = bundle.get(path, SpriteFrame)
    if (frame) this.spriteFrame = keep(frame)
    else if (load || this.loaded)
      bundle.load(path, SpriteFrame, (error, found) => {
        if (!error && path === this._path) this.spriteFrame = keep(found)
      })
  }
}

export type FrameName = keyof typeof frames

/** A frame of the theme, or any other shared picture, stretched over the node. */
export const skin = (frame: FrameName | (string & {})) =>
  use(Skin, {
    path: frames[frame as FrameName] ?? frame,
    type: 'sliced',
    sizeMode: 'custom',
  })

export interface FrameProps extends Place {
  frame: FrameName
}

/** One of the theme's frames by itself. Without a size it is as large as its picture. */
export function Frame({ frame, add = [], ...place }: FrameProps): LayoutNode {
  const sized = place.width !== undefined || (place.left !== undefined && place.right !== undefined)
  const part = sized ? skin(frame) : use(Skin, { path: frames[frame], type: 'sliced' })
  return Area({ ...place, add: [part, ...add] })
}
