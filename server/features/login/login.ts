/*
 * Takes a player from account and password to a role in the world. The account service answers
 * with a token and the account's roles, the connect service with the socket address for a chosen
 * server, and StartReq then trades the token for an account on the client. Code 0 from `start`
 * leads to CreateRoleReq, which relies on the account that `start` left there. Both ways in end in
 * `join`.
 */
import { MsgSrvLogin } from '#game/base/msg/MsgDef'
import type { CreateRoleReply, ServerRecord } from '#game/play/login/messages'
import type { Client, Feature, Role, ServiceReply } from '../../feature'
import { nameFault } from '../player/names'

/** Status 2 is open; of these, the recommended ones take new roles. */
export const servers: ServerRecord[] = [
  { id: 1, name: '酥香1服', status: 2, recommend: true, folder: '食街一区' },
  { id: 2, name: '麻辣2服', status: 2, recommend: false, folder: '食街一区' },
  { id: 3, name: '桂花3服', status: 2, recommend: true, folder: '食街二区' },
  { id: 4, name: '宵夜4服', status: 3, recommend: false, folder: '食街二区' },
]
/**
 * Such a server is still listed, but the connect service turns players away: server 4 here.
 */
const MAINTENANCE = 3

/**
 * For the HTTP services, where code 1 is a failure; in the answer of `start` the same 1 means
 * welcome.
 */
const refuse = (message: string): ServiceReply => ({ code: 1, message })

function accountLogin(query: URLSearchParams, { accounts, roles }: Client['world']): ServiceReply {
  // The name loses the spaces around it, the password keeps them.
  const [name, password] = [query.get('username')?.trim(), query.get('password')]
  if (query.get('platformType') !== 'dev') return refuse('这里没有平台账号，请用账号和密码登录')
  if (!name || !password) return refuse('请输入账号和密码')
  const token = accounts.login(name, password)
  if (!token) return refuse('密码不对，再想一想')
  const account = { openId: name, gameId: query.get('gameId') || '1', channelId: query.get('channelCode') || '1' }
  return { code: 0, data: { token, account, roles: roles.of(name).map(summary), recommendSrv: servers[0] } }
}

/**
 * A role whose server has left the list still gets a summary, with fallbacks for the server's
 * fields.
 */
function summary(role: Role) {
  const srv = servers.find(({ id }) => id === role.srvId)
  const { id, srvId, updateTime, name, player } = role
  return {
    id,
    srvId,
    srvName: srv?.name ?? '',
    srvStatus: srv?.status ?? 0,
    srvRecommend: srv?.recommend ?? false,
    updateTime,
    name,
    level: player.level,
    headIcon: player.headIcon.tid,
  }
}

/** 0 no role yet, 1 welcome, 2 unknown token, 3 no new roles here, 4 no such role, 5 another account's role. */
function start(client: Client, token: string, roleId: string): number {
  const { accounts, roles } = client.world
  // Stays on the client even when the answer is 0, because `createRole` reads it later.
  client.account = accounts.owner(token)
  if (!client.account) return 2
  // Without a role the server decides: 1 and 3 give code 0, while 2, or an id not in the list,
  // gives 3.
  if (!roleId) return servers.find(({ id }) => id === client.srvId)?.recommend ? 0 : 3
  const role = roles.get(roleId)
  if (!role) return 4
  if (role.account !== client.account) return 5
  join(client, role)
  return 1
}

/**
 * The earlier client gets its notice before the close, as nothing can reach it afterwards.
 */
const join = (client: Client, role: Role): void =>
  client.world.joined(client, role, earlier => {
    earlier.send(MsgSrvLogin.RemoteLoginRec)
    earlier.close()
  })

function createRole(client: Client, name: string, sex: number): CreateRoleReply {
  const { account, srvId } = client
  const { roles } = client.world
  const wrong = (message: string) => ({ code: 1, message })
  // The answer to an earlier request may have been lost with its connection.
  const made = account && roles.of(account).find(role => role.srvId === srvId && role.name === name)
  // Repeating the request gives the same role again, on a new connection or on the one that
  // already plays it. A client playing another role falls through to the refusal.
  if (made && (client.role ?? made) === made) {
    join(client, made)
    return { code: 0, roleId: made.id }
  }
  // Checks the server again, since a client can send this request whatever `start` answered.
  if (!account || client.role || !servers.find(({ id }) => id === srvId)?.recommend) return wrong('现在不能创建角色')
  const fault = nameFault(client.world, srvId, name)
  if (fault) return wrong(fault)
  // Whatever is not 0 becomes 1, NaN from a missing value included.
  const role = roles.create({ account, srvId, name, sex: sex === 0 ? 0 : 1 })
  join(client, role)
  return { code: 0, roleId: role.id }
}

export const login: Feature = {
  services: {
    '/account/login': ({ query, world }) => accountLogin(query, world),
    '/game/srv/list': () => ({ code: 0, data: servers }),
    '/game/srv/connect/target': ({ query, socketUri }) => {
      // Compared as text, so "01" does not find server 1.
      const srv = servers.find(({ id }) => String(id) === query.get('srvId'))
      if (!srv) return refuse('没有这个服务器')
      if (srv.status === MAINTENANCE) return refuse('厨房正在打扫，请稍后再来')
      return { code: 0, data: { uri: socketUri, srvId: srv.id, roleId: query.get('roleId') ?? '' } }
    },
    '/client/err/upload': () => ({ code: 0 }),
  },
  guestHandlers: {
    [MsgSrvLogin.StartReq]: (client, body) => {
      client.send(MsgSrvLogin.StartRec, {
        code: start(client, String(body.token ?? ''), String(body.roleId ?? '')),
        timeZoneStr: '8',
        openTime: client.world.openTime,
        mergeTime: 0,
        timestamp: client.now(),
        msg: '',
      })
    },
    // Trimmed here, so that the search for an earlier role and the new role use the same spelling.
    [MsgSrvLogin.CreateRoleReq]: (client, body) =>
      client.send(MsgSrvLogin.CreateRoleRec, createRole(client, String(body.name ?? '').trim(), Number(body.sex))),
  },
}
