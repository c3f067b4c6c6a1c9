/*
 * Lets two browsers on one server act on each other: what one does is checked on the other's
 * screen or in the server's role. Most steps are touches; windows that lie far from the current
 * one are opened through their managers, and the gift is sent as a bare message. The steps build
 * on each other, from talk to friendship to the gift.
 */
import { expect, test } from 'vitest'
import { openHouse } from './house'
import type { Player } from './player'

const house = openHouse()

/** The server wants so much time between two messages. */
const rest = () => new Promise(resolve => setTimeout(resolve, 5200))

const enter = (name: string) => house.enter('chat/Chat', name, 'stage 60', 'level 30')

/** The latest messages as they stand on the screen, pictures by their names. */
const lately = (player: Player) =>
  player.look<string[]>('chat/Chat', ({ publicPanel }) => {
    // A piece without text is a picture and is told by the last part of its path: 'a/b/3' becomes
    // '(3)'.
    const said = ({ text, frame }: { text?: string; frame: { path: string } }) =>
      text ?? `(${frame.path.split('/').pop()})`
    return publicPanel.showItems
      .slice(-4)
      .map(({ text }: any) => text.lines.flatMap(({ pieces }: any) => pieces.map(said)).join(''))
  })

/** Runs something of a window's manager, which stands in the file of its name. */
const manager = ({ page }: Player, file: string, call: string) =>
  page.evaluate(
    `import('/src/game/play/${file}.ts').then(found => void found['${file.split('/').pop()}'].getIns().${call})`,
  )

test('two players talk, show a hero, become friends, and one brings the other a dish', async () => {
  const [fu, man] = await Promise.all([enter('阿福'), enter('小满')])

  await fu.write('chat/Chat', 'input.inputFrame', '<size=90>香</size>')
  await fu.tap('chat/Chat', 'btnSend')
  // The markup must arrive as the letters that were typed; if it were obeyed, the tags would be
  // gone from the pieces.
  await expect.poll(() => lately(man)).toContain('<size=90>香</size>')
  await man.tap('chat/Chat', 'btnExtend')
  await man.tap('chat/Chat', 'linkPanel.chatLinkList.cells.2')
  await expect.poll(() => lately(fu)).toContain('(3)')

  // The first player has already spoken, and sharing a hero is his second message, so the pause
  // has to pass first.
  await rest()
  await manager(fu, 'hero/upLevel/HeroShareMan', `open({ uid: '${fu.role.heroes[0]!.uid}' })`)
  await fu.tap('hero/HeroShare', 'btnWorld')
  // The shared hero is found by the type of its first parameter, as other messages may stand
  // around it.
  await man.tap(
    'chat/Chat',
    chat => chat.publicPanel.showItems.find(({ data }: any) => data.params?.[0]?.type === 1000)?.bubble,
  )
  await man.opened('hero/HeroOB')
  await manager(man, 'hero/HeroOBMan', 'close()')

  // Both leave the chat and open the friends window, which the request and its acceptance need on
  // either side.
  for (const guest of [fu, man]) {
    await guest.tap('chat/Chat', 'btnClose')
    await manager(guest, 'friend/FriendAdmMan', 'open()')
  }
  await man.tap('friends/FriendAdm', 'tab.cells.0')
  await man.write('friends/FriendAdm', 'AddView.inputName', '阿福')
  await man.tap('friends/FriendAdm', 'AddView.btnSearch')
  await man.tap('friends/FriendAdm', 'AddView.list.cells.0.btnAdd')
  await fu.tap('friends/FriendAdm', 'tab.cells.1')
  await fu.tap('friends/FriendAdm', 'ApplyView.list.cells.0.btnAccept')
  // The request alone makes no friendship; the list fills after the other has accepted.
  await expect.poll(() => man.role.friends).toEqual([fu.role.id])

  await fu.page.evaluate(`kvgm_Game.msg.sendSrv('8.13', { uid: '${man.role.id}' })`)
  await expect.poll(() => man.page.evaluate('kvgm_Game.data.friend.getGiftNum()')).toBe(1)
}, 240000)
