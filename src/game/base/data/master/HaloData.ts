import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class HaloData extends StandInState {
  items: { type: number; level: number }[] = []
  /** The unlocked halos, by type. */
  itemDics: Record<number, { type: number; level: number } | undefined> = {}

  init(_body: unknown): void {}

  getHaloLv(_type: number): number {
    return 0
  }

  unlock(_body: unknown): void {}

  upgrade(_body: unknown): void {}

  reborn(_body: unknown): void {}

  /** What a halo adds to each hero of a team that carries it. */
  getUpAttr(_type: number): AttrDic {
    return {}
  }

  /** What all halos add together. */
  getHaloYokeAttr(): AttrDic {
    return {}
  }
}
