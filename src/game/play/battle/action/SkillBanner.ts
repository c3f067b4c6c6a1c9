import { Component, type Label } from '#engine'
import type { TextCell } from '#game/base/data/rows/cells'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { BattleTween } from '../BattleTween'
import { type Step, sequence } from '../field/sequence'
import type { Side } from '../record'

/** Where the heads of the two banners are named: on the row of a hero, a leader's look or a halo. */
export interface BannerSource {
  bbd?: TextCell | null
  bbx?: TextCell | null
}

interface Motion {
  x?: number
  scale?: number
  opacity?: number
}

const FRAME = 1000 / 30

/** Announces a great skill by its name and the head of whoever uses it. Ends hidden. */
export abstract class SkillBanner extends Component {
  labName!: Label
  head!: NativeImg
  /** Side 1 comes in from the left. */
  side: Side = 1

  protected abstract readonly from: Motion
  /** For side 1; side 2 does the same from the right. */
  protected abstract readonly steps: readonly (readonly [ms: number, motion?: Motion])[]
  protected abstract headOf(source: BannerSource): TextCell | null | undefined

  play(name: TextCell | null | undefined, source: BannerSource): void {
    const { node } = this
    this.labName.string = LangTool.getStr(name)
    BattleTween.clearTarget(node)
    node.active = true
    const head = this.headOf(source)
    this.head.url = head ? `img/hero/bobao/${head}` : ''
    Object.assign(node, this.turned(this.from))
    const steps = this.steps.map(([ms, motion = {}]): Step<Motion> => [ms, this.turned(motion)])
    sequence(node as Motion, steps, () => this.hide())
  }

  hide(): void {
    this.node.active = false
  }

  private turned({ x, ...rest }: Motion): Motion {
    return x === undefined ? rest : { x: this.side === 1 ? x : -x, ...rest }
  }
}

/** Flies in over the whole width, settles, and sweeps across. */
export class WideBanner extends SkillBanner {
  protected readonly from = { x: -1729.4, scale: 1.1, opacity: 255 }
  protected readonly steps = [
    [13 * FRAME, { x: -646.66 }],
    [15 * FRAME],
    [4 * FRAME, { x: -538.59, scale: 1 }],
    [2 * FRAME],
    [5 * FRAME, { x: 543.73, opacity: 0 }],
  ] as const

  protected headOf({ bbd }: BannerSource) {
    return bbd
  }
}

/** Looks in from its own side. */
export class SlimBanner extends SkillBanner {
  protected readonly from = { x: -816, opacity: 0 }
  protected readonly steps = [[150, { x: -264, opacity: 255 }], [800], [100, { x: -300, opacity: 0 }]] as const

  protected headOf({ bbx }: BannerSource) {
    return bbx
  }
}

/** How long the fight waits for a banner. */
export const BANNER_MS = 1500
