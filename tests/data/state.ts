/*
 * Sets up Game for a test of the data layer: the message, table and data modules are real ones,
 * while the network and the screen are replaced by functions that write down what they get. Game
 * is shared, so a later call replaces what an earlier one set. The returned arrays are live and go
 * on filling as the test runs.
 */
import { vi } from 'vitest'
import { DataModule } from '#game/base/data/DataModule'
import { MsgModule } from '#game/base/msg/MsgModule'
import type { TplCell } from '#game/base/tpl/rows'
import { TplModule } from '#game/base/tpl/TplModule'
import { Game } from '#game/Game'
import { encodeFile } from '../../content/write-tables'

type Rows = Record<string, TplCell>[]

/** The client state alone, over a few tables, with everything that it says and asks written down. */
export function startState(tables: Record<string, Rows> = {}) {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const errors: string[] = []
  vi.spyOn(console, 'error').mockImplementation((...args) => void errors.push(args.join(' ')))

  const raised: [id: string, body?: unknown][] = []
  const sent: [id: string, body: unknown][] = []
  const toasts: unknown[] = []
  const boxes: { text: unknown; yesCallback: () => void }[] = []
  Game.msg = new MsgModule()
  const dispatch = Game.msg.exeMsg
  Game.msg.exeMsg = message => {
    // A message without a body is written down as its id alone, so a test compares with ['id'] and
    // not with ['id', null]. It is noted before its listeners run, so messages that they raise
    // come after it.
    raised.push(message.body === null ? [message.msg] : [message.msg, message.body])
    dispatch.call(Game.msg, message)
  }
  Game.net = { sendMsg: (id: string, body: unknown) => sent.push([id, body]) } as unknown as typeof Game.net
  Game.tpl = new TplModule()
  Game.tpl.parse(encodeFile(Object.entries(tables).map(([name, rows]) => [name, { rows }])))
  Game.data = new DataModule()
  Game.play = {
    func: { checkOpen: () => true },
    notice: {
      showToast: ({ text }: { text: unknown }) => toasts.push(text),
      showMsgBox: (request: (typeof boxes)[number]) => boxes.push(request),
    },
  } as unknown as typeof Game.play
  return { raised, sent, errors, toasts, boxes, data: Game.data }
}
