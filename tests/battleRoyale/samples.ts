/**
 * Sample data for two battle royale windows, made by functions on demand; the `early` record is
 * one shared object.
 */
const roleBase = { uid: 'town-9', name: '隔壁真香', level: 21, sex: 0, power: 21806, headIcon: { tid: 1001 } }
const early = { roleBase, replayUids: ['x'], costTime: 75000, power: 21806, passTime: Date.UTC(2024, 0, 2, 4) }

export default {
  'battleRoyale/BattleRoyaleReplay': () => ({ chapter: 1, level: 3, funcId: 110000, early }),
  'battleRoyale/BattleRoyaleComplete': () => ({ configTid: 1 }),
}
