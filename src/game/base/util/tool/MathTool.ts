import type { Point } from '#engine'

export class MathTool {
  /** Both bounds included. */
  static randomInt(min: number, max: number): number {
    return min + Math.floor(Math.random() * (max - min + 1))
  }

  static getDisByTwoPos(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1)
  }

  /** The node angle, in degrees, of a picture drawn along x that is to point from the first place to the second. */
  static getAngleByTwoPos(x1: number, y1: number, x2: number, y2: number): number {
    return (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI
  }

  /** Where a radial fill of this range (0 to 1) ends, from the centre of the ring. */
  static getPosByAngle(fillRange: number, radius: number): Point {
    const angle = fillRange * 2 * Math.PI
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }
  }
}
