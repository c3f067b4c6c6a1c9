/** How high the lower part of an atlas card's window is, below its tabs. */
export const atlasFoot = 680
