import type { AudioClip } from '../assets/asset'
import { browserSound } from './browser-sound'
import { silentSound } from './silent-sound'

export interface SoundOptions {
  loop: boolean
  /** 0 to 1. */
  volume: number
  /** Whether the browser may hold the sound back until it allows any. */
  canWait: boolean
  /** Called once, at the end or when the clip cannot be played; not after `stop`, never within `play`. */
  ended(): void
}

/** One sound that plays. */
export interface Voice {
  setVolume(volume: number): void
  pause(): void
  resume(): void
  stop(): void
}

/** Plays clips. */
export interface SoundOutput {
  play(clip: AudioClip, options: SoundOptions): Voice
}

class AudioPlayer {
  output: SoundOutput = typeof document === 'undefined' ? silentSound : browserSound
  private music: Voice | null = null
  private paused = false
  private volume = 1
  private effects = new Map<number, Voice>()
  private lastId = 0

  /** Replaces the music that played. */
  playMusic(clip: AudioClip, loop = true): void {
    this.stopMusic()
    const music = this.output.play(clip, {
      loop,
      volume: this.volume,
      canWait: true,
      ended: () => {
        if (this.music === music) this.music = null
      },
    })
    this.music = music
  }

  pauseMusic(): void {
    if (!this.musicPlaying) return
    this.paused = true
    this.music?.pause()
  }

  resumeMusic(): void {
    if (!this.paused) return
    this.paused = false
    this.music?.resume()
  }

  stopMusic(): void {
    this.music?.stop()
    this.music = null
    this.paused = false
  }

  get musicPlaying(): boolean {
    return !!this.music && !this.paused
  }

  /** 0 to 1, kept for the next music too. */
  get musicVolume(): number {
    return this.volume
  }
  set musicVolume(volume: number) {
    this.volume = Math.min(1, Math.max(0, volume))
    this.music?.setVolume(this.volume)
  }

  /** Plays a clip once and answers its id, from 1 on. `onEnd` runs at its end, also when it cannot be played, but not after `stopEffect`. */
  playEffect(clip: AudioClip, onEnd?: () => void): number {
    const id = ++this.lastId
    const ended = () => {
      this.effects.delete(id)
      onEnd?.()
    }
    this.effects.set(id, this.output.play(clip, { loop: false, volume: 1, canWait: false, ended }))
    return id
  }

  isPlaying(id: number): boolean {
    return this.effects.has(id)
  }

  stopEffect(id: number): void {
    this.effects.get(id)?.stop()
    this.effects.delete(id)
  }

  stopAll(): void {
    this.stopMusic()
    for (const id of [...this.effects.keys()]) this.stopEffect(id)
  }
}

export const audio = new AudioPlayer()
