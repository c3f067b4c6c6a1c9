/** How high the lower part of the development screen is, below its tabs. */
export const developFoot = 820

/** Where the hero stands: on taller phones it rises with the middle of what is left above the panel. */
export const developFloor = developFoot + 132 - 960
