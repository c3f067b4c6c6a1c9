import { BytesAsset, bundles } from '#engine'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { FuncId } from '#game/base/util/def/FuncId'
import { VideoType } from '#game/play/battle/BattleDef'
import type { BattleOpenArgs, BattleView } from '#game/play/battle/BattleView'
import {
  type ActionRecord,
  ActionType,
  type BattleRecord,
  HPChangeReason,
  type ResultRecord,
  ResultType,
} from '#game/play/battle/record'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'
import { Game, loaded, pass, startGame } from '../ui/game'

/** What the client asked of the server, and what it told its own parts, in order. */
export const said: [id: string, body?: unknown][] = []

/** The client's services and tables, without a server. */
export async function startStage(): Promise<void> {
  await startGame()
  for (const file of ['template/lang_cn', 'template/templates'])
    Game.res.load(file, BytesAsset, (_error, asset) => asset && Game.tpl.parse(asset.bytes))
  await bundles.settled()
  Game.net.sendMsg = (id, body) => void said.push(body ? [id, body] : [id])
  const { sendCli } = Game.msg
  Game.msg.sendCli = (<K extends MsgId>(id: K, body?: MsgBody<K> | null) => {
    said.push(body ? [id, body] : [id])
    sendCli.call(Game.msg, id, body as never)
  }) as typeof sendCli
}

/** Two real teams, with rounds of the test's own; or the fight that they fought. */
export function record(rounds?: ActionRecord[][], more: Partial<BattleRecord> = {}): BattleRecord {
  const sides = [1, 2].map(id => ({ ...nobody(`第${id}桌`, fixedTeam(id)), leader: true }))
  const play = fight({ uid: '1', story: { funcId: 1100 }, sides: [sides[0]!, sides[1]!], seed: 1, now: 0 })
  return { ...play, ...(rounds && { rounds: rounds.map(actions => ({ actions })) }), ...more }
}

/** Opens a fight as the battle test does, unless told otherwise, and lets everything load. */
export async function open(play: BattleRecord, args: Partial<BattleOpenArgs> = {}): Promise<BattleView> {
  const { battle } = Game.play
  battle.open({ play, funcId: FuncId.BattleTest, videoType: VideoType.Replay, endClose: false, ...args })
  await loaded()
  return battle.ui!
}

/** Past the walk-in, the start effect and the banners of a fight's first opening. */
export const OPENING_MS = 1850 + 2000 + 200

export { Game, loaded, pass }

// ---- records ---------------------------------------------------------------------------------------

export const hurt = (pid: number, val = -10, hp = 100): ResultRecord => ({
  type: ResultType.HP_CHANGE,
  pid,
  val,
  hp,
  reason: HPChangeReason.SKILL_HURT,
})
export const aim = (pid: number): ResultRecord => ({ type: ResultType.AIM, pid })
export const note = (...results: ResultRecord[]): ActionRecord => ({
  actorPid: -2,
  type: ActionType.BUFF,
  results,
})
export const skill = (
  actorPid: number,
  tid: number,
  results: ResultRecord[],
  children?: ActionRecord[],
): ActionRecord => ({ actorPid, type: ActionType.SKILL_ACTIVE, tid, results, children })
