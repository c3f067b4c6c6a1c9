/*
 * Drives guild requests through TestPlayer and checks what they leave in roles, guilds and kept
 * messages. Requests are answered at once, while townsfolk act on timers, so tests that depend on
 * their answers fake the timers and run them at a chosen moment. The game clock is a separate
 * thing: it is the player's `now`, moved by hand. Looking at messages with `told` also removes
 * them, so a later look finds only newer ones.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { MsgSrvChat, MsgSrvGuild, MsgSrvLogin } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { sideOf } from '../../server/battle/sides'
import { passMidnight } from '../../server/calendar'
import { admit } from '../../server/features/guild/joining'
import { guildOf, isFull, limitOf } from '../../server/features/guild/membership'
import { sendMail } from '../../server/features/mail/mail'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { showHeroes } from '../../server/people'
import { grown, look, withMember } from './members'
import { savesFolder, TestPlayer } from './player'

afterEach(() => vi.useRealTimers())

const shardsOf = ({ role }: TestPlayer) => countOf(role, ItemType.Wealth, 1)

test('founds a guild once, at its price, under a name of its own', () => {
  vi.useFakeTimers()
  const game = grown()
  const before = shardsOf(game)
  // Each entry replaces one field of a look that is otherwise accepted below, so a refusal can
  // only come from that field. A refused founding must not take the price either.
  for (const wrong of [{ name: '柴米油盐' }, { name: '<b>香</b>' }, { patternId: 7 }, { declaration: '' }])
    game.ask(MsgSrvGuild.CreateGuildReq, { ...look, ...wrong })
  expect([guildOf(game.world, game.role), shardsOf(game)]).toEqual([null, before])

  game.ask(MsgSrvGuild.CreateGuildReq, look)
  // The name is new, but the player already has a guild. Had this request gone through, the price
  // would have been taken twice, 600 instead of 300.
  game.ask(MsgSrvGuild.CreateGuildReq, { ...look, name: '又一家' })
  expect([guildOf(game.world, game.role)?.name, shardsOf(game)]).toEqual(['深夜食堂', before - 300])
  expect(game.told(MsgSrvGuild.MyGuildDataRes).at(-1)?.data).toMatchObject({
    guildName: '深夜食堂',
    performance: { position: 3 },
    talent: { talentMap: { 2100: -1 } },
  })

  // Somebody of the town hears of it.
  vi.runAllTimers()
  expect(game.told(MsgSrvGuild.GuildApplyRes).at(-1)?.applyList).toHaveLength(1)
})

test('what stands behind townsfolk is the level of their guild, also after a restart and in fights', () => {
  const folder = savesFolder()
  for (const game of [grown(folder), new TestPlayer(undefined, folder)]) {
    game.ask(MsgSrvLogin.RoleDataInitReq, null)
    game.world.save()
    const neighbour = game.world.people.find('town-59')!
    const [fighter] = sideOf(neighbour).fighters
    // The guild level is read on two separate paths, the heroes shown to a visitor and the side
    // put into a fight, and both must carry it.
    expect([showHeroes(neighbour).bgs[0], fighter!.bg]).toMatchObject([{ guildLevel: 10 }, { guildLevel: 10 }])
  }
})

test('joins a guild that asks nobody, and waits for the answer of one that does', () => {
  vi.useFakeTimers()
  const game = grown()
  game.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-2' })
  expect(game.told(MsgSrvGuild.MyApplyRes)).toEqual([{ apply: { list: [{ guildIdHex: 'town-2' }] } }])
  // The application is only pending here, because the answer hangs on a timer that has not run
  // yet.
  expect(guildOf(game.world, game.role)).toBeNull()
  vi.runAllTimers()
  expect(guildOf(game.world, game.role)?.uid).toBe('town-2')
  expect(game.role.guildLevel).toBe(3)

  const other = grown()
  other.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-5' })
  expect(guildOf(other.world, other.role)).toBeNull()
  // No timer runs between this request and the check, so quick joining has to find a guild at
  // once, even with the application to town-5 still open.
  other.ask(MsgSrvGuild.QuickJoinReq, null)
  expect(guildOf(other.world, other.role)).not.toBeNull()
})

test('townsfolk who lead a guild answer everybody, also after a restart, a change of presidents, or when it is full', () => {
  vi.useFakeTimers()
  const folder = savesFolder()
  const before = grown(folder)
  before.ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-2' })
  before.world.save()
  // Drops the answer already on its way in the first world, so only the world loaded from the
  // folder can give it.
  vi.clearAllTimers()
  const game = new TestPlayer(undefined, folder)
  game.player.playing = false
  game.ask(MsgSrvLogin.RoleDataInitReq, null)
  vi.runAllTimers()
  expect(guildOf(game.world, game.role)?.uid).toBe('town-2')

  const led = withMember()
  const third = led.game.world.enrol('阿满').role
  const [neighbour, ...more] = led.game.world.people.townsfolk().filter(role => !guildOf(led.game.world, role))
  // Empties the queue so that its order is known: the neighbour is admitted directly, then the
  // third player comes first and the guildless townsfolk after.
  led.guild.applicants = []
  admit(led.game.world, led.guild, neighbour!)
  led.guild.applicants = [third.id, ...more.map(({ id }) => id)]
  // Fills the guild up to one free place. With three members and a limit of 30, for example,
  // places 3 to 28 are taken, which makes 29 members.
  for (let place = Object.keys(led.guild.members).length; place < limitOf(led.guild) - 1; place++)
    led.guild.members[`somebody ${place}`] = { position: 0, active: 0, joinTime: 0 }
  led.game.ask(MsgSrvGuild.AbdicatePresidentReq, { uid: neighbour!.id })
  vi.runAllTimers()
  // The first applicant gets the last place with post 0. The guild is then full, and the rest of
  // the queue must be gone rather than wait on.
  expect([led.postOf(third.id), isFull(led.guild), led.guild.applicants]).toEqual([0, true, []])
})

test('posts decide what a member may do, at every request', () => {
  vi.useFakeTimers()
  const { game, guild, member, ask, postOf } = withMember()
  const [me, uid] = [game.role.id, member.id]
  expect([postOf(me), postOf(uid)]).toEqual([3, 0])
  // `ask` speaks for the plain member and `game.ask` for the president. None of these six requests
  // may change anything: the member lacks the post for them, and the president can neither quit
  // nor disband while the member is there.
  ask(MsgSrvGuild.KickOutMemberReq, { uid: me })
  ask(MsgSrvGuild.AppointElderReq, { uid })
  ask(MsgSrvGuild.SetDeclarationReq, { declaration: '我说了算' })
  ask(MsgSrvGuild.ImpeachPresidentReq, null)
  game.ask(MsgSrvGuild.QuitGuildReq, null)
  game.ask(MsgSrvGuild.DisbandGuildReq, null)
  expect([postOf(me), postOf(uid), guild.declaration]).toEqual([3, 0, look.declaration])

  game.ask(MsgSrvGuild.AppointVicePresidentReq, { uid })
  expect(postOf(uid)).toBe(2)
  // Recalling an elder must not touch a vice president, so post 2 stays.
  game.ask(MsgSrvGuild.RecallElderReq, { uid })
  expect(postOf(uid)).toBe(2)
  game.ask(MsgSrvGuild.AbdicatePresidentReq, { uid })
  expect([postOf(me), postOf(uid)]).toEqual([0, 3])
  ask(MsgSrvGuild.KickOutMemberReq, { uid: me })
  expect([postOf(me), game.role.guildLevel, game.told(MsgSrvGuild.MyGuildDataRes).at(-1)!.data.uid]).toEqual([
    undefined,
    0,
    undefined,
  ])
  // The same request failed for the first president above. It works now because the asker holds
  // post 3 and is alone in the guild.
  ask(MsgSrvGuild.DisbandGuildReq, null)
  expect([guildOf(game.world, member), game.world.shared.guilds.includes(guild)]).toEqual([null, false])
})

test('a president who stays away loses the post to whoever stands highest', () => {
  vi.useFakeTimers()
  const { game, guild, member, ask, postOf } = withMember()
  game.world.left(game.player)
  // Must be set before the clock moves: the absence is counted from here, so it comes to eight
  // days.
  game.role.updateTime = game.now
  game.now += 8 * 86400000
  // Neither letters to the president nor officers of the town count as its presence.
  sendMail(game.world, game.role, { title: '在吗', text: '大家都在等你。' })
  game.world.save()
  const officer = game.world.people.townsfolk().find(role => !guildOf(game.world, role))!
  // The officer holds post 2 and the member post 0, yet the member must win, since townsfolk are
  // passed over.
  admit(game.world, guild, officer, 2)
  ask(MsgSrvGuild.ImpeachPresidentReq, null)
  expect([postOf(game.role.id), postOf(member.id)]).toEqual([0, 3])
})

test('donations raise the guild, and neither they nor chests come again with another guild', () => {
  vi.useFakeTimers()
  const { game, guild, member, ask } = withMember()
  // The member's own Player is not handed out by withMember, so one is put together here around
  // the member's role.
  give({ ...game.player, role: member, send: () => {} }, '0:88:1000')
  for (let time = 0; time < 4; time++) ask(MsgSrvGuild.DoDonateReq, { tid: 3 })
  // The same 180 must arrive in three places: the guild's experience, its activity of the day and
  // the member's own share.
  expect([guild.exp, guild.active[0], guild.members[member.id]!.active]).toEqual([180, 180, 180])
  expect([game.role.guildLevel, game.told(MsgSrvGuild.GuildBasicRes).at(-1)!.basic.level]).toEqual([2, 2])

  const honour = () => countOf(member, ItemType.Wealth, 6)
  const before = honour()
  // Box 1 is asked for twice, and all four requests together may pay only 20.
  for (const boxId of [1, 1, 4, 9]) ask(MsgSrvGuild.GetBuildChestReq, { boxId })
  expect(honour()).toBe(before + 20)
  ask(MsgSrvGuild.QuitGuildReq, null)
  ask(MsgSrvGuild.GetBuildChestReq, { boxId: 2 })
  // This guild takes the member without any timer running. The donation and box 1 asked for
  // afterwards must pay no honour, because the member has had them today.
  ask(MsgSrvGuild.MyJoinApplyReq, { guildId: 'town-1' })
  ask(MsgSrvGuild.DoDonateReq, { tid: 3 })
  ask(MsgSrvGuild.GetBuildChestReq, { boxId: 1 })
  expect([guildOf(game.world, member)?.uid, honour()]).toEqual(['town-1', before + 20])
})

test('a new day in the guild reaches those who play at midnight', () => {
  const { game, guild } = withMember()
  give(game.player, '0:0:1000000')
  game.ask(MsgSrvGuild.DoDonateReq, { tid: 1 })
  guild.boss = { level: 1, harm: {}, felled: true }
  // Clears the guild data sent so far, so the message checked below can only stem from midnight.
  game.told(MsgSrvGuild.MyGuildDataRes)
  game.now += 86400000
  passMidnight(game.player)
  expect(game.told(MsgSrvGuild.MyGuildDataRes).at(-1)?.data.donate?.donateTimes).toBe(0)
  expect(game.told(MsgSrvGuild.BossDataRes).at(-1)).toEqual({ bossLevel: 2, felled: false })
})

test('what members say stays among them', () => {
  vi.useFakeTimers()
  const { game, ask } = withMember()
  ask(MsgSrvChat.ChatSendPublicReq, { channel: 1, content: '开饭了' })
  expect(game.told(MsgSrvChat.ChatPublicItemResp).map(({ item }) => item.content)).toEqual(['开饭了'])
  game.told(MsgSrvChat.ChatPublicHistoryResp)
  ask(MsgSrvGuild.QuitGuildReq, null)
  game.now += 60000
  ask(MsgSrvChat.ChatSendPublicReq, { channel: 1, content: '还在吗' })
  // The first line was taken out by the look above, so an empty list means the second one never
  // reached the president.
  expect(game.told(MsgSrvChat.ChatPublicItemResp)).toEqual([])
})

test('guilds are the same after a restart, and their townsfolk work on', () => {
  vi.useFakeTimers()
  const saves = savesFolder()
  const game = grown(saves)
  game.ask(MsgSrvGuild.CreateGuildReq, look)
  // A copy is needed, since the guild itself is a live object that may go on changing.
  const guild = structuredClone(guildOf(game.world, game.role))
  const town = game.world.shared.guilds[0]!.exp
  game.world.save()
  const later = new TestPlayer(game.now, saves)
  expect(guildOf(later.world, later.role)).toEqual(guild)
  later.now += 86400000
  // Nothing is asked between moving the clock and this read, so the townsfolk's work of the past
  // day must be caught up by the read itself. Index 0 of `active` is the current day.
  const { exp, active } = later.world.shared.guilds[0]!
  expect([exp > town + 90, active[0]! > 90, active.length]).toEqual([true, true, 7])
})

test('affairs pay once they are done, and grow with the player', () => {
  vi.useFakeTimers()
  const { game, member, ask } = withMember()
  const { affairs } = member
  const taskId = affairs.taskIds[0]!
  ask(MsgSrvGuild.AffairsTaskStartReq, { taskId })
  // Starting the same task again must not start it twice: one is under way and two of the three
  // are left to choose from. Collecting before it is done pays nothing.
  ask(MsgSrvGuild.AffairsTaskStartReq, { taskId })
  ask(MsgSrvGuild.AffairsTaskGetAllReq, null)
  expect([affairs.processTask.list.length, affairs.taskIds.length, countOf(member, ItemType.Wealth, 6)]).toEqual([
    1, 2, 0,
  ])
  game.now += 8 * 3600000
  ask(MsgSrvGuild.AffairsTaskGetAllReq, null)
  ask(MsgSrvGuild.AffairsTaskGetAllReq, null)
  expect([affairs.processTask.list, affairs.taskIds.length, affairs.accumulate > 0]).toEqual([[], 3, true])
  expect(countOf(member, ItemType.Wealth, 6)).toBeGreaterThan(0)
  ask(MsgSrvGuild.AffairsLevelUpReq, null)
  expect(affairs.level).toBe(1)
  // Set by hand to show the cost: level 2 takes 20 of the 25 and leaves 5.
  affairs.accumulate = 25
  ask(MsgSrvGuild.AffairsLevelUpReq, null)
  expect([affairs.level, affairs.accumulate]).toEqual([2, 5])
})
