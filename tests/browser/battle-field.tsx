/*
 * Draws a battlefield with two fixed teams, frozen at a chosen moment, so that it can be looked at
 * as a still picture. `show` takes the starting line-up from a simulated fight, places leaders and
 * heroes, and then takes over the game clock. From there time moves only in fixed steps, with
 * loads finished between them, which keeps the picture independent of the speed of the machine.
 * Each hero then either plays the set motion or suffers its own list of results, and after `at`
 * milliseconds all tweens are paused.
 */
import { Component, clock, director, type Node, prefab } from '#engine'
import { BattlePlay } from '#game/play/battle/BattlePlay'
import { BattleTween } from '#game/play/battle/BattleTween'
import { getGridPosition } from '#game/play/battle/field/grid'
import { BattleHero } from '#game/play/battle/player/BattleHero'
import { BattleLeader } from '#game/play/battle/player/BattleLeader'
import { PidPlayer } from '#game/play/battle/player/PidPlayer'
import { HPChangeReason, type ResultRecord, ResultType, ShieldChangeReason } from '#game/play/battle/record'
import { readResult } from '#game/play/battle/results'
import { Area, Image } from '#kit'
import { buffs } from '../../content/moves/buffs'
import { skillId } from '../../content/tables/skills'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'
import { loading, track } from '../../src/engine/assets/bundle'

const FRAME_MS = 16

const buff = (name: keyof typeof buffs, pid: number) => ({
  type: ResultType.BUFF_ADD,
  buff: { pid, tid: buffs[name].id, casterPid: 0, ra: 1, rr: 3 },
})
/**
 * The shown amount is seven times `val`: -123 becomes -861. `hp` is the health left in percent and
 * is turned into points by `befall`.
 */
const health = (val: number, hp: number, strike = false, reason: number = HPChangeReason.SKILL_HURT) => ({
  type: ResultType.HP_CHANGE,
  val: val * 7,
  hp,
  strike,
  reason,
})
/** Lets loads end; the run of the field counts as one itself. */
async function pause(): Promise<void> {
  // Waits at least one turn of the event loop even when nothing seems to load, so that loads about
  // to start are counted too.
  do await new Promise(resolve => setTimeout(resolve))
  while (loading.size > 1)
}

/**
 * The conditional spreads `Omit` over each member of the union. Applied to the union as a whole,
 * `Omit` would keep only the fields all results have in common.
 */
type Bare<R> = R extends unknown ? Omit<R, 'pid'> : never

/** One list of results for each fighter: together they show everything that can befall one. Health is in percent. */
const fates: Bare<ResultRecord>[][] = [
  [health(-123, 60), buff('lid', 1), { type: ResultType.SHIELD_CHANGE, val: 300, hp: 30, reason: 1 }],
  [health(-456, 35, true), buff('brainFreeze', 2)],
  [
    health(-78, 80, false, HPChangeReason.BUFF),
    buff('scald', 3),
    buff('scald', 4),
    buff('sticky', 5),
    buff('mushy', 6),
  ],
  [health(-98, 55, true, HPChangeReason.BUFF), buff('drowsy', 7)],
  [health(210, 90), buff('aftertaste', 8)],
  [health(340, 95, true), buff('reheat', 9)],
  [{ type: ResultType.MISS }, buff('prickly', 10)],
  [{ type: ResultType.SHIELD_CHANGE, val: 640, hp: 20, reason: ShieldChangeReason.ABSORB }, buff('spicy', 11)],
  [{ type: ResultType.SKILL_ANNOUNCE, skillTid: skillId(20100, 3, 1) }, health(-20, 97)],
  [health(-999, 0), { type: ResultType.DEAD }],
  [{ type: ResultType.HP_MAX_CHANGE, hp: 100, hpm: 1 }, buff('refill', 12)],
  [{ type: ResultType.BUFF_ANNOUNCE, buffTid: buffs.stuffed.id }, buff('stuffed', 13)],
]

