import type { SkeletonAnimation, SkeletonAsset, SkeletonPart, SpriteFrame } from '../assets/asset'

/**
 * Where a part's picture stands now. A point (px, py) of the picture, measured from the picture's centre with y up, lies
 * at (a·px + c·py + x, b·px + d·py + y), measured from the node's anchor.
 */
export interface PartPose {
  frame: SpriteFrame | null
  a: number
  b: number
  c: number
  d: number
  x: number
  y: number
  /** 0 to 1, that of the carrying parts included. */
  opacity: number
}

type Track = [number, number][]
type Property = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'opacity'

/** The value of a track at a time; outside its points the nearest one holds. */
function sample(track: Track | undefined, time: number): number {
  if (!track?.length) return 0
  const next = track.findIndex(p => p[0] > time)
  if (next === 0) return track[0]![1]
  if (next < 0) return track.at(-1)![1]
  const [t0, v0] = track[next - 1]!
  const [t1, v1] = track[next]!
  return v0 + ((v1 - v0) * (time - t0)) / (t1 - t0)
}

interface Joint extends PartPose {
  part: SkeletonPart
  parent: Joint | null
  /** The joint's own place, before the picture's pivot is taken into account. */
  originX: number
  originY: number
}

/** The parts of one shown skeleton. The poses are made once and moved each frame. */
export class Puppet {
  private readonly joints: Joint[] = []
  /** In drawing order. */
  readonly poses: readonly PartPose[]

  constructor(asset: SkeletonAsset) {
    const byName = new Map<string, Joint>()
    for (const part of asset.data.parts) {
      const joint: Joint = {
        part,
        parent: (part.parent && byName.get(part.parent)) || null,
        frame: (part.picture && asset.pictures.get(part.picture)) || null,
        a: 1,
        b: 0,
        c: 0,
        d: 1,
        x: 0,
        y: 0,
        originX: 0,
        originY: 0,
        opacity: 1,
      }
      byName.set(part.name, joint)
      this.joints.push(joint)
    }
    const place = (j: Joint) => j.part.z ?? this.joints.indexOf(j)
    this.poses = this.joints.filter(j => j.frame).sort((a, b) => place(a) - place(b))
  }

  /** Moves every part to where an animation has it at a time; without one, to its rest. */
  move(animation: SkeletonAnimation | null, time: number): void {
    for (const joint of this.joints) {
      const { part, parent } = joint
      const tracks = animation?.tracks[part.name]
      const at = (property: Property) => sample(tracks?.[property], time)
      const angle = (((part.angle ?? 0) + at('angle')) * Math.PI) / 180
      const scale = part.scale ?? 1
      const sx = scale + at('scaleX')
      const sy = scale + at('scaleY')
      const cos = Math.cos(angle)
      const sin = Math.sin(angle)
      const x = part.x + at('x')
      const y = part.y + at('y')
      const opacity = Math.min(1, Math.max(0, (part.opacity ?? 1) + at('opacity')))
      if (parent) {
        joint.a = parent.a * cos * sx + parent.c * sin * sx
        joint.b = parent.b * cos * sx + parent.d * sin * sx
        joint.c = -parent.a * sin * sy + parent.c * cos * sy
        joint.d = -parent.b * sin * sy + parent.d * cos * sy
        joint.originX = parent.originX + parent.a * x + parent.c * y
        joint.originY = parent.originY + parent.b * x + parent.d * y
        joint.opacity = parent.opacity * opacity
      } else {
        joint.a = cos * sx
        joint.b = sin * sx
        joint.c = -sin * sy
        joint.d = cos * sy
        joint.originX = x
        joint.originY = y
        joint.opacity = opacity
      }
      const { frame } = joint
      const offX = frame ? (0.5 - part.pivotX) * frame.width : 0
      const offY = frame ? (0.5 - part.pivotY) * frame.height : 0
      joint.x = joint.originX + joint.a * offX + joint.c * offY
      joint.y = joint.originY + joint.b * offX + joint.d * offY
    }
  }
}
