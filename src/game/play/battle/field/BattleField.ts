import type { Node } from '#engine'
import { Handler } from '#game/base/util/Handler'
import type { BattlePlay } from '../BattlePlay'
import { BattleTween } from '../BattleTween'
import { BattleEffect } from '../effect/BattleEffect'
import { effectRows } from '../effect/effectRows'
import { FlyWord } from '../flyWord/FlyWord'
import { BattleHero } from '../player/BattleHero'
import { BattleLeader } from '../player/BattleLeader'
import type { SkillEffectRow } from '../rows'
import { drawOrder, getGridPosition, standUpright } from './grid'
import { type Step, sequence } from './sequence'

/** The layers of the field. All share its middle as their origin. */
export interface FieldNodes {
  /** The whole field, which shakes. */
  fightLayer: Node
  nodeDark: Node
  /** The actors'. */
  foreLayer3: Node
  foreLayer11: Node
  foreLayer12: Node
  foreLayer21: Node
  foreLayer22: Node
}

export type Actor = BattleHero | BattleLeader

/** At the far end of the floor. */
const LEADER = { x: 360, y: 404 }
/** A lower screen shows the field higher up. */
const FULL_HEIGHT = 2160
const SHAKE = 20
const DARK = { opacity: 200, in: 300, stay: 200, out: 100 }

/** Who stands on the battle field, and what is seen on it. */
export class BattleField {
  /** Actors by pid; null while nobody has been placed. */
  heroDic: Map<number, BattleHero> | null = null
  leaderDic: Map<number, BattleLeader> | null = null
  private height = FULL_HEIGHT

  constructor(private readonly nodes: FieldNodes) {}

  hero(pid: number): BattleHero | undefined {
    return this.heroDic?.get(pid)
  }

  leader(pid: number): BattleLeader | undefined {
    return this.leaderDic?.get(pid)
  }

  private get actors(): Actor[] {
    return [...(this.heroDic?.values() ?? []), ...(this.leaderDic?.values() ?? [])]
  }

  /** Places everybody as they stand when a round begins. */
  heroCameOut(play: BattlePlay, roundIndex: number, walkIn = false): void {
    const heroes = new Map<number, BattleHero>()
    const leaders = new Map<number, BattleLeader>()
    this.heroDic = heroes
    this.leaderDic = leaders
    for (const { team, heros, leader } of play.getStartTeamData(roundIndex)) {
      if (leader) {
        const { sex, hallow, halo } = play.getLeaderData(team)
        leader.updateSideData(sex, hallow, halo)
        const actor = new BattleLeader()
        leaders.set(leader.pid, actor)
        this.place(actor, team === 1 ? -LEADER.x : LEADER.x, LEADER.y)
        actor.init(leader)
      }
      for (const hero of heros) {
        const actor = new BattleHero()
        heroes.set(hero.pid, actor)
        const { x, y } = getGridPosition(team, hero.pos)
        this.place(actor, x, y)
        actor.init(hero)
        if (walkIn) actor.moveIn()
      }
    }
    this.sortActorIndex()
  }

  private place(actor: Actor, x: number, y: number): void {
    actor.originX = x
    actor.originY = y
    actor.setPosition(x, y)
    this.nodes.foreLayer3.addChild(actor)
    standUpright(actor)
  }

  sortActorIndex(): void {
    for (const hero of this.heroDic?.values() ?? []) hero.zIndex = drawOrder(hero.data.pos)
  }

  // ---- effects -------------------------------------------------------------------------------------

  layer(number: number | null | undefined): Node {
    const { foreLayer3, foreLayer11, foreLayer12, foreLayer21, foreLayer22 } = this.nodes
    const layers: Record<number, Node> = { 3: foreLayer3, 12: foreLayer12, 21: foreLayer21, 22: foreLayer22 }
    return layers[number ?? 0] ?? foreLayer11
  }

  /** Plays an effect once, on the layer that its row names. */
  addEffect(row: SkillEffectRow, x: number, y: number, scaleX: number): void {
    const effect = new BattleEffect()
    effect.setPosition(x, y)
    effect.scaleX = scaleX
    this.layer(row.sceneLayer).addChild(effect)
    standUpright(effect)
    effect.init(row.url, false)
  }

  /** Plays effects after the delay of each, where `at` says by then. */
  addEffects(
    ids: string | number | null | undefined,
    facing: number,
    at: (row: SkillEffectRow) => { x: number; y: number },
    wanted: (row: SkillEffectRow) => boolean = () => true,
  ): void {
    for (const row of effectRows(ids)) {
      if (!wanted(row)) continue
      const show = () => {
        const { x, y } = at(row)
        this.addEffect(row, x + facing * (row.offX ?? 0), y + (row.offY ?? 0), facing)
      }
      BattleTween.to(this as object, row.delay ?? 0, { complete: new Handler(show) })
    }
  }

  // ---- light and weight ----------------------------------------------------------------------------

  /** Leaves only some in the light, for `ms` and a moment. A later call takes over from an earlier one. */
  darken(lit: ReadonlySet<number>, ms: number): void {
    const { nodeDark } = this.nodes
    BattleTween.clearTarget(nodeDark)
    nodeDark.active = true
    for (const actor of this.actors) actor.hei = !lit.has(actor.data.pid)
    BattleTween.to(nodeDark, DARK.in, { opacity: DARK.opacity })
    BattleTween.to(nodeDark, ms + DARK.stay, { complete: new Handler(this.lighten, this) })
  }

  private lighten(): void {
    const { nodeDark } = this.nodes
    const end = () => {
      nodeDark.active = false
      for (const actor of this.actors) actor.hei = false
    }
    BattleTween.to(nodeDark, DARK.out, { opacity: 0, complete: new Handler(end) })
  }

  shake(): void {
    const { fightLayer } = this.nodes
    BattleTween.clearTarget(fightLayer)
    this.sizeChange(this.height)
    const rest = fightLayer.y
    const cycle: Step<Node>[] = [[25, { y: rest - SHAKE }], [25], [25, { y: rest + SHAKE }]]
    sequence<Node>(fightLayer, [[20, { y: rest + SHAKE }], ...cycle, [20], ...cycle, [25, { y: rest }]])
  }

  /** Puts the field to rest in a window of that height. */
  sizeChange(height: number): void {
    this.height = height
    this.nodes.fightLayer.y = Math.max(0, (FULL_HEIGHT - height) / 2)
  }

  /** Takes everybody and everything off the field; whoever clears it has emptied the battle's clock. */
  clear(): void {
    for (const actor of this.actors) actor.destroy()
    this.heroDic = this.leaderDic = null
    BattleEffect.destroyAll()
    FlyWord.destroyAll()
    const { nodeDark } = this.nodes
    nodeDark.opacity = 1
    nodeDark.active = false
    this.sizeChange(this.height)
  }
}
