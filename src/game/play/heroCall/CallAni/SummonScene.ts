import { Component, type Node, TouchType, VideoEvent } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import type { Summoned } from '../messages'
import { type Film, SKIP_AFTER } from './film'

/** As long as the stove's animations. */
const SECONDS = 3.6

/** How much nearer the pot comes by the end, and with a start at each new light. */
const NEARER = { slowly: 0.12, jolt: 0.05, calm: 7 }

interface Cue {
  at: number
  sound: string
  /** A new light, when a guest has that many stars. */
  star?: number
}

/** What is heard: the letters, the lid, and the pot that boils higher the better the guests are. */
const cues: readonly Cue[] = [
  { at: 0.1, sound: 'herocall/letters' },
  { at: 0.95, sound: 'herocall/lid' },
  { at: 1.2, sound: 'herocall/boil3', star: 3 },
  { at: 1.9, sound: 'herocall/boil4', star: 4 },
  { at: 2.6, sound: 'herocall/boil5', star: 5 },
  { at: 3.25, sound: 'herocall/burst' },
]

const scenes: Readonly<Record<number, string>> = { 3: 'blue', 4: 'purple', 5: 'gold' }

/** Invitations fly into the pot, the pot boils over, and its light gives away how good the guests are. */
export class SummonScene extends Component implements Film {
  readonly drawn = true
  /** What comes nearer: the yard with the pot. */
  stage!: Node
  stove!: SpineEffect
  /** Tells that a touch ends it. */
  hint!: Node
  volume = 1
  playTime = 0
  private best = 3
  private playing = false

  onLoad(): void {
    this.node.on(TouchType.End, () => this.node.emit(VideoEvent.Clicked))
  }

  announce(entries: readonly Summoned[]): void {
    const stars = entries.map(({ tid }) => Game.tpl.getInfo(TplType.Hero, tid)?.star ?? 0)
    this.best = Math.min(5, Math.max(3, ...stars))
  }

  play(): void {
    this.playTime = 0
    this.playing = true
    this.hint.active = false
    this.stage.scale = 1
    // Begins anew: the effect plays when its data are there.
    this.stove.url = ''
    this.stove.init({ loop: true, animationSeq: [{ animation: scenes[this.best]!, loop: false }] })
    this.stove.url = 'ui/heroCall/stove'
  }

  stop(): void {
    if (this.playing) this.leave(VideoEvent.Stopped)
  }

  private leave(event: string): void {
    this.playing = false
    this.node.emit(event)
  }

  update(dt: number): void {
    if (!this.playing) return
    const before = this.playTime
    this.playTime += dt
    for (const { at, sound, star = 0 } of cues)
      if (this.volume && at >= before && at < this.playTime && star <= this.best) MusicTool.playSound(sound)
    this.comeNearer()
    this.hint.active = this.playTime > SKIP_AFTER
    if (this.playTime >= SECONDS) this.leave(VideoEvent.Completed)
  }

  private comeNearer(): void {
    const { playTime, best } = this
    const light = cues.findLast(({ at, star }) => star && star <= best && at <= playTime)
    const jolt = light ? NEARER.jolt * Math.exp((light.at - playTime) * NEARER.calm) : 0
    this.stage.scale = 1 + NEARER.slowly * (playTime / SECONDS) ** 2 + jolt
  }
}
