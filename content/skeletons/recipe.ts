import type { SkeletonData } from '../../src/engine/assets/asset'
import type { Picture } from '../pictures/recipe'

export interface Skeleton {
  data: SkeletonData
  /** By path within the bundle; several skeletons may name the same ones. */
  pictures: Map<string, Picture>
}

/** Knows all skeletons whose path, below "spine/", has one form. */
export interface SkeletonRecipe {
  paths: string[]
  make(path: string): Promise<Skeleton | null> | Skeleton | null
}
