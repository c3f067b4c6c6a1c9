import { Handler } from '#game/base/util/Handler'
import { MathTool } from '#game/base/util/tool/MathTool'
import type { Action, Target } from '../BattlePlay'
import { BattleTween } from '../BattleTween'
import { BulletEffect } from '../effect/BulletEffect'
import { effectRows } from '../effect/effectRows'
import type { Actor, BattleField } from '../field/BattleField'
import { standUpright } from '../field/grid'
import type { BattleHero } from '../player/BattleHero'
import { ActionType } from '../record'
import { MoveResult, type Result } from '../results'
import type { SkillEffectRow } from '../rows'
import type { Fight } from './ActionPlay'
import { bossChanged } from './bossHealth'
import { changeSlot } from './slotMove'
import { skillSettleSound } from './sounds'

/** Milliseconds after the start of the attack within which results may come. */
interface Window {
  min: number
  max: number
}

/** How a bullet starts and looks: from the shooter or from a fixed place, along its way or upright. */
const flies = (flyType: number | null | undefined) => ({
  fromField: flyType === 2 || flyType === 3,
  upright: flyType === 1 || flyType === 3,
})
const inScene = ({ sceneLayer }: SkillEffectRow) => !!sceneLayer

/** Brings the results of an action to whom they befall, with all effects on the way there. */
export class Settling {
  private readonly field: BattleField

  constructor(
    private readonly fight: Fight,
    /** Runs what comes later in a way that no fault stops the fight. */
    private readonly safely: (step: () => void) => void,
  ) {
    this.field = fight.field
  }

  private wait(ms: number, then: () => void): void {
    BattleTween.to(this as object, ms, { complete: new Handler(() => this.safely(then)) })
  }

  // ---- effects of the attack -----------------------------------------------------------------------

  cast(action: Action, caster: Actor): void {
    const facing = caster.modelScaleX
    this.field.addEffects(action.tpl?.startEffect, facing, () => caster, inScene)
    this.castEffects(action, caster, facing)
  }

  private castEffects(action: Action, caster: Actor, facing: number): void {
    const { tpl, targets = [], children } = action
    this.field.addEffects(tpl?.castRangeEffect, caster.data.team === 1 ? 1 : -1, () => ({ x: 0, y: 0 }))
    for (const { pid } of targets) {
      const target = this.field.hero(pid)
      if (target) this.field.addEffects(tpl?.castSingleEffect, facing, () => target)
    }
    for (const child of children) this.castEffects(child, caster, facing)
  }

  // ---- when results come ---------------------------------------------------------------------------

  /** Each action of the tree settles after its own delay, but never before the one before it. */
  byDelay(action: Action, window: Window): void {
    this.ownByDelay(action, window)
    for (const child of action.children) this.byDelay(child, window)
  }

  private ownByDelay(action: Action, window: Window): void {
    window.min = Math.min(Math.max(action.tpl?.settleDelay ?? 0, window.min), window.max)
    this.wait(window.min, () => this.results(action))
    if (action.type !== ActionType.SKILL_ACTIVE || !action.results) return
    for (const target of action.targets ?? []) this.hitEffects(action, target, false)
  }

  /** What has bullets settles as they arrive, the rest by its delay; each child does so for itself. */
  byBullets(caster: Actor, action: Action, latest: number): void {
    const [row] = effectRows(action.tpl?.flyEffect)
    if (row) this.wait(row.delay ?? 0, () => this.shoot(caster, action, row))
    else this.ownByDelay(action, { min: 0, max: latest })
    for (const child of action.children) this.byBullets(caster, child, latest)
  }

