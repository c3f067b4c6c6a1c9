/*
 * Finds the longest frame while 10,000 chat messages arrive, 20 before each tick. `benchWindow`
 * runs `fill` in the page, where nothing imported here exists.
 */
import { benchWindow, type Client } from './windows'

/** The page's own. */
declare const client: Client

/** Fills the channel that the player looks at. */
function fill(): number {
  const { Game, director } = client
  const [messages, inFrame] = [10_000, 20]
  let longest = 0
  // The inner loop moves `index` on, so this one has no step of its own.
  for (let index = 0; index < messages; ) {
    const start = performance.now()
    for (const end = index + inFrame; index < end; index++) {
      const sender = { id: `${index % 40}`, name: `食客${index % 40}`, srvId: 1, sex: index % 2, level: 12 }
      const content = index % 7 ? `今天的汤好香，第${index}碗` : '{!3}'
      Game.msg.exeMsg({ msg: '11.4', body: { item: { channel: 2, sender, content } } })
    }
    director.tick()
    longest = Math.max(longest, performance.now() - start)
  }
  return longest
}

export const benchChat = (): Promise<number> => benchWindow('chat/Chat', undefined, fill)
