/** Tutorials that the server asks for, by what they are about; those of main tasks are numbered by their tasks. */
export const guides = { firstHallow: 101 } as const
