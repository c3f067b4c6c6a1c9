/*
 * Draws the clothed parts of a figure as SVG strings: a torso with its neck, one leg and one arm,
 * each around its own joint at 0 0. OutfitLook picks the cut and the colours; girth widens the
 * torso, while leg and arm take a separate sturdy factor from their caller. Each part joins its
 * layers back to front, so the order of the terms decides what covers what. No state is kept, yet
 * colours shared by two parts are worked out in each function and have to agree.
 */
import { darker, disc, lighter, shape, stroke } from '../draw'
import { ball, form, inkOf, slab } from './form'

export type OutfitKind = 'robe' | 'dress' | 'apron' | 'armour' | 'vest' | 'gown' | 'wrap'

export interface OutfitLook {
  kind: OutfitKind
  main: string
  trim: string
  skin: string
  /** 1: slim. */
  girth: number
}

/**
 * Scales x only and rounds it to one decimal: at girth 1.2, w(-34) gives -40.8. Heights do not
 * change, so neck and hips stay at the same y.
 */
const widen = (girth: number) => (x: number) => Math.round(x * girth * 10) / 10

/** Hips at 0 0, neck at 0 -104. */
export function torso({ kind, main, trim, skin, girth }: OutfitLook): string {
  const w = widen(girth)
  const neck = form(`M-14 -96 V-118 H16 V-96 Q2 -86 -14 -96 Z`, skin, { light: [-2, 0] })
  const upper = `M${w(-34)} -96 C${w(-52)} -92 ${w(-54)} -60 ${w(-50)} -20`
  const lower = `${w(52)} -20 C${w(56)} -60 ${w(54)} -92 ${w(36)} -96 Q2 -84 ${w(-34)} -96 Z`
  // Joins a hem to the left side and the right side. The hem has to start with its own path
  // command but may end anywhere, since the L added here draws on to the right hip at w(52) -20;
  // that is why the lower part opens with bare coordinates.
  const body = (hem: string) => `${upper} ${hem} L${lower}`
  const skirt = body(`L${w(-72)} 34 Q${w(-36)} 46 2 42 Q${w(40)} 46 ${w(74)} 34`)
  const short = body(`L${w(-54)} 12 Q2 24 ${w(56)} 12`)
  const round = body(`C${w(-66)} 0 ${w(-56)} 22 ${w(-30)} 24 H${w(32)} C${w(58)} 22 ${w(68)} 0 ${w(52)} -20`)
  // A band 20 units high that sags: its control points lie 12 below the ends, which lowers the
  // curve itself by 6. At y -34 it runs to -14 at the sides and -8 in the centre.
  const sash = (y: number, color: string) =>
    form(`M${w(-54)} ${y} Q2 ${y + 12} ${w(56)} ${y} V${y + 20} Q2 ${y + 32} ${w(-54)} ${y + 20} Z`, color, {
      line: 3.5,
      light: [0, -5],
    })
  // The same path twice: the stroke of 17 shows 3 units on each side of the one of 11, as an
  // outline. Only the shoulder ends move with girth.
  const collar = (color: string) =>
    stroke(`M${w(-26)} -98 L16 -44 M${w(28)} -98 L-4 -56`, inkOf(color), 17) +
    stroke(`M${w(-26)} -98 L16 -44 M${w(28)} -98 L-4 -56`, color, 11)
  const edge = (d: string, color: string) => stroke(d, color, 9)
  // Each kind returns from its own case and there is no default, so under strict null checks a new
  // OutfitKind without a case fails to compile.
  switch (kind) {
    case 'robe':
      return (
        neck +
        form(skirt, main, {
          on:
            edge(`M${w(-76)} 30 Q${w(-36)} 42 2 38 Q${w(40)} 42 ${w(78)} 30`, trim) +
            stroke('M8 -20 L14 44', darker(main, 0.35), 3.5) +
            collar(trim),
        }) +
        sash(-34, trim) +
        form('M8 -18 L26 -16 L32 22 L20 18 L12 24 Z', trim, { line: 3 })
      )
    case 'dress':
      return (
        neck +
        form(skirt, main, {
          on:
            edge(`M${w(-76)} 31 Q${w(-36)} 43 2 39 Q${w(40)} 43 ${w(78)} 31`, lighter(main, 0.6)) +
            stroke(`M${w(-30)} -10 L${w(-44)} 40 M${w(32)} -10 L${w(46)} 40`, darker(main, 0.3), 3.5),
        }) +
        form(`M${w(-24)} -22 H${w(26)} L${w(36)} 20 Q2 34 ${w(-34)} 20 Z`, trim, { line: 3.5, light: [-3, -4] }) +
        sash(-36, lighter(trim, 0.2)) +
        form(
          'M2 -92 C-16 -104 -30 -98 -28 -84 C-28 -72 -12 -74 2 -84 C16 -74 34 -72 34 -84 C36 -98 20 -104 2 -92 Z',
          trim,
          { line: 3.5, light: [-2, -4] },
        ) +
        disc(3, -88, 6, darker(trim, 0.25))
      )
    case 'apron':
      return (
        neck +
        form(short, main) +
        form(
          `M${w(-26)} -82 Q2 -70 ${w(28)} -82 L${w(32)} -40 L${w(50)} -30 L${w(52)} 20 Q2 34 ${w(-50)} 20 L${w(-48)} -30 L${w(-30)} -40 Z`,
          trim,
          { line: 3.5, light: [-4, -4] },
        ) +
        stroke(`M${w(-26)} -82 L${w(-22)} -100 M${w(28)} -82 L${w(24)} -100`, trim, 8) +
        stroke(`M${w(-18)} -14 Q2 -6 ${w(22)} -14 V4 Q2 12 ${w(-18)} 4 Z`, darker(trim, 0.3), 3)
      )
    case 'armour':
      return (
        neck +
        form(body(`L${w(-62)} 22 L${w(-30)} 14 L2 28 L${w(34)} 14 L${w(64)} 22`), darker(main, 0.18)) +
        form(
          `M${w(-46)} -88 Q2 -74 ${w(48)} -88 C${w(60)} -50 ${w(44)} -20 2 -12 C${w(-42)} -20 ${w(-58)} -50 ${w(-46)} -88 Z`,
          main,
          { light: [-7, -7] },
        ) +
        stroke(`M${w(-34)} -76 Q2 -64 ${w(30)} -76`, '#ffffff', 5, { opacity: 0.55 }) +
        sash(-20, trim) +
        form(ball(3, -46, 13), trim, { line: 3.5, light: [-3, -3] })
      )
    // The shirt below the open vest is lighter(trim, 0.35), the same value as the vest's sleeve in
    // arm; change both together or sleeves and chest no longer match.
    case 'vest':
      return (
        neck +
        form(short, lighter(trim, 0.35)) +
        form(
          `M${w(-34)} -96 C${w(-54)} -92 ${w(-56)} -60 ${w(-52)} 10 L-14 18 L-8 -50 Z M${w(36)} -96 C${w(56)} -92 ${w(58)} -60 ${w(54)} 10 L22 18 L14 -50 Z`,
          main,
          { light: [-4, -5] },
        ) +
        sash(-22, trim)
      )
    case 'gown':
      return (
        neck +
        form(
          body(
            `C${w(-70)} 0 ${w(-84)} 28 ${w(-80)} 54 Q${w(-50)} 44 ${w(-34)} 56 Q0 44 ${w(34)} 56 Q${w(54)} 44 ${w(84)} 54 C${w(86)} 28 ${w(74)} 0 ${w(52)} -20`,
          ),
          main,
          {
            on:
              stroke(
                `M${w(-30)} -16 Q${w(-44)} 20 ${w(-38)} 52 M4 -10 V50 M${w(34)} -16 Q${w(48)} 20 ${w(40)} 52`,
                darker(main, 0.28),
                3.5,
              ) + collar(trim),
          },
        ) +
        sash(-36, trim) +
        form(ball(4, -22, 11), lighter(trim, 0.4), { line: 3.5, light: [-3, -3] })
      )
    case 'wrap':
      return (
        neck +
        form(round, main, { light: [-9, -8] }) +
        form(
          `M${w(-44)} -94 Q2 -70 ${w(46)} -94 Q${w(56)} -72 ${w(40)} -66 Q2 -50 ${w(-38)} -66 Q${w(-54)} -72 ${w(-44)} -94 Z`,
          trim,
          { line: 3.5 },
        ) +
        disc(4, -36, 5, trim) +
        disc(5, -14, 5, trim)
      )
  }
}

