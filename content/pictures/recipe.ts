import type { Picture } from './draw'

export type { Picture }

/** Draws every path of one form. */
export interface Recipe {
  matches(path: string): string[] | null
  /** The paths that are always made. Open forms have none: they are made when something asks for them. */
  paths: string[]
  draw(path: string, parts: string[]): Picture | null
}

/**
 * `form` is a path with holes: "{1-6}" and "{a,b}" name all there are, "*" is anything but a slash, "**" anything.
 * `draw` gets what stands in the holes.
 */
export function recipe(form: string, draw: (...parts: string[]) => Picture | null): Recipe {
  const holes = /\{[^}]*\}|\*\*?/g
  const pattern = new RegExp(
    `^${form
      .split(/(\{[^}]*\}|\*\*?)/)
      .map(piece => {
        if (piece === '**') return '(.+)'
        if (piece === '*') return '([^/]+)'
        if (piece.startsWith('{')) return `(${choices(piece).map(literally).join('|')})`
        return literally(piece)
      })
      .join('')}$`,
  )
  const open = /\*/.test(form)
  let paths = open ? [] : [form]
  if (!open) {
    for (const hole of form.match(holes) ?? []) {
      paths = paths.flatMap(path => choices(hole).map(choice => path.replace(hole, () => choice)))
    }
  }
  return {
    paths,
    matches: path => pattern.exec(path)?.slice(1) ?? null,
    draw: (_path, parts) => draw(...parts),
  }
}

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

function choices(hole: string): string[] {
  return hole
    .slice(1, -1)
    .split(',')
    .flatMap(entry => {
      const range = /^(\d+)-(\d+)$/.exec(entry)
      if (!range) return [entry]
      const [from, to] = [Number(range[1]), Number(range[2])]
      return Array.from({ length: to - from + 1 }, (_, index) => String(from + index))
    })
}
