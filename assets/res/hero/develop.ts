/** How high the lower part of the development screen is, below its tabs. */
export const developFoot = 820
