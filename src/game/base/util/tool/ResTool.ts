import { Material } from '#engine'
import { Game } from '#game/Game'

export class ResTool {
  /** A material that is loaded already, else null. */
  static getMaterial(name: string): Material | null {
    return Game.res.get(`materials/${name}`, Material)
  }
}
