import type { MsgSrvZhuXian } from '#game/base/msg/MsgDef'

/** What heroes can be made stronger by, in the order of the guide's rows. */
export const paramNames = ['level', 'talent', 'equip', 'rune', 'goodVibes', 'worldtree', 'yoke', 'title'] as const
export type ScoredArea = (typeof paramNames)[number]

/**
 * How strong a hero is in each area, and the best on the server: `levelScore`, `maxLevelScore`, and how many are
 * ahead, `levelCount`.
 */
export type HeroScores = { heroUid: string; count: number } & Partial<
  Record<`${ScoredArea}${'Score' | 'Count'}` | `max${Capitalize<ScoredArea>}Score`, number>
>

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvZhuXian.HeroScoreStrategyReq]: { heroUid: string }
    [MsgSrvZhuXian.HeroScoreStrategyResp]: { data: HeroScores }
  }
}
