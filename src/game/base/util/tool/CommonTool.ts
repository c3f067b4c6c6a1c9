function copyFields(value: object, without: readonly string[]): object {
  const fields = Object.entries(value).filter(([name]) => !without.includes(name))
  return Object.fromEntries(fields.map(([name, field]) => [name, CommonTool.deepCopy(field)]))
}

export class CommonTool {
  /** A plain copy, all the way down; functions are shared. */
  static deepCopy<T>(value: T): T {
    if (Array.isArray(value)) return value.map(item => CommonTool.deepCopy(item)) as T
    if (typeof value !== 'object' || value === null) return value
    return copyFields(value, []) as T
  }

  /** A copy of an item without the table row that it keeps. */
  static deepCopyBase<T extends object>(value: T): Omit<T, 'tpl' | '_tpl'> {
    return copyFields(value, ['tpl', '_tpl']) as Omit<T, 'tpl' | '_tpl'>
  }
}
