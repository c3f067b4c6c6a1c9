/** How far the head of the battle pass reaches down over its pages. */
export const HEAD = 440
