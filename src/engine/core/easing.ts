/**
 * Curves that turn the elapsed part of a tween step, 0 to 1, into the part of the change applied.
 */
const curves = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  quintOut: (t: number) => 1 - (1 - t) ** 5,
  backOut: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  // Overshoots the end before settling: 0.15 gives about 1.35.
  elasticOut: (t: number) =>
    t <= 0 || t >= 1 ? t : 2 ** (-10 * t) * Math.sin(((t - 0.075) * (2 * Math.PI)) / 0.3) + 1,
}

export type Easing = keyof typeof curves
export const easings: Record<Easing, (t: number) => number> = curves
