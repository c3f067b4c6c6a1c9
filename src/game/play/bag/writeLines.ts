import type { Label } from '#engine'

/** Writes as many lines as there are texts, and hides the others. */
export function writeLines(labels: readonly Label[], texts: readonly string[]): void {
  labels.forEach((label, index) => {
    label.node.active = index < texts.length
    label.string = texts[index] ?? ''
  })
}
