/*
 * Maps astrology view paths to functions that return sample data for them. The one for the tip
 * view also fills in a last board if there is none, and leaves an existing one alone.
 */
import { Game } from '#game/Game'

const logs = [
  { name: '小满', reward: { items: [{ type: 1, tid: 50501, num: 1 }] } },
  { name: '阿福', reward: { items: [{ type: 3, tid: 100011, num: 2 }] } },
]

export default {
  'astrology/AstrologyLogView': () => logs,
  'astrology/AstrologyTipView': () => {
    // As the board leaves it.
    const wish = { reward: { items: [{ type: 1, tid: 50501, num: 1 }] } }
    Game.play.astrology.lastBoard ??= { mallId: 1, rewards: { 8: wish } } as never
    return 0
  },
  'astrology/WishChooseView': () => 1,
}
