import type { Label, Node } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Game } from '#game/Game'
import { type BadgeSkillCell, UNKNOWN } from '../BadgeSkillCell'
import { attrWords } from '../words'

/** What a part of a badge is, and what the last recast made of it. */
export interface RecastPart {
  now?: readonly number[]
  next?: readonly number[]
}

/** An attribute by its id; hidden without one. */
export class RecastLine extends Cell<number | undefined> {
  image!: NativeImg
  label!: Label

  override updateData(): void {
    const { data } = this
    this.node.active = !!data
    if (!data) return
    this.image.url = Game.data.bag.badge.getAttString(data).url
    this.label.string = attrWords(data)
  }
}

/** Attributes before and after a recast. */
export class RecastAttrs extends Cell<RecastPart> {
  now!: RecastLine[]
  next!: RecastLine[]
  /** Stands for what nobody knows yet. */
  unknown!: Node

  override updateData(): void {
    const { now = [], next = [] } = this.data
    this.unknown.active = !next.length
    this.now.forEach((line, index) => void (line.data = now[index]))
    this.next.forEach((line, index) => void (line.data = now[index] && next[index]))
  }
}

/** The way to recast a part, and to take over what came out: then that is what most players want. */
export class RecastButtons extends Cell<readonly number[] | undefined> {
  btnReset!: Node
  /** Two faces of the first button. */
  main!: Node
  quiet!: Node
  btnSave!: Node

  override updateData(): void {
    const ready = !!this.data?.length
    this.btnSave.active = this.quiet.active = ready
    this.main.active = !ready
  }
}

/** A plain badge that may learn a second skill. */
const LEARNS_MORE = 3

/** Skills before and after a recast. */
export class RecastSkills extends Cell<BadgeData> {
  now!: BadgeSkillCell[]
  next!: BadgeSkillCell[]

  override updateData(): void {
    const { tid, skillIds = [], reCast } = this.data
    const next = reCast?.skillIds ?? []
    this.node.active = skillIds.length > 0
    this.now.forEach((cell, index) => void (cell.data = skillIds[index]))
    this.next.forEach((cell, index) => {
      const open = !next.length && (!!skillIds[index] || tid === LEARNS_MORE)
      cell.data = open ? UNKNOWN : next[index]
    })
  }
}