/** Hip at 0 0, sole at 0 74. */
export const leg = ({ kind, main, trim, skin }: OutfitLook, sturdy: number): string => {
  const w = 17 * sturdy
  const bare = kind === 'dress'
  const cloth = bare ? skin : kind === 'apron' || kind === 'vest' ? darker(trim, 0.45) : darker(main, 0.32)
  const shoe = bare ? main : kind === 'armour' ? main : darker(main, 0.5)
  // The shoe comes second because it has to hide the end of the cloth, which runs to y 56. Its toe
  // extends towards positive x only.
  return (
    form(`M${-w} -10 L${-w + 3} 56 H${w - 2} L${w} -10 Z`, cloth, { light: [-5, 0] }) +
    form(
      `M${-w - 1} 50 Q0 42 ${w} 50 C${w + 16} 56 ${w + 18} 74 ${w + 8} 75 H${-w} Q${-w - 6} 64 ${-w - 1} 50 Z`,
      shoe,
      { light: [-3, -6] },
    )
  )
}

/** Shoulder at 0 0, hand at 0 64, hanging down. */
export const arm = ({ kind, main, trim, skin }: OutfitLook, sturdy: number): string => {
  const w = 15 * sturdy
  const hand = form(ball(0, 62, 14.5), skin, { light: [-3, -4] })
  // Wide sleeves go over the hand. With sturdy 1 the sleeve grows from 30 units at the shoulder to
  // 54 at the cuff, and ends below the hand's top edge at 47.5.
  if (kind === 'robe' || kind === 'gown')
    return (
      hand +
      form(`M${-w} -2 C${-w - 2} -18 ${w + 2} -18 ${w} -2 L${w + 12} 50 Q0 62 ${-w - 12} 50 Z`, main, {
        light: [-5, -4],
        on: stroke(`M${-w - 16} 48 Q0 60 ${w + 16} 48`, trim, 12),
      })
    )
  if (kind === 'armour')
    return (
      hand +
      form(slab(-w + 2, 4, w * 2 - 4, 50, 10), darker(main, 0.25)) +
      form(ball(0, 2, w + 8, w + 4), main, { light: [-4, -5] }) +
      form(slab(-w - 1, 36, w * 2 + 2, 16, 6), trim, { line: 3.5 })
    )
  if (kind === 'dress')
    return (
      form(slab(-w + 3, 4, w * 2 - 6, 54, 10), skin) + hand + form(ball(0, 6, w + 8, w + 5), main, { light: [-4, -5] })
    )
  const sleeve = kind === 'vest' ? lighter(trim, 0.35) : main
  return (
    hand +
    form(`M${-w} 0 C${-w} -20 ${w} -20 ${w} 0 L${w - 1} 52 H${-w + 1} Z`, sleeve, {
      light: [-5, -4],
      on: shape(`M${-w - 4} 42 H${w + 4} V60 H${-w - 4} Z`, trim),
    })
  )
}
