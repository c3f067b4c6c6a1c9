/** The room within the strategy guide's window. */
export const guide = { width: 888, height: 1330 } as const
