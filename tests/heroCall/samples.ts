/** Ten guests, one of them rare, one with a twin. */
const result = [10101, 40201, 20501, 30101, 50201, 20201, 60101, 30201, 10301, 40071].map(tid => ({
  tid,
  dup: tid === 10301,
  focus: tid === 20201,
}))

/**
 * Gives sample arguments for the windows, keyed by path. Each entry is a function that builds its
 * outer object anew on every call, but the list of ten guests is one array that both result
 * windows share, so changing it affects both.
 */
export default {
  'heroCall/CallResult': () => ({ result }),
  'heroCall/CallResultPreview': () => ({ type: 0, result, shareUserName: '小满' }),
  'heroCall/ChooseShareChannel': () => ({ onChoose: () => true }),
  'heroCall/HeroCallChoosen': () => ({ onConfirmChoosenCb: () => {} }),
  'heroCall/HeroTip': () => ({ heroData: { type: 1, tid: 20201 } }),
  'heroCall/HeroPreview': () => ({ heroCallType: 1 }),
  'heroCall/Reward': () => ({
    reward: {
      items: [
        { type: 4, tid: 320200, num: 3 },
        { type: 1, tid: 20201, num: 1 },
        { type: 0, tid: 19, num: 10 },
      ],
    },
  }),
}
