/**
 * Gives opening arguments for the notice windows, keyed by prefab name and built on demand.
 */
export default {
  'city/InitDataMask': () => ({ text: '断线重连中，请稍后...' }),
  'guide/Guide': () => ({ group: 1 }),
  'notice/MsgBox': () => ({ text: '这锅汤还要再炖一会儿，先上菜吗？' }),
  'notice/Reward': () => ({ reward: { items: [{ type: 3, tid: 100010, num: 5 }] } }),
  'notice/TipPanel': () => ({ text: '火候到了，香味自己会走路。' }),
  'notice/Toast': () => ({ text: '汤好了' }),
}
