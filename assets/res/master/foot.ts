/** How high the panel at the foot of the leader's screen is, above the city's menu. */
export const leaderFoot = 560
