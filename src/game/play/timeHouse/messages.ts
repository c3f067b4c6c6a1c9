/*
 * Adds the bodies of the time house's hero messages to the shared message map by declaration
 * merging, so that code sending or handling them is checked against these shapes; requests name
 * heroes by uid.
 */
import type { HeroRecord } from '#game/base/data/bag/records'
import type { RebornCounts } from '#game/base/data/timeHouse/TimeHouseData'
import type { MsgSrvHero } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.RebornDataRec]: { reborn: RebornCounts }
    [MsgSrvHero.RebornReq]: { uid: string }
    [MsgSrvHero.RebornRec]: { uid: string; hero: HeroRecord }
    [MsgSrvHero.HeroBackReq]: { uid: string }
    [MsgSrvHero.HeroBackResp]: { uid: string; hero: HeroRecord }
    /** Whether the plainest heroes of summons are exiled at once. */
    [MsgSrvHero.Decompose]: { autoResolve: boolean }
    [MsgSrvHero.ExileReq]: { uids: string[] }
  }
}
