/** Receives an error that no caller caught, with the place it came from. */
export type ErrorHook = (error: unknown, where: string) => void

let hook: ErrorHook = (error, where) => console.error(where, error)

/** Replaces the hook for uncaught errors and answers the earlier one, so that hooks can be chained. */
export function setErrorHook(next: ErrorHook): ErrorHook {
  const earlier = hook
  hook = next
  return earlier
}

export function raise(error: unknown, where: string): void {
  hook(error, where)
}

/** Runs one callback of many: its failure is raised and the others still run. */
export function guarded(where: string, run: () => void): void {
  try {
    run()
  } catch (error) {
    hook(error, where)
  }
}
