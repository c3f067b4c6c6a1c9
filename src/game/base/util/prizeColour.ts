const palette = ['#A24F19', '#59a168', '#5879bc', '#a25fc5', '#d3935f', '#bd5963']

/** A part of a line about prizes: 0 for names of players, else by quality. */
export const coloured = (text: string, index: number): string =>
  `<color=${palette[index] ?? palette.at(-1)}>${text}</c>`
