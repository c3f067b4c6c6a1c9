/**
 * Data for the space windows, built at each call; an expireTime of -1 is permanent.
 */
export default {
  'space/SpacePlayer': () => ({ uid: 'town-60' }),
  'space/honour/HonourTip': () => ({ honor: { tid: 101, activeTime: 1700000000000, expireTime: -1 }, type: 2 }),
  'space/honour/HonourGet': () => ({ tid: 102, expireTime: -1 }),
}
