import { type AssetRef, type AssetType, bundles, Skeleton, SkeletonAsset, Sprite, SpriteFrame } from '#engine'

/** The launcher's own bundle is there before the game's. */
const resources = () => bundles.get('resources')
const needs = (path: string | undefined, type: AssetType): AssetRef[] =>
  path ? [{ bundle: 'resources', path, type }] : []

/** A picture of the launcher's bundle. */
export class ResourceSprite extends Sprite {
  path = ''

  static needs({ path }: { path?: string }): AssetRef[] {
    return needs(path, SpriteFrame)
  }

  onLoad(): void {
    resources()?.load(this.path, SpriteFrame, (error, frame) => {
      if (!error) this.spriteFrame = frame.addRef()
    })
  }

  onDestroy(): void {
    this.spriteFrame?.decRef()
  }
}

/** A skeleton of the launcher's bundle, playing its animation "default". */
export class ResourceSkeleton extends Skeleton {
  path = ''

  static needs({ path }: { path?: string }): AssetRef[] {
    return needs(path, SkeletonAsset)
  }

  onLoad(): void {
    resources()?.load(this.path, SkeletonAsset, (error, skeleton) => {
      if (error) return
      this.asset = skeleton.addRef()
      this.setAnimation('default', true)
    })
  }

  onDestroy(): void {
    this.asset?.decRef()
  }
}
