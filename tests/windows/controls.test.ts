/*
 * Compares the fields that view classes leave for a layout to fill with the fields that the
 * layouts really fill. The declarations are read from the source text, because the `!` mark is
 * gone at run time. Layouts are then gathered from the files and from whatever they contain, and
 * each is checked against its view class and the classes above it.
 */
import '#game/modules'
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { type Component, PrefabLayout } from '#engine'
import type { LayoutNode } from '#engine/jsx/layout'

const layouts = import.meta.glob<Record<string, unknown>>('/assets/res/{prefab,kit}/**/*.tsx', { eager: true })
const sources = import.meta.glob<Record<string, unknown>>('/src/game/**/*.ts', { eager: true })

/** Whoever holds these components sets them. */
const NOT_DRAWN = ['TabPanelView.tab', 'PageViewCell.data']

/** Public fields that a class declares without a value, as in `btnClose!: Node`. */
const controls = new Map<unknown, string[]>()
for (const [file, exported] of Object.entries({ ...sources, ...layouts })) {
  const source = readFileSync(`.${file}`, 'utf8')
  // The pattern relies on the formatting: a class ends at the first closing brace in column one.
  // Fields need an indent of two spaces and no modifier, so private ones are passed over.
  for (const [text, name] of source.matchAll(/^export (?:abstract )?class (\w+)[^{]*\{(?:\}|[\s\S]*?^\})/gm)) {
    const fields = [...text.matchAll(/^ {2}(\w+)!:/gm)].map(([, field]) => field!)
    controls.set(
      exported[name!],
      fields.filter(field => !NOT_DRAWN.includes(`${name}.${field}`)),
    )
  }
}

/**
 * Walks up the prototype chain of the class itself, so fields of base classes are included and
 * come first. A layout without a view class yields an empty list.
 */
const controlsOf = (view: object | null): string[] =>
  view ? [...controlsOf(Object.getPrototypeOf(view)), ...(controls.get(view) ?? [])] : []

/** Every layout, with those that it includes and those of its lists' cells. */
const all = new Set<PrefabLayout<Component>>()

function collect(value: unknown): void {
  if (Array.isArray(value)) for (const entry of value) collect(entry)
  if (!(value instanceof PrefabLayout) || all.has(value)) return
  // Marked before its content is visited; otherwise layouts that contain each other would recurse
  // without end.
  all.add(value)
  collectFrom(value.root)
}

function collectFrom({ parts, children, include }: LayoutNode): void {
  collect(include)
  // The cell layout of a list is found among the property values of its parts. Anything that is no
  // layout is ignored by `collect`.
  for (const { values } of parts) collect(Object.values(values))
  for (const child of children) collectFrom(child)
}

test('layouts fill every control that their views declare; what code sets is private, or begins with a value', () => {
  for (const { default: layout } of Object.values(layouts)) collect(layout)
  const missing = [...all].flatMap(layout =>
    controlsOf(layout.viewType)
      .filter(field => !layout['fields'].includes(field))
      .map(field => `${layout.viewType!.name}.${field}`),
  )
  expect(missing).toEqual([])
})
