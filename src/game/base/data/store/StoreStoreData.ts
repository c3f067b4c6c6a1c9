import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import type {} from '#game/play/store/messages'

/** Which exchanges for shards the player has made before, by their rows. */
export class StoreStoreData {
  tokenExchangeRecords: Record<string, unknown> = {}

  init({ tokenExchangeRecords }: MsgBody<typeof MsgSrvStore.StoreInfoRec>): void {
    this.tokenExchangeRecords = tokenExchangeRecords ?? {}
  }
}
