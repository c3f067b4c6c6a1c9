import type { Page } from 'playwright-core'
import type { Role } from '../../server/feature'
import type { GameServer } from '../../server/server'
import { runGM } from '../../tools/gm'
import type * as Hands from './hands'

/**
 * A control of an open window: a path of fields as in 'btnSend', a cell of a list by its number as in 'tab.cells.2' or
 * by the name on it as in 'list.cells.阿福', a part of the window by its class as in 'AddView.btnSearch', or '#call_ten',
 * the key that tutorials point at. What has no lasting place is looked for:
 * `view => view.showItems.find(item => item.data.id === 7)`, with nothing from outside.
 */
export type Control = string | ((view: any) => unknown)

/** Milliseconds that anything may take on a busy machine. */
const PATIENCE = 60000

/**
 * Somebody who plays in a browser, with fingers and eyes only:
 *
 *     const house = openHouse()
 *     test('two players talk', async () => {
 *       const [fu, man] = await Promise.all([house.enter('chat/Chat', '阿福', 'level 30'), house.enter('city/City', '小满')])
 *       await fu.write('chat/Chat', 'input.inputFrame', '今晚吃什么？')
 *       await fu.tap('chat/Chat', 'btnSend')
 *       await man.tap('city/City', 'chat')
 *       await man.opened('chat/Chat')
 *       await expect.poll(() => man.read('chat/Chat', view => view.publicPanel.showItems.at(-1).text)).toBe('今晚吃什么？')
 *       man.gm('item 3 100010 10')
 *       man.days(1)
 *     })
 *
 * Everything waits by itself: a touch until its control is to be seen, at rest and covered by nothing. `expect.poll` has
 * the patience for the rest. The server runs in the test's own process: `player.role` is what it knows of the player.
 */
export class Player {
  constructor(
    readonly page: Page,
    private readonly server: () => GameServer,
    private readonly account: string,
    private readonly hands = '/tests/browser/hands.ts',
  ) {}

  get role(): Role {
    const [role] = this.server().world.roles.of(this.account)
    if (!role) throw new Error(`${this.account} has no role yet`)
    return role
  }

  /** Asks the page's side. */
  private ask<K extends keyof typeof Hands>(
    what: K,
    ...args: Parameters<(typeof Hands)[K]>
  ): Promise<Awaited<ReturnType<(typeof Hands)[K]>>> {
    // As text: the test runner rewrites imports in functions.
    return this.page.evaluate(`import('${this.hands}').then(hands => hands.${what}(...${JSON.stringify(args)}))`)
  }

  /** Where the middle of a control is on the page, once it is at rest. */
  locate(window: string, control: Control): Promise<{ x: number; y: number }> {
    return this.ask('locate', window, String(control), false, PATIENCE)
  }

  /** Touches the middle of a control as soon as nothing moves or covers it. */
  async tap(window: string, control: Control): Promise<void> {
    const { x, y } = await this.ask('locate', window, String(control), true, PATIENCE)
    await this.page.mouse.click(x, y)
  }

  /** Types into a field, in place of what it holds, and leaves it with the return key. */
  async write(window: string, control: Control, text: string): Promise<void> {
    await this.tap(window, control)
    await this.page.waitForSelector('input:focus, textarea:focus')
    await this.page.keyboard.press('ControlOrMeta+A')
    await this.page.keyboard.type(text)
    await this.page.keyboard.press('Enter')
  }

  /** What a label, or the first label of a control, says now; null while there is none to see. */
  read(window: string, control: Control): Promise<string | null> {
    return this.ask('read', window, String(control))
  }

  /** Anything else that a window's view knows; what comes back is plain data. */
  look<T>(window: string, question: (view: any) => T): Promise<T> {
    return this.ask('look', window, String(question)) as Promise<T>
  }

  isOpen(window: string): Promise<boolean> {
    return this.ask('isOpen', window)
  }

  /** Waits until a window is open. */
  opened(window: string): Promise<void> {
    return this.ask('waitOpen', window, true, PATIENCE)
  }

  closed(window: string): Promise<void> {
    return this.ask('waitOpen', window, false, PATIENCE)
  }

  /** Waits for a window that closes by a touch beside it, such as 'notice/Reward', and closes it. */
  async putAway(window: string): Promise<void> {
    await this.opened(window)
    for (;;) {
      const place = await this.ask('beside', window, PATIENCE)
      if (!place) return
      await this.page.mouse.click(place.x, place.y)
      await this.page.waitForTimeout(100)
    }
  }

  /** A test command of the server, as in 'item 3 100010 10', 'level 30' or 'stage 12'. */
  gm(line: string): void {
    runGM(this.server(), this.role, line)
  }

  /** Lets days pass, for everybody on the server. */
  days(count: number): void {
    this.gm(`days ${count}`)
  }

  /** Lets a fight run fast until it has led to a window. */
  fightUntil(window: string): Promise<void> {
    return this.ask('fightUntil', window, PATIENCE)
  }

  /** Skips what is said before the first fight, and says that later lines may be skipped without a question. */
  async skipTalk(): Promise<void> {
    await this.tap('zhuxian/Scenario', 'btnSkip')
    await this.tap('notice/MsgBox', 'check')
    await this.tap('notice/MsgBox', 'yes')
  }

  /** Skips the film and looks at every great hero, until the result can be left. */
  async watchSummons(): Promise<void> {
    await this.opened('heroCall/CallResult')
    while ((await this.read('heroCall/CallResult', 'btnConfirm')) === null) {
      await this.page.mouse.click(180, 20)
      await this.page.waitForTimeout(200)
    }
  }
}
