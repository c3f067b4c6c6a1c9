/*
 * Checks the drawn content of the game, from the path patterns that choose a recipe to finished
 * pictures, sprite sheets and skeletons. Two helpers, draw and skeleton, try the recipes in order
 * for a path, and the later tests judge what comes back. The tests in between call the building
 * blocks directly with small made-up input, so a failure there points to the block and not to the
 * content.
 */
import { describe, expect, it } from 'vitest'
import { frames } from '../../assets/res/kit/theme'
import { cast, heroes } from '../../content/cast'
import { motions } from '../../content/looks'
import { pictureRecipes } from '../../content/pictures'
import { down, sketch } from '../../content/pictures/draw'
import { recipe } from '../../content/pictures/recipe'
import { layOut } from '../../content/pipeline/render'
import { skeletonRecipes } from '../../content/skeletons'
import { animation, curve } from '../../content/skeletons/motion'

/**
 * The first recipe that both matches and draws wins. One that matches but returns nothing passes
 * the path on to the next, and null means that none could draw it.
 */
const draw = (path: string) => {
  for (const one of pictureRecipes) {
    const parts = one.matches(path)
    const drawn = parts && one.draw(path, parts)
    if (drawn) return drawn
  }
  return null
}

/**
 * Recipes are asked one after the other, not at once, so their order decides when several could
 * make the path.
 */
const skeleton = async (path: string) => {
  for (const one of skeletonRecipes) {
    const made = await one.make(path)
    if (made) return made
  }
  return null
}

describe('path forms', () => {
  // Each bracket or star yields one captured part, in order. A range covers its ends, so 2 fits
  // {1-3} and 4 does not; an empty choice is allowed; a star stops at a slash; and a dot means
  // only a dot.
  it.each([
    ['img/camp{1-3}', 'img/camp2', ['2']],
    ['img/camp{1-3}', 'img/camp4', null],
    ['img/{,hero/}job{1,2}', 'img/hero/job1', ['hero/', '1']],
    ['img/item*', 'img/itemtwo-coins_gold', ['two-coins_gold']],
    ['img/item*', 'img/item/a', null],
    ['a.b', 'acb', null],
  ])('%s and %s', (form, path, parts) => {
    expect(recipe(form, () => null).matches(path)).toEqual(parts)
  })

  it('names all paths of a closed form, and none of an open one', () => {
    // The last bracket changes fastest: a1 without and with b, then a2 likewise.
    expect(recipe('a{1-2}{,b}', () => null).paths).toEqual(['a1', 'a1b', 'a2', 'a2b'])
    expect(recipe('a{1-2}*', () => null).paths).toEqual([])
  })
})

it('gives each piece of a drawing the paints it uses, and no others', () => {
  const { made, frame } = sketch(() => [down('#ff0000', '#00ff00'), down('#0000ff', '#ffffff')])
  // Only the second paint is named in the body, so the colours of the first must be missing from
  // the result.
  const { svg } = frame(10, 10, `<rect fill="${made[1]}"/>`)
  expect(svg).toContain('#0000ff')
  expect(svg).not.toContain('#ff0000')
})

it('lays pictures on a sheet side by side, equal ones on one place', () => {
  const sized = (width: number, height: number, mark: string) => ({ svg: mark, width, height })
  // Twin has the same content as a under another path, and must be given the same place on the
  // same sheet.
  const sheets = layOut([
    ['a', sized(100, 50, 'a')],
    ['b', sized(60, 70, 'b')],
    ['twin', sized(100, 50, 'a')],
    ['c', sized(1900, 1500, 'c')],
    ['d', sized(1900, 900, 'd')],
  ])
  // Each place keeps its sheet and the index of that sheet, since positions can only be compared
  // within one sheet.
  const places = sheets.flatMap((sheet, index) => sheet.places.map(place => ({ ...place, index, sheet })))
  const at = (path: string) => places.find(place => place.path === path)!
  expect([at('twin').x, at('twin').y, at('twin').index]).toEqual([at('a').x, at('a').y, at('a').index])
  for (const one of places) {
    expect(one.x + one.picture.width).toBeLessThan(one.sheet.width)
    expect(one.y + one.picture.height).toBeLessThan(one.sheet.height)
    for (const other of places) {
      // Equal pictures share their place on purpose. The same test also skips the comparison of a
      // picture with itself.
      if (one.picture.svg === other.picture.svg || one.index !== other.index) continue
      // The signs are strict, so pictures that merely touch fail: one 100 wide at x = 0 needs its
      // right neighbour to start beyond 100.
      const apart =
        one.x + one.picture.width < other.x ||
        other.x + other.picture.width < one.x ||
        one.y + one.picture.height < other.y ||
        other.y + other.picture.height < one.y
      expect(apart, `${one.path} lies on ${other.path}`).toBe(true)
    }
  }
})

