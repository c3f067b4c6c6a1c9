import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import type { HeroScores } from './messages'

/** The scores that the server has told so far, by hero. Each is asked for once. */
export class ZhuXianHeroData {
  private static readonly known = new Map<string, HeroScores>()

  /** Nothing until the server has answered. */
  static getHeroDic(heroUid: string): HeroScores | undefined {
    const scores = ZhuXianHeroData.known.get(heroUid)
    if (!scores) Game.msg.sendSrv(MsgSrvZhuXian.HeroScoreStrategyReq, { heroUid })
    return scores
  }

  static updateZhuXianHeroData({ data }: { data: HeroScores }): void {
    ZhuXianHeroData.known.set(data.heroUid, data)
  }
}
