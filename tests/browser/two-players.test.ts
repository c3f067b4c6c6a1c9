import { expect, test } from 'vitest'
import { openHouse } from './house'
import { touch, write } from './player'

const house = openHouse()

/** The server wants so much time between two messages. */
const rest = () => new Promise(resolve => setTimeout(resolve, 5200))
const patient = { timeout: 30000 }

type Guest = Awaited<ReturnType<typeof house.enter>>

const enter = (name: string) =>
  house.enter('chat/Chat', name, role => {
    role.stage = 60
    role.player.level = 30
  })

const chat = 'kvgm_Game.play.chat.ui.publicPanel.showItems'

/** The latest messages as they stand on the screen, pictures by their names. */
const lately = ({ page }: Guest) =>
  page.evaluate(`${chat}.slice(-4).map(({ text }) =>
    text.lines.flatMap(({ pieces }) => pieces.map(({ text, frame }) => text ?? '(' + frame.path.split('/').pop() + ')')).join(''))`)

/** Runs something of a window's manager, which stands in the file of its name. */
const manager = ({ page }: Guest, file: string, call: string) =>
  page.evaluate(
    `import('/src/game/play/${file}.ts').then(found => void found['${file.split('/').pop()}'].getIns().${call})`,
  )

/** Chooses a tab of the friend management, and lets its page be found as `page`. */
async function turnTo({ page }: Guest, tab: number, view: string): Promise<void> {
  await touch(page, 'friends/FriendAdm', `tab.cells.${tab}`)
  await page.evaluate(`import('/src/game/play/friend/${view}.ts').then(found => {
    const { ui } = client.UIMan.getManByPrefab('friends/FriendAdm')
    ui.page = ui.node.getComponentInChildren(found.${view})
  })`)
}

test('two players talk, show a hero, become friends, and one brings the other a dish', async () => {
  const [fu, man] = await Promise.all([enter('阿福'), enter('小满')])

  await write(fu.page, 'chat/Chat', 'input.inputFrame', '<size=90>香</size>')
  await touch(fu.page, 'chat/Chat', 'btnSend')
  await expect.poll(() => lately(man), patient).toContain('<size=90>香</size>')
  await touch(man.page, 'chat/Chat', 'btnExtend')
  await touch(man.page, 'chat/Chat', 'linkPanel.chatLinkList.cells.2')
  await expect.poll(() => lately(fu), patient).toContain('(3)')

  await rest()
  await manager(fu, 'hero/upLevel/HeroShareMan', `open({ uid: '${fu.role.heroes[0]!.uid}' })`)
  await touch(fu.page, 'hero/HeroShare', 'btnWorld')
  const shared = `${chat}.findIndex(({ data }) => data.params?.[0]?.type === 1000)`
  await expect.poll(() => man.page.evaluate(shared), patient).toBeGreaterThan(0)
  await touch(man.page, 'chat/Chat', `publicPanel.showItems.${await man.page.evaluate(shared)}.bubble`)
  await man.page.waitForFunction(`client.UIMan.getManByPrefab('hero/HeroOB')?.opened`, null, patient)
  await manager(man, 'hero/HeroOBMan', 'close()')

  for (const guest of [fu, man]) {
    await guest.page.evaluate('kvgm_Game.play.chat.close()')
    await manager(guest, 'friend/FriendAdmMan', 'open()')
  }
  await turnTo(man, 0, 'AddView')
  await write(man.page, 'friends/FriendAdm', 'page.inputName', '阿福')
  await touch(man.page, 'friends/FriendAdm', 'page.btnSearch')
  await touch(man.page, 'friends/FriendAdm', 'page.list.cells.0.btnAdd')
  await turnTo(fu, 1, 'ApplyView')
  await touch(fu.page, 'friends/FriendAdm', 'page.list.cells.0.btnAccept')
  await expect.poll(() => man.role.friends, patient).toEqual([fu.role.id])

  await fu.page.evaluate(`kvgm_Game.msg.sendSrv('8.13', { uid: '${man.role.id}' })`)
  await expect.poll(() => man.page.evaluate('kvgm_Game.data.friend.getGiftNum()'), patient).toBe(1)
}, 240000)
