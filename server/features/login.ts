/*
 * Lets a client in on the role id it names: the connect service hands that id back with the socket
 * address, and StartReq binds the role to the client before it replies.
 */
import { MsgSrvCommon, MsgSrvLogin } from '#game/base/msg/MsgDef'
import type {} from '#game/play/login/messages'
import type { Feature } from '../feature'
import { roleOf } from '../roles'

/**
 * Stands in when `srvId` is missing, 0 or not a number, since Number gives 0 or NaN there.
 */
const SRV_ID = 1
/**
 * In milliseconds; `openTime` lies this far before the moment of the reply.
 */
const DAY = 86400000

export const login: Feature = {
  services: {
    '/game/srv/connect/target': ({ query, socketUri }) => ({
      code: 0,
      message: '',
      data: { uri: socketUri, srvId: Number(query.get('srvId')) || SRV_ID, roleId: query.get('roleId') ?? '1' },
    }),
    '/client/err/upload': () => ({ code: 0, message: '' }),
  },
  guestHandlers: {
    [MsgSrvLogin.StartReq]: (client, body) => {
      client.role = roleOf(body?.roleId ?? '1')
      client.send(MsgSrvLogin.StartRec, {
        code: 1,
        timeZoneStr: '8',
        openTime: client.now() - DAY,
        mergeTime: 0,
        timestamp: client.now(),
        msg: '',
      })
    },
  },
  handlers: {
    [MsgSrvCommon.HeartbeatReq]: player => player.send(MsgSrvCommon.HeartbeatRec),
  },
}
