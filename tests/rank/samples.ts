/**
 * Builds the opening argument for the rank/RankPrize sample: list 1001.
 */
export default {
  'rank/RankPrize': () => ({ rankId: 1001 }),
}
