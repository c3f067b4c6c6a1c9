import { createHash, randomBytes } from 'node:crypto'
import { MsgSrvCommon } from '#game/base/msg/MsgDef'
import { SIGNING_KEY_MARK } from '#game/play/pay/messages'
import type { Feature } from '../../feature'

/** No platform checks the signatures of a local game: a new key with each start will do. */
const signingKey = randomBytes(16).toString('hex')

/** What the application that carries the client asks of the game server. */
export const platform: Feature = {
  // The first report comes before there is a role.
  guestHandlers: {
    [MsgSrvCommon.SignatureReq]: (client, { context, input }) => {
      const output = createHash('sha256').update(String(input).replace(SIGNING_KEY_MARK, signingKey)).digest('hex')
      client.send(MsgSrvCommon.SignatureRes, { context, output })
    },
  },
}
