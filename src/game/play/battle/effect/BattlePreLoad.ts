import { SkeletonAsset } from '#engine'
import { Game } from '#game/Game'
import type { BattlePlay } from '../BattlePlay'

export class BattlePreLoad {
  /** The effects of the latest fight: held, so that each use after the first one starts at once too. */
  private static held: SkeletonAsset[] = []

  static preLoadPlayRes(play: BattlePlay): void {
    const paths = play.getEffectArr()
    console.log('战斗预加载', paths)
    Game.res1.preload(paths, () => {
      const loaded = paths.flatMap(path => Game.res1.get(path, SkeletonAsset)?.addRef() ?? [])
      for (const asset of BattlePreLoad.held) asset.decRef()
      BattlePreLoad.held = loaded
    })
  }
}
