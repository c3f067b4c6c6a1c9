/**
 * Supplies opening data for sports windows, keyed by their path. Each entry is a function, so
 * every call builds a fresh object that a window may change.
 */
export default {
  'sports/SportsPrize': () => ({
    title: '赛季奖励',
    prizes: ['第1名', '第2-3名'].map(name => ({ name, reward: '0:12:800#0:1:500#3:100011:5' })),
  }),
  'sports/PointWin': () => ({
    funcId: 1090,
    add: 20,
    points: 1020,
    reward: { items: [{ type: 0, tid: 12, num: 20 }] },
  }),
  'sports/PointLose': () => ({ funcId: 1090, add: -10, points: 990 }),
  'sports/ClassicInvitation': () => ({ rank: 12 }),
  'sports/ClassicNoticePanel': () => ({ time: Date.UTC(2024, 0, 8, 16) }),
  'sports/ClassicGift': () => ({ IsTrue: false }),
}