it('eases through the keys without running past them, and keeps the curve in few points', () => {
  const keys: [number, number][] = [
    [0, 0],
    [0.2, -10],
    [0.3, 40],
    [1, 0],
  ]
  // Steps of 0.01 hit the keys at 0.2 and 0.3 exactly, so the extremes must be the key values
  // themselves; a curve that swings past a key would give less than -10 or more than 40.
  const values = Array.from({ length: 101 }, (_, index) => curve(keys, index / 100))
  expect(Math.min(...values)).toBe(-10)
  expect(Math.max(...values)).toBe(40)
  // The last argument scales the values: the peak of 40 becomes 20 and must survive the thinning
  // of the points.
  const track = animation(1, { arm: { x: keys } }, 0.5).tracks.arm!.x!
  expect(track.length).toBeLessThan(20)
  expect(track[0]).toEqual([0, 0])
  expect(Math.max(...track.map(([, value]) => value))).toBe(20)
})

it('writes no broken numbers into a drawing', () => {
  // Only closed forms list their paths, so recipes with a star are not visited here. The match
  // takes 40 characters before the bad number along, to show where it sits, and two minus signs
  // before a digit come from negating a negative value.
  for (const one of pictureRecipes)
    for (const path of one.paths)
      expect(draw(path)?.svg.match(/.{40}(NaN|undefined|--\d|Infinity)/)?.[0], path).toBeUndefined()
})

it('draws every frame of the kit and every spirit’s pictures', () => {
  for (const path of Object.values(frames)) expect(draw(path), path).not.toBeNull()
  for (const { protoId } of cast)
    for (const path of [`img/icon/${protoId}`, `img/icon/head${protoId}`, `img/hero/full${protoId}`])
      expect(draw(path), path).not.toBeNull()
})

it('gives each spirit a look of its own', () => {
  // Equal drawings fall together in the set, so two heroes that look alike make it smaller than
  // the list.
  const looks = new Set(heroes.map(({ protoId }) => draw(`img/icon/${protoId}`)!.svg))
  expect(looks.size).toBe(heroes.length)
})

it('lets every fighter do all that skills ask of it, with parts that its pictures hold', async () => {
  // The fixed names are needed in addition to every motion that skills can call for.
  const wanted = ['idle', 'idle1', 'move', 'beaten', 'dead', ...Object.keys(motions)]
  for (const path of ['10100/battle', '90500/battle', '70100/battle', '40000/battle', 'hallow1/battle']) {
    const { data, pictures } = (await skeleton(path))!
    expect(Object.keys(data.animations), path).toEqual(expect.arrayContaining(wanted))
    // A name used twice would shrink this set below the number of parts.
    const names = new Set(data.parts.map(part => part.name))
    for (const part of data.parts) if (part.picture) expect(pictures.has(part.picture)).toBe(true)
    // A figure without weapon or legs leaves those parts out of its pictures, not out of its joints.
    expect(names.size).toBe(data.parts.length)
  }
  // Motions give their length in milliseconds and animations in seconds, so 500 must become about
  // 0.5.
  for (const [name, { length }] of Object.entries(motions))
    expect((await skeleton('10100/battle'))!.data.animations[name]!.seconds).toBeCloseTo(length / 1000)
})
