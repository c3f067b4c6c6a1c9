/*
 * Follows one change of looks from the player who makes it to a friend who sees it, in chat and on
 * the profile. The friend then goes on from that profile to a duel and its replay, and from the
 * city to a prize in the rank lists. Screens are compared with the server's role, so a change that
 * stays in one browser does not pass.
 */
import { expect, test, vi } from 'vitest'
import { openHouse } from './house'

const house = openHouse()

test('a player dresses up and takes another name; a friend sees both, fights for fun, and celebrates with the town', async () => {
  const [fu, man] = await Promise.all([
    house.enter('city/City', '阿福', 'stage 60', 'level 30', 'item 1 20104 1'),
    house.enter('city/City', '小满', 'stage 60', 'level 60', 'item 1 50109 6'),
  ])

  await fu.tap('city/TopBar', 'head')
  await fu.tap('space/Space', 'head')
  await fu.tap('space/Decorate', 'DecorateHeadView.list.cells.1')
  await fu.tap('space/Decorate', 'DecorateHeadView.btnWear')
  await fu.closed('space/Decorate')
  await fu.tap('space/Space', 'btnRename')
  await fu.write('space/Rename', 'input', '大厨阿福')
  await fu.tap('space/Rename', 'btnYes')
  await expect.poll(() => fu.read('space/Space', 'labName')).toBe('大厨阿福')
  await fu.tap('space/Space', 'btnClose')

  // The friend has the chat open before anything is said, so the line reaches him as news.
  await man.tap('city/City', 'chat')
  await fu.tap('city/City', 'chat')
  // Nobody else answers: that would move the line on which the friend is about to tap.
  const street = vi.spyOn(house.server.world.people, 'townsfolk').mockReturnValue([])
  await fu.write('chat/Chat', 'input.inputFrame', '新帽子怎么样？')
  await fu.tap('chat/Chat', 'btnSend')
  // Name and picture come from the message's own sender record, and go back as a small plain
  // object because a view cannot leave the page.
  const sender = () =>
    man.look<{ name: string; head: number }>('chat/Chat', ({ publicPanel }) => {
      const { name, headIcon } = publicPanel.showItems.at(-1).data.sender
      return { name, head: headIcon.tid }
    })
  await expect.poll(sender).toEqual({ name: '大厨阿福', head: fu.role.player.headIcon.tid })
  // Without this the comparison above would also pass if the new picture had never been put on.
  expect(fu.role.player.headIcon.tid).toBe(1001)

  // The row is found by a function because the last message has no fixed number.
  await man.tap('chat/Chat', ({ publicPanel }) => publicPanel.showItems.at(-1).head)
  await expect.poll(() => man.read('space/SpacePlayer', 'labName')).toBe('大厨阿福')
  // The street may talk again now that the touch on the row has been made.
  street.mockRestore()
  await man.tap('space/SpacePlayer', 'btnDuel')
  await man.fightUntil('battle/win/QiecuoWin')
  await man.tap('battle/win/QiecuoWin', 'replay')
  await man.tap('battle/Battle', 'btnClose')
  await man.tap('space/SpacePlayer', 'btnClose')
  await man.tap('chat/Chat', 'btnClose')

  await man.tap('city/City', 'rank')
  await man.tap('rank/Rank', 'list.cells.0')
  await man.tap('rank/RankZhuXian', 'btnRwd')
  await man.tap('rank/RankPrize', 'list.cells.0.btnGet')
  await man.putAway('notice/Reward')
  // Once the prize is taken, the first row must show the goal of stage 100.
  await expect.poll(() => man.read('rank/RankPrize', 'list.cells.0.labTitle')).toBe('主线通过第100关')
  expect(man.role.milestones[1001]).toEqual([1])
}, 240000)
