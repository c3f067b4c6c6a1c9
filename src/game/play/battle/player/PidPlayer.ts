import { Font, Label, Material, Node, type RenderComponent, Skeleton, Sprite } from '#engine'
import type { SkillRow } from '#game/base/data/rows/skills'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { BattleTeam } from '../BattleDef'
import { BattleTween } from '../BattleTween'
import { BattleEffect } from '../effect/BattleEffect'
import { effectRows } from '../effect/effectRows'
import type { PidData } from '../fighters'
import type { SkillEffectRow } from '../rows'
import type { BattleModel } from './BattleModel'

/** Numbers take it from what is loaded. */
const NUMBER_FONT = 'font/NotoSerifCJKsc-Black'

type Dark = 'sprite-hei' | 'spine-hei'

/** Somebody on the battle field. */
export abstract class PidPlayer<T extends PidData = PidData> extends Node {
  private static readonly darkMaterials = new Map<Dark, Material>()

  data!: T
  /** Figures and the effects on them; turns with the facing. */
  readonly modelCtn = this.addChild(new Node('modelCtn'))
  abstract readonly model: BattleModel
  /** Where the actor belongs. */
  originX = 0
  originY = 0
  private dark = false

  /** Loads what `hei` draws with; a failed load is tried again by the next call. */
  static initRes(): void {
    if (!Game.res.get(NUMBER_FONT, Font)) Game.res.load(NUMBER_FONT, Font, (_error, font) => void font?.addRef())
    for (const name of ['sprite-hei', 'spine-hei'] as const) {
      if (PidPlayer.darkMaterials.has(name)) continue
      Game.res.load(`materials/${name}`, Material, (_error, material) => {
        if (material && !PidPlayer.darkMaterials.has(name)) PidPlayer.darkMaterials.set(name, material.addRef())
      })
    }
  }

  /** Darkens a whole tree, or shows it as it is. */
  static setNodeHei(node: Node, on: boolean): void {
    const paint = (shown: RenderComponent | null, dark: Dark) => {
      if (shown) shown.material = (on && PidPlayer.darkMaterials.get(dark)?.kind) || 'normal'
    }
    node.walk(n => {
      paint(n.getComponent(Sprite) ?? n.getComponent(Label), 'sprite-hei')
      paint(n.getComponent(Skeleton), 'spine-hei')
    })
  }

  init(data: T): void {
    this.data = data
    this.initModel()
  }

  protected abstract initModel(): void

  set hei(on: boolean) {
    if (on === this.dark) return
    this.dark = on
    PidPlayer.setNodeHei(this, on)
  }

  get modelScaleX(): number {
    return this.modelCtn.scaleX
  }

  /** 1 looks right, -1 left, 0 towards the other side. */
  set modelScaleX(facing: number) {
    this.modelCtn.scaleX = facing || (this.data.team === BattleTeam.Left ? 1 : -1)
  }

  attack(skill: SkillRow): void {
    this.model.play(skill.motion)
    this.showOwnEffects(skill.startEffect)
  }

  /** Plays those of the effects once that belong to the actor itself, not to a layer of the field. */
  protected showOwnEffects(ids: string | number | null | undefined, raise = 0): void {
    for (const row of effectRows(ids)) {
      if (row.sceneLayer) continue
      BattleTween.to<Node>(this, row.delay ?? 0, {
        complete: new Handler(() => void this.addEffect(row, false, raise)),
      })
    }
  }

  protected addEffect(row: SkillEffectRow, loop: boolean, raise = 0): BattleEffect {
    const effect = new BattleEffect()
    effect.setPosition(row.offX ?? 0, (row.offY ?? 0) + raise)
    this.modelCtn.addChild(effect, row.roleLayer === 2 ? this.model.siblingIndex : undefined)
    effect.init(row.url, loop)
    return effect
  }
}
