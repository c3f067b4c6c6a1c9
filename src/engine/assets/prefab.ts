import type { Component } from '../core/component'
import type { Node } from '../core/node'
import type { AssetRef, PrefabLayout, Template } from '../jsx/layout'
import { Asset } from './asset'

/** A loaded layout file. */
export class Prefab extends Asset implements Template {
  constructor(
    uuid: string,
    path: string,
    readonly layout: PrefabLayout<Component>,
  ) {
    super(uuid, path)
  }

  create(): Node {
    return this.layout.create()
  }

  /** See `PrefabLayout.needs`. */
  needs(): AssetRef[] {
    return this.layout.needs()
  }

  /** Of the root, known without making a copy. */
  size(): { width: number; height: number } {
    return this.layout.size()
  }
}