  private shoot(caster: Actor, action: Action, row: SkillEffectRow): void {
    const { field } = this
    const { flyType, flySpeed } = action.tpl!
    const { fromField, upright } = flies(flyType)
    const shooter = field.hero(action.pid) ?? field.leader(action.pid) ?? caster
    const facing = shooter.modelScaleX
    const from = {
      x: (fromField ? 0 : shooter.x) + facing * (row.offX ?? 0),
      y: (fromField ? 0 : shooter.y) + (row.offY ?? 0),
    }
    for (const { hero, bring } of this.deliveries(action)) {
      if (!hero) {
        bring()
        continue
      }
      const to = { x: hero.x, y: hero.y + (row.flyEffectNoBeatenY ? 0 : beatenY(hero)) }
      const time = flySpeed ? (MathTool.getDisByTwoPos(from.x, from.y, to.x, to.y) / flySpeed) * 1000 : 0
      if (!(time > 0)) {
        bring()
        continue
      }
      const bullet = new BulletEffect()
      field.layer(row.sceneLayer).addChild(bullet)
      bullet.setPosition(from.x, from.y)
      if (upright) bullet.scaleX = shooter.data.team === 1 ? 1 : -1
      else bullet.angle = MathTool.getAngleByTwoPos(from.x, from.y, to.x, to.y)
      standUpright(bullet)
      bullet.start(row, time)
      const arrive = () => {
        bullet.destroy()
        this.safely(bring)
      }
      BattleTween.to<BulletEffect>(bullet, time, { ...to, complete: new Handler(arrive) })
    }
  }

  /**
   * What each bullet of an action brings, and to whom. Results that have no bullet of their own, because their target
   * isn't there, travel with the one before; those before the first target come with whichever lands first.
   */
  private deliveries(action: Action): { hero: BattleHero | null; bring: () => void }[] {
    const loads: { hero: BattleHero | null; targets: Target[] }[] = []
    const early: Target[] = []
    for (const target of action.targets ?? []) {
      const hero = this.field.hero(target.pid)
      if (hero) loads.push({ hero, targets: [target] })
      else (loads.at(-1)?.targets ?? early).push(target)
    }
    if (!loads.length) loads.push({ hero: null, targets: [] })
    let landed = false
    return loads.map(({ hero, targets }) => ({
      hero,
      bring: () => {
        if (!landed && action.noneTargetResults) this.apply(action.noneTargetResults, action)
        for (const target of landed ? targets : [...early, ...targets]) {
          this.hit(action, target)
          this.hitEffects(action, target, true)
        }
        landed = true
        if (action.tpl?.shake) this.field.shake()
      },
    }))
  }

  // ---- what befalls the fighters -------------------------------------------------------------------

  results(action: Action): void {
    const { type, results, noneTargetResults, targets = [], tpl } = action
    if (!results) return
    if (type === ActionType.SKILL_ACTIVE) {
      if (noneTargetResults) this.apply(noneTargetResults, action)
      for (const target of targets) this.hit(action, target)
    } else this.apply(results, action)
    if (tpl?.shake) this.field.shake()
  }

  private hit(action: Action, { pid, results }: Target): void {
    this.apply(results, action)
    if (action.tpl?.beatenMotion) this.field.hero(pid)?.showBeaten()
  }

  private hitEffects({ tpl }: Action, { pid }: Target, isBullet: boolean): void {
    const target = this.field.hero(pid)
    if (!target || !tpl) return
    const rise = (row: SkillEffectRow) => (isBullet && !row.flyEffectNoBeatenY ? beatenY(target) : 0)
    const at = (row: SkillEffectRow) => ({ x: target.x, y: target.y + rise(row) })
    this.field.addEffects(tpl.settleEffect, target.data.team === 1 ? -1 : 1, at, inScene)
    target.showSettleEffect(tpl.settleEffect, isBullet)
  }

  private apply(results: readonly Result[], { tpl }: Action): void {
    const { funcId, record } = this.fight
    for (const result of results) {
      const hero = this.field.hero(result.pid)
      if (!hero) {
        console.log('结果目标不是个人', result)
        continue
      }
      hero.resultHandle(result)
      if (result instanceof MoveResult) changeSlot(this.field, hero, result.pos, tpl?.protoId)
      bossChanged(funcId, record, hero.data, result)
      if (tpl) skillSettleSound(tpl)
    }
  }
}

const beatenY = (hero: BattleHero) => hero.data.modelConfig?.beatenY ?? 0