/** Two teams at one moment: `at` milliseconds after all of `fates` befell them at once. */
export class BattleField extends Component {
  ctnActors!: Node
  /**
   * How long after the blows the picture is taken. Steps of 16 ms round it up: 300 takes 19 steps,
   * which is 304 ms.
   */
  at = 300
  teams = [7, 8]
  /**
   * When set, every hero plays this motion and none of `fates` is applied.
   */
  motion = ''
  dark = false

  start(): void {
    // Counts the whole run as a load, which is why `pause` waits for a count of one and not of
    // zero.
    track(this.show())
  }

  private async show(): Promise<void> {
    const sides = this.teams.map(id => ({ ...nobody('', fixedTeam(id)), leader: true, hallow: { type: 1 } }))
    const play = new BattlePlay()
    play.parse(fight({ uid: '', story: { funcId: 1100 }, sides: [sides[0]!, sides[1]!], seed: 1, now: 0 }))
    PidPlayer.initRes()
    await pause()
    const heroes: BattleHero[] = []
    for (const { heros, leader, team } of play.getStartTeamData(0)) {
      // Puts the leader of team 1 at x -360 and the other at 360.
      const turn = team === 1 ? -1 : 1
      const standIn = new BattleLeader()
      const { sex, hallow, halo } = play.getLeaderData(team)
      leader!.updateSideData(sex, hallow, halo)
      standIn.init(leader!)
      standIn.setPosition(360 * turn, 500)
      this.ctnActors.addChild(standIn)
      for (const data of heros) {
        const hero = new BattleHero()
        hero.init(data)
        const { x, y } = getGridPosition(team, data.pos)
        hero.setPosition(x, y)
        // Fighters further down the screen have a smaller y and so a higher index, which draws
        // them in front.
        hero.zIndex = -y
        this.ctnActors.addChild(hero)
        heroes.push(hero)
      }
    }
    let now = clock.now()
    // Freezes the clock once everything is placed. From here on it moves only inside `pass`.
    clock.now = () => now
    const pass = async (ms: number) => {
      for (const end = now + ms; now < end; now += FRAME_MS) {
        // Ticks first and waits for loads after, so a picture requested in one frame is there for
        // the next.
        director.tick()
        await pause()
      }
    }
    // Lets the idle models settle before anything befalls them.
    await pass(400)
    // Darkens the six heroes at index 3 to 8, which leaves bright ones to compare on both ends of
    // the list.
    if (this.dark) for (const hero of heroes.slice(3, 9)) hero.hei = true
    for (const [index, hero] of heroes.entries()) {
      if (this.motion) hero.model.play(this.motion)
      else for (const fate of fates[index] ?? []) this.befall(hero, fate)
    }
    await pass(this.at)
    BattleTween.pauseAll()
  }

  private befall(hero: BattleHero, fate: Bare<ResultRecord>): void {
    const { pid, hpm } = hero.data
    // Works on a copy: `fates` is shared by all fields, and changing percent into points in place
    // would spoil it for the next.
    const record = { ...fate, pid } as ResultRecord
    // With 60 percent and a maximum of 2000 the record gets 1200 points.
    if ('hp' in record) record.hp = Math.round((record.hp * hpm) / 100)
    if ('hpm' in record) record.hpm = Math.round(hpm * 1.2)
    // Only loss of health through a skill makes the hero flinch; healing and damage from buffs do
    // not.
    if (record.type === ResultType.HP_CHANGE && record.val < 0 && record.reason === HPChangeReason.SKILL_HURT)
      hero.showBeaten()
    hero.resultHandle(readResult(record)!)
  }
}

export default prefab(BattleField, view => (
  <Area width={1080} height={1920}>
    <Image url="img/battle/bg/kitchen" />
    <Area y={120}>
      <Area node={view.ctnActors} />
    </Area>
  </Area>
))
